namespace Game;

/// <summary>The events that the game has by itself where no server says when there are any. Each star level opens some, and they follow one another.</summary>
internal static class OwnEvents
{
    private const int HourMinutes = 60, PauseSeconds = 5;

    /// <summary>
    /// All that the player's stars have opened and that are not over for him. A new one is announced now, or after the one before it.
    /// </summary>
    /// <param name="mayBegin">Without this there are no new ones.</param>
    public static IReadOnlyList<EventSceneTime> Plan(DateTime now, int starLevel, bool mayBegin)
    {
        var plan = new List<EventSceneTime>();
        var next = now;
        foreach (var row in G.dc.gd.eventSceneConfigs)
        {
            var opened = OpeningOf(row.id).Utc;
            bool isCompleted = EventSceneData.HasCompleted(row.id, row.worldId);
            if (!isCompleted && (opened is null ? mayBegin && starLevel >= row.unlockStar : opened > next)) // where it is later than it can be, a clock was wrong
                OpeningOf(row.id).Utc = opened = next;
            if (opened is not { } opening) continue;
            var time = new EventSceneTime(code: 0, row.id, row.worldId, opening.AddMinutes(row.comingSoon), row.comingSoon, row.duration, row.rewardEnd,
                G.dc.gd.baseData.eventSceneEnterLimit * HourMinutes);
            if (!isCompleted) plan.Add(time);
            var after = time.rewardEndTime.AddSeconds(PauseSeconds);
            if (after > next) next = after;
        }
        return plan;
    }

    /// <summary>Gives way to others: it begins anew when its turn comes again.</summary>
    public static void Postpone(int id) => OpeningOf(id).Utc = null;

    private static SavedTime OpeningOf(int id) => new($"event_scene_{id}_unlock");
}
