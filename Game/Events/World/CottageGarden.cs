namespace Game;

/// <summary>The grass before a cottage, where its nuns are when nobody needs them. Every garden has something else to do.</summary>
public static class CottageGarden
{
    /// <summary>Seen from the middle of the cottage: more places than nuns who live there, so that one is always free.</summary>
    public static readonly (Vector3 At, float Yaw)[] Places = [.. Enumerable.Range(0, 9).Select(i =>
    {
        float turn = 30 * i - 120, way = float.DegreesToRadians(turn - 45);
        var at = new Vector3(3.4f * MathF.Sin(way), 0, 1.7f * MathF.Cos(way));
        return (Middle + at, turn + 135 + i % 2 * 24);
    })];

    private static readonly Shape[] Pastimes = [Campfire, Picnic, Pond, BobbingTub, Maypole, Ninepins];

    private static Vector3 Middle => new(0, 0, -5.5f);

    public static Node Of(int cottage) => new Scenery(Pastimes[cottage % Pastimes.Length]) { At = Middle with { Y = -0.1f } };

    private static Shape Campfire => new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(1.35f, 0), (1.3f, 0.03f), (0, 0.035f)], 0xD3B58A, 16);
        for (int i = 0; i < 9; i++) mesh.Ball(new(0.62f * MathF.Cos(i * 0.7f), 0.06f, 0.62f * MathF.Sin(i * 0.7f)), 0.15f, Palette.Stone, 0.7f, 7);
        for (int i = 0; i < 5; i++)
            mesh.Put(Vector3.Zero, () => mesh.Put(new(0.3f, 0, 0), () => mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0.07f, 0.62f), (0, 0.63f)], Palette.Wood, 7),
                roll: 38), yaw: 72 * i);
        foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 0.3f), (0.12f, 0.08f, 0.2f), (-0.13f, -0.05f, 0.22f)])
            mesh.Lathe(new(x, 0.16f, z), [(0, 0), (size, 0.2f), (0.8f * size, 0.4f), (0, 2.9f * size)], size > 0.25f ? Palette.Flame : Palette.Coal, 9);
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(side * 1.75f, 0.2f, 0.1f), () => mesh.Lathe(new(0, -0.75f, 0), [(0, 0), (0.22f, 0), (0.22f, 1.5f), (0, 1.5f)], Palette.Wood, 10),
                pitch: 90, yaw: side * 14);
    });

    private static Shape Picnic => new(static mesh =>
    {
        for (int x = 0; x < 6; x++)
            for (int z = 0; z < 5; z++)
                mesh.Box(new(0.46f * x - 1.15f, 0, 0.46f * z - 0.92f), new(0.46f, 0.04f, 0.46f), (x + z) % 2 == 0 ? Palette.Red : Palette.Cloth, 0.01f);
        mesh.Lathe(new(0.5f, 0.04f, 0.3f), [(0.24f, 0), (0.32f, 0.12f), (0.27f, 0.17f), (0, 0.19f)], 0xD99A4E, 14);
        mesh.Strew(new(0.5f, 0.23f, 0.3f), 0.17f, 5, 0.06f, 0xD9453A);
        mesh.Lathe(new(-0.72f, 0.04f, -0.1f), [(0.24f, 0), (0.3f, 0.26f), (0.26f, 0.26f), (0.24f, 0.2f), (0, 0.2f)], Palette.LightWood, 12);
        mesh.Strew(new(-0.72f, 0.3f, -0.1f), 0.18f, 6, 0.1f, 0xF0BD4A, 0xD9453A);
        mesh.Lathe(new(-0.1f, 0.04f, 0.55f), [(0.12f, 0), (0.17f, 0.14f), (0.1f, 0.3f), (0.08f, 0.36f), (0, 0.36f)], 0xE0A43C, 10);
        for (int i = 0; i < 3; i++) mesh.Lathe(new(0.5f * i - 0.4f, 0.04f, -0.6f), [(0.08f, 0), (0.16f, 0.03f), (0, 0.04f)], Colour.White, 10);
    });

    private static Shape Pond => new(static mesh =>
    {
        mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(1.5f, 0), (1.42f, 0.1f), (1.26f, 0.08f)], Palette.Stone, 22);
            mesh.Lathe(new(0, 0.05f, 0), [(1.32f, 0), (0, 0.01f)], Palette.Water, 22);
        }, size: new(1.5f, 1, 1));
        for (int i = 0; i < 3; i++)
            mesh.Put(new(0.75f * i - 0.7f, 0.02f, 0.25f * (i % 2) - 0.1f), () => mesh.Duck(), yaw: 60 + 30 * i, size: new(i == 0 ? 1 : 0.7f));
        for (int i = 0; i < 7; i++)
        {
            var foot = new Vector3(1.55f + 0.1f * (i % 3), 0, 0.7f - 0.14f * i);
            mesh.Lathe(foot, [(0.025f, 0), (0.02f, 0.8f + i % 3 * 0.14f)], 0x6E9A3F, 4);
            mesh.Lathe(foot + new Vector3(0, 0.7f + i % 3 * 0.14f, 0), [(0, 0), (0.06f, 0.04f), (0.06f, 0.24f), (0, 0.28f)], Palette.Wood, 6);
        }
    });

    private static Shape BobbingTub => new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.82f, 0), (0.95f, 0.52f), (0.85f, 0.52f), (0.83f, 0.4f)], Palette.LightWood, 18, smooth: false);
        mesh.Lathe(new(0, 0.2f, 0), [(0.87f, 0), (0.9f, 0.04f), (0.88f, 0.09f)], Palette.Iron, 18);
        mesh.Lathe(new(0, 0.4f, 0), [(0.84f, 0), (0, 0.01f)], Palette.Water, 18);
        mesh.Strew(new(0, 0.42f, 0), 0.66f, 9, 0.14f, 0xD9453A, 0xA9C455, 0xD9453A);
    });

    private static Shape Maypole => new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.42f, 0.14f), (0, 0.15f)], Palette.LightWood, 12);
        for (int i = 0; i < 8; i++) mesh.Lathe(new(0, 0.12f + 0.4f * i, 0), [(0.075f, 0), (0.075f, 0.4f)], i % 2 == 0 ? Palette.Cloth : Palette.Red, 8);
        mesh.Put(new(0, 2.75f, 0), () => Goods.Wreath(mesh, 0.46f, 0.13f, 14));
        mesh.Ball(new(0, 3.4f, 0), 0.15f, Palette.Gold, 1, 8);
        Colour[] ribbons = [Palette.Red, Palette.Gold, 0x4F9BC2, 0xE27C92, 0x5DA24F, 0x8E62A8];
        for (int i = 0; i < 6; i++)
            mesh.Put(new(0, 0.5f, 0), () => mesh.Put(new(0, 0, 1.35f), () => mesh.Box(Vector3.Zero, new(0.09f, 2.55f, 0.02f), ribbons[i], 0.005f),
                pitch: -26), yaw: 60 * i);
    });

    private static Shape Ninepins => new(static mesh =>
    {
        mesh.Box(new(0, 0, 0), new(4.6f, 0.05f, 1.3f), Palette.LightWood, 0.02f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(0, 0, side * 0.68f), new(4.7f, 0.14f, 0.1f), Palette.Wood, 0.03f);
        for (int i = 0; i < 9; i++)
            mesh.Lathe(new(1.1f + i % 3 * 0.36f, 0.05f, i / 3 * 0.34f - 0.34f), [(0.07f, 0), (0.11f, 0.14f), (0.05f, 0.34f), (0.075f, 0.44f), (0, 0.5f)],
                i == 4 ? Palette.Gold : Palette.Cloth, 8);
        mesh.Ball(new(-1.4f, 0.2f, 0.1f), 0.16f, 0xCB4335, 1, 10);
    });
}
