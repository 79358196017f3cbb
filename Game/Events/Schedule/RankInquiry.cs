namespace Game;

/// <summary>
/// Asks a server for the player's final place in an event. It may not answer: then the player can ask once more, and after that his last known place counts.
/// </summary>
public sealed class RankInquiry(long code)
{
    private const int Patience = 20, MostAttempts = 2;

    private readonly Saved<int> failed = new(FailedKey(code), 0);
    private double end;

    /// <summary>Whole seconds in which an answer can still come.</summary>
    public int SecondsLeft => Ranking.isFetching ? Math.Max((int)Math.Ceiling(end - Now), 0) : 0;

    /// <summary>Whether the ranking has not come, and somebody can ask once more.</summary>
    public bool HasFailed => Ranking.isFetching && SecondsLeft == 0;

    /// <summary>The player's place, if anybody knows it.</summary>
    public int Rank => SecondsLeft == 0 && !HasFailed && Ranking.IsHasRankData() ? Ranking.GetCurrentRank() : 0;

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;
    private static double Now => Stage.Current.Clock.Real.Now;

    public void Ask()
    {
        if (code == 0) return; // nobody ranks an event that no server knows
        end = Now + Patience;
        Ranking.StartFetchLeaderboard();
    }

    /// <summary>Notes that no answer has come in time. After some attempts the last known place counts.</summary>
    public void Count()
    {
        if (!Ranking.isFetching) return;
        if (failed.Value >= MostAttempts) GiveUp();
        else failed.Value++;
    }

    /// <summary>Waits no longer for an answer: the last known place counts.</summary>
    public static void GiveUp() => Ranking.isFetching = false;

    /// <summary>Forgets how often was asked in vain about an event.</summary>
    public static void Forget(long code) => Stage.Current.Saves.Delete(FailedKey(code));

    private static string FailedKey(long code) => $"fetch_count_{code}";
}
