namespace Game;

public enum PuzzleStatus
{
    Missing,

    /// <summary>The card is the player's and waits to be put in its place.</summary>
    Found,
    Lit,
}

/// <summary>A card of an album, and how far the player has come with it.</summary>
public sealed class PuzzleCard(PuzzleCardData row, AlbumCard look)
{
    public int Id => row.Id;
    public int Star => row.Star;
    public AlbumCard Look => look;
    public PuzzleStatus Status { get; private set; } = (PuzzleStatus)PlayerPrefsDictionary.GetInt(Key(row.Id), 0);

    /// <summary>Notes that the card has been found. True when it was missing until now.</summary>
    internal bool Find()
    {
        if (Status != PuzzleStatus.Missing) return false;
        Set(PuzzleStatus.Found);
        return true;
    }

    /// <summary>Puts it in its place, once it has been found.</summary>
    internal bool Light()
    {
        if (Status != PuzzleStatus.Found) return false;
        Set(PuzzleStatus.Lit);
        return true;
    }

    private static string Key(int id) => $"PuzzleCardStatus{id}";

    private void Set(PuzzleStatus status) => PlayerPrefsDictionary.SetInt(Key(Id), (int)(Status = status));
}
