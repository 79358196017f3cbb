namespace Game;

// The music boxes on which the chapters of the album stand.
public static partial class Furniture
{
    public const float AlbumStandHeight = 0.94f;

    public static readonly Shape
        AlbumLampOn = new(mesh => Lamp(mesh, new Colour(0xFF, 0xE0, 0x7A).Shining, 0xFFC93C)),
        AlbumLampOff = new(mesh => Lamp(mesh, 0x8E8478, 0xB9A88C)),
        AlbumKey = new(mesh =>
        {
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.07f, -0.1f), (0.07f, 0.4f), (0, 0.4f)], 0xFFC93C, 10);
                foreach (int side in (int[])[-1, 1])
                    mesh.Put(new(side * 0.24f, 0.5f, 0), () =>
                        mesh.Put(Vector3.Zero, () =>
                            mesh.Lathe(Vector3.Zero, [(0.12f, -0.05f), (0.24f, -0.05f), (0.24f, 0.05f), (0.12f, 0.05f), (0.12f, -0.05f)], 0xFFC93C, 14),
                                pitch: 90));
            }, pitch: 90);
        });

    public static Shape AlbumStand(Colour accent) => new(mesh =>
    {
        const float R = Diorama.Radius;
        mesh.Lathe(Vector3.Zero, [(R + 0.14f, 0), (R + 0.2f, 0.06f), (R + 0.2f, 0.14f), (R + 0.04f, 0.24f)], Palette.Wood, 48);
        mesh.Lathe(Vector3.Zero, [(R + 0.04f, 0.22f), (R + 0.02f, 0.78f)], accent, 48);
        mesh.Lathe(Vector3.Zero, [(R + 0.04f, 0.76f), (R + 0.16f, 0.8f), (R + 0.16f, 0.9f), (R + 0.02f, 0.96f), (R - 0.14f, 0.96f)], 0xF2C14B, 48);
        for (int i = 0; i < 8; i++)
            mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.03f, R + 0.06f), 0.17f, 0xF2C14B, 0.7f, 9), yaw: 45 * i + 22.5f);
    });

    private static void Lamp(MeshBuilder mesh, Colour glass, Colour rim)
    {
        mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0.16f, -0.06f), (0.17f, 0.02f), (0.13f, 0.04f)], rim, 14), pitch: 90);
        mesh.Ball(new(0, 0, 0.02f), 0.12f, glass, 1, 10);
    }
}
