namespace Game;

/// <summary>Saved keys whose names are put together while playing. A name that is always the same is a <see cref="Saved{T}"/>.</summary>
public static class PlayerPrefsDictionary
{
    private static Saves Saves => Stage.Current.Saves;

    public static int GetInt(string key, int value) => Saves.Get(key, value);
    public static string GetString(string key, string value) => Saves.Get(key, value);

    public static void SetInt(string key, int value) => Saves.Set(key, value);
    public static void SetString(string key, string value) => Saves.Set(key, value);

    public static bool HasKey(string key) => Saves.Has(key);

    /// <summary>Forgets a key, whatever it holds.</summary>
    public static void Remove(string key) => Saves.Delete(key);

    /// <summary>Writes to the disk what has changed, without waiting for it.</summary>
    public static void Save() => Saves.Flush();
}
