namespace Game;

// Where nobody brews there is no bar. In that corner one warms up instead.
public static partial class Furniture
{
    private static readonly Colour[] Coats = [0xB5483F, 0x3F7D6B, 0x4F8FC9, 0xD9A441, 0x7B4F9E, 0x9A6A48];

    /// <summary>A stove of blue tiles with a cat on it, and the coats of those who are warm already. It looks towards +X.</summary>
    public static readonly Shape[] WarmCorners = [.. Enumerable.Range(1, LiveHouseLevels).Select(level => new Shape(mesh =>
    {
        float height = 1.1f + 0.12f * level;
        mesh.Box(Vector3.Zero, new(1.5f, 0.2f, 1.7f), Palette.Cream, 0.05f);
        mesh.Box(new(-0.1f, 0.2f, 0), new(1.1f, height, 1.3f), Palette.Cream, 0.05f);
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4; i++)
            {
                var tile = new Vector3(0.47f, 0.3f + (height - 0.15f) / 3 * row, 0.3f * i - 0.45f);
                if (row == 2 || i is 0 or 3) mesh.Box(tile, new(0.06f, (height - 0.35f) / 3, 0.26f), (row + i) % 2 == 0 ? 0x6FA8D8 : Colour.White, 0.02f);
                mesh.Box(new(0.3f * i - 0.55f, tile.Y, -0.67f), new(0.26f, (height - 0.35f) / 3, 0.06f), (row + i) % 2 == 0 ? Colour.White : 0x6FA8D8, 0.02f);
            }
        mesh.Box(new(0.46f, 0.26f, 0), new(0.08f, 0.6f, 0.62f), level >= 3 ? Palette.Gold : Palette.Iron, 0.04f);
        mesh.Box(new(0.49f, 0.34f, 0), new(0.06f, 0.42f, 0.44f), Palette.Flame, 0.05f);
        mesh.Box(new(-0.1f, 0.2f + height, 0), new(1.26f, 0.12f, 1.46f), level >= 3 ? Palette.Gold : 0x6FA8D8, 0.04f);
        mesh.Lathe(new(-0.45f, height, 0.35f), [(0.13f, 0), (0.13f, 2.7f - height), (0, 2.7f - height)], Palette.Iron, 10);
        mesh.Put(new(0.1f, 0.32f + height, -0.2f), () => Cat(mesh), yaw: 70);
        mesh.Box(new(-0.93f, 1.35f, 1.8f), new(0.08f, 0.1f, 1.8f), Palette.Wood, 0.02f);
        for (int i = 0; i < 2 + level / 2; i++)
            mesh.Put(new(-0.82f, 0.5f, 0.45f * i + 1.12f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.15f, 0.55f), (0.08f, 0.86f), (0, 0.88f)], Coats[i], 9);
                mesh.Lathe(Vector3.Zero, [(0.215f, 0), (0.215f, 0.1f)], Colour.White, 9);
            }, size: new(0.6f, 1, 1));
    }))];

    /// <summary>A cat that sleeps.</summary>
    private static void Cat(MeshBuilder mesh)
    {
        Colour fur = 0xE39A4E;
        mesh.Put(new(0, 0.12f, 0), () => mesh.Ball(Vector3.Zero, 0.2f, fur, 0.7f, 12), size: new(1, 1, 1.35f));
        mesh.Ball(new(0.06f, 0.14f, 0.28f), 0.14f, fur, 0.9f, 11);
        foreach (int side in (int[])[-1, 1]) mesh.Lathe(new(0.06f + side * 0.08f, 0.22f, 0.27f), [(0.045f, 0), (0, 0.1f)], fur, 6);
        for (int i = 0; i < 5; i++) mesh.Ball(new(0.22f - 0.01f * i * i, 0.05f, 0.08f * i - 0.16f), 0.05f, i > 2 ? Colour.White : fur, 1, 7);
    }
}
