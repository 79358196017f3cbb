namespace Game;

// What stands in the brewing house, richer from level to level.
public static partial class Furniture
{
    /// <summary>How high brewers stand, so that their hands are over the rim.</summary>
    public const float GangwayHeight = 0.36f;

    private const int BrewingLevels = 5;

    public static readonly Colour[]
        BrewingFloors = [0xC9AE8E, 0xCDB194, 0xD6BA9E, 0xE0C6AE, 0xE9D4C0],
        BrewingWalls = [0xE0CFBF, 0xE8D9CB, 0xEFE2D6, 0xF6EBE2, 0xFCF5EE];

    public static readonly Shape[]
        Vessels = [.. Enumerable.Range(1, BrewingLevels).Select(Vessel)],
        BrewingCarpets = [.. Enumerable.Range(1, BrewingLevels).Select(BrewingCarpet)],
        Gangways = [.. Enumerable.Range(1, BrewingLevels).Select(Gangway)],
        CaskRacks = [.. Enumerable.Range(1, BrewingLevels).Select(CaskRack)];

    public static readonly Shape
        CoveredVessel = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.64f, 0), (0.62f, 0.5f), (0.56f, 0.86f), (0.3f, 1.02f), (0, 1.04f)], DustSheet, 18);
            for (int i = 0; i < 12; i++)
            {
                float angle = i * MathF.Tau / 12;
                mesh.Lathe(new(0.6f * MathF.Cos(angle), 0, 0.6f * MathF.Sin(angle)), [(0.1f, 0), (0.05f, 0.5f), (0, 0.62f)],
                    DustSheet.Lighter(i % 2 == 0 ? 0.95f : 1), 6);
            }
        }),
        GrainSack = new(Sack),
        SmallSack = new(mesh => mesh.Put(new(0, -0.1f, 0), () => Sack(mesh), size: new(0.62f))),
        SmallCask = new(mesh => mesh.Cask(Vector3.Zero, 0.17f, 0.3f, Palette.Wood, Palette.Iron)),
        FallingGrain = new(mesh =>
        {
            // Out of a small sack that is held upside down.
            for (int i = 0; i < 14; i++)
                mesh.Ball(new(0.035f * MathF.Sin(2.4f * i), 0.26f + 0.035f * i, 0.03f * MathF.Cos(2.4f * i)), 0.04f, Palette.Straw, 1, 5);
        }),
        BeerCask = new(mesh =>
        {
            // It lies with its tap ahead.
            mesh.Put(new(0, 0.34f, -0.4f), () => mesh.Cask(Vector3.Zero, 0.33f, 0.8f, Palette.LightWood, Palette.Plum), pitch: 90);
            mesh.Box(new(0, 0.16f, 0.44f), new(0.07f, 0.07f, 0.16f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 0.2f, 0.46f), new(0.16f, 0.05f, 0.05f), Palette.Gold, 0.02f);
        }),
        OpenBeerCask = new(mesh => mesh.OpenCask(Vector3.Zero, 0.27f, 0.44f, Palette.LightWood, Palette.Plum, depth: 0.4f)),
        BeerSurface = new(mesh =>
        {
            mesh.Lathe(new(0, 0.05f, 0), [(0.2f, 0), (0, 0.005f)], Palette.Beer, 12);
            for (int i = 0; i < 4; i++) mesh.Ball(new(0.08f * MathF.Cos(2.4f * i), 0.06f, 0.08f * MathF.Sin(2.4f * i)), 0.06f, Palette.Foam, 0.5f, 6);
        }),
        HopGarland = new(mesh =>
        {
            for (int i = 0; i < 13; i++)
            {
                float x = i * 0.2f - 1.2f, sag = 0.42f * (1 - x * x / 1.44f);
                mesh.Ball(new(x, 2.3f - sag, 0), 0.13f, i % 2 == 0 ? Palette.Green : 0x6FB45A, 0.8f, 7);
                if (i % 2 == 1) mesh.Lathe(new(x, 2 - sag, -0.05f), [(0, 0), (0.07f, 0.08f), (0.09f, 0.17f), (0, 0.24f)], Palette.Hops, 7);
            }
        }),
        BottleShelf = new(mesh =>
        {
            mesh.Box(new(0, 0, 0.14f), new(2.7f, 0.07f, 0.26f), Palette.Wood, 0.02f);
            for (int i = 0; i < 9; i++)
                mesh.Lathe(new(i * 0.29f - 1.16f, 0.07f, 0.14f), [(0.08f, 0), (0.08f, 0.2f), (0.03f, 0.3f), (0.03f, 0.4f), (0, 0.4f)],
                    (i % 3) switch { 0 => Palette.Green, 1 => Palette.Copper, _ => Palette.Plum }, 9);
        }),
        TastingTable = new(mesh =>
        {
            mesh.Cask(Vector3.Zero, 0.36f, 0.6f, Palette.Wood, Palette.Plum);
            mesh.Lathe(new(0, 0.6f, 0), [(0.55f, 0), (0.55f, 0.06f), (0, 0.06f)], Palette.LightWood, 18);
            for (int i = 0; i < 4; i++)
            {
                var mug = new Vector3(0.3f * MathF.Cos(i * 1.7f), 0.66f, 0.3f * MathF.Sin(i * 1.7f));
                mesh.Lathe(mug, [(0.11f, 0), (0.11f, 0.22f), (0, 0.22f)], Palette.Beer, 9);
                mesh.Box(mug + new Vector3(0.14f, 0.05f, 0), new(0.08f, 0.13f, 0.03f), Palette.Sun, 0.01f);
                foreach (var (x, z) in ((float, float)[])[(0.05f, 0.03f), (-0.05f, 0.04f), (0, -0.05f)])
                    mesh.Ball(mug + new Vector3(x, 0.24f, z), 0.07f, Palette.Foam, 0.9f, 7);
            }
        }),
        MugCrest = new(mesh =>
        {
            mesh.Box(new(0, -0.1f, 0), new(1.3f, 0.22f, 1.3f), Palette.Marble, 0.05f);
            Mug(mesh, new(0, 0.1f, 0), 0.72f);
        });

    /// <summary>From the tap of the vessel, which is so far away, into the cask below.</summary>
    public static Shape BeerStream(float vessel) => new(mesh =>
    {
        float tap = 0.32f * vessel;
        mesh.Box(new(tap, 0.68f, 0.12f), new(0.3f, 0.07f, 0.07f), Palette.Gold, 0.02f);
        mesh.Lathe(new(0.02f, 0.06f, 0.06f), [(0.035f, 0), (0.03f, 0.6f), (0.045f, 0.64f), (0, 0.66f)], Palette.Beer, 8);
    });

    private static void Sack(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.32f, 0.1f), (0.31f, 0.38f), (0.24f, 0.5f), (0.3f, 0.58f), (0.26f, 0.6f), (0.24f, 0.5f)], 0xD9B98A, 12);
        mesh.Lathe(new(0, 0.5f, 0), [(0.25f, 0), (0.16f, 0.1f), (0, 0.14f)], Palette.Straw, 10);
        mesh.Box(new(0, 0.16f, -0.31f), new(0.16f, 0.18f, 0.03f), Palette.Plum, 0.04f);
    }

    /// <summary>A kettle over its own fire. The door of the fire is ahead of it.</summary>
    private static Shape Vessel(int level) => new(mesh =>
    {
        Colour stone = level switch { 1 => 0xB08468, 2 => 0xB9755A, 3 => 0xD8C2A8, _ => Palette.Marble }, trim = level >= 4 ? Palette.Gold : Palette.Iron;
        var kettle = level == 1 ? 0x8B8A92 : Palette.Copper;
        mesh.Lathe(Vector3.Zero, [(0.6f, 0), (0.58f, 0.4f), (0.5f, 0.44f)], stone, 16);
        for (int i = 0; i < 12; i++)
        {
            float angle = i * MathF.Tau / 12 + i % 2 * 0.1f;
            mesh.Ball(new(0.56f * MathF.Cos(angle), 0.12f + i % 2 * 0.17f, 0.56f * MathF.Sin(angle)), 0.085f, stone.Lighter(0.9f), 0.7f, 6);
        }
        mesh.Box(new(0, 0.03f, -0.55f), new(0.42f, 0.34f, 0.12f), Palette.Ink, 0.05f);
        mesh.Box(new(0, 0.05f, -0.6f), new(0.3f, 0.16f, 0.06f), Palette.Flame, 0.03f);
        mesh.Lathe(new(0, 0.38f, 0), [(0.44f, 0), (0.6f, 0.14f), (0.62f, 0.34f), (0.5f, 0.54f), (0.54f, 0.6f), (0.47f, 0.6f), (0.44f, 0.5f)], kettle, 22);
        mesh.Lathe(new(0, 0.9f, 0), [(0.46f, 0), (0, 0.015f)], Palette.Beer, 20);
        mesh.Lathe(new(0, 0.66f, 0), [(0.615f, 0), (0.635f, 0.03f), (0.61f, 0.07f)], trim, 22);
        if (level >= 3)
            for (int i = 0; i < 10; i++)
            {
                float angle = i * MathF.Tau / 10;
                mesh.Ball(new(0.625f * MathF.Cos(angle), 0.695f, 0.625f * MathF.Sin(angle)), 0.035f, trim.Lighter(1.15f), 1, 5);
            }
        if (level >= 2) // a gauge with a friendly look
        {
            mesh.Placement = Matrix4x4.CreateRotationX(-MathF.PI / 2) * Matrix4x4.CreateTranslation(0, 0.56f, -0.58f);
            mesh.Lathe(Vector3.Zero, [(0.12f, 0), (0.12f, 0.05f), (0.095f, 0.055f)], trim, 14);
            mesh.Lathe(new(0, 0.045f, 0), [(0.1f, 0), (0, 0.005f)], Colour.White, 14);
            mesh.Placement = Matrix4x4.Identity;
            mesh.Box(new(0.015f, 0.55f, -0.645f), new(0.02f, 0.08f, 0.02f), Palette.Red, 0.004f);
        }
    });

    /// <summary>What brewers stand on behind their vessels, with two steps up to it.</summary>
    private static Shape Gangway(int level) => new(mesh =>
    {
        Colour wood = level switch { 1 => Palette.LightWood, 2 => Palette.Wood, _ => 0xB57A4A }, trim = level >= 4 ? Palette.Gold : Palette.Wood.Lighter(0.8f);
        for (int i = 0; i < 15; i++)
            mesh.Box(new(0.65f * i - 4.55f, 0, 0), new(0.63f, GangwayHeight, 1.52f), i % 2 == 0 ? wood : wood.Lighter(0.94f), 0.02f);
        mesh.Box(new(0, 0.1f, -0.77f), new(9.76f, 0.12f, 0.05f), trim, 0.015f);
        mesh.Box(new(0, 0, -0.92f), new(1.3f, GangwayHeight / 2, 0.36f), wood.Lighter(1.06f), 0.02f);
    });

    /// <summary>From the door to the vessels and along them.</summary>
    private static Shape BrewingCarpet(int level) => new(mesh =>
    {
        var cloth = level == 1 ? (Colour)0xB88A5C : Palette.Plum.Lighter(1.12f);
        mesh.Box(new(0, -0.005f, -2.1f), new(1.5f, 0.025f, 3.9f), cloth, 0.01f);
        if (level >= 2) mesh.Box(new(0, -0.005f, 0.25f), new(8.6f, 0.025f, 1.1f), cloth, 0.01f);
        if (level < 3) return;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.66f, 0.01f, -2.18f), new(0.07f, 0.02f, 3.74f), Palette.Gold, 0.005f);
            mesh.Box(new(side * 2.47f, 0.01f, -0.21f), new(3.69f, 0.02f, 0.07f), Palette.Gold, 0.005f);
        }
        mesh.Box(new(0, 0.01f, 0.71f), new(8.5f, 0.02f, 0.07f), Palette.Gold, 0.005f);
    });

    private static Shape CaskRack(int level) => new(mesh =>
    {
        Colour wood = level >= 4 ? Palette.Marble : Palette.Wood, trim = level >= 4 ? Palette.Gold : Palette.Wood.Lighter(0.85f);
        for (int i = 0; i <= 4; i++)
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(i * 0.74f - 1.48f, 0, side * 0.26f), new(0.08f, 1.5f, 0.1f), wood, 0.02f);
            if (level >= 3) mesh.Ball(new(i * 0.74f - 1.48f, 1.54f, 0.26f), 0.07f, trim, 1, 7);
        }
        foreach (float height in (float[])[0.02f, 0.76f])
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(0, height, side * 0.26f), new(3.04f, 0.08f, 0.1f), trim, 0.02f);
    });

    /// <summary>A full one, with more foam than beer.</summary>
    private static void Mug(MeshBuilder mesh, Vector3 foot, float size) => mesh.Put(foot, () =>
    {
        mesh.Lathe(Vector3.Zero, [(1, 0), (1, 0.12f), (0.92f, 0.16f), (0.92f, 2), (0, 2)], Palette.Beer, 18);
        for (int i = 0; i < 10; i++)
        {
            float angle = i * MathF.Tau / 10;
            mesh.Box(new(0.9f * MathF.Cos(angle), 0.24f, 0.9f * MathF.Sin(angle)), new(0.13f, 1.4f, 0.13f), Palette.Sun);
        }
        foreach (float height in (float[])[0.4f, 1.5f]) mesh.Box(new(1.15f, height, 0), new(0.6f, 0.2f, 0.24f), Palette.Sun, 0.07f);
        mesh.Box(new(1.4f, 0.4f, 0), new(0.2f, 1.3f, 0.24f), Palette.Sun, 0.07f);
        for (int i = 0; i < 8; i++)
        {
            float angle = i * MathF.Tau / 8;
            mesh.Ball(new(0.72f * MathF.Cos(angle), 2.02f + i % 2 * 0.1f, 0.72f * MathF.Sin(angle)), 0.42f, Palette.Foam, 0.85f, 10);
        }
        mesh.Ball(new(0, 2.35f, 0), 0.66f, Palette.Foam, 0.85f, 12);
        foreach (var (angle, drop) in ((float, float)[])[(0.9f, 0.5f), (1.5f, 0.9f), (2.1f, 0.4f)])
            mesh.Ball(new(0.96f * MathF.Cos(angle), 1.85f - drop, 0.96f * MathF.Sin(angle)), 0.2f, Palette.Foam, 1.9f, 8);
    }, size: new(size));
}
