namespace Game;

/// <summary>
/// Every film lets all buildings pay double for a while longer. A row of films also pays diamonds. The very first film is a gift: there is nothing to watch.
/// </summary>
public sealed class DoubleIncome : SingleInstance<DoubleIncome>
{
    public const int Row = 5;

    private const string Placement = "Ads_Double";

    private readonly Saved<int> last, isFull, isResting;
    private readonly Saved<float> rested;

    public DoubleIncome()
    {
        string world = $"{GameManager.Instance.WorldId}{G.Reward}";
        Boost = new Boost($"{world}adDoublerecordData");
        last = new($"{world}Data_AdsCount", -1);
        isFull = new($"{world}Data_GetDiamons", 0);
        isResting = new($"{world}Data_DiamonsUnlock", 0);
        rested = new($"{world}Data_DiamonsUnlockTime", 0);
    }

    public Boost Boost { get; }

    /// <summary>How long it can be collected, and how much of that a film brings.</summary>
    public static float Most => Terms.DoubleUpperTimeLimit;
    public static float Once => AdsData.Instance.Find(ADSTag.Ads_Double)?.Offer.EffectiveTime ?? 0;

    /// <summary>Whether so much time has been collected that a part of another film's would be lost.</summary>
    public bool IsLongEnough => Boost.SecondsLeft > Most - Once;

    /// <summary>The player has had the film that is a gift.</summary>
    public static Saved<bool> HadGift { get; } = new("StartDoubleRewardGuide ", false);

    /// <summary>The next one costs nothing.</summary>
    public static bool IsGift => !HadGift.Value;

    /// <summary>Films in the row so far.</summary>
    public int Watched => last.Value + 1;

    /// <summary>The diamonds for a full row can be taken.</summary>
    public bool HasBonus => isFull.Value == 1;

    /// <summary>Seconds of play that the player is still asked to wait after a bonus. Films count meanwhile.</summary>
    public float BonusRests => isResting.Value == 1 ? Terms.DoubleGetDiamondsUnlockTime - rested.Value : 0;

    public static ResData Bonus => new(ResourcesType.Diamond, Terms.DoubleDiamonds);

    private static ADSRatioMsg Terms => G.dc.gsd.Adsratiomsg;

    /// <summary>Gets more time, in whatever way the player pays for films.</summary>
    public void Begin() => Begin(AdsManager.PlayAd);

    /// <inheritdoc cref="Begin()"/>
    public void Begin(Func<string, Wait> pay)
    {
        if (IsLongEnough) ToastManager.Show(Texts.DoubleIsLongEnough());
        else if (IsGift)
        {
            HadGift.Value = true;
            Extend();
            ToastManager.Show(Texts.FirstIsFree());
        }
        else pay(Placement).Then(Extend);
    }

    public void TakeBonus()
    {
        if (!HasBonus) return;
        (last.Value, isFull.Value, isResting.Value, rested.Value) = (-1, 0, 1, 0);
        Rewards.Give(Bonus, "AdsDoubleReward");
    }

    /// <summary>Counts a second of play.</summary>
    public void Pass()
    {
        if (Boost.Pass()) GameSceneManager.Instance.OffAdsDouble();
        if (isResting.Value == 1 && ++rested.Value >= Terms.DoubleGetDiamondsUnlockTime) (isResting.Value, rested.Value) = (0, 0);
    }

    protected override void OnCreate() => RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.DoubleRewardTips, () => HasBonus);

    private void Extend()
    {
        Boost.Add(Once, Most);
        if (Watched < Row) last.Value++;
        if (Watched == Row) isFull.Value = 1;
        GameSceneManager.Instance.OpenAdsDouble();
        AudioManager.Instance.Star();
        UIEffect.Instance.StreamMoney();
    }
}
