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
            var opened = OpeningOf(id).Utc;
            bool isCompleted = EventSceneData.HasCompleted(id, row.worldId);
            if (!isCompleted && (opened is null ? mayBegin && starLevel >= row.unlockStar : opened > next))
                OpeningOf(id).Utc = opened = next; // where it was later than it can be, a clock was wrong
            var time = opened is { } opening
                ? new EventSceneTime(code: 0, id, row.worldId, opening.AddMinutes(row.comingSoon), row.comingSoon, row.duration, row.rewardEnd,
                    G.dc.gd.baseData.eventSceneEnterLimit * HourMinutes)
                : null;
            if (!isCompleted) return time;
            if (opened <= now && time?.rewardEndTime.AddSeconds(PauseSeconds) is { } after && after > next) next = after;
        }
    }

    /// <summary>Gives way to others: it begins anew when its turn comes again.</summary>
    public static void Postpone(int id) => OpeningOf(id).Utc = null;

    private static SavedTime OpeningOf(int id) => new($"event_scene_{id}_unlock");
}
