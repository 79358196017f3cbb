namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Machine = new(0xE8604C, 0xB23A34, 0x6E211C, 40) { Outline = 6, Lip = 9, Shadow = 8 },
        MachineTrim = new(0xFFE08A, 0xF2A93B, 0xA86A14, 26) { Outline = 4, Lip = 4 },
        MachineWindow = new(0x4E2B20, 0x6B4030, 0x3A1D15, 12) { Outline = 4, Lip = 0, HasGloss = false },
        Slot = new(0x4E2B20, 0x3A1D15, 0x2A120C, 12) { HasGloss = false },
        LeverRod = new(0xE8EDF2, 0xA9B6C4, 0x5A6A7A, 9) { Outline = 3, Lip = 0 },
        Dimmed = Skin.Plain(new(50, 24, 14, 150), new(50, 24, 14, 150)),
        WindowFoot = Skin.Plain(new(50, 24, 14, 0), new(50, 24, 14, 120));
}
