namespace Game;

/// <summary>The houses of the fair in which something is made. What they have in common grows richer from level to level in the same way.</summary>
public static partial class Workshops
{
    private const float X = Workshop.Width / 2, Z = Workshop.Depth / 2, TableHeight = 0.62f, Reach = 0.84f;

    private static readonly Colour[]
        Floors = [0xB98F66, 0xC9A074, 0xDDB98C, 0xEBCFA8, 0xF6E2C4],
        Walls = [0xB07E4E, 0xC9965F, 0xE0B682, 0xF2D9B0, 0xFFF2DA];

    private static Dictionary<Goods, Shape[]> Carpets => field ??= Goods.All.ToDictionary(goods => goods, goods => Workshop.ByLevel((mesh, level) =>
    {
        if (level == 1) return;
        var cloth = goods.Colour.Lighter(1.12f);
        mesh.Box(new(0, -0.005f, -1.95f), new(1.5f, 0.025f, 4), cloth, 0.01f);
        mesh.Box(new(0, -0.005f, 0.72f), new(11.2f, 0.024f, 1.1f), cloth, 0.01f);
        if (level < 3) return;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(0, 0.01f, 0.72f + side * 0.46f), new(11, 0.02f, 0.07f), Palette.Gold, 0.005f);
            mesh.Box(new(side * 0.66f, 0.01f, -1.85f), new(0.07f, 0.02f, 4.1f), Palette.Gold, 0.005f);
        }
    }));

    private static readonly Shape WallShelf = new(static mesh =>
    {
        mesh.Box(new(0, 0, 0.2f), new(4.8f, 0.07f, 0.42f), Palette.Wood, 0.02f);
        foreach (int side in (int[])[-1, 0, 1]) mesh.Box(new(side * 2, -0.22f, 0.12f), new(0.08f, 0.24f, 0.24f), Palette.Wood, 0.02f);
    });

    /// <summary>The first to be opened are in the middle.</summary>
    private static readonly (int Column, int Row)[] Grid = [(1, 0), (2, 1), (2, 0), (1, 1), (0, 0), (3, 1), (3, 0), (0, 1)];

    /// <summary>Two rows of four who look at us over their tables.</summary>
    private static WorkPlace[] Rows(params (string Motion, PropName Holds, Shape[] Benches)[] work) =>
        [.. Grid.Select(place => (At: new Vector3(2.85f * place.Column - 4.28f, 0, place.Row == 0 ? 2.85f : -0.35f), Work: work[place.Row % work.Length]))
            .Select(place => new WorkPlace(place.At, 180, place.Work.Motion, place.Work.Benches, place.Work.Holds))];

    /// <summary>Planks, a carpet and the landmark where the walls meet.</summary>
    private static Node[] Room(int level, Goods goods, Shape landmark, params Node[] things) =>
    [
        Buildings.Room(Workshop.Width, Workshop.Depth, Floors[level - 1], Walls[level - 1], goods.Colour),
        new Scenery(Carpets[goods][level - 1]),
        Landmark(landmark, level),
        .. Shelf(level, goods),
        .. things,
    ];

    /// <summary>The best pieces on the wall, three more with each level.</summary>
    private static IEnumerable<Node> Shelf(int level, Goods goods)
    {
        if (level == 1) yield break;
        for (int row = 0; row <= (level - 1) / 3; row++)
            yield return new Scenery(WallShelf) { At = new(-X + 0.04f, 1.02f + 0.72f * row, 0.9f), Yaw = 90 };
        for (int i = 0; i < 3 * (level - 1); i++)
            yield return new Scenery(goods.Piece) { At = new(-X + 0.26f, 1.09f + i / 6 * 0.72f, 2.9f - 0.78f * (i % 6)), Yaw = 90, Node = { Scale = 0.62f } };
    }

    /// <summary>One knows a house from afar by what stands on its corner. It grows with the house.</summary>
    private static Scenery Landmark(Shape landmark, int level) =>
        new(landmark) { At = new(-X - 0.05f, Buildings.WallHeight, Z + 0.05f), Yaw = 135, Node = { Scale = 0.55f + 0.15f * level } };

    /// <summary>From planks on trestles to a white table with gold on it. It stands ahead.</summary>
    private static void Table(MeshBuilder mesh, int level, Colour accent, float width = 1.8f)
    {
        Colour top = level switch { 1 => Palette.LightWood, 2 => 0xD9A566, 3 => 0xEBC79A, _ => Palette.Marble },
            foot = level >= 4 ? Palette.Marble : Palette.Wood;
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * (width / 2 - 0.18f), 0, Reach), new(0.14f, TableHeight - 0.08f, 0.6f), foot, 0.03f);
        mesh.Box(new(0, TableHeight - 0.1f, Reach), new(width, 0.1f, 0.78f), top, 0.03f);
        if (level >= 2) // a cloth that hangs down where one sees it
        {
            mesh.Box(new(0, TableHeight - 0.02f, Reach), new(0.72f * width, 0.03f, 0.8f), accent, 0.01f);
            for (int i = 0; i < 5; i++)
                mesh.Box(new((i - 2) * 0.144f * width, TableHeight - 0.3f - i % 2 * 0.05f, Reach + 0.4f), new(0.138f * width, 0.3f + i % 2 * 0.05f, 0.03f),
                    i % 2 == 0 ? accent : Palette.Cloth, 0.01f);
        }
        if (level < 4) return;
        mesh.Box(new(0, TableHeight - 0.115f, Reach), new(width + 0.04f, 0.05f, 0.82f), Palette.Gold, 0.015f);
        if (level == 5)
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * (width / 2 - 0.05f), TableHeight + 0.04f, Reach + 0.34f), 0.07f, Palette.Gold, 1, 8);
    }
}
