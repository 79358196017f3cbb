namespace Game;

// The plates over the world.
public static partial class Skins
{
    public static readonly Skin
        StarPlate = new(0xFFE9A8, 0xF6BE45, Palette.Brown, 52) { Outline = 5, Lip = 5, Shadow = 5 },
        StarGroove = new(0x4E2B20, 0x4E2B20, 0x3A1D15, 10) { Outline = 2, Lip = 0, HasGloss = false },
        StarFill = new(0xFFD65C, 0xF5A623, 0x3A1D15, 10) { Outline = 2, Lip = 0 },
        DeskTop = new(0xE0AC6E, 0xC98B52, Palette.Ink, 12) { Outline = 5, Lip = 3, Shadow = 4 },
        DeskFront = new(0x57A08A, 0x3F7D6B, Palette.Ink, 8) { Outline = 5, HasGloss = false },
        DeskShade = Skin.Plain(new(40, 20, 14, 0), new(40, 20, 14, 150)),
        BigCall = new(0xA4E06A, 0x55A83C, 0x2F6E22, 70) { Outline = 6, Lip = 7, Shadow = 6 },
        Board = new(0xC98B52, 0x9A6238, Palette.Ink, 30) { Outline = 6, Lip = 6, Shadow = 10, HasGloss = false },
        Peg = new(0xFFE28A, 0xF2B93B, Palette.Ink, 11) { Outline = 3, Lip = 1 },
        String = new(0xF4EAD5, 0xE0CBA0, Palette.Ink, 2) { Outline = 2, Lip = 0, HasGloss = false },
        TaskRow = new(0xFFFFFF, 0xFFF0CF, Palette.Brown, 26) { Outline = 5, Lip = 5, Shadow = 6 },
        DoneTaskRow = new(0xFFF3C4, 0xFFD65C, 0xA86A14, 26) { Outline = 5, Lip = 5, Shadow = 6 };
}
