namespace Game;

public static partial class Skins
{
    /// <summary>The bell while it rests.</summary>
    public static readonly Skin BigCallRests = new(0xE2DACB, 0xB8AE9F, 0x7C756C, 70) { Outline = 6, Lip = 7, Shadow = 6 };
}
