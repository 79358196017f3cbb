namespace Game;

/// <summary>
/// The event world. Each of its goods has a lane of its own: what grows stands behind, the barn that works it up in the middle,
/// and the truck that takes it away in front. So one sees at a glance where it sticks.
/// </summary>
public sealed class HarvestWorld : Component
{
    private const float Width = 13, Depth = 8, BarnLine = 3, StreetLine = -6, StreetWidth = 5, CottageLine = -16;

    public static readonly Area Street = new(-90, 90, StreetLine - StreetWidth / 2, StreetLine + StreetWidth / 2);

    private static readonly Area Land = new(-36, 36, -22.5f, 26);
    private static readonly float[] Lanes = [-20, 0, 20];
    private static readonly Colour[] Accents = [0x7B3F6A, 0xB8483A, 0xD98A2C];

    private static readonly Shape FlagPole = new(static mesh => mesh.Box(Vector3.Zero, new(0.12f, 3.3f, 0.12f), Palette.Cloth, 0.03f));

    public HarvestWorld() => Children =
    [
        .. Theme.Now.Land(Land),
        Garden.Street(Street, Theme.Now.Paving.Stone, Theme.Now.Paving.Kerb, _ => false),
        .. Lanes.SelectMany((x, i) => Barn(x, Accents[i], Garden.Vats[i], Garden.Presses[i])),
        .. Vineyard(Lanes[0]), .. WheatField(Lanes[1]), .. BeeGarden(Lanes[2]),
        new Scenery(Trucks.WithCasks) { At = new(Lanes[0] + 3, -0.1f, StreetLine + 1), Yaw = 90 },
        new Scenery(Trucks.WithHay) { At = new(Lanes[1] + 4, -0.1f, StreetLine + 1), Yaw = 90 },
        new Scenery(Trucks.WithHoney) { At = new(Lanes[2] + 2, -0.1f, StreetLine - 1.2f), Yaw = -90 },
        Garden.Plaza(new(0, 0, CottageLine), new Scenery(Garden.HarvestCrown)),
        .. ((float[])[-27, -13.5f, 13.5f, 27]).SelectMany((x, i) => Cottage(x, i)),
        .. Decorations(),
        Theme.Now.Air(),
    ];

    private static IEnumerable<Node> Barn(float x, Colour accent, Shape vat, Shape press) =>
    [
        new Node { At = new(x, 0, BarnLine), Children =
        [
            Buildings.Room(Width, Depth, 0xE6D0B2, 0xF0E1C9, accent, -3.2f, 3.2f),
            .. Enumerable.Range(0, 4).Select(i => new Scenery(vat) { At = new(2.7f * i - 4, 0, 2.5f) }.Node),
            new Scenery(Furniture.Crate) { At = new(-5.4f, 0, -1.6f) }, new Scenery(Furniture.Crate) { At = new(-5.4f, 0, -0.6f) },
            new Scenery(press) { At = new(0.4f, 0, -1) },
            new Scenery(Trucks.Casks) { At = new(5, 0, -1.4f) },
        ] },
        new Scenery(mesh => mesh.Box(new(x, -0.1f, (StreetLine + StreetWidth / 2 + BarnLine - Depth / 2) / 2), new(Width - 1, 0.07f, 1.6f), 0xDDB987, 0.02f)),
    ];

    private static IEnumerable<Node> Vineyard(float x) =>
    [
        .. Enumerable.Range(0, 8).Select(i => new Scenery(Garden.Vines) { At = new(x - 3.1f + i % 2 * 6.4f, -0.1f, 11 + i / 2 * 2.6f) }.Node),
        new Scenery(Garden.GrapeTub) { At = new(x + 9.6f, -0.1f, 11.4f) },
    ];

    private static IEnumerable<Node> WheatField(float x) =>
        from column in Enumerable.Range(0, 4)
        from row in Enumerable.Range(0, 5)
        where column < 3 || row > 1
        select new Scenery(Furniture.Wheat[3]) { At = new(x - 4.6f + 3.05f * column, -0.14f, 10.5f + 1.7f * row), Node = { Scale = 1.1f } }.Node;

    private static IEnumerable<Node> BeeGarden(float x) =>
    [
        .. Enumerable.Range(0, 8).Select(i => new Scenery(Garden.Hive) { At = new(x - 4.5f + i % 4 * 3, -0.1f, 12 + i / 4 * 4.4f) }.Node),
        .. Enumerable.Range(0, 10).Select(i => new Scenery(i % 3 == 0 ? Garden.Sunflowers : Garden.FlowerBed)
            { At = new(x - 5 + i % 5 * 2.6f, -0.1f, 14 + i / 5 * 4.2f) }.Node),
    ];

    private static IEnumerable<Node> Cottage(float x, int kind) =>
    [
        new Node { At = new(x, 0, CottageLine), Children =
        [
            Buildings.Room(9, 6, 0xE6D0B2, 0xF5E9D6, kind % 2 == 0 ? 0x4F7FB0 : 0x3F7D6B),
            .. Enumerable.Range(0, 4).Select(i => new Scenery(Furniture.Beds[1][(i + kind) % 6]) { At = new(2 * i - 3, 0, 1.4f), Yaw = 180 }.Node),
        ] },
    ];

    private static IEnumerable<Node> Decorations()
    {
        var theme = Theme.Now;
        foreach (float x in (float[])[-31, -10, 10, 31])
        {
            foreach (int side in (int[])[-1, 1]) yield return new Scenery(theme.Lamp) { At = new(x, -0.12f, StreetLine + side * (StreetWidth / 2 + 0.5f)) };
            yield return Garden.Bunting(new(x, 3.1f, StreetLine - 3), new(x, 3.1f, StreetLine + 3));
            foreach (int side in (int[])[-1, 1]) yield return new Scenery(FlagPole) { At = new(x, -0.12f, StreetLine + side * 3) };
        }
        yield return new Windmill { At = new(-10, -0.1f, 22), Node = { Scale = 2.1f } };
        yield return new Scenery(Furniture.Scarecrows[8]) { At = new(9.4f, -0.1f, 12), Yaw = 0 };
        yield return new Scenery(Furniture.Barns[3]) { At = new(11, -0.1f, 21) };
        for (int i = 0; i < 9; i++) yield return new Scenery(i % 2 == 0 ? theme.Bush : theme.FlowerBed) { At = new(8 * i - 32, -0.12f, -11.2f - i % 3 * 0.3f) };
        for (int i = 0; i < 16; i++) yield return new Scenery(theme.Fence) { At = new(4.2f * i - 32, -0.12f, -22) };
        foreach (float x in (float[])[-33, -29.5f, 30, 33.5f]) for (int i = 0; i < 3; i++) yield return theme.Tree(new(x, -0.1f, 2 + 7 * i), i, new Random(i));
    }
}
