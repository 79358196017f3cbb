namespace Game;

// What one sees in the canteen, richer from step to step.
public static partial class Furniture
{
    private const int CanteenSteps = 5, OvenSteps = 10;

    public static readonly Shape[]
        Tables = [.. Enumerable.Range(0, CanteenSteps).Select(TableOf)],
        Stoves = [.. Enumerable.Range(0, CanteenSteps).Select(StoveOf)],
        Ovens = [.. Enumerable.Range(0, OvenSteps).Select(OvenOf)];

    public static readonly Shape
        CoveredTable = new(mesh =>
        {
            mesh.Box(new(0, 0.04f, 0), new(1.86f, 0.72f, 1.12f), DustSheet, 0.1f);
            for (int i = 0; i < 8; i++) mesh.Box(new(i * 0.24f - 0.84f, 0, -0.57f), new(0.12f, 0.64f - i % 2 * 0.08f, 0.07f), DustSheet.Lighter(0.95f), 0.03f);
            for (int i = 0; i < 5; i++) mesh.Box(new(0.94f, 0, i * 0.23f - 0.46f), new(0.07f, 0.64f - i % 2 * 0.08f, 0.12f), DustSheet.Lighter(0.95f), 0.03f);
            foreach (int side in (int[])[-1, 1])
                mesh.Lathe(new(side * 0.4f, 0.72f, 0), [(0.24f, 0), (0.2f, 0.26f), (0.1f, 0.32f), (0, 0.32f)], DustSheet, 10); // stools on the table
        }),
        CoveredStove = new(mesh =>
        {
            mesh.Box(new(0, 0.04f, 5.98f), new(1.96f, 0.94f, 0.9f), DustSheet, 0.1f);
            for (int i = 0; i < 8; i++) mesh.Box(new(i * 0.25f - 0.88f, 0, 5.52f), new(0.13f, 0.86f - i % 2 * 0.1f, 0.07f), DustSheet.Lighter(0.95f), 0.03f);
        }),
        MenuBoard = new(mesh =>
        {
            mesh.Box(new(0, 0.9f, 0.05f), new(1.5f, 1.3f, 0.1f), Palette.Wood, 0.03f);
            mesh.Box(new(0, 1, 0.1f), new(1.3f, 1.1f, 0.06f), 0x3F4A44, 0.02f);
            for (int line = 0; line < 4; line++)
                mesh.Box(new(line % 2 * 0.08f - 0.1f, 1.75f - line * 0.2f, 0.13f), new(0.8f - line % 3 * 0.12f, 0.05f, 0.02f), Palette.Cloth, 0.005f);
            mesh.Lathe(new(0.38f, 1.12f, 0.13f), [(0.05f, 0), (0.13f, 0.1f), (0, 0.1f)], Palette.Gold, 10);
        }),
        PlateShelf = new(mesh =>
        {
            foreach (float y in (float[])[0, 0.55f])
            {
                mesh.Box(new(0, y, 0.14f), new(1.5f, 0.06f, 0.26f), Palette.Wood, 0.02f);
                for (int i = 0; i < 5; i++)
                    if ((i + (y > 0 ? 1 : 0)) % 3 == 2)
                        mesh.Lathe(new(i * 0.29f - 0.58f, y + 0.06f, 0.14f), [(0.07f, 0), (0.1f, 0.12f), (0.06f, 0.24f), (0, 0.22f)], 0x5E8FC9, 9);
                    else mesh.Box(new(i * 0.29f - 0.58f, y + 0.06f, 0.06f), new(0.25f, 0.25f, 0.04f), i % 2 == 0 ? Colour.White : 0xF0C9A0, 0.09f);
            }
        }),
        PanRail = new(mesh =>
        {
            mesh.Box(new(0, 2.05f, 0), new(0.86f, 0.05f, 0.05f), Palette.Iron, 0.01f);
            for (int i = -1; i <= 1; i++)
            {
                mesh.Box(new(i * 0.28f, 1.72f, -0.04f), new(0.04f, 0.34f, 0.03f), Palette.Iron, 0.01f);
                mesh.Ball(new(i * 0.28f, 1.62f, -0.05f), 0.13f, i == 0 ? Palette.Iron : 0xC9764A, 0.9f, 10);
            }
        }),
        Garland = new(mesh =>
        {
            for (int i = 0; i < 12; i++)
            {
                float x = i * 0.34f - 1.87f, sag = 0.3f * (1 - x * x / 3.5f);
                mesh.Box(new(x, 0.34f - sag, 0), new(0.22f, 0.2f, 0.03f), (i % 3) switch { 0 => Palette.Red, 1 => Palette.Gold, _ => Palette.Cloth }, 0.02f);
            }
        }),
        TipBox = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.8f, 0.16f, 0.8f), Palette.Brown, 0.03f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.33f, 0.14f, 0), new(0.08f, 0.6f, 0.74f), Palette.Wood, 0.02f);
                mesh.Box(new(0, 0.14f, side * 0.33f), new(0.74f, 0.6f, 0.08f), Palette.Wood, 0.02f);
                mesh.Box(new(side * 0.35f, 0.7f, 0), new(0.1f, 0.06f, 0.8f), Palette.Gold, 0.01f);
                mesh.Box(new(0, 0.7f, side * 0.35f), new(0.8f, 0.06f, 0.1f), Palette.Gold, 0.01f);
            }
            mesh.Box(new(0.38f, 0.26f, 0), new(0.03f, 0.34f, 0.08f), Palette.Gold, 0.01f);
            mesh.Box(new(0.38f, 0.42f, 0), new(0.03f, 0.08f, 0.24f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.26f, -0.38f), new(0.08f, 0.34f, 0.03f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.42f, -0.38f), new(0.24f, 0.08f, 0.03f), Palette.Gold, 0.01f);
        }),
        TipMoney = new(mesh =>
        {
            for (int i = 0; i < 7; i++)
                mesh.Box(new(i % 3 * 0.2f - 0.2f, i / 3 * 0.11f, i % 2 * 0.2f - 0.1f), new(0.4f, 0.1f, 0.22f), i % 2 == 0 ? 0x5FB65A : 0x8FD67F, 0.02f);
            for (int i = 0; i < 6; i++)
                mesh.Lathe(new(0.3f * MathF.Cos(i), 0.02f + i % 2 * 0.05f, 0.3f * MathF.Sin(i)), [(0.1f, 0), (0.1f, 0.05f), (0, 0.05f)], Palette.Gold, 10);
        }),
        Pot = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.27f, 0.08f), (0.27f, 0.32f), (0.24f, 0.34f), (0.23f, 0.26f)], Palette.Iron, 14);
            mesh.Lathe(new(0, 0.24f, 0), [(0.23f, 0), (0, 0.02f)], 0xE08A3C, 14);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.3f, 0.2f, 0), new(0.1f, 0.05f, 0.16f), Palette.Iron, 0.01f);
        }),
        Dresser = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.7f, 0.85f, 3.6f), Palette.Wood, 0.04f);
            mesh.Box(new(0, 0.85f, 0), new(0.8f, 0.07f, 3.7f), Palette.LightWood, 0.02f);
            for (int i = 0; i < 4; i++)
            {
                mesh.Box(new(0.34f, 0.14f, i * 0.86f - 1.29f), new(0.05f, 0.6f, 0.74f), Palette.Wood.Lighter(1.14f), 0.02f);
                mesh.Ball(new(0.39f, 0.5f, i * 0.86f - 1.02f), 0.035f, Palette.Gold, 1, 6);
            }
            for (int i = 0; i < 3; i++)
                mesh.Lathe(new(-0.1f, 0.92f, i * 0.5f - 1.4f), [(0.1f, 0), (0.15f, 0.14f), (0.09f, 0.3f), (0.12f, 0.34f), (0, 0.3f)],
                    i % 2 == 0 ? 0x5E8FC9 : Palette.Cloth, 10);
            for (int i = 0; i < 6; i++)
                mesh.Lathe(new(0.05f, 0.92f + i * 0.035f, 0.6f), [(0.16f, 0), (0.2f, 0.03f), (0, 0.03f)], i % 2 == 0 ? Colour.White : Palette.Cloth, 12);
            mesh.Ball(new(0, 1.02f, 1.3f), 0.2f, 0xD9964F, 0.6f, 10);
        }),
        BeerCounter = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.7f, 0.82f, 3.6f), Palette.Brown, 0.04f);
            mesh.Box(new(0, 0.82f, 0), new(0.84f, 0.08f, 3.74f), Palette.LightWood, 0.02f);
            for (int i = -1; i <= 1; i++)
            {
                var foot = new Vector3(0, 0.9f, i * 1.1f);
                mesh.OpenCask(foot, 0.36f, 0.8f, Palette.Wood, Palette.Gold, depth: 0.7f);
                mesh.Box(foot + new Vector3(0.4f, 0.16f, 0), new(0.18f, 0.06f, 0.06f), Palette.Gold, 0.01f);
            }
        }),
        Beer = new(mesh => mesh.Lathe(Vector3.Zero, [(0.26f, 0), (0.2f, 0.05f), (0, 0.06f)], 0xFFE9B0, 14));

    /// <summary>What is put before somebody who eats.</summary>
    public static readonly Shape[] Meals =
    [
        new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0.17f, 0.09f), (0.18f, 0.11f), (0.15f, 0.11f)], Palette.Cloth, 12);
            mesh.Lathe(new(0, 0.09f, 0), [(0.15f, 0), (0, 0.015f)], 0xE08A3C, 12);
        }),
        new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.13f, 0), (0.19f, 0.03f), (0, 0.03f)], Colour.White, 12);
            mesh.Ball(new(0, 0.08f, 0), 0.1f, 0xB5653A, 0.7f, 9);
            mesh.Ball(new(0.09f, 0.06f, 0.06f), 0.045f, 0x7FA650, 1, 6);
        }),
        new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.13f, 0), (0.19f, 0.03f), (0, 0.03f)], Colour.White, 12);
            mesh.Lathe(new(0, 0.03f, 0), [(0.13f, 0), (0.14f, 0.06f), (0, 0.1f)], 0xE3B25F, 10);
        }),
    ];

    /// <summary>The crosses in the tip box, a layer for every fifth of it.</summary>
    public static readonly Shape[] TippedCrosses = [.. Enumerable.Range(0, 5).Select(layer => new Shape(mesh =>
    {
        for (int i = 0; i < 4; i++)
        {
            mesh.Placement = Matrix4x4.CreateRotationX(1.2f) * Matrix4x4.CreateRotationY(i * 1.6f + layer) * Matrix4x4.CreateTranslation(i % 2 * 0.26f - 0.13f,
                0.22f + layer * 0.13f, i / 2 * 0.26f - 0.13f);
            mesh.Box(new(0, -0.18f, 0), new(0.08f, 0.4f, 0.06f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 0, 0), new(0.26f, 0.08f, 0.06f), Palette.Gold, 0.02f);
        }
        mesh.Placement = Matrix4x4.Identity;
    }))];

    private static Shape TableOf(int step) => new(mesh =>
    {
        Colour wood = step switch { 0 or 1 => Palette.LightWood, 4 => 0xF6EEDF, _ => 0x8A5230 }, trim = step >= 3 ? Palette.Gold : wood.Lighter(0.85f);
        mesh.Box(new(0, 0.66f, 0), new(1.8f, 0.09f, 1.06f), wood, 0.03f);
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1])
            {
                mesh.Box(new(x * 0.76f, 0, z * 0.4f), new(0.1f, 0.68f, 0.1f), trim, 0.02f);
                mesh.Lathe(new(x * 0.4f, 0, z * 0.82f), [(0.16f, 0), (0.07f, 0.1f), (0.07f, 0.3f), (0.2f, 0.32f), (0.2f, 0.38f), (0, 0.38f)], trim, 12);
                if (step >= 1) mesh.Lathe(new(x * 0.4f, 0.37f, z * 0.82f), [(0.19f, 0), (0.18f, 0.05f), (0, 0.06f)], Palette.Red, 12);
            }
        if (step >= 1) mesh.Box(new(0, 0.745f, 0), new(0.5f, 0.015f, 1.1f), Palette.Red, 0.005f);
        if (step >= 2)
        {
            mesh.Lathe(new(0, 0.75f, 0), [(0.06f, 0), (0.1f, 0.1f), (0.05f, 0.18f), (0, 0.16f)], 0x5E8FC9, 10);
            for (int i = 0; i < 5; i++)
                mesh.Ball(new(0.07f * MathF.Cos(i * 1.3f), 0.98f + i % 2 * 0.05f, 0.07f * MathF.Sin(i * 1.3f)), 0.055f,
                    i % 2 == 0 ? 0xF08A9B : Palette.Gold, 1, 6);
        }
        if (step < 3) return;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Lathe(new(side * 0.76f, 0.75f, 0), [(0.07f, 0), (0.03f, 0.04f), (0.03f, 0.24f), (0, 0.24f)], Palette.Gold, 8);
            mesh.Ball(new(side * 0.76f, 1.04f, 0), 0.045f, Palette.Flame, 1.6f, 7);
        }
    });

    /// <summary>A stove against the wall and, a step before it, the counter over which the food goes.</summary>
    private static Shape StoveOf(int step) => new(mesh =>
    {
        Colour body = step switch { 0 => 0xB0A79B, 1 or 2 => 0xB5654A, _ => 0xF2E8D8 }, metal = step >= 3 ? Palette.Gold : step >= 2 ? 0xC9764A : Palette.Iron;
        mesh.Box(new(0, 0, 5.98f), new(1.9f, 0.9f, 0.86f), body, 0.04f);
        mesh.Box(new(0, 0.86f, 5.98f), new(1.98f, 0.06f, 0.94f), metal, 0.02f);
        mesh.Box(new(0, 0.9f, 5.98f), new(1.92f, 0.08f, 0.88f), Palette.Iron, 0.02f);
        mesh.Box(new(0, 0.2f, 5.52f), new(0.8f, 0.46f, 0.08f), Palette.Ink, 0.03f);
        mesh.Box(new(0, 0.24f, 5.48f), new(0.66f, 0.2f, 0.04f), Palette.Flame, 0.02f);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.7f, 0.62f, 5.54f), 0.06f, metal, 1, 7);
        if (step >= 1)
        {
            mesh.Box(new(0, 1.75f, 6.2f), new(1.3f - 0.1f * step, 0.4f, 0.5f), metal, 0.08f);
            mesh.Box(new(0, 2.1f, 6.28f), new(0.5f, 0.5f, 0.34f), metal, 0.04f);
        }
        mesh.Box(new(0, 0, 3.72f), new(2, 0.78f, 0.44f), step >= 3 ? 0xF2E8D8 : Palette.Brown, 0.04f);
        mesh.Box(new(0, 0.74f, 3.72f), new(2.12f, 0.06f, 0.58f), step >= 4 ? Palette.Gold : Palette.Wood, 0.02f);
        mesh.Box(new(0, 0.78f, 3.72f), new(2.06f, 0.08f, 0.52f), step >= 4 ? Colour.White : Palette.LightWood, 0.02f);
        for (int i = 0; i < 3; i++)
            mesh.Box(new(i * 0.6f - 0.6f, 0.18f, 3.48f), new(0.48f, 0.46f, 0.04f), step >= 3 ? Palette.Brown : Palette.Brown.Lighter(1.2f), 0.02f);
        for (int i = 0; i < 2 + step / 2; i++) mesh.Lathe(new(0.8f, 0.86f + i * 0.06f, 3.72f), [(0.06f, 0), (0.13f, 0.07f), (0, 0.05f)], Palette.Cloth, 10);
        mesh.Ball(new(-0.78f, 0.93f, 3.72f), 0.12f, 0xD9964F, 0.7f, 8);
    });

    /// <summary>The baker's place: his table before him, behind him an oven and loaves on shelves.</summary>
    private static Shape OvenOf(int step) => new(mesh =>
    {
        Colour stone = step >= 6 ? 0xF6EEDF : 0xC98A62, trim = step >= 4 ? Palette.Gold : Palette.Brown;
        mesh.Box(new(0, 0, -0.72f), new(1.5f, 0.7f, 0.6f), Palette.Wood, 0.03f);
        mesh.Box(new(0, 0.7f, -0.72f), new(1.6f, 0.07f, 0.7f), Palette.Cloth, 0.02f);
        mesh.Ball(new(0, 0.82f, -0.66f), 0.18f, 0xF3DDB0, 0.6f, 10);
        mesh.Lathe(new(0, 0, 1.1f), [(0.75f, 0), (0.78f, 0.6f), (0.62f, 1.05f), (0.3f, 1.32f), (0, 1.36f)], stone, 16);
        mesh.Box(new(0, 0.4f, 0.36f), new(0.62f, 0.46f, 0.16f), Palette.Ink, 0.06f);
        mesh.Box(new(0, 0.42f, 0.3f), new(0.46f, 0.18f, 0.08f), Palette.Flame, 0.03f);
        mesh.Box(new(0, 0.3f, 0.32f), new(0.84f, 0.1f, 0.26f), trim, 0.02f);
        mesh.Lathe(new(0, 1.25f, 1.2f), [(0.16f, 0), (0.14f, 0.5f), (0.2f, 0.52f), (0.2f, 0.6f), (0, 0.6f)], trim, 10);
        for (int i = 0; i <= step; i++)
            mesh.Ball(new((i % 5 * 0.26f) - 0.52f, 0.82f + i / 5 * 0.12f, -0.92f), 0.1f, i % 3 == 0 ? 0xD9964F : 0xC07A3A, 0.75f, 7);
    });
}
