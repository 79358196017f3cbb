namespace Game;

// The decoration beside the library.
public static partial class Furniture
{
    private const int GardenSteps = 5;

    /// <summary>A hedge in the shape of a book. Every step adds something: a bench, flowers, a parasol, and a bath with an owl.</summary>
    public static readonly Shape[] ReadingGardens = [.. Enumerable.Range(1, GardenSteps).Select(ReadingGarden)];

    private static Shape ReadingGarden(int step) => new(mesh =>
    {
        mesh.Lathe(new(0, -0.1f, 0), [(1.5f, 0), (1.5f, 0.04f), (0, 0.05f)], Palette.DarkGrass, 22);
        mesh.Put(new(0.35f, 0, 0.6f), () => BookHedge(mesh, step), yaw: -30);
        if (step >= 2) mesh.Put(new(-0.55f, 0, -0.75f), () => GardenSeat(mesh, step), yaw: 165);
        if (step >= 3)
            for (int i = 0; i < 12; i++)
            {
                float angle = MathF.Tau * i / 12;
                mesh.Flower(new(1.4f * MathF.Cos(angle), -0.06f, 1.4f * MathF.Sin(angle)), i % 3 == 0 ? Palette.Leather : i % 3 == 1 ? 0xFFD65C : Colour.White);
            }
        if (step >= 4)
        {
            mesh.Lathe(new(-0.55f, 0, -0.35f), [(0.05f, 0), (0.035f, 2.1f), (0, 2.1f)], Palette.Wood, 8);
            mesh.Lathe(new(-0.55f, 1.62f, -0.35f), [(1.02f, -0.02f), (1.02f, 0.04f), (0.6f, 0.24f)], Palette.Leather, 10, smooth: false);
            mesh.Lathe(new(-0.55f, 1.62f, -0.35f), [(0.6f, 0.24f), (0.3f, 0.36f)], Palette.Cloth, 10, smooth: false);
            mesh.Lathe(new(-0.55f, 1.62f, -0.35f), [(0.3f, 0.36f), (0, 0.46f)], Palette.Leather, 10, smooth: false);
        }
        if (step < GardenSteps) return;
        mesh.Lathe(new(0.95f, -0.06f, -0.5f), [(0.24f, 0), (0.09f, 0.08f), (0.07f, 0.62f), (0.36f, 0.72f), (0.36f, 0.8f), (0, 0.74f)], Palette.Marble, 14);
        mesh.Put(new(0.95f, 0.76f, -0.5f), () => Owl(mesh, level: 3), yaw: 150, size: new(0.62f));
    });

    private static void BookHedge(MeshBuilder mesh, int step)
    {
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(0, 0.9f, 0), () =>
            {
                mesh.Box(new(0.52f * side, -0.16f, 0), new(1.04f, 0.2f, 1.3f), 0x4F8A3F, 0.09f);
                mesh.Box(new(0.5f * side, 0.02f, 0), new(0.9f, 0.14f, 1.14f), step >= 3 ? 0xB9DE8E : 0x8FC46A, 0.06f);
                for (int line = 0; line < 4; line++) mesh.Box(new(0.5f * side, 0.14f, 0.24f * line - 0.36f), new(0.62f, 0.04f, 0.07f), 0x4F8A3F, 0.015f);
            }, pitch: -34, roll: 13 * side);
        mesh.Lathe(Vector3.Zero, [(0.16f, 0), (0.11f, 0.2f), (0.11f, 0.8f)], Palette.Wood, 9);
    }

    private static void GardenSeat(MeshBuilder mesh, int step)
    {
        Colour wood = step >= 4 ? Palette.Linen : Palette.LightWood;
        mesh.Box(new(0, 0.34f, 0), new(1.2f, 0.08f, 0.44f), wood, 0.02f);
        mesh.Box(new(0, 0.5f, -0.22f), new(1.2f, 0.4f, 0.07f), wood, 0.03f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(0.5f * side, 0, 0), new(0.09f, 0.36f, 0.4f), wood, 0.02f);
        for (int i = 0; i < step - 1; i++)
            mesh.Put(new(0.36f, 0.42f + 0.07f * i, 0), () => mesh.Box(Vector3.Zero, new(0.3f, 0.07f, 0.22f), Bindings[i * 2], 0.01f), yaw: 20 * i);
    }
}
