namespace Game;

public static partial class Palette
{
    /// <summary>What the reception wears: caps, skirting, desks and carpets.</summary>
    public static readonly Colour Teal = 0x3F7D6B;

    public static readonly Colour Marble = 0xF7F1E4, Water = 0x8FD3E8;
}
