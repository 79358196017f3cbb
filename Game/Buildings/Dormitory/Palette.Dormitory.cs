namespace Game;

// Dusk and pillows.
public static partial class Palette
{
    public static readonly Colour Dusk = 0x44689E, Pillow = 0xFBF6EC, Dream = 0x6E9BE0;
}
