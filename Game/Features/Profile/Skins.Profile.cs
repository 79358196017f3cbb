namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Wall = new(0xE9D3AE, 0xCFAF82, 0x8C5A38, 26) { Outline = 5, Lip = 6, Shadow = 4, HasGloss = false },
        Plaque = new(0xFFE08A, 0xF2A93B, 0x9A5B0C, 12) { Outline = 3, Lip = 3, Shadow = 2 },
        Portrait = new(0xCFEBFA, 0x8FCBEF, 0x3B8FD0, 30) { Outline = 5, Lip = 4, Shadow = 3 },
        ChosenPortrait = new(0xFFF3C4, 0xFFD65C, 0xC47A1A, 30) { Outline = 6, Lip = 5, Shadow = 4 };
}
