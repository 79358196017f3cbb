namespace Game;

public enum CollectionType
{
    None = -1,
    Item,
    Customer,
}

/// <summary>One half of the handbook: its entries, and what the player gets for finding many of them.</summary>
public sealed class HandbookPart(CollectionType kind, HandbookEntry[] entries, Mission[] steps)
{
    private readonly Saved<int> found = new($"{kind}", 0);

    public CollectionType Kind => kind;
    public HandbookEntry[] Entries { get; } = [.. entries.OrderBy(entry => entry.Order)];
    public HandbookStep[] Steps { get; } = [.. steps.Select(step => new HandbookStep(kind, step, entries.Length))];

    /// <summary>How many entries have been found.</summary>
    public int Found => found.Value;

    /// <summary>How many rewards wait.</summary>
    public int Waiting => Steps.Count(step => step.Need <= Found && !step.IsTaken);

    /// <summary>Everything has been found and every reward taken.</summary>
    public bool IsComplete => Steps.All(step => step.IsTaken) && Entries.All(entry => entry.IsFound);

    /// <summary>Notes that something has been found. Null when that was known before, or is in no handbook.</summary>
    internal HandbookEntry? Find(int id)
    {
        if (Array.Find(Entries, entry => entry.Id == id) is not { IsFound: false } entry) return null;
        entry.Find();
        found.Value++;
        return entry;
    }

    /// <summary>The next reward that waits; it is the player's from now on.</summary>
    internal HandbookStep? TakeNext()
    {
        if (Array.Find(Steps, step => !step.IsTaken) is not { } next || next.Need > Found) return null;
        next.Take();
        return next;
    }
}

/// <summary>What a number of finds brings, once.</summary>
public sealed class HandbookStep(CollectionType kind, Mission row, int most)
{
    private readonly Saved<bool> isTaken = new($"Collection_{kind}_{row.id}", false);

    public int Id => row.id;
    public int Need { get; } = Math.Min(row.Target.GetValueInt(), most);
    public ResData Reward => row.Reward;
    public bool IsTaken => isTaken.Value;

    internal void Take() => isTaken.Value = true;
}
