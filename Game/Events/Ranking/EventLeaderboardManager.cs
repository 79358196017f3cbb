namespace Game;

/// <summary>
/// The player's place in an event. Asking for it sends what the player has earned to the server, and the ranking is the answer. At the event that
/// happens by itself, and more often when it is about to end.
/// </summary>
public sealed class EventLeaderboardManager : SingleInstance<EventLeaderboardManager>, ILeaderboard
{
    private const int NoRank = 9999, MostRows = 100;
    private const float Gate = 5, LookAgainAfter = 10, SendAgainAfter = 600, LastMinute = 60, LongestPause = 20;

    private static readonly Saved<int> rank = new("st_leader_board_user", NoRank);

    private double asked = double.NegativeInfinity, sent = double.NegativeInfinity;
    private int sentWith; // the login
    private float pause; // when an event ends, all want to know it: so everybody asks at moments of his own

    /// <summary>An answer is still due. A panel that waits for it can give it up.</summary>
    public bool isFetching { get; set; }

    /// <summary>An answer is due and can still come in a moment.</summary>
    public bool IsCounting => isFetching && Now < asked + LookAgainAfter;

    /// <summary>All others of the last ranking, the best first.</summary>
    public IReadOnlyList<PlayerRankMsg> Others { get; private set; } = [];

    /// <summary>The player with all that he has earned by now.</summary>
    public PlayerRankMsg Me => new(PlayerRankMsg.Own, Profile.UserName, Profile.UserIconId, rank.Value, Earned);

    /// <summary>So many milestones lead to the ranking.</summary>
    public static int OpensAfter => G.dc.gd.baseData.unlockEventRankByMilestone;

    private static LeaderboardConfig Config => field ??= DataManager.ReadObject<LeaderboardConfig>($"ActivityData/{Worlds.Harvest}/leaderboardConfig");
    private static UserInfoManager Profile => UserInfoManager.Instance;
    private static EventSceneEnterManager Events => EventSceneEnterManager.Instance;
    private static Currency Earned => EventMilestoneManager.Instance.Way.Earned();
    private static double Now => Stage.Current.Clock.Real.Now;

    // What was under way on a line that has broken is lost.
    private bool IsSent => sentWith == ClientManager.Instance.loginCount;

    public override void Init()
    {
        if (ClientManager.IsNull()) return;
        ClientManager.Instance.Leaderboard = this;
        if (!GameManager.Kind.IsEvent && IsOpenLeaderboard()) StartFetchLeaderboard();
        Listen(GameManager.perSecondUpdataAction, Count);
    }

    /// <summary>The place that the last answer has named.</summary>
    public int GetCurrentRank() => rank.Value;

    public bool IsHasRankData() => GetCurrentRank() < NoRank;

    /// <summary>The ranking opens after some milestones.</summary>
    public bool IsOpenLeaderboard() => EventMilestoneManager.Instance.GetCompletedMilestoneCount() >= OpensAfter;

    /// <summary>What a place brings. A row of the table holds down to the next one, and the last for all others.</summary>
    public RankReward? GetRankRewards(int rank) => Config.rankRewards.LastOrDefault(row => row.rank <= rank);

    /// <summary>
    /// Asks for the ranking, as soon as there is somebody to ask. Nobody ranks an event that no server knows, nor players who have earned nothing.
    /// </summary>
    public void StartFetchLeaderboard()
    {
        bool isUnderWay = isFetching && IsSent && Now < sent + Gate;
        if (isUnderWay || Events.GetEventSceneCode() == 0 || Earned == new Currency()) return;
        (isFetching, sentWith, asked) = (true, 0, Now);
        Send();
    }

    /// <summary>Asks for a ranking to look at, where one that is quite new will do.</summary>
    public void Refresh()
    {
        if (Now >= sent + LookAgainAfter) StartFetchLeaderboard();
    }

    /// <inheritdoc/>
    public void UpdateLeaderboard(long eventSceneCode, PlayerRankMsg player, List<PlayerRankMsg> group)
    {
        if (eventSceneCode != Events.GetEventSceneCode() || player.rank <= 0) return; // it can come when everything has been paid
        rank.Value = player.rank;
        Others = [.. group.Where(static row => !row.IsMe).OrderByDescending(static row => row.score).Take(MostRows)];
        Profile.Others = [.. Others.Select(static row => new PlayerInfo(row.name, row.icon))];
        isFetching = false;
    }

    /// <summary>Forgets the player's place, once the prize for it has been paid.</summary>
    public static void Forget() => rank.Value = NoRank;

    public void HomeRankButtonOnClick()
    {
        if (IsOpenLeaderboard()) UIManager.Open<LeaderboardPanel>(static panel => panel.Page = PanelShow.Leaderboard);
        else ToastManager.Show(Texts.RankingOpensAfter(OpensAfter));
    }

    private void Count()
    {
        if (isFetching && (!IsSent || Now >= sent + LookAgainAfter)) Send();
        else if (GameManager.Kind.IsEvent && IsDue()) StartFetchLeaderboard();
    }

    private bool IsDue()
    {
        bool isLastMinute = Events.curEventSceneData?.GetEndSecods() is { } left && left > 0 && left < LastMinute - pause;
        return Now >= sent + (isLastMinute ? pause : SendAgainAfter);
    }

    private void Send()
    {
        if (!ClientManager.Instance.TryUpdateRankScore(Events.GetEventSceneCode(), Earned.GetValueNumber())) return;
        (sentWith, sent) = (ClientManager.Instance.loginCount, Now);
        pause = Stage.Random.Next((int)Gate, (int)LongestPause);
    }
}
