namespace Game;

public static partial class Skins
{
    /// <summary>In a patient's bar. Its colour says how he feels.</summary>
    public static readonly Skin Health = new(Colour.White, 0xD6D6D6, 0xD6D6D6, 9) { Outline = 0, Lip = 0 };
}
