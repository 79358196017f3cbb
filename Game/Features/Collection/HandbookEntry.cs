namespace Game;

/// <summary>Something in the handbook. It can be found once its condition has been met, and is known from the first time on.</summary>
public sealed class HandbookEntry
{
    private const int Worlds = 10;

    private readonly Collectionmsg row;
    private readonly Saved<bool> isFound;
    private readonly Saved<int>[] counters;

    public HandbookEntry(Collectionmsg row, Picture picture)
    {
        (this.row, Picture) = (row, picture);
        isFound = new(G.COLLECTION_UNLOCKDES + row.Icon, false);
        counters = Building is { } building
            ? [.. Enumerable.Range(1, Worlds).Select(world => new Saved<int>($"{world}_{building}", 0))]
            : [new(row.UnlockType, row.UnlockType is G.STAR or G.CONSECUTIVEDAYS ? 1 : 0)];
    }

    public int Id => row.Id;
    public int Order => row.Order;
    public string Model => row.Model;
    public bool IsExclusiveToNoble => row.isExclusiveToNoble;
    public Picture Picture { get; }
    public string Name => Texts.Of(row.Name);

    /// <summary>The building whose level it waits for, if any.</summary>
    public int? Building => int.TryParse(row.UnlockType, out int id) ? id : null;

    public string Condition => Texts.Of(row.conditionDes);
    public int Needed => row.UnlockLevel;

    /// <summary>How far the player has come towards it. Of a building the largest counts, in whatever world it stands.</summary>
    public int Reached => counters.Max(static counter => counter.Value);

    public bool IsFound => isFound.Value;
    public bool CanBeFound => IsFound || Reached >= Needed;

    internal void Find() => isFound.Value = true;
}
