namespace Game;

/// <summary>
/// Where a nun works: facing which way, doing what, and with what in her hand. <paramref name="Benches"/> are what she works at, by level,
/// seen from where she stands.
/// </summary>
public sealed record WorkPlace(Vector3 At, float Yaw, string Motion, Shape[] Benches, PropName Holds = PropName.None)
{
    private static readonly Shape Packed = new(static mesh =>
    {
        mesh.Box(Vector3.Zero, new(1.1f, 0.62f, 0.72f), Palette.LightWood.Lighter(0.94f), 0.03f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.42f, -0.01f, 0), new(0.14f, 0.65f, 0.76f), Palette.LightWood.Lighter(1.12f), 0.02f);
            mesh.Box(new(0, 0.24f, side * 0.365f), new(1.08f, 0.13f, 0.04f), Palette.LightWood.Lighter(1.12f), 0.01f);
        }
        mesh.Put(new(0.06f, 0.64f, 0), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.42f, 0), (0.41f, 0.04f), (0.28f, 0.06f), (0.25f, 0.2f), (0, 0.24f)], 0xF3D384, 16);
            mesh.Lathe(new(0, 0.05f, 0), [(0.285f, 0), (0.275f, 0.07f)], Palette.Red, 16);
        }, roll: 4);
    });

    /// <summary>Whether it stands by itself, so that one sees whether it is open.</summary>
    public bool IsAlone { get; init; } = true;

    /// <summary>How far from there she comes to a stop before she takes her place, such as beside a tub.</summary>
    public Vector3 Approach { get; init; }

    /// <summary>What stands at this place at a level of the house.</summary>
    public Node Bench(int level) => new Scenery(Benches[level - 1]) { At = At, Yaw = Yaw };

    /// <summary>The box in which everything is until the place is opened, with a hat on it for the nun who will work there.</summary>
    public Node Box() => IsAlone ? new Scenery(Packed) { At = At, Yaw = Yaw } : new Node();
}

/// <summary>How a house looks in which the nuns make something. All of them work alike, so they differ in nothing but this.</summary>
/// <param name="Id">Levels are saved under it. Numbers are never given twice: the cottages have some too.</param>
public sealed record Workshop(int Id, string Name, Goods Makes)
{
    public const int Levels = 5;
    public const float Width = 12, Depth = 8;

    /// <summary>Room for eight, from the first that is opened to the last.</summary>
    public required WorkPlace[] Places { get; init; }

    /// <summary>What stands there at a level, whether anybody works or not.</summary>
    public required Func<int, Node[]> House { get; init; }

    /// <summary>Where finished goods wait, and how many fit beside, behind and on each other.</summary>
    public (Vector3 At, int Across, int Deep, int Layers) Stock { get; init; } = (new(3.7f, 0, -3), 5, 2, 2);

    /// <summary>Where goods wait that something is made of here, one kind beside the other.</summary>
    public Vector3 Supplies { get; init; } = new(-4.6f, 0, -3);

    /// <summary>Where one comes in.</summary>
    public Vector3 Door { get; init; } = new(0, 0, -Depth / 2 - 0.8f);

    public Node Hall(int level) => new($"Level {level}") { Children = House(level) };

    /// <summary>As much of its pacemaker as has been bought.</summary>
    public Node Pace(int pieces) => new() { At = Door + PaceMaker.Place, Children = [.. PaceMaker.Show(pieces)] };

    public GoodsPile Pile() => new(Makes, Stock.Across, Stock.Deep, Stock.Layers) { At = Stock.At };

    /// <summary>How much there is of what is used here. One sees at once what is missing.</summary>
    public GoodsPile Supply(Goods goods, int number) => new(goods, 2, 2, 2) { At = Supplies + new Vector3(1.9f * number, 0, 0) };

    /// <summary>One shape for each level.</summary>
    public static Shape[] ByLevel(Action<MeshBuilder, int> build) => [.. Enumerable.Range(1, Levels).Select(level => new Shape(mesh => build(mesh, level)))];
}
