namespace Game;

/// <summary>What brings the supplies of a merge event: the mouse again, who is paid in kind.</summary>
public static class MergeRunners
{
    public static readonly Shape
        Handcart = new(mesh =>
        {
            mesh.Box(new(0.2f, 0.36f, 0), new(1.3f, 0.44f, 0.84f), Palette.LightWood, 0.06f);
            mesh.Box(new(-0.8f, 0.46f, 0), new(0.8f, 0.1f, 0.1f), Palette.Wood, 0.03f);
            foreach (int side in (int[])[-1, 1]) Wheel(mesh, new(0.3f, 0.34f, side * 0.5f), 0.36f);
            for (int i = 0; i < 6; i++) mesh.Ball(new(-0.24f + 0.2f * i, 0.86f + 0.1f * (i % 2), 0.1f), 0.26f, i % 2 == 0 ? 0xF5BE3E : 0xE5A92E, 1.2f, 9);
            mesh.Put(new(-1.2f, 0, 0), () => Furniture.Mouse(mesh), yaw: -60, size: new(2.2f));
        }),
        Sledge = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(0.1f, 0, side * 0.34f), new(1.7f, 0.14f, 0.14f), 0xFFC93C, 0.05f);
            mesh.Box(new(0.2f, 0.14f, 0), new(1.4f, 0.4f, 0.86f), 0xE2483C, 0.1f);
            mesh.Put(new(0.2f, 0.98f, 0.1f), () => mesh.Star(Vector3.Zero, 0.56f, 0xC98443), roll: 12);
            mesh.Box(new(-0.8f, 0.4f, 0), new(0.7f, 0.07f, 0.07f), Palette.Wood, 0.02f);
            mesh.Put(new(-1.2f, 0, 0), () =>
            {
                Furniture.Mouse(mesh);
                mesh.Lathe(new(0, 0.47f, 0.02f), [(0.15f, 0), (0.1f, 0.14f), (0, 0.26f)], 0xE2483C, 10);
                mesh.Ball(new(0, 0.74f, 0.02f), 0.06f, Colour.White, 1, 7);
            }, yaw: -60, size: new(2.2f));
        });

    private static void Wheel(MeshBuilder mesh, Vector3 at, float radius) => mesh.Put(at, () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, -0.06f), (radius, -0.06f), (radius, 0.06f), (0, 0.06f)], 0xE2483C, 16);
        mesh.Lathe(Vector3.Zero, [(0, -0.08f), (0.4f * radius, -0.08f), (0.4f * radius, 0.08f), (0, 0.08f)], 0xFFE28A, 10);
    }, pitch: 90);
}
