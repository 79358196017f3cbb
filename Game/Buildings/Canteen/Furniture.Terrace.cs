namespace Game;

// Where noble guests dine.
public static partial class Furniture
{
    /// <summary>How high the terrace is: just above the low wall, so nobody has to break a hole into it.</summary>
    public const float TerraceHeight = 0.44f;

    /// <summary>A terrace with a table for four. The side towards us is free, so that one sees who dines and on what.</summary>
    public static readonly Shape[] Terraces = [.. Enumerable.Range(1, CanteenSteps).Select(Terrace)];

    private static Shape Terrace(int level) => new(mesh =>
    {
        const float Width = 4.4f, Depth = 3.6f;
        Colour stone = level switch { 1 => Palette.LightWood, 2 => Palette.Stone, _ => Palette.Marble }, trim = level >= 3 ? Palette.Gold : Palette.Brown;
        mesh.Box(new(0, -0.16f, 0), new(Width, TerraceHeight + 0.12f, Depth), stone.Lighter(0.94f), 0.04f);
        for (int i = 0; i < 5; i++)
            for (int j = 0; j < 4; j++)
                mesh.Tile(new(i * 0.86f - 1.72f, TerraceHeight - 0.05f, j * 0.88f - 1.32f), 0.84f, 0.05f, (i + j) % 2 == 0 ? stone : stone.Lighter(0.93f));
        for (int i = 0; i < 2; i++)
            mesh.Box(new(-Width / 2 - 0.22f - 0.3f * i, 0, 0), new(0.5f, TerraceHeight - 0.15f * (i + 1), 1.5f), stone.Lighter(1.02f), 0.03f);
        mesh.Box(new(0, TerraceHeight, 0), new(3.3f, 0.02f, 2.3f), trim, 0.005f);
        mesh.Box(new(0, TerraceHeight + 0.005f, 0), new(3.14f, 0.025f, 2.14f), Palette.RedCarpet, 0.005f);
        if (level >= 2) Rail(mesh, Width / 2 - 0.1f, Depth / 2 - 0.1f, level);
        if (level >= 3) Pergola(mesh, Width / 2 - 0.1f, Depth / 2 - 0.1f, level);
        mesh.Placement = Matrix4x4.CreateTranslation(0, TerraceHeight, 0);
        NobleTable(mesh, level);
    });

    private static void Rail(MeshBuilder mesh, float x, float z, int level)
    {
        var rail = level >= 4 ? Palette.Marble : Palette.Cloth;
        for (int i = 0; i <= 7; i++)
            foreach (int side in (int[])[-1, 1])
                mesh.Lathe(new(x * (2 * i / 7f - 1), TerraceHeight, side * z), [(0.05f, 0), (0.08f, 0.12f), (0.04f, 0.34f)], rail, 6);
        for (int i = 0; i <= 5; i++) mesh.Lathe(new(x, TerraceHeight, z * (2 * i / 5f - 1)), [(0.05f, 0), (0.08f, 0.12f), (0.04f, 0.34f)], rail, 6);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(0, TerraceHeight + 0.34f, side * z), new(2 * x + 0.1f, 0.08f, 0.14f), rail, 0.02f);
        mesh.Box(new(x, TerraceHeight + 0.34f, 0), new(0.14f, 0.08f, 2 * z + 0.1f), rail, 0.02f);
    }

    /// <summary>Roses over the side that nobody looks from.</summary>
    private static void Pergola(MeshBuilder mesh, float x, float z, int level)
    {
        const float Top = 2.3f, Tall = Top - TerraceHeight;
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Lathe(new(side * x, TerraceHeight, z), [(0.14f, 0), (0.1f, 0.12f), (0.085f, Tall - 0.1f), (0.14f, Tall)], Palette.Marble, 12);
            mesh.Ball(new(side * x, Top + 0.26f, z), 0.14f, Palette.Gold, 1, 9);
        }
        mesh.Box(new(0, Top, z), new(2 * x + 0.4f, 0.13f, 0.2f), Palette.Marble, 0.03f);
        int roses = 9 + 4 * level;
        for (int i = 0; i < roses; i++)
        {
            float at = x * (2 * i / (roses - 1f) - 1), sag = 0.3f * (1 - at * at / (x * x));
            mesh.Ball(new(at, Top + 0.02f - sag, z - 0.06f), 0.15f, i % 2 == 0 ? Palette.Green : 0x6FB45A, 0.8f, 7);
            mesh.Bud(new(at, Top + 0.07f - sag, z - 0.18f), 0.08f, i % 3 == 0 ? Colour.White : i % 3 == 1 ? 0xF08A9B : Palette.Red);
        }
    }

    private static void NobleTable(MeshBuilder mesh, int level)
    {
        mesh.Box(Vector3.Zero, new(1.66f, 0.62f, 0.66f), Palette.Cloth, 0.06f);
        mesh.Box(new(0, 0.6f, 0), new(1.9f, 0.08f, 0.86f), Colour.White, 0.03f);
        for (int i = 0; i < 8; i++) mesh.Box(new(i * 0.24f - 0.84f, 0.42f, -0.42f), new(0.2f, 0.2f, 0.04f), i % 2 == 0 ? Colour.White : Palette.Gold, 0.03f);
        mesh.Box(new(0, 0.675f, 0), new(0.44f, 0.015f, 0.88f), Palette.RedCarpet, 0.005f);
        int tiers = 2 + level / 2;
        for (int tier = 0; tier < tiers; tier++) // a tower of cream puffs
        {
            int puffs = Math.Max(1, 2 * (tiers - tier) - 1);
            for (int i = 0; i < puffs; i++)
            {
                float angle = i * MathF.Tau / puffs + 0.5f * tier, far = puffs == 1 ? 0 : 0.05f * (tiers - tier);
                mesh.Ball(new(far * MathF.Cos(angle), 0.75f + 0.12f * tier, far * MathF.Sin(angle)), 0.085f, i % 2 == 0 ? 0xF3D9A6 : 0xFFF3DC, 0.9f, 8);
            }
        }
        mesh.Ball(new(0, 0.75f + 0.12f * tiers, 0), 0.05f, Palette.Red, 1, 8);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Lathe(new(side * 0.46f, 0.68f, 0.08f), [(0.08f, 0), (0.03f, 0.04f), (0.03f, 0.3f), (0.06f, 0.34f), (0, 0.34f)], Palette.Gold, 8);
            mesh.Ball(new(side * 0.46f, 1.08f, 0.08f), 0.05f, Palette.Flame, 1.6f, 7);
        }
    }
}
