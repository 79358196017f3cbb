namespace Game;

// What shines at night.
public static partial class Palette
{
    public static readonly Colour LampGlass = new Colour(0xFF, 0xDF, 0x8E).Shining, Flame = new Colour(0xFF, 0xC0, 0x4A).Shining,
        Pane = new Colour(0x9F, 0xD6, 0xE8).Shining;
}
