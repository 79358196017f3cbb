namespace Play;

// Who is ahead at the fair, and what everybody gets for what he has earned.
public static partial class Gallery
{
    public static void EventRanking(Stage stage)
    {
        EnterRace(stage);
        EventLeaderboardManager.Instance.UpdateLeaderboard(0, EventLeaderboardManager.Instance.Me with { rank = 7 }, MadeUp.Players);
        OpenLeaderboard(stage, PanelShow.Leaderboard);
    }

    /// <summary>There is no server.</summary>
    public static void EventNoRanking(Stage stage)
    {
        EnterRace(stage);
        OpenLeaderboard(stage, PanelShow.Leaderboard);
    }

    public static void EventMilestones(Stage stage)
    {
        EnterRace(stage);
        OpenLeaderboard(stage, PanelShow.Milestone);
    }

    private static void EnterRace(Stage stage)
    {
        EnterFair(stage, Daylight.Noon);
        G.dc.AddItem(EventMilestoneManager.ScoreItem(Worlds.Harvest), MadeUp.Earned);
        for (int i = 1; i <= 11; i++) stage.Saves.Set($"event_milestone_{(i < 11 ? "reward" : "complete")}_{Worlds.Harvest}_{i}", 1);
    }

    private static void OpenLeaderboard(Stage stage, PanelShow page)
    {
        Open<LeaderboardPanel>(stage, panel => panel.Page = page, seconds: 1.5f);
    }
}
