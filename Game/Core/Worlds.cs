namespace Game;

/// <summary>All worlds by name, and which of them the player knows.</summary>
public static partial class Worlds
{
    public const int Snow = 1, Bright = 2, Ember = 3, Harvest = 1001;

    /// <summary>Where a new player begins.</summary>
    public const int First = Bright;

    /// <summary>Whether the player has ever entered that world.</summary>
    public static bool HasBeenIn(int world) => PlayerPrefsDictionary.GetInt(EntryKey(world), 0) != 0;

    public static void NoteEntry(int world) => PlayerPrefsDictionary.SetInt(EntryKey(world), 1);

    private static string EntryKey(int world) => $"FirstInToWord_{world}";
}
