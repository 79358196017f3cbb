namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Cloud = new(0xFFFFFF, 0xE3F1F9, 0xFFFFFF, 52) { Outline = 0, Lip = 0, Shadow = 7, HasGloss = false },
        Hill = new(0xA9D67C, 0x7FB056, 0x5F9140, 180) { Outline = 4, Lip = 0, HasGloss = false },
        Rope = new(0xE9D3A0, 0xC9A36A, 0x8C5A38, 7) { Outline = 2, Lip = 0, HasGloss = false };

    /// <summary>From the stars down to the ground.</summary>
    public static readonly Skin[] Heavens = [Skin.Plain(0x27305C, 0x4F78BC), Skin.Plain(0x4F78BC, 0x86C4EC), Skin.Plain(0x86C4EC, 0xE4F5FB)];
}
