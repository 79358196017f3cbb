namespace Game;

// Old wine and new copper.
public static partial class Palette
{
    public static readonly Colour Plum = 0x8E3B62, Copper = 0xD0804A, Beer = 0xF2A93A, Foam = 0xFFF8E6, Hops = 0x8DB255;
}
