namespace Game;

public static partial class Workbench
{
    // As the log counts them.
    private static readonly string[] films =
    [
        "IncomeDouble", "CarriageCoin", "CarriageGold", "CarriageBelief", "ShopFreeChest", "DutyDoubleClaim", "NeedCivilianNow", "OfflineRewardDouble",
        "SceneGold", "SceneCoin", "SceneBelief", "CollectionDoubleClaim", "StarRewardDouble", "MilestoneDoubleClaim", "CanteenSpeedUp", "NunsSpeedUp",
        "UpgradeAd", "ConstructFaster", "DailyLoginDoubleClaim", "RenovateDouble",
    ];

    /// <summary>What can be kept in sight.</summary>
    public static readonly Reading[] Measures =
    [
        new("frames", CountFrames),
        new("memory", static () => $"{GC.GetTotalMemory(false) / (float)Megabyte:0.0} MB in use, {Environment.WorkingSet / (float)Megabyte:0} MB in all"),
        new("income", IncomeReport.Say),
        new("films", static () => string.Join('\n', films.Select(film => (Film: film, Count: PlayerPrefsDictionary.GetInt(film, 0))).Where(row => row.Count > 0)
            .Select(row => $"{row.Film}: {row.Count}").Append($"All films: {PlayerPrefsDictionary.GetInt(G.REWARDAD, 0)}"))),
        new("the wheel", static () => string.Join('\n', RouletteManager.Instance.Wheel.Panes.Select(pane => $"{pane.Id}: {pane.Words} at {pane.Weight}"))),
        new("films between", static () => AdsManager.Instance.DescribeTimes()),
        new("time played", static () => $"Today {Say(GameTimeManager.Instance.onlineIntradayTime)}, "
            + $"in all {Say(GameTimeManager.Instance.allPlayTime)} on {PlayerPrefsDictionary.GetInt(G.ACTUAL_LOGIN_DAY, 1)} days"),
    ];

    private static (long Frame, double Time) counted;

    private static string CountFrames()
    {
        var (last, clock) = (counted, Stage.Current.Clock);
        counted = (clock.Frame, clock.Real.Now);
        return $"{MathF.Floor((float)((counted.Frame - last.Frame) / (counted.Time - last.Time)))} frames a second";
    }

    private static string Say(int seconds) => $"{seconds / 3600}h:{seconds / 60 % 60}m:{seconds % 60}s";
}
