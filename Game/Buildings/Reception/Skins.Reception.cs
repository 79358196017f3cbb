namespace Game;

public static partial class Skins
{
    /// <summary>The button that calls a family, and below it the one that rests.</summary>
    public static readonly Skin
        Call = new(0xA4E06A, 0x55A83C, 0x2F6E22, 56) { Outline = 5, Lip = 6 },
        CallRests = new(0xE2DACB, 0xB8AE9F, 0x7C756C, 56) { Outline = 5, Lip = 6, Shadow = 5 };
}
