namespace Game;

// The plates over the world.
public static partial class Skins
{
    public static readonly Skin
        Counter = new(0x6B4030, 0x4E2B20, 0x3A1D15, 25) { Shadow = 3 },
        StarPlate = new(0xFFE9A8, 0xF6BE45, Palette.Brown, 52) { Outline = 5, Lip = 5, Shadow = 5 },
        StarGroove = new(0x4E2B20, 0x4E2B20, 0x3A1D15, 10) { Outline = 2, Lip = 0, HasGloss = false },
        StarFill = new(0xFFD65C, 0xF5A623, 0x3A1D15, 10) { Outline = 2, Lip = 0 },
        Side = new(Palette.Cream, 0xF3DDB3, Palette.Brown, 26) { Outline = 4, Lip = 4, Shadow = 4 },
        Shelf = new(0xE4CFA4, 0xD6BB86, Palette.Brown, 24) { Lip = 3, Shadow = 3 },
        Badge = new(0xFF6B5E, 0xD93A34, 0xFFFFFF, 16) { Outline = 3, Lip = 0 };
}
