namespace Game;

// What lies in the grass for a film, and what comes from the sky with it.
public static partial class Furniture
{
    private const int Gores = 10;

    /// <summary>Three bundles of notes, the last one laid across.</summary>
    public static readonly Shape PileOfMoney = new(mesh =>
    {
        Bundle(mesh, new(-0.2f, 0, 0.05f), 12);
        Bundle(mesh, new(0.22f, 0, -0.04f), -8);
        Bundle(mesh, new(0, 0.24f, 0), 62);
        foreach (var (x, z) in ((float, float)[])[(-0.5f, -0.3f), (0.45f, 0.36f), (0.1f, -0.42f)]) mesh.Coin(new(x, 0, z), Palette.Gold);
    });

    /// <summary>A sack that is too full to be closed.</summary>
    public static readonly Shape BagOfCoins = new(mesh =>
    {
        Sack(mesh, 0xB9814B, 0xE9C46A);
        for (int i = 0; i < 9; i++)
            mesh.Put(new(0.16f * MathF.Cos(2.4f * i) * (1 - i / 12f), 0.74f + 0.025f * i, 0.16f * MathF.Sin(2.4f * i) * (1 - i / 12f)),
                () => mesh.Coin(Vector3.Zero, Palette.Gold), yaw: 40 * i, pitch: 24 - 6 * i, roll: 15);
        foreach (var (x, z) in ((float, float)[])[(-0.45f, 0.25f), (0.42f, 0.3f), (0.3f, -0.4f)]) mesh.Coin(new(x, 0, z), Palette.Gold);
    });

    public static readonly Shape BagOfGemstones = new(mesh =>
    {
        Sack(mesh, 0x6F7FB8, 0xC7D2F2);
        for (int i = 0; i < 6; i++)
            mesh.Put(new(0.17f * MathF.Cos(1.3f * i), 0.74f + 0.02f * i, 0.17f * MathF.Sin(1.3f * i)), () => CutGem(mesh, 0.14f), yaw: 50 * i, roll: 14);
        mesh.Put(new(0.42f, 0.02f, 0.28f), () => CutGem(mesh, 0.12f), yaw: 30);
        mesh.Put(new(-0.4f, 0.02f, 0.3f), () => CutGem(mesh, 0.1f), yaw: 75);
    });

    /// <summary>Stripes of two colours over a basket, with sand bags at its rim. One stands in it 0.35 above its foot.</summary>
    public static Shape Balloon(Colour first, Colour second) => new(mesh =>
    {
        mesh.OpenCask(Vector3.Zero, 0.95f, 1.05f, Palette.LightWood, Palette.Wood, depth: 0.7f);
        for (int i = 0; i < 4; i++)
        {
            float yaw = 90 * i + 45;
            mesh.Put(Vector3.Zero, () => mesh.Put(new(0, 1, 0.74f), () => mesh.Box(Vector3.Zero, new(0.05f, 2.15f, 0.05f), Palette.Wood, 0.01f), pitch: 6),
                yaw: yaw);
            mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.66f, 0.98f), 0.2f, 0xD9C49A, 1.3f, 8), yaw: yaw + 45);
        }
        for (int i = 0; i < Gores; i++)
            mesh.Put(new(0, 3, 0), () => mesh.Lathe(Vector3.Zero,
                [(0.55f, 0), (1, 0.5f), (1.75f, 1.35f), (2, 2.2f), (1.85f, 3), (1.3f, 3.75f), (0.6f, 4.1f), (0, 4.2f)],
                i % 2 == 0 ? first : second, 3, share: 1f / Gores), yaw: 360f / Gores * i);
        mesh.Lathe(new(0, 7.15f, 0), [(0.22f, 0), (0.16f, 0.12f), (0, 0.3f)], Palette.Gold, 8);
    });

    /// <summary>Wings that are worn on the back, and a ring over the head.</summary>
    public static readonly Shape AngelWings = new(mesh =>
    {
        foreach (int side in (int[])[-1, 1])
            for (int feather = 0; feather < 3; feather++)
                mesh.Put(new(side * (0.24f + 0.12f * feather), 0.86f - 0.13f * feather, -0.24f),
                    () => mesh.Ball(Vector3.Zero, 0.3f - 0.05f * feather, 0xFFFFFF, 0.5f, 9),
                    roll: side * (42 - 22 * feather), size: new(1.25f, 1, 0.35f));
        for (int i = 0; i < 12; i++)
            mesh.Put(new(0, 1.86f, 0), () => mesh.Box(new(0, 0, 0.3f), new(0.17f, 0.05f, 0.06f), Palette.Gold.Shining, 0.02f), yaw: 30 * i);
    });

    private static void Bundle(MeshBuilder mesh, Vector3 at, float yaw) => mesh.Put(at, () =>
    {
        mesh.Box(Vector3.Zero, new(0.66f, 0.24f, 0.36f), 0x63B25C, 0.03f);
        mesh.Box(new(0, -0.005f, 0), new(0.14f, 0.255f, 0.375f), 0xF6E9C9, 0.02f);
    }, yaw: yaw);

    private static void Sack(MeshBuilder mesh, Colour cloth, Colour cord)
    {
        mesh.Lathe(Vector3.Zero, [(0.28f, 0), (0.42f, 0.08f), (0.46f, 0.26f), (0.36f, 0.48f), (0.2f, 0.6f), (0.3f, 0.76f), (0.24f, 0.74f), (0.16f, 0.66f)],
            cloth, 14);
        mesh.Lathe(new(0, 0.56f, 0), [(0.23f, 0), (0.255f, 0.04f), (0.23f, 0.08f)], cord, 12);
    }

    private static void CutGem(MeshBuilder mesh, float size) =>
        mesh.Lathe(Vector3.Zero, [(0, 0), (size, 0.9f * size), (0.7f * size, 1.4f * size), (0, 1.4f * size)], 0x66CDF2, 6, smooth: false);
}
