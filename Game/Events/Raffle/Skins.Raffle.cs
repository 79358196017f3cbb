namespace Game;

public static partial class Skins
{
    public static readonly Skin
        OwnName = new(0xE2483C, 0xB23A34, 0x6E211C, 16) { Lip = 2 },
        Podium = new(0x7CC4F2, 0xCFEBFA, 0x3B8FD0, 24) { HasGloss = false };
}
