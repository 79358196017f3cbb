namespace Game;

// The room of each building level. Every level keeps what the one before had.
public sealed partial class Churches
{
    private const float AltarPlace = 5.1f;

    private static readonly Colour[] Floors = [0xCFC6D6, 0xC9BDD6, 0xC3B3D8, 0xC3AEDC, 0xC4ADE0], Walls = [0xD8D2E2, 0xDDD6E6, 0xE6DFEC, 0xEFE9F2, 0xF8F4F8];

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Floors[level - 1], Walls[level - 1], Palette.Violet),
            new Scenery(Furniture.SideWindows) { At = new(-Width / 2, 0, 0) },
            new Scenery(Furniture.ChurchCarpet(Depth, isRich: level >= 3)),
            new Scenery(Furniture.Altars[level - 1]) { At = new(0, 0, AltarPlace) },
            .. Pair(level >= 2, Furniture.Lilies, 1.7f, AltarPlace),
            .. level >= 2 ? [new Scenery(Furniture.Organs[level - 2]) { At = new(-5.1f, 0, 5.2f) }] : Array.Empty<Node>(),
            .. Pair(level >= 3, Furniture.ChurchPillar, 1.35f, -Depth / 2 - 0.1f),
            .. Pair(level >= 4, Furniture.StandingLamp, 1.25f, -4.6f),
            .. level >= 5 ? [new Scenery(Furniture.Angel) { At = new(5.3f, 0, 5) }] : Array.Empty<Node>(),
        ],
    };

    private static Node[] Pair(bool isThere, Shape shape, float x, float z) =>
        isThere ? [new Scenery(shape) { At = new(-x, 0, z) }, new Scenery(shape) { At = new(x, 0, z) }] : [];
}
