namespace Game;

// Red barns and ripe wheat.
public static partial class Palette
{
    public static readonly Colour Barn = 0xB8483A, Straw = 0xE9C25A, Earth = 0xDCC393, Soil = 0x96683F, WetSoil = 0x3F2515;
}
