namespace Tables.Upgrades;

/// <summary>What the game does not have yet. Whoever builds it takes it out and has the tables written anew.</summary>
internal static class StillToCome
{
    /// <summary>While buildings are missing less can be bought, so the others ask for fewer stars.</summary>
    public static readonly int[] Buildings =
    [
        BuildUnitId.Library,
    ];
}
