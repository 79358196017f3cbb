namespace Game;

/// <summary>Something for a film.</summary>
public sealed record AdProduct : ProductBaseData
{
    /// <summary>How many films can be watched one after another, and the seconds until there is another one.</summary>
    public int adCount, adRefresh;
}

/// <summary>Something for nothing.</summary>
public sealed record EvenSceneProduct : ProductBaseData
{
    /// <summary>How often it can be taken at once, and the seconds until it can be taken again.</summary>
    public int freeCount, refresh;
}

/// <summary>A bag of picture cards.</summary>
public sealed record PuzzlePackData : ProductBaseData
{
    /// <summary>How many can be bought in a day.</summary>
    public int buyCount = 1;
}
