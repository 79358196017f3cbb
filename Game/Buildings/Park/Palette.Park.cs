namespace Game;

// Awnings, balloons and ice.
public static partial class Palette
{
    public static readonly Colour Coral = 0xEE6A55, Mint = 0x6CC9B4, Sand = 0xF2E3BF, Lagoon = 0x6CC5E6;
}
