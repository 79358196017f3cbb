namespace Game;

public static partial class Skins
{
    public static readonly Skin
        // Below something that can be joined with what is under the finger.
        Inviting = new(0xDDF5B8, 0xA9DC74, 0x55A83C, 18) { Outline = 6, HasGloss = false },
        Road = new(0x9FDC6C, 0x6DB84E, 0x3E7A2C, 10) { HasGloss = false, Lip = 0 },
        RoadAhead = new(0xF6E7C6, 0xE9D3A0, 0xA97C48, 10) { HasGloss = false, Lip = 0 };
}
