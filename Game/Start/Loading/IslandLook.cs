namespace Game;

/// <summary>The colours of an island, and of the sky it floats in from top to bottom.</summary>
public sealed record IslandLook(Colour Ground, Colour Rock, Colour Wall, Colour Roof, Colour Tree, Colour Cloud, Skin Sky)
{
    private static readonly IslandLook
        Snow = new(0xF4F7FA, 0x8793A6, 0xE6DCCB, 0x6F7FA8, 0x5E8F86, 0xFFFFFF, Skin.Plain(0x8FB4D9, 0xEAF2F8)),
        Bright = new(0xA9CF7A, 0xD9C7A8, 0xFFF6E2, 0xE8B45A, 0x5DA24F, 0xFFFFFF, Skin.Plain(0x7FC4E8, 0xFFE9C2)),
        Ember = new(0x4A3B44, 0x2C232C, 0x8A6A5C, 0xB5472F, 0x7A3B34, 0x6B4652, Skin.Plain(0x3A2436, 0xD9663A)),
        Harvest = new(0xE3C15C, 0xA9784A, 0xFBE9C8, 0xB5654A, 0xC98B3A, 0xFFF3DC, Skin.Plain(0x8CC9E0, 0xFFE0A8));

    public static IslandLook Of(int world) => world switch
    {
        Worlds.Snow => Snow,
        Worlds.Ember => Ember,
        _ when WorldKind.Of(world).IsEvent => Harvest,
        _ => Bright,
    };
}
