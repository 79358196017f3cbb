namespace Game;

/// <summary>The tasks and milestones of a world whose rewards have been taken, as they are saved.</summary>
public static class ClaimedMissions
{
    public static List<int> Of(int world)
    {
        var ids = new List<int>();
        foreach (var text in PlayerPrefsDictionary.GetString(Key(world), "").Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (int.TryParse(text, out int id)) ids.Add(id);
            else Stage.Current.Log.Error($"Among the finished tasks of world {world} is {text}, which is none.");
        }
        return ids;
    }

    public static void Add(int world, int id)
    {
        var known = PlayerPrefsDictionary.GetString(Key(world), "");
        PlayerPrefsDictionary.SetString(Key(world), known.Length > 0 ? $"{known},{id}" : $"{id}");
    }

    public static void Clear(int world) => PlayerPrefsDictionary.SetString(Key(world), "");

    private static string Key(int world) => $"{world}_mission_finish_save";
}
