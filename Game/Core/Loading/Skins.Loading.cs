namespace Game;

public static partial class Skins
{
    public static readonly Skin
        Night = new(0x35406B, 0x1E2340, default, 0) { Outline = 0, Lip = 0, HasGloss = false };
}
