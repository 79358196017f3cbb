namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Goal = new(0xFFD65C, 0xF5A623, 0x9A5B0C, 15) { Lip = 3, Shadow = 2 },
        SeatPlate = new(0xFFFFFF, 0xDDEFF4, 0x6D9DB0, 18),
        FreePlate = new(0xF6E9CC, 0xEEDDB8, 0xCDB482, 18) { HasGloss = false },
        ChosenRow = new(0xFFF8DC, 0xFFE9A8, 0xE09A2B, 24) { Outline = 5, Lip = 4, Shadow = 3 },
        ShortRow = new(0xFFF1EA, 0xFFD2C2, 0xC9584A, 24) { Outline = 4, Shadow = 2 },
        LeaderFrame = new(0xFFFFFF, 0xF6E3BE, 0x9C6A38, 22) { Outline = 5, Lip = 5, Shadow = 5 },
        DayPlate = new(Palette.Cream, 0xF0D9A9, Palette.Brown, 70) { Outline = 6, Lip = 7, Shadow = 6 },
        StallFront = new(0xC95A48, 0xA93F36, Palette.Ink, 8) { Outline = 5, HasGloss = false },
        Twine = new(Palette.Cloth, 0xD9B98A, Palette.Brown, 3) { Outline = 2, Lip = 0, HasGloss = false },
        Window = new(0x8FD0E8, 0xDDF3F5, Palette.Brown, 26) { Outline = 5, Lip = 5, HasGloss = false },
        DuskWindow = new(0x4B4684, 0xF7B77A, Palette.Brown, 26) { Outline = 5, Lip = 5, HasGloss = false };

    private static readonly Skin[] Steps =
    [
        new(0xFFE28A, 0xF2B93B, 0x9A5B0C, 16) { Outline = 5, Lip = 5, Shadow = 4 },
        new(0xE6ECF5, 0xB3BFD3, 0x5F6B80, 16) { Outline = 5, Lip = 5, Shadow = 4 },
        new(0xF3BD8E, 0xCF8650, 0x7A4420, 16) { Outline = 5, Lip = 5, Shadow = 4 },
    ];

    /// <summary>The step of the podium for one of the first three.</summary>
    public static Skin Step(int rank) => Steps[rank - 1];
}
