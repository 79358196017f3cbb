namespace Game;

/// <summary>Small round trucks that carry the harvest to town. They look forward.</summary>
public static class Trucks
{
    public static readonly Shape
        WithHay = Truck(0xC8483A, static mesh =>
        {
            for (int i = 0; i < 9; i++) Bale(mesh, new(i % 2 * 0.78f - 0.39f, 0.68f + i / 4 * 0.46f, -1.95f + i / 2 % 2 * 0.95f + i / 4 * 0.2f), i % 3 * 0.06f);
            Cow(mesh, new(0, 1.6f, -1.05f));
        }),
        WithCasks = Truck(0x3F7D6B, static mesh =>
        {
            for (int i = 0; i < 6; i++) Cask(mesh, new(i % 2 * 0.76f - 0.38f, 0.68f, -2 + i / 2 * 0.8f));
            Cask(mesh, new(0, 1.42f, -1.6f));
            Cask(mesh, new(0, 1.42f, -0.8f));
        }),
        WithHoney = Truck(0xE9A93A, static mesh =>
        {
            for (int i = 0; i < 12; i++)
            {
                var at = new Vector3(i % 3 * 0.52f - 0.52f, 0.68f + i / 9 * 0.5f, -1.95f + i / 3 % 3 * 0.75f);
                mesh.Lathe(at, [(0.22f, 0), (0.24f, 0.1f), (0.24f, 0.34f), (0.17f, 0.4f)], 0xF2A62B, 10);
                mesh.Lathe(at + new Vector3(0, 0.4f, 0), [(0.21f, 0), (0.21f, 0.08f), (0, 0.09f)], Palette.Cloth, 10);
            }
        });

    /// <summary>What waits to be loaded.</summary>
    public static readonly Shape Casks = new(static mesh =>
    {
        for (int i = 0; i < 4; i++) Cask(mesh, new(i % 2 * 0.76f - 0.38f, 0, i / 2 * 0.78f - 0.4f));
        Cask(mesh, new(0, 0.7f, 0));
    });

    private static Shape Truck(Colour paint, Action<MeshBuilder> load) => new(mesh =>
    {
        mesh.Box(new(0, 0.4f, -0.15f), new(1.3f, 0.18f, 4.3f), Palette.Iron, 0.04f);
        mesh.Box(new(0, 0.56f, -1.1f), new(1.8f, 0.12f, 2.6f), Palette.LightWood, 0.03f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.86f, 0.64f, -1.1f), new(0.08f, 0.36f, 2.6f), Palette.Wood, 0.02f);
            mesh.Box(new(0, 0.64f, -1.1f + side * 1.27f), new(1.8f, 0.36f, 0.08f), Palette.Wood, 0.02f);
            mesh.Ball(new(side * 0.72f, 0.5f, 1.55f), 0.46f, paint.Lighter(0.88f), 0.9f, 12);
            mesh.Ball(new(side * 0.42f, 0.84f, 2.06f), 0.15f, Palette.LampGlass, 1, 10);
            mesh.Box(new(side * 0.72f, 1.26f, 0.7f), new(0.06f, 0.4f, 0.66f), Palette.Pane, 0.02f);
            foreach (float z in (float[])[1.55f, -1.3f]) Wheel(mesh, side, z);
        }
        mesh.Box(new(0, 0.5f, 0.72f), new(1.62f, 0.74f, 1.2f), paint, 0.16f);
        mesh.Box(new(0, 1.1f, 0.7f), new(1.44f, 0.74f, 1), paint, 0.2f);
        mesh.Box(new(0, 1.24f, 1.18f), new(1.16f, 0.44f, 0.08f), Palette.Pane, 0.03f);
        mesh.Box(new(0, 1.82f, 0.7f), new(1.26f, 0.05f, 0.84f), Palette.Cloth, 0.02f);
        mesh.Box(new(0, 0.5f, 1.6f), new(1.2f, 0.56f, 0.9f), paint, 0.18f);
        mesh.Box(new(0, 0.58f, 2.03f), new(0.56f, 0.34f, 0.08f), Palette.Cloth, 0.03f);
        mesh.Box(new(0, 0.34f, 2.1f), new(1.5f, 0.14f, 0.14f), 0xD8DDE4, 0.05f);
        load(mesh);
    });

    private static void Wheel(MeshBuilder mesh, int side, float z)
    {
        mesh.Placement = Matrix4x4.CreateRotationZ(-side * MathF.PI / 2) * Matrix4x4.CreateTranslation(side * 0.68f, 0.4f, z);
        mesh.Lathe(Vector3.Zero, [(0.4f, 0), (0.42f, 0.08f), (0.4f, 0.22f), (0.26f, 0.26f), (0, 0.26f)], 0x3A3440, 16);
        mesh.Lathe(Vector3.Zero, [(0.2f, 0.26f), (0.16f, 0.3f), (0, 0.3f)], Palette.Cloth, 10);
        mesh.Placement = Matrix4x4.Identity;
    }

    private static void Bale(MeshBuilder mesh, Vector3 at, float shift)
    {
        mesh.Box(at + new Vector3(shift, 0, 0), new(0.76f, 0.46f, 0.92f), 0xEBC45E, 0.08f);
        mesh.Box(at + new Vector3(shift, -0.01f, 0), new(0.78f, 0.485f, 0.08f), Palette.Wood, 0.02f);
    }

    private static void Cask(MeshBuilder mesh, Vector3 at) => mesh.Cask(at, 0.36f, 0.7f, Palette.LightWood, Palette.Iron);

    /// <summary>She is not for sale. She likes the ride.</summary>
    private static void Cow(MeshBuilder mesh, Vector3 at)
    {
        mesh.Box(at + new Vector3(0, 0.12f, 0), new(0.74f, 0.62f, 1.2f), Colour.White, 0.2f);
        mesh.Ball(at + new Vector3(0.26f, 0.5f, -0.25f), 0.26f, 0x7A4F38, 0.9f, 9);
        mesh.Ball(at + new Vector3(-0.24f, 0.55f, 0.2f), 0.24f, 0x7A4F38, 0.9f, 9);
        mesh.Box(at + new Vector3(0, 0.5f, 0.78f), new(0.52f, 0.52f, 0.5f), Colour.White, 0.15f);
        mesh.Box(at + new Vector3(0, 0.46f, 1.02f), new(0.46f, 0.27f, 0.2f), 0xF2B3A8, 0.09f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(at + new Vector3(side * 0.17f, 0.86f, 1.03f), 0.045f, Palette.Ink, 1.3f, 7);
            mesh.Ball(at + new Vector3(side * 0.36f, 0.86f, 0.75f), 0.12f, 0x7A4F38, 0.6f, 7);
            mesh.Ball(at + new Vector3(side * 0.1f, 0.6f, 1.13f), 0.03f, 0xB5706A, 1, 5);
        }
        mesh.Lathe(at + new Vector3(0, 1.02f, 0.75f), [(0, 0), (0.42f, 0), (0.4f, 0.04f), (0.22f, 0.06f), (0.19f, 0.22f), (0, 0.25f)], 0xF0CF7E, 14);
        mesh.Lathe(at + new Vector3(0, 1.07f, 0.75f), [(0.235f, 0), (0.225f, 0.07f)], Palette.Red, 14);
    }
}
