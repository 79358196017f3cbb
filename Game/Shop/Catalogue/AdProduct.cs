namespace Game;

/// <summary>Something for a film.</summary>
public sealed record AdProduct : ProductBaseData
{
    /// <summary>How many films can be watched one after another, and the seconds until there is another one.</summary>
    public int adCount, adRefresh;
}

/// <summary>Something for nothing, for a film or for diamonds, so many times a day.</summary>
public sealed record EvenSceneProduct : ProductBaseData
{
    /// <summary>How often a day for diamonds, for nothing or for a film, and the seconds until it can be taken again.</summary>
    public int count, freeCount, adCount, refresh;
}

/// <summary>A bag of picture cards.</summary>
public sealed record PuzzlePackData : ProductBaseData
{
    /// <summary>How many can be bought in a day.</summary>
    public int buyCount = 1;
}
