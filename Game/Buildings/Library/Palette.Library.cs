namespace Game;

public static partial class Palette
{
    /// <summary>What the library wears: the leather of old bindings.</summary>
    public static readonly Colour Leather = 0xCF772C;
}
