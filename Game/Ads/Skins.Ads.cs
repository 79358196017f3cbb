namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Curtain = Skin.Plain(0x5B2A22, 0x3A1713),
        FilmSky = new(0x9AD8F2, 0xE3F6F4, 0xE3F6F4, 30) { Outline = 0, Lip = 0, HasGloss = false },
        FilmMeadow = new(0xA9D86A, 0x7DB84E, 0x7DB84E, 100) { Outline = 0, Lip = 0, HasGloss = false },
        FilmFrame = new(0x4A2A1C, 0x35190F, 0x2A130B, 34) { Outline = 4, Lip = 6, Shadow = 10, HasGloss = false };
}
