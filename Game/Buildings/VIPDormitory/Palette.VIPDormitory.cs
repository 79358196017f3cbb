namespace Game;

public static partial class Palette
{
    /// <summary>What the house of the guests wears, next to gold.</summary>
    public static readonly Colour Peacock = 0x1F95A8;

    /// <summary>What is rolled out for them wherever they go.</summary>
    public static readonly Colour RedCarpet = 0xB03052;
}
