namespace Game;

/// <summary>What is saved of buildings and units. Every world has levels of its own.</summary>
public static class SavedLevels
{
    public static int Get(int id, int missing = 0) => PlayerPrefsDictionary.GetInt(Key(id), missing);
    public static bool Has(int id) => PlayerPrefsDictionary.HasKey(Key(id));
    public static void Set(int id, int level) => PlayerPrefsDictionary.SetInt(Key(id), level);

    public static int GetEvolutions(int id, int missing = 0) => PlayerPrefsDictionary.GetInt(Key(id) + "_ELv", missing);
    public static bool HasEvolutions(int id) => PlayerPrefsDictionary.HasKey(Key(id) + "_ELv");
    public static void SetEvolutions(int id, int count) => PlayerPrefsDictionary.SetInt(Key(id) + "_ELv", count);

    /// <summary>A unit that has come into view and has not been looked at since.</summary>
    public static bool IsNew(int id) => PlayerPrefsDictionary.GetInt(Key(id) + "_New", -1) == 0;

    public static void SetNew(int id, bool isNew) => PlayerPrefsDictionary.SetInt(Key(id) + "_New", isNew ? 0 : 1);

    /// <summary>How much of a building's countdown is over, in seconds. The key says otherwise, but saves rely on it.</summary>
    public static int GetElapsed(int id) => PlayerPrefsDictionary.GetInt(Key(id) + "_UnlockRemainder", 0);

    public static void SetElapsed(int id, int seconds) => PlayerPrefsDictionary.SetInt(Key(id) + "_UnlockRemainder", seconds);

    /// <summary>The moment up to which that countdown has been credited with time, in seconds since 1970.</summary>
    public static long GetCounted(int id) => long.Parse(PlayerPrefsDictionary.GetString(Key(id) + "_UnlockCounted", "0"));

    public static void SetCounted(int id, long moment) => PlayerPrefsDictionary.SetString(Key(id) + "_UnlockCounted", $"{moment}");

    public static void Remove(int id, int world)
    {
        PlayerPrefsDictionary.RemoveInt($"{world}_{id}");
        PlayerPrefsDictionary.RemoveInt($"{world}_{id}_ELv");
    }

    private static string Key(int id) => $"{GameManager.Instance.WorldId}_{id}";
}
