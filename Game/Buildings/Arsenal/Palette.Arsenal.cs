namespace Game;

// Glowing coals and hot iron.
public static partial class Palette
{
    public static readonly Colour Ember = 0xD9682B, HotIron = 0xFF9C2E, Steel = 0xC3CDD8, Soot = 0x5B4F55, Coal = new Colour(0xE8, 0x6A, 0x26).Shining;
}
