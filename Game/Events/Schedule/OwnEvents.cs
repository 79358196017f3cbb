namespace Game;

/// <summary>The events that the game has by itself where no server says when there are any. Stars open them, and they follow one another for ever.</summary>
internal static class OwnEvents
{
    private const int HourMinutes = 60, PauseSeconds = 5;

    /// <summary>The first that is not over for him, if his stars have opened it. A new one is announced now, or after the one before it.</summary>
    /// <param name="mayBegin">Without this there is no new one.</param>
    public static EventSceneTime? Plan(DateTime now, int starLevel, bool mayBegin)
    {
        var rows = G.dc.gd.eventSceneConfigs;
        var next = now;
        for (int passed = 0; ; passed++)
        {
            int beyond = Math.Max(passed - rows.Length + 1, 0); // they go on like the last row
            var row = rows[passed - beyond];
            int id = row.id + beyond;
            bool isCompleted = EventSceneData.HasCompleted(id, row.worldId);
            var opened = isCompleted ? OpeningOf(id).Utc : Open(id, now, next, mayBegin && starLevel >= row.unlockStar);
            var time = opened is { } opening
                ? new EventSceneTime(code: 0, id, row.worldId, opening.AddMinutes(row.comingSoon), row.comingSoon, row.duration, row.rewardEnd,
                    G.dc.gd.baseData.eventSceneEnterLimit * HourMinutes)
                : null;
            if (!isCompleted) return time;
            if (opened <= now && time?.rewardEndTime.AddSeconds(PauseSeconds) is { } after && after > next) next = after;
        }
    }

    /// <summary>Gives way to others: it begins anew when its turn comes again.</summary>
    public static void Postpone(int id) => OpeningOf(id).Utc = FormerOpeningOf(id).Utc = null;

    /// <summary>Whether the clock has come back to the date from which an event was brought forward.</summary>
    public static bool IsBack(int id, DateTime now) => FormerOpeningOf(id).Utc <= now;

    // Where it is later than it can be, the clock was wrong then or is wrong now: so it is brought forward, and has its own date again once that is over.
    private static DateTime? Open(int id, DateTime now, DateTime next, bool mayBegin)
    {
        var (opening, former) = (OpeningOf(id), FormerOpeningOf(id));
        if (IsBack(id, now)) (opening.Utc, former.Utc) = (former.Utc, null);
        if (opening.Utc > next) (former.Utc, opening.Utc) = (former.Utc ?? opening.Utc, next);
        if (opening.Utc is null && mayBegin) opening.Utc = next;
        return opening.Utc;
    }

    private static SavedTime OpeningOf(int id) => new($"event_scene_{id}_unlock");
    private static SavedTime FormerOpeningOf(int id) => new($"event_scene_{id}_unlock_former");
}
