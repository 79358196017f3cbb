namespace Game;

// What stands in the arsenal, richer from level to level. Smiths stand behind their anvils and soldiers before the racks.
public static partial class Furniture
{
    public const float RackWidth = 1.86f;

    private const int ArsenalLevels = 5;

    /// <summary>Where a piece lies on an anvil.</summary>
    public const float AnvilTop = 0.62f;

    public static readonly Colour[]
        ArsenalFloors = [0xC9B7A4, 0xCDBBA6, 0xD3C1AA, 0xDCCAB2, 0xE6D6BE],
        ArsenalWalls = [0xDDCDBA, 0xE5D6C4, 0xECDFCF, 0xF4EADD, 0xFBF5EC];

    public static readonly Shape[]
        Hearths = [.. Enumerable.Range(1, ArsenalLevels).Select(Hearth)],
        Anvils = [.. Enumerable.Range(1, ArsenalLevels).Select(Anvil)],
        WeaponRacks = [.. Enumerable.Range(1, ArsenalLevels).Select(WeaponRack)];

    public static readonly Shape
        IronPile = new(mesh =>
        {
            for (int i = 0; i < 6; i++)
            {
                int row = i < 3 ? 0 : i < 5 ? 1 : 2, place = row == 0 ? i : row == 1 ? i - 3 : 0;
                mesh.Box(new(0.2f * place - 0.2f + 0.1f * row, 0.13f * row, 0), new(0.18f, 0.13f, 0.56f), Palette.Steel.Lighter(0.78f + 0.08f * row), 0.03f);
            }
        }),
        CoveredForge = new(mesh =>
        {
            mesh.Box(new(0, 0.02f, 0), new(1.56f, 0.82f, 0.94f), DustSheet, 0.12f);
            for (int i = 0; i < 7; i++) mesh.Box(new(i * 0.24f - 0.72f, 0, -0.48f), new(0.13f, 0.7f - i % 2 * 0.1f, 0.07f), DustSheet.Lighter(0.95f), 0.03f);
            mesh.Box(new(0.3f, 0.82f, 0), new(0.5f, 0.3f, 0.4f), DustSheet.Lighter(0.97f), 0.12f);
        }),
        ToolBoard = new(mesh =>
        {
            mesh.Box(new(0, 1, 0.05f), new(1.9f, 1, 0.08f), Palette.Wood, 0.03f);
            mesh.Box(new(0, 1.92f, 0.08f), new(2, 0.08f, 0.16f), Palette.LightWood, 0.02f);
            for (int i = 0; i < 5; i++)
            {
                float x = 0.36f * i - 0.72f, length = 0.5f + 0.1f * (i % 3);
                mesh.Box(new(x, 1.8f - length, 0.12f), new(0.05f, length, 0.05f), i % 2 == 0 ? Palette.LightWood : Palette.Steel, 0.015f);
                if (i % 2 == 0) mesh.Box(new(x, 1.66f, 0.14f), new(0.26f, 0.13f, 0.12f), Palette.Soot, 0.03f);
                else
                    foreach (int side in (int[])[-1, 1]) // tongs
                        mesh.Box(new(x + side * 0.06f, 1.72f - length, 0.12f), new(0.045f, 0.24f, 0.05f), Palette.Steel, 0.015f);
            }
        }),
        ShieldBanner = new(mesh =>
        {
            mesh.Box(new(0, 2.2f, 0.06f), new(0.9f, 0.07f, 0.07f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 1.2f, 0.05f), new(0.74f, 1.02f, 0.04f), Palette.Ember, 0.01f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.24f, 1, 0.05f), new(0.26f, 0.22f, 0.04f), Palette.Ember, 0.01f);
            mesh.Box(new(0, 1.42f, 0.08f), new(0.4f, 0.42f, 0.03f), Palette.Cloth, 0.1f);
            mesh.Box(new(0, 1.48f, 0.1f), new(0.07f, 0.3f, 0.03f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 1.64f, 0.1f), new(0.22f, 0.06f, 0.03f), Palette.Gold, 0.01f);
        }),
        QuenchBarrel = new(mesh =>
        {
            mesh.OpenCask(Vector3.Zero, 0.35f, 0.62f, Palette.Wood, Palette.Iron, depth: 0.12f);
            mesh.Lathe(new(0, 0.52f, 0), [(0.26f, 0), (0, 0.02f)], Palette.Water, 14);
            mesh.Placement = Matrix4x4.CreateRotationZ(0.3f) * Matrix4x4.CreateTranslation(0.05f, 0.36f, 0);
            mesh.Box(Vector3.Zero, new(0.05f, 0.62f, 0.05f), Palette.Steel, 0.015f); // somebody forgot a sword in it
            mesh.Box(new(0, 0.5f, 0), new(0.26f, 0.05f, 0.06f), Palette.Gold, 0.015f);
        });

    /// <summary>A fire in a stone table; later a hood over it, whose chimney rises above the wall.</summary>
    private static Shape Hearth(int level) => new(mesh =>
    {
        Colour stone = level switch { 1 => 0xAE7F62, 2 => 0xB9755A, 3 => 0xD2BDA4, _ => Palette.Marble }, trim = level >= 4 ? Palette.Gold : Palette.Iron;
        mesh.Box(Vector3.Zero, new(1.5f, 0.66f, 0.9f), stone, 0.05f);
        for (int i = 0; i < 7; i++)
            mesh.Box(new(i % 2 * 1.14f - 0.57f + i % 3 * 0.04f, 0.08f + i / 2 * 0.15f, -0.44f), new(0.26f, 0.1f, 0.05f), stone.Lighter(0.88f), 0.02f);
        mesh.Box(new(0, 0.08f, -0.43f), new(0.66f, 0.42f, 0.08f), Palette.Ink, 0.04f);
        mesh.Box(new(0, 0.1f, -0.46f), new(0.5f, 0.17f, 0.06f), Palette.Flame, 0.03f);
        mesh.Box(new(0, 0.62f, 0), new(1.6f, 0.1f, 1), trim, 0.03f);
        mesh.Box(new(0, 0.7f, -0.02f), new(1.24f, 0.05f, 0.7f), Palette.Soot, 0.02f);
        for (int i = 0; i < 14; i++)
            mesh.Ball(new(i % 5 * 0.24f - 0.48f, 0.76f, i / 5 * 0.2f - 0.22f), 0.11f,
                (i % 3) switch { 0 => Palette.Coal, 1 => Palette.Flame, _ => Palette.Soot }, 0.8f, 7);
        for (int i = 0; i < 3; i++)
            mesh.Lathe(new(i * 0.3f - 0.3f, 0.8f, 0.04f), [(0.13f, 0), (0.1f, 0.14f), (0, 0.34f + i % 2 * 0.12f)],
                i % 2 == 0 ? Palette.Coal : Palette.Flame, 7);
        if (level == 1) return;
        mesh.Box(new(0, 0.4f, 0.46f), new(1.3f, 2.14f, 0.3f), ArsenalWalls[level - 1].Lighter(1.05f), 0.03f);
        mesh.Placement = Matrix4x4.CreateRotationY(MathF.PI / 4) * Matrix4x4.CreateScale(1, 1, 0.6f) * Matrix4x4.CreateTranslation(0, 1.42f, 0.1f);
        var hood = level switch { 2 => Palette.Iron, 3 => (Colour)0xC9764A, _ => stone };
        mesh.Lathe(Vector3.Zero, [(1.06f, 0), (1.06f, 0.14f), (0.42f, 0.78f)], hood, 4, smooth: false);
        mesh.Lathe(new(0, 0.02f, 0), [(1.1f, 0), (1.1f, 0.08f), (1, 0.08f)], trim, 4, smooth: false);
        mesh.Placement = Matrix4x4.Identity;
        mesh.Box(new(0, 2.1f, 0.16f), new(0.56f, 0.9f + 0.14f * level, 0.4f), hood, 0.04f);
        mesh.Box(new(0, 2.96f + 0.14f * level, 0.16f), new(0.7f, 0.12f, 0.54f), trim, 0.03f);
    });

    /// <summary>Wide enough for two smiths who strike in turn.</summary>
    private static Shape Anvil(int level) => new(mesh =>
    {
        var block = level switch { <= 2 => Palette.Wood, 3 => Palette.Stone, _ => Palette.Marble };
        var iron = (Colour)0x5F6577;
        mesh.Lathe(Vector3.Zero, [(0.34f, 0), (0.3f, 0.05f), (0.29f, 0.28f), (0, 0.28f)], block, 12);
        if (level >= 3) mesh.Lathe(new(0, 0.18f, 0), [(0.3f, 0), (0.31f, 0.06f)], level >= 4 ? Palette.Gold : Palette.Iron, 12);
        mesh.Box(new(0, 0.27f, 0), new(0.5f, 0.09f, 0.32f), iron, 0.02f);
        mesh.Box(new(0, 0.34f, 0), new(0.3f, 0.14f, 0.2f), iron, 0.02f);
        mesh.Box(new(0.02f, 0.46f, 0), new(0.72f, AnvilTop - 0.46f, 0.34f), iron.Lighter(1.12f), 0.03f);
        mesh.Put(new(-0.32f, 0.55f, 0), () => mesh.Lathe(Vector3.Zero, [(0.075f, 0), (0.06f, 0.14f), (0, 0.26f)], iron.Lighter(1.12f), 8), roll: 90);
    });

    /// <summary>Two boards for four weapons each.</summary>
    private static Shape WeaponRack(int level) => new(mesh =>
    {
        Colour wood = level switch { 1 => Palette.LightWood, 2 => Palette.Wood, 3 => 0x7A4A2C, _ => Palette.Marble };
        Colour trim = level >= 4 ? Palette.Gold : wood.Lighter(0.84f), cloth = level == 1 ? wood.Lighter(0.9f) : Palette.Ember;
        mesh.Box(new(0, 0.1f, 0.17f), new(RackWidth - 0.06f, 1.3f, 0.06f), cloth, 0.02f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * RackWidth / 2, 0, 0.02f), new(0.1f, 1.46f, 0.44f), wood, 0.03f);
            if (level >= 3) mesh.Ball(new(side * RackWidth / 2, 1.54f, 0.02f), 0.09f, trim, 1, 8);
        }
        foreach (float height in (float[])[0.06f, 0.74f]) mesh.Box(new(0, height, 0), new(RackWidth, 0.08f, 0.46f), trim, 0.02f);
        mesh.Box(new(0, 1.36f, 0.1f), new(RackWidth + 0.06f, 0.12f, 0.3f), wood, 0.03f);
    });

    /// <summary>The carpet along the racks, which are so wide together.</summary>
    public static Shape ShopCarpet(int level, float width) => new(mesh =>
    {
        if (level == 1)
        {
            mesh.Box(Vector3.Zero, new(2.2f, 0.025f, 1.5f), 0xB88A5C, 0.01f); // a mat of straw
            return;
        }
        mesh.Box(Vector3.Zero, new(width, 0.025f, 1.7f), level >= 4 ? Palette.Gold : Palette.Cloth, 0.01f);
        mesh.Box(new(0, 0.01f, 0), new(width - 0.3f, 0.025f, 1.42f), Palette.Ember, 0.01f);
        if (level >= 3)
            for (float x = 0.62f - width / 2; x < width / 2 - 0.4f; x += 0.88f) mesh.Tile(new(x, 0.034f, 0), 0.36f, 0.006f, Palette.Ember.Lighter(1.2f));
    });
}
