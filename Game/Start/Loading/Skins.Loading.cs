namespace Game;

public static partial class Skins
{
    public static readonly Skin Night = Skin.Plain(0x35406B, 0x1E2340);
}
