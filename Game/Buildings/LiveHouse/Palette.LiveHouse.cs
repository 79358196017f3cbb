namespace Game;

// Midnight, and what glows in it.
public static partial class Palette
{
    public static readonly Colour
        Midnight = 0x4A3F8F, Velvet = 0xA9386B,
        Neon = new Colour(0xFF, 0x8F, 0xC4).Shining, Spotlight = new Colour(0xFF, 0xF0, 0xB0).Shining, Starlight = new Colour(0xFF, 0xC4, 0x38).Shining;
}
