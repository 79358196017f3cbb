namespace Game;

/// <summary>
/// The building of an event that is bought for good. As long as it stands, goods pay more and directors learn more; for a while after the purchase draws of the
/// lottery bring something extra too.
/// </summary>
public sealed class EventIAPBuildMgr : SingleInstance<EventIAPBuildMgr>
{
    private const string Bonus = "IAP_Build";
    private const float ViewSize = 10.5f, ViewHeight = 5, ThereSeconds = 1, AdmireSeconds = 3;

    private static readonly Saved<int> draws = new(ActivitySave.LotteryIAPBuildNumber, 0);
    private static readonly Saved<string> end = new(ActivitySave.IAPBuildEffectTime + nameof(ResourcesType.ActLotterySkillBook), "0");

    /// <summary>Something extra belongs to the prize that waits, and is paid with it.</summary>
    private static readonly Saved<bool> isDue = new(ActivitySave.LotteryIAPBuildRes, false);

    /// <summary>The wheel that stands in the scene.</summary>
    public HarvestWheel? Building
    {
        get;
        init
        {
            field = value;
            if (value is null) return;
            Node.Add(value);
            value.Node.Add(new PresentSign { At = new(0, 8, 0) });
        }
    }

    /// <summary>Goods pay more.</summary>
    public bool IsDouble { get; private set; }

    /// <summary>For how many seconds draws still bring something extra, and for how many they do at first.</summary>
    public float SecondsLeft => long.TryParse(end.Value, out long over) ? Math.Max(0, over - Now) : 0;

    public float MaxSeconds => AmountOf(ResourcesType.ActLotterySkillBook);

    private static IAPBuildBonus Table => G.dc.gsd.activityData.iAPBuildBonus;

    // The same wherever the player is, and in summer and winter.
    private static long Now => GameTimeManager.GetTimeStamp(BrixTime.UtcNow);

    public override void Init()
    {
        if (ShopManager.Instance.IsOpenEventSceneEffect())
        {
            ProductReward();
            Building?.IsUnlocked = true;
        }
        GiveExtra(RewardEffect.None); // the prize it belongs to is paid in a moment
        Hear<ProductBought>(_ =>
        {
            if (IsDouble || !ShopManager.Instance.IsOpenEventSceneEffect()) return;
            ProductReward();
            if (Building is { } wheel) Run(Unveil(wheel));
        });
        Hear<LotteryDrawn>(news => Count(news.Stake));
        Hear<LotteryPaid>(_ => GiveExtra(RewardEffect.Icons));
    }

    /// <summary>What it brings, a line each.</summary>
    public static string SayBonuses() =>
        string.Join('\n', Table.resDatas.Zip(Table.LanguageId, static (bonus, words) => Texts.WheelBrings(bonus, words).ToString()));

    // It is the best that money buys here, and so everything else makes way for it.
    private async Routine Unveil(HarvestWheel wheel)
    {
        var (home, camera) = (GameManager.Instance.mainUI, CameraManager.Instance);
        UIManager.Close<IAPBuildPanel>();
        home?.AllPanelShow(false);
        camera.InUpgardeUI = true;
        try
        {
            var way = Stage.Camera.Way;
            _ = camera.MoveSizeByTime(ViewSize, ThereSeconds);
            await camera.MoveToLookatPointByTime(wheel.Position - way * (ViewHeight / way.Y), ThereSeconds);
            await wheel.Unveil();
            await RealSeconds(AdmireSeconds);
        }
        finally
        {
            camera.InUpgardeUI = UIManager.Front is BuildingSheet; // he may look at a house again by now
            if (!UIWindown.Instance.HavePanel()) home?.AllPanelShow(true);
        }
    }

    private void ProductReward()
    {
        IsDouble = true;
        if (end.Value == "0") end.Value = $"{Now + (long)MaxSeconds}";
        foreach (var name in G.dc.gsd.activityData.CategoryDatas.SelectMany(category => category.Name)) Raise(name, ResourcesType.ActMoneyBonus);
        Raise(nameof(SkillType.DirectorExp), ResourcesType.ActDExpBonus);

        static void Raise(string attribute, ResourcesType bonus) =>
            EventAttributeMgr.Instance.UpdateAttributeValue(attribute, Bonus, AmountOf(bonus), BonusType.DoublingAndAdd);
    }

    private void Count(int stake)
    {
        if (SecondsLeft == 0) return;
        draws.Value += stake;
        if (draws.Value < Table.LotteryCount) return;
        draws.Value -= Table.LotteryCount;
        isDue.Value = true;
    }

    private static void GiveExtra(RewardEffect effect)
    {
        if (!isDue.Value) return;
        isDue.Value = false;
        Rewards.Give(Table.LotteryGet, "ActivityIAPBuildEffect", effect: effect);
    }

    private static float AmountOf(ResourcesType bonus) =>
        Table.resDatas.FirstOrDefault(row => row.GetResourcesType() == bonus)?.GetResourcesCurrency().GetValueFloat() ?? 0;
}
