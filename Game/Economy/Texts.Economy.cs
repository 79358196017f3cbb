namespace Game;

// What is bought, earned and waited for.
public static partial class Texts
{
    public static Phrase Level(int level) => Say("TextLv", $"{level}");
    public static Phrase LevelOf(int level, int last) => Say("TextLv", $"{level} / {last}");
    public static Phrase Max() => Say("Button_Max");
    public static Phrase Upgrade() => Say("Button_Upgrade");
    public static Phrase Unlock() => Say("Button_Unlock");
    public static Phrase Evolve(float times) => Say("Button_Evolve", $"{times:0.##}");
    public static Phrase Finish() => Say("Button_Finish");
    public static Phrase SkipMinutes(int minutes) => Say("BuildUnlock_SkipMinu", $"{minutes}");
    public static Phrase UpgradeBuilding() => Say("UpgradePanel_Building");
    public static Phrase CoinsAreMissing() => Say("ResourceLackOfBelief");
    public static Phrase CoinsForAnAd(int coins) => Say("ResourcesTips_Ad", $"{coins}");
    public static Phrase NeedsStarLevel(int level) => Say("Text_NeedStarLevel", $"{level}");
    public static Phrase OpensAtStar(int level) => Say("UnlockTip_Stars", $"{level}");
    public static Phrase EarnStars() => Say("UnlockTip_Earn");
    public static Phrase NeedsLevel(string name, int level) => Say("Text_NeedBuildLevl", name, $"{level}");
    public static Phrase BaseIncome() => Say("BaseText");
    public static Phrase Altogether() => Say("RevenueItem_All");
    public static Phrase IncomeManager() => Say("RevenueItem_IncomeManager");
    public static Phrase Seconds(float seconds) => Say("Text_Seconds", $"{seconds:0.##}");

    /// <summary>With no more digits than it takes to compare it with another time.</summary>
    public static Phrase Seconds(float seconds, float other) =>
        Seconds(MathF.Round(seconds, MathF.Abs(seconds - other) switch { >= 5 => 0, >= 0.5f => 1, _ => 2 }));

    public static Phrase AdsUpgrade() => Say("UnitAdsItem_upgradeContent");
    public static Phrase AdsEvolve() => Say("UnitAdsItem_evolveContent");
    public static Phrase HasGained(string unit, int levels) => Say("Toast_Upgrade", unit, $"{levels}");
    public static Phrase HasEvolved(string unit) => Say("Toast_Evolve", unit);

    /// <summary>What an ad does for a unit.</summary>
    public static Phrase ForAnAd(UnitStagingData unit) =>
        unit.uIButtonStatusType == UIButtonStatusType.Evolve
            ? Evolve(unit.GetNextEvolveData())
            : Say("UnitAdsItem_levels", $"{UpgradeManager.Instance.GetAdCanUpgradeMax(unit)}");

    public static Phrase StarLevelReached(int level) => Say("StarRewardPlane_Title", $"{level}");
    public static Phrase NowPossible() => Say("StarRewardPlane_NowPossible");
    public static Phrase Collect() => Say("OfflinePanel_Collect");
    public static Phrase CollectDouble() => Say("OfflinePanel_Double");
    public static Phrase CollectTriple() => Say("OfflinePanel_Triple");
    public static Phrase WelcomeBack() => Say("OfflinePanel_OfflineTitle");
    public static Phrase HouseKeptWorking() => Say("OfflinePanel_OfflineTopBackTitle");
    public static Phrase AwayFor(int seconds) => Say("OfflinePanel_OfflineNowTime", TimeLeft(seconds));
    public static Phrase AwayShare(float share) => Say("OfflinePanel_OfflineShare", $"{share * 100:0}");
    public static Phrase AwayAtMost(int seconds) => Say("OfflinePanel_OfflineLimit", GameTimeManager.GetTimeWithHours(seconds));
}
