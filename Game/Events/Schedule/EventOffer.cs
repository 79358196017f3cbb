namespace Game;

/// <summary>
/// The way to the event that is announced or on. It says how long that lasts, how far the player has come there, and what would be a reason to go there now.
/// </summary>
public sealed class EventOffer : Offer
{
    private const float TurnSeconds = 0.15f, FirstTurn = 5, LongestTurn = 30;

    private readonly EventReasons reasons = new();
    private readonly Widget standing;
    private bool showsRank;

    public EventOffer() : base("EventSceneButton", Icons.EventScene, Texts.Event, static () => Events.HomeEventBtnOnClick())
    {
        Star = G.dc.gd.baseData.unlockEventSceneEnterStar;
        UsefulFrom = G.dc.gd.baseData.enterEventSceneStar;
        ShownIf = static () => Scene is { IsRunning: true };
        SecondsLeft = static () => Scene?.SecondsLeft ?? 0;
        HasNews = static () => Scene is { sceneStatus: EventSceneStatus.End };
        Children =
        [
            standing = new Image(Skins.TimeTag)
            {
                Place = TopLeft(-30, -18, 78, 30),
                IsGhost = true,
                ShownIf = static () => Scene is { IsEntered: true },
                Children = [new Text(SayStanding, Styles.Badge) { Place = Fill(4, 0, 4, 2), Align = Align.Centre }],
            },
            new Image(Icons.Star)
            {
                Place = TopLeft(-18, -18, 50, 50),
                IsGhost = true,
                ShownIf = static () => !Events.IsStarUnlockEnter(),
                Children = [new Text(static () => $"{G.dc.gd.baseData.enterEventSceneStar}", Styles.Badge) { Place = Centre(0, -1, 30, 26),
                    Align = Align.Centre }],
            },
            new Image(Skins.PassLevel)
            {
                Place = TopRight(-20, -20, 46, 46),
                IsGhost = true,
                ShownIf = () => reasons.Find() is not null,
                Children = [new Image(null) { Place = Fill(7, 6, 7, 9), Look = reasons.Find }],
            },
        ];
    }

    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;
    private static EventSceneData? Scene => Events.curEventSceneData;

    /// <summary>The player has a place, and the ranking in which he could see it is open.</summary>
    private static bool IsRanked => Ranking.IsHasRankData() && Ranking.IsOpenLeaderboard();

    /// <summary>There is something new to see, or something to take.</summary>
    private static bool Calls => Scene is { sceneStatus: EventSceneStatus.End } or { sceneStatus: EventSceneStatus.Doing, IsEntered: false };

    protected override void OnEnable() => Run(Turn());

    protected override void OnUpdate() => this.HopWhile(Calls);

    /// <summary>Milestones and rank take turns, more and more slowly.</summary>
    private async Routine Turn()
    {
        for (float rest = FirstTurn;; rest = MathF.Min(2 * rest, LongestTurn))
        {
            await Until(static () => IsRanked);
            await Seconds(rest);
            await standing.ScaleTo(0, TurnSeconds);
            showsRank = !showsRank;
            await standing.ScaleTo(1, TurnSeconds);
        }
    }

    private Phrase SayStanding() => showsRank && IsRanked
        ? Texts.YourPlace(Ranking.GetCurrentRank())
        : $"{EventMilestoneManager.Instance.GetCompletedMilestoneCount()}/{EventMilestoneManager.Instance.Milestones.Length}";
}
