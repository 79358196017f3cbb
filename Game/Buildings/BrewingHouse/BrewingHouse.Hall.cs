namespace Game;

// The room of each building level. Six vessels stand in a row: the brewers stir from behind, where one sees them, and heat from the front.
public sealed partial class BrewingHouse
{
    private const float Width = 10, Depth = 8, VesselLine = 1.6f, StockLine = -2.15f;

    /// <summary>In the order in which they are bought, from the middle outwards; one passes between the first two.</summary>
    public static readonly Vector3[] VesselPlaces = [.. ((float[])[-1.42f, 1.42f, -2.72f, 2.72f, -4.02f, 4.02f]).Select(x => new Vector3(x, 0, VesselLine))];

    /// <summary>How far from a vessel its brewer stands, behind it at the paddle or before it at the fire.</summary>
    public const float StirDistance = 0.98f, FireDistance = 1.1f;

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.BrewingFloors[level - 1], Furniture.BrewingWalls[level - 1], Palette.Plum),
            new Scenery(Furniture.BrewingCarpets[level - 1]),
            new Scenery(Furniture.Gangways[level - 1]) { At = new(0, 0, 3.08f) },
            .. VesselPlaces.Select((_, i) => Vessel(Furniture.Vessels[level - 1], i)),
            new Scenery(Furniture.CaskRacks[level - 1]) { At = RackPlace, Yaw = 90 },
            .. level >= 2 ? [Garland(-2.5f), Garland(0), Garland(2.5f)] : Array.Empty<Node>(),
            .. level >= 3 ? [new Scenery(Furniture.BottleShelf) { At = new(0.04f - Width / 2, 1.78f, StockLine), Yaw = 90 }] : Array.Empty<Node>(),
            .. level >= 4 ? [new Scenery(Furniture.TastingTable) { At = new(1.9f, 0, -2.9f) }] : Array.Empty<Node>(),
            .. Buildings.Crest(Furniture.MugCrest, level, Width, Depth),
        ],
    };

    private static Node Garland(float x) => new Scenery(Furniture.HopGarland) { At = new(x, 0, Depth / 2 - 0.2f) };
}
