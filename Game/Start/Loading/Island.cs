namespace Game;

/// <summary>
/// A chapel on a small island among clouds, with three people on their way round it. Loading screens show it, and panels about worlds.
/// It stands far from where the game takes place.
/// </summary>
public sealed class Island : Component
{
    private const float WayRadius = 4.4f, DegreesPerSecond = 13;

    private readonly Node way = new("Way") { Yaw = 25 }, clouds = new("Clouds");

    public Island(IslandLook look)
    {
        Node.Survives = true;
        way.Add([Walker(CharacterType.Nun, 0), Walker(CharacterType.Civilian, 20), Walker(CharacterType.Civilian, 32)]);
        var cloud = Clouds.Cloud(look.Cloud);
        clouds.Add(Enumerable.Range(0, 9).Select(i => Cloud(cloud, i)));
        Children = [new Scenery(mesh => Build(mesh, look)) { IsItself = true }, way, clouds];
    }

    /// <summary>Looks at the island.</summary>
    public Camera Camera(float size) => new() { Target = At + new Vector3(0, 0.6f, 0), Size = size };

    protected override void OnUpdate()
    {
        way.Yaw += DegreesPerSecond * Delta;
        clouds.Yaw -= 3 * Delta;
    }

    private static Node Walker(CharacterType type, float behind)
    {
        var walker = new Figure(Motions.Find("Walk")) { Limbs = Bodies.Find(type, 0, (int)behind).Dress(Outfit.Everyday), Yaw = 90 - behind };
        walker.At = Vector3.Transform(new(0, 0, WayRadius), Turns.FromYaw(-behind));
        return walker;
    }

    private static Node Cloud(Shape shape, int i) => new Model(shape)
    {
        At = Vector3.Transform(new(0, -2.6f - i % 3 * 1.9f, 6.4f + i % 4 * 0.8f), Turns.FromYaw(40 * i)),
        Yaw = 40 * i,
    };

    private static void Build(MeshBuilder mesh, IslandLook look)
    {
        mesh.Lathe(new(0, -6, 0), [(0, 0), (1.4f, 0.9f), (2.6f, 2.6f), (4.7f, 4.3f), (5.7f, 5.3f)], look.Rock, 13, smooth: false);
        mesh.Lathe(new(0, -0.7f, 0), [(5.7f, 0), (6, 0.35f), (5.8f, 0.7f), (0, 0.7f)], look.Ground, 40);
        for (int i = 0; i < 26; i++)
        {
            mesh.Placement = Matrix4x4.CreateTranslation(0, 0, WayRadius) * Matrix4x4.CreateRotationY(i * MathF.Tau / 26);
            mesh.Box(Vector3.Zero, new(0.9f, 0.03f, 0.8f), Palette.Paving, 0.03f);
        }
        mesh.Placement = Matrix4x4.Identity;
        for (int i = 0; i < 3; i++) mesh.Box(new(0, 0, -3.1f - i * 0.6f), new(0.9f, 0.03f, 0.52f), Palette.Paving, 0.03f);
        Plants(mesh, look);
        mesh.Placement = Matrix4x4.CreateScale(1.25f);
        Chapel(mesh, look);
    }

    private static void Plants(MeshBuilder mesh, IslandLook look)
    {
        var random = new Random(5);
        Colour[] petals = [Palette.Red, Palette.Gold, Palette.Cloth];
        for (int i = 0; i < 60; i++)
        {
            float angle = random.NextSingle() * MathF.Tau, radius = i % 3 == 0 ? 3.1f + random.NextSingle() * 0.7f : 5.05f + random.NextSingle() * 0.6f;
            var at = new Vector3(MathF.Cos(angle) * radius, 0, MathF.Sin(angle) * radius);
            if (i % 6 == 0) mesh.Lathe(at, [(0.3f + random.NextSingle() * 0.25f, 0), (0, 0.015f)], look.Ground.Lighter(0.94f), 12);
            else mesh.Ball(at + new Vector3(0, 0.1f, 0), 0.09f, petals[i % 3], 1, 6);
        }
        foreach (var (x, z, size) in ((float, float, float)[])[(-2.9f, 2, 1.1f), (3, 1.7f, 1), (-3.2f, -0.2f, 0.8f), (0.2f, 3.5f, 0.9f), (5.2f, -0.5f, 0.75f),
            (-3.9f, 3.7f, 0.8f)])
            Tree(mesh, new(x, 0, z), size, look.Tree);
        foreach (float x in (float[])[-1.5f, 1.5f])
        {
            mesh.Lathe(new(x, 0, -3.3f), [(0.12f, 0), (0.045f, 0.12f), (0.045f, 1.3f), (0, 1.3f)], Palette.Iron, 8);
            mesh.Box(new(x, 1.3f, -3.3f), new(0.24f, 0.3f, 0.24f), 0xFFDF8E, 0.04f);
            mesh.Lathe(new(x, 1.6f, -3.3f), [(0.22f, 0), (0, 0.16f)], Palette.Iron, 4, smooth: false);
        }
    }

    private static void Chapel(MeshBuilder mesh, IslandLook look)
    {
        var plinth = look.Wall.Lighter(0.82f);
        mesh.Box(new(0, 0, 0.4f), new(2.66f, 0.24f, 3.16f), plinth);
        mesh.Box(new(0, 0, -1.5f), new(1.46f, 0.24f, 1.46f), plinth);
        mesh.Box(new(0, 0, 0.4f), new(2.5f, 1.7f, 3), look.Wall, 0.06f);
        Roof(mesh, new(0, 1.7f, 0.4f), new(3, 1.3f, 3.5f), look.Roof);
        mesh.Box(new(0, 0, -1.5f), new(1.3f, 3.2f, 1.3f), look.Wall, 0.06f);
        mesh.Box(new(0, 3.2f, -1.5f), new(1.5f, 0.14f, 1.5f), look.Rock, 0.03f);
        Roof(mesh, new(0, 3.34f, -1.5f), new(1.5f, 1.5f, 1.5f), look.Roof);
        mesh.Box(new(0, 4.8f, -1.5f), new(0.09f, 0.7f, 0.09f), Palette.Gold, 0.02f);
        mesh.Box(new(0, 5.15f, -1.5f), new(0.4f, 0.09f, 0.09f), Palette.Gold, 0.02f);
        mesh.Box(new(0, 0, -2.3f), new(1, 0.12f, 0.4f), plinth, 0.03f);
        mesh.Box(new(0, 0.1f, -2.17f), new(0.78f, 1.24f, 0.1f), Palette.Cloth);
        mesh.Box(new(0, 0.1f, -2.2f), new(0.58f, 1.1f, 0.1f), Palette.Wood);
        mesh.Ball(new(0.18f, 0.62f, -2.26f), 0.045f, Palette.Gold, segments: 6);
        Belfry(mesh, new(0, 2, -2.16f), isAside: false);
        Belfry(mesh, new(0.66f, 2, -1.5f), isAside: true);
        foreach (float z in (float[])[-0.3f, 0.5f, 1.3f]) Window(mesh, new(1.26f, 0.6f, z));
        foreach (float z in (float[])[-0.3f, 0.5f, 1.3f])
        {
            mesh.Box(new(1.62f, 0, z), new(0.34f, 0.26f, 0.66f), look.Tree, 0.1f);
            for (int i = -1; i <= 1; i++) mesh.Ball(new(1.68f, 0.28f, z + 0.2f * i), 0.055f, i == 0 ? Palette.Gold : Palette.Red, segments: 6);
        }
    }

    /// <summary>A lit pane with its frame and bars, in a wall that looks to the side.</summary>
    private static void Window(MeshBuilder mesh, Vector3 foot)
    {
        mesh.Box(foot - new Vector3(0, 0.08f, 0), new(0.08f, 0.92f, 0.5f), Palette.Cloth, 0.03f);
        mesh.Box(foot, new(0.12f, 0.76f, 0.36f), 0xFFDF8E, 0.02f);
        mesh.Box(foot, new(0.15f, 0.76f, 0.05f), Palette.Wood, 0.01f);
        mesh.Box(foot + new Vector3(0, 0.42f, 0), new(0.15f, 0.05f, 0.36f), Palette.Wood, 0.01f);
        mesh.Box(foot - new Vector3(0, 0.12f, 0), new(0.2f, 0.07f, 0.56f), Palette.Cloth, 0.02f);
    }

    /// <summary>An opening of the tower, and the bell in it.</summary>
    private static void Belfry(MeshBuilder mesh, Vector3 foot, bool isAside)
    {
        Vector3 Size(float width, float height, float depth) => isAside ? new(depth, height, width) : new(width, height, depth);
        mesh.Box(foot, Size(0.72f, 1, 0.06f), Palette.Cloth, 0.03f);
        mesh.Box(foot + new Vector3(0, 0.08f, 0), Size(0.54f, 0.82f, 0.09f), 0x6B4A3A, 0.02f);
        mesh.Lathe(foot + new Vector3(0, 0.26f, 0), [(0.2f, 0), (0.15f, 0.12f), (0.12f, 0.32f), (0, 0.4f)], Palette.Gold, 10);
    }

    // A pyramid turned by an eighth stands square.
    private static void Roof(MeshBuilder mesh, Vector3 foot, Vector3 size, Colour colour)
    {
        var whole = mesh.Placement;
        mesh.Placement = Matrix4x4.CreateRotationY(MathF.PI / 4) * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(foot) * whole;
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.707f, 0), (0.66f, 0.06f), (0, 1)], colour, 4, smooth: false);
        mesh.Placement = whole;
    }

    private static void Tree(MeshBuilder mesh, Vector3 foot, float size, Colour colour)
    {
        mesh.Lathe(foot, [(0.14f * size, 0), (0.1f * size, 0.6f * size)], Palette.Wood, 8);
        for (int i = 0; i < 3; i++)
            mesh.Lathe(foot + new Vector3(0, (0.45f + 0.45f * i) * size, 0), [(0, 0), ((0.75f - 0.18f * i) * size, 0.04f), (0, 0.8f * size)],
                colour.Lighter(1 + 0.07f * i), 9, smooth: false);
    }
}
