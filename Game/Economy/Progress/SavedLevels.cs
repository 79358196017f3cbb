namespace Game;

/// <summary>What is saved of buildings and units. Every world has levels of its own.</summary>
public static class SavedLevels
{
    private const string Counted = "_UnlockCounted";

    /// <summary>The level with which a building or a unit starts, never below its first, and which is saved from then on.</summary>
    public static int Start(int id, int first, int last)
    {
        int level = Math.Max(Settle(Key(id), first, last), first);
        Set(id, level);
        return level;
    }

    public static int StartEvolutions(int id, int last)
    {
        int count = Settle(Key(id) + "_ELv", 0, last);
        SetEvolutions(id, count);
        return count;
    }

    /// <summary>A saved level of anything. One that does not exist is put right for good.</summary>
    public static int Settle(string key, int missing, int last)
    {
        int saved = PlayerPrefsDictionary.GetInt(key, missing);
        if (saved >= 0 && saved <= last) return saved;
        int level = saved < 0 ? missing : last;
        Stage.Current.Log.Warn($"The level saved as {key} was {saved} and is put right: it is {level}.");
        PlayerPrefsDictionary.SetInt(key, level);
        return level;
    }

    public static int Get(int id) => PlayerPrefsDictionary.GetInt(Key(id), 0);
    public static void Set(int id, int level) => PlayerPrefsDictionary.SetInt(Key(id), level);

    public static int GetEvolutions(int id) => PlayerPrefsDictionary.GetInt(Key(id) + "_ELv", 1);
    public static void SetEvolutions(int id, int count) => PlayerPrefsDictionary.SetInt(Key(id) + "_ELv", count);

    /// <summary>A unit or a building site that has come into reach and has not been looked at since.</summary>
    public static bool IsNew(int id) => PlayerPrefsDictionary.GetInt(Key(id) + "_New", -1) == 0;

    public static void SetNew(int id, bool isNew) => PlayerPrefsDictionary.SetInt(Key(id) + "_New", isNew ? 0 : 1);

    /// <summary>How much of a building's countdown is over, in seconds. The key says otherwise, but saves rely on it.</summary>
    public static int GetElapsed(int id) => PlayerPrefsDictionary.GetInt(Key(id) + "_UnlockRemainder", 0);

    public static void SetElapsed(int id, int seconds)
    {
        PlayerPrefsDictionary.SetInt(Key(id) + "_UnlockRemainder", seconds);
        Moment.Save(Key(id) + Counted, BrixTime.UtcNow);
    }

    /// <summary>Seconds that have gone by since it was last saved how much of that countdown is over.</summary>
    public static long SinceElapsed(int id) => Moment.Since(Key(id) + Counted, BrixTime.UtcNow);

    public static void Remove(int id, int world)
    {
        PlayerPrefsDictionary.Remove($"{world}_{id}");
        PlayerPrefsDictionary.Remove($"{world}_{id}_ELv");
    }

    /// <summary>What the level of a building or a unit is saved as.</summary>
    public static string Key(int id) => $"{GameManager.Instance.WorldId}_{id}";
}
