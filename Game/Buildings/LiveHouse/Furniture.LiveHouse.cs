namespace Game;

// Where one sits and what one drinks while the band plays.
public static partial class Furniture
{
    public const float SofaWidth = 2.4f;

    private const float DaisStep = 0.28f;

    public static readonly Shape[]
        Sofas = [.. Enumerable.Range(1, LiveHouseLevels).Select(SofaOf)],
        GuestThrones = [.. Enumerable.Range(1, LiveHouseLevels).Select(level => new Shape(mesh => Throne(mesh, level)))],
        LiveBars = [.. Enumerable.Range(1, LiveHouseLevels).Select(LiveBarOf)];

    /// <summary>The thrones on the dais: two before, and two behind them, higher.</summary>
    public static readonly Vector3[] ThronePlaces =
        [.. Enumerable.Range(0, 4).Select(i => new Vector3(i % 2 == 0 ? -0.75f : 0.75f, i < 2 ? DaisStep : 2 * DaisStep, i < 2 ? 0.25f : -1.15f))];

    /// <summary>How one gets up between them.</summary>
    public static readonly Vector3[] DaisSteps = [new(0, 0, 2.2f), new(0, DaisStep, 1.4f)];

    /// <summary>A dais beside the stage, with a cord, for those who don't sit with everybody. One looks forward from it.</summary>
    public static readonly Shape[] GuestBoxes = [.. Enumerable.Range(1, LiveHouseLevels).Select(level => new Shape(mesh =>
    {
        Colour cloth = level >= 3 ? Palette.Velvet : 0xB5764A;
        Step(0, DaisStep, 3.5f);
        Step(-1.05f, 2 * DaisStep, 1.4f);
        foreach (int side in (int[])[-1, 1])
            mesh.Lathe(new(side * 1.34f, DaisStep, 1.6f), [(0.1f, 0), (0.04f, 0.05f), (0.04f, 0.5f), (0.08f, 0.56f), (0, 0.62f)], Palette.Gold, 9);
        mesh.Lathe(new(0, 2 * DaisStep, -1.2f), [(0.2f, 0), (0.05f, 0.05f), (0.05f, 0.36f), (0.3f, 0.38f), (0.3f, 0.43f), (0, 0.43f)], Palette.Gold, 14);
        mesh.Lathe(new(0, 2 * DaisStep + 0.43f, -1.2f), [(0.09f, 0), (0.13f, 0.2f), (0.11f, 0.2f)], 0xD5DBE4, 10);
        mesh.Lathe(new(0, 2 * DaisStep + 0.48f, -1.17f), [(0.05f, 0), (0.05f, 0.2f), (0.02f, 0.3f), (0, 0.36f)], Palette.Green, 8);
        foreach (var place in ThronePlaces) mesh.Put(place, () => Throne(mesh, level));

        void Step(float z, float height, float depth)
        {
            mesh.Box(new(0, 0, z), new(3, height, depth), cloth, 0.04f);
            mesh.Box(new(0, height - 0.02f, z), new(2.84f, 0.04f, depth - 0.16f), cloth.Lighter(1.1f), 0.01f);
            mesh.Box(new(0, height - 0.08f, z + depth / 2), new(3, 0.06f, 0.05f), Palette.Gold, 0.01f);
        }
    }))];

    /// <summary>What noble guests wait on, between cords.</summary>
    public static readonly Shape VipCarpet = new(mesh =>
    {
        mesh.Box(new(0, -0.1f, 0), new(2.3f, 0.13f, 2.3f), Palette.Gold, 0.01f);
        mesh.Box(new(0, -0.1f, 0), new(2.16f, 0.15f, 2.16f), Palette.RedCarpet, 0.01f);
    });

    /// <summary>How high the beer stands in the open cask of a bar, empty and full.</summary>
    public const float LowBeer = 0.9f, HighBeer = 1.27f;

    /// <summary>Where that cask is.</summary>
    public static readonly Vector3 OpenCask = new(0.3f, 0, 1.35f);

    public static readonly Shape BarStool = new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.04f, 0.05f), (0.04f, 0.4f), (0.2f, 0.42f)], Palette.Gold, 10);
        mesh.Lathe(new(0, 0.42f, 0), [(0.22f, 0), (0.23f, 0.06f), (0.18f, 0.11f), (0, 0.12f)], Palette.Velvet, 14);
    });

    /// <summary>Four sit on it and look forward.</summary>
    private static Shape SofaOf(int level) => new(mesh =>
    {
        Colour cloth = level switch { 1 => 0xA7A0CC, 2 => 0x8F83CF, 3 => 0x7765C4, _ => Palette.Velvet }, wood = level >= 3 ? Palette.Gold : Palette.Wood;
        mesh.Box(new(0, 0.02f, 0), new(SofaWidth, 0.14f, 0.66f), wood, 0.03f);
        for (int i = 0; i < 4; i++) mesh.Box(new(i * 0.56f - 0.84f, 0.12f, 0.06f), new(0.55f, 0.24f, 0.58f), cloth.Lighter(i % 2 == 0 ? 1.12f : 1.05f), 0.07f);
        if (level == 1)
        {
            mesh.Box(new(0, 0.12f, -0.28f), new(SofaWidth, 0.5f, 0.1f), wood, 0.03f);
            return;
        }
        for (int i = 0; i < 4; i++) mesh.Box(new(i * 0.58f - 0.87f, 0.1f, -0.28f), new(0.6f, 0.56f, 0.2f), cloth, 0.09f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * (SofaWidth / 2 - 0.02f), 0.08f, 0), new(0.17f, 0.42f, 0.68f), cloth, 0.07f);
            if (level >= 3) mesh.Ball(new(side * (SofaWidth / 2 - 0.02f), 0.55f, 0.26f), 0.08f, Palette.Gold, 1, 8);
        }
        if (level < 5) return;
        for (int i = -1; i <= 1; i++) mesh.Star(new(i * 0.6f, 0.42f, -0.4f), 0.13f, Palette.Gold);
    });

    private static void Throne(MeshBuilder mesh, int level)
    {
        mesh.Box(new(0, 0, 0), new(0.72f, 0.14f, 0.66f), Palette.Gold, 0.03f);
        mesh.Box(new(0, 0.12f, 0.03f), new(0.66f, 0.2f, 0.6f), Palette.Velvet.Lighter(1.1f), 0.07f);
        mesh.Box(new(0, 0.1f, -0.3f), new(0.74f, 0.8f + 0.05f * level, 0.14f), Palette.Gold, 0.06f);
        mesh.Box(new(0, 0.2f, -0.24f), new(0.58f, 0.62f + 0.05f * level, 0.1f), Palette.Velvet, 0.06f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.36f, 0.1f, 0), new(0.11f, 0.34f, 0.6f), Palette.Gold, 0.04f);
        mesh.Ball(new(0, 0.98f + 0.05f * level, -0.3f), 0.1f + 0.01f * level, Palette.Gold, 1, 10);
    }

    /// <summary>Bottles on the wall behind, a counter with casks before it. One pours looking towards +X.</summary>
    private static Shape LiveBarOf(int level) => new(mesh =>
    {
        Colour[] bottles = [0xE25B6A, 0x5FB3E0, 0xF4C24B, 0x8EC96B, 0xB99AF2];
        Colour wood = level >= 4 ? Palette.Midnight : Palette.Wood;
        for (int board = 0; board < 1 + (level + 1) / 2; board++)
        {
            mesh.Box(new(-0.94f, 0.9f + 0.46f * board, 0), new(0.26f, 0.06f, 3.3f), level >= 3 ? Palette.Gold : Palette.LightWood, 0.02f);
            for (int i = 0; i < 11; i++)
                if ((i + board) % 4 != 3)
                    mesh.Lathe(new(-0.94f, 0.96f + 0.46f * board, i * 0.29f - 1.45f), [(0.07f, 0), (0.08f, 0.16f), (0.03f, 0.22f), (0.03f, 0.32f), (0, 0.32f)],
                        bottles[(i * 2 + board) % 5], 8);
        }
        mesh.Box(new(0.35f, 0, 0), new(0.6f, 0.72f, 3.5f), wood, 0.04f);
        for (int i = 0; i < 7; i++) mesh.Box(new(0.66f, 0.1f, i * 0.49f - 1.47f), new(0.05f, 0.5f, 0.4f), wood.Lighter(1.25f), 0.02f);
        if (level >= 3) mesh.Box(new(0.67f, 0.63f, 0), new(0.05f, 0.05f, 3.5f), Palette.Neon, 0.01f);
        mesh.Box(new(0.37f, 0.72f, 0), new(0.8f, 0.08f, 3.7f), level >= 3 ? Palette.Gold : Palette.LightWood, 0.03f);
        for (int i = 0; i < Math.Min(level, 3); i++)
        {
            var foot = new Vector3(0.3f, 0.8f, 1.35f - 0.62f * i);
            if (i == 0) mesh.OpenCask(foot, 0.25f, 0.54f, 0xB5764A, Palette.Gold, depth: 0.44f);
            else mesh.Cask(foot, 0.25f, 0.54f, 0xB5764A, Palette.Gold);
            mesh.Box(foot + new Vector3(0.28f, 0.12f, 0), new(0.14f, 0.05f, 0.05f), Palette.Gold, 0.01f);
        }
        for (int i = 0; i < 3; i++)
        {
            var foot = new Vector3(0.5f, 0.8f, -0.5f - 0.42f * i);
            mesh.Lathe(foot, [(0.08f, 0), (0.09f, 0.17f), (0.07f, 0.17f)], 0xF2B23B, 10);
            mesh.Ball(foot + new Vector3(0, 0.18f, 0), 0.085f, 0xFFF6E2, 0.6f, 8);
        }
    });
}
