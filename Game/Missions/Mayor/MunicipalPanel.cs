namespace Game;

/// <summary>The mayor at his desk. He always has something to say, and something to give for enough candles.</summary>
public sealed class MunicipalPanel : PanelBase
{
    public MunicipalPanel() => Children =
    [
        new Card(Texts.Municipal, Close)
        {
            Place = Centre(0, 30, 710),
            Icon = Icons.Decree,
            Children =
            [
                new Counter(Icons.Candle, () => $"{Municipal.Total}") { Floats = true, Place = TopRight(90, 12, 150, 42) },
                new MayorTalk(Municipal.Mayor),
                new Text(() => Municipal.Next is null ? Texts.MayorHasNothingLeft() : Texts.CandlesCount(), Styles.Plain)
                {
                    Place = Wide(margin: 16),
                    Align = Align.Centre,
                    Wraps = true,
                },
                new RewardRoad(Icons.Candle, () => Municipal.Total,
                    [.. Municipal.Missions.Select(MakeStep)],
                    MunicipalManager.Placement, Municipal.GetDoubleReward),
            ],
        },
    ];

    private static MunicipalManager Municipal => MunicipalManager.Instance;

    private static Milestone MakeStep(MunicipalMission step) =>
        new(step.conditionValue, step.resourcesData, () => MunicipalManager.IsHasGotReward(step.id), Take);

    private static void Take()
    {
        Municipal.GetReward(1);
        AdsManager.ShowAfterReward();
    }
}
