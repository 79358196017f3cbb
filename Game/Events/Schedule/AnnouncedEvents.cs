namespace Game;

/// <summary>The events that a server has announced. They are saved, so that the game knows them before it has a line to the server.</summary>
internal static class AnnouncedEvents
{
    private const int Most = 20; // a server has one or two

    private static readonly string[] times = ["start", "duration", "reward", "comingsoon", "limit_enter"];

    private static readonly Saved<string> history = new("history_even_scene_id", "");

    private static Saves Saves => Stage.Current.Saves;
    private static IEnumerable<int> Ids =>
        history.Value.Split('&').Select(static piece => int.TryParse(piece, out int id) ? id : 0).Where(static id => id != 0).Distinct();

    public static void Keep(EventSceneTime time)
    {
        Saves.Set($"event_scene_{time.id}_id", time.worldId);
        Saves.Set($"event_scene_{time.id}_code", $"{time.code}");
        StartOf(time.code).Utc = time.startTime;
        Saves.Set($"event_scene_{time.code}_duration", time.duration);
        Saves.Set($"event_scene_{time.code}_reward", time.rewardEnd);
        Saves.Set($"event_scene_{time.code}_comingsoon", time.comingSoon);
        Saves.Set($"event_scene_{time.code}_limit_enter", time.limitEnter);
        history.Value = string.Join('&', Ids.Append(time.id).Distinct());
        foreach (var distant in Read().OrderBy(static known => known.startTime).Skip(Most).ToArray()) Forget(distant.id);
    }

    public static void Forget(int id)
    {
        var code = CodeOf(id);
        history.Value = string.Join('&', Ids.Where(known => known != id));
        if (!Ids.Any(other => CodeOf(other) == code)) // events may share a code, and with it their times
            foreach (var time in times) Saves.Delete($"event_scene_{code}_{time}");
        Saves.Delete($"event_scene_{id}_id");
        Saves.Delete($"event_scene_{id}_code");
    }

    /// <summary>In the order in which they were announced. Whatever follows one without a start is not read.</summary>
    public static IEnumerable<EventSceneTime> Read()
    {
        foreach (int id in Ids)
        {
            int world = Saves.Get($"event_scene_{id}_id", 0);
            if (world == 0)
            {
                Stage.Current.Log.Error($"Nobody knows in which world the event {id} takes place.");
                continue;
            }
            _ = long.TryParse(CodeOf(id), out long code);
            if (StartOf(code).Utc is not { } start)
            {
                Stage.Current.Log.Error($"Nobody knows when the event {code} begins.");
                yield break;
            }
            yield return new(code, id, world, start, Get("comingsoon"), Get("duration"), Get("reward"), Get("limit_enter"));

            int Get(string what) => Saves.Get($"event_scene_{code}_{what}", 0);
        }
    }

    private static string CodeOf(int id) => Saves.Get($"event_scene_{id}_code", "");
    private static SavedTime StartOf(long code) => new($"event_scene_{code}_start");
}
