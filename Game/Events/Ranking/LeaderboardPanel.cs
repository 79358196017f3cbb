namespace Game;

/// <summary>The pages of the <see cref="LeaderboardPanel"/>.</summary>
public enum PanelShow
{
    Leaderboard = 1,
    Milestone = 2,
}

/// <summary>Who has earned the most in an event, and what everybody gets for what he has earned himself.</summary>
public sealed class LeaderboardPanel : FreshPanel
{
    private const float Height = 876;

    private Tabs tabs = null!;

    /// <summary>The page that it opens with.</summary>
    public PanelShow Page { get; set; } = PanelShow.Leaderboard;

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    public override void ShowPanel()
    {
        base.ShowPanel();
        Open(Page == PanelShow.Leaderboard ? 0 : 1);
    }

    protected override Widget Lay()
    {
        var (way, milestones) = (EventMilestoneManager.Instance.Way, EventMilestoneManager.Instance.Milestones);
        tabs = new Tabs(
            new(Texts.Ranking, new RankingPage { Place = Wide(Height) }) { Icon = Icons.Leaderboard },
            new(Texts.Milestones, new MilestonePage(way, milestones) { Place = Wide(Height) }) { Icon = Icons.Trophy, Waiting = way.Waiting })
        {
            Opened = Open,
        };
        return new Card(() => tabs.Current == 0 ? Texts.Ranking() : Texts.Milestones(), Close)
        {
            Place = Centre(0, -20, 714),
            SecondsLeft = static () => EventSceneEnterManager.Instance.curEventSceneData?.SecondsLeft ?? 0,
            Children = [tabs],
        };
    }

    // Before the ranking is open the panel stays with the milestones, which lead there.
    private void Open(int page)
    {
        bool isClosed = page == 0 && !Ranking.IsOpenLeaderboard();
        tabs.Open(isClosed ? 1 : page);
        if (isClosed) ToastManager.Show(Texts.RankingOpensAfter(EventLeaderboardManager.OpensAfter));
        else if (page == 0) Ranking.Refresh();
    }
}
