namespace Game;

// What musicians hold, drawn from where they stand.
public static partial class Furniture
{
    /// <summary>One has wings, the other one is a star.</summary>
    public static readonly Shape[] Guitars =
    [
        Guitar(mesh =>
        {
            mesh.Ball(new(0, -0.14f, 0), 0.23f, 0xD9482F, 0.85f, 14);
            mesh.Ball(new(0, 0.08f, 0), 0.18f, 0xD9482F, 0.9f, 14);
            mesh.Ball(new(0, -0.06f, 0.12f), 0.1f, Palette.Cloth, 1.4f, 9);
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 3; i++)
                    mesh.Put(new(side * 0.16f, 0.06f - 0.07f * i, -0.02f),
                        () => mesh.Ball(new(0, 0.15f - 0.02f * i, 0), 0.055f, Colour.White, 3 - 0.5f * i, 7), roll: side * -(40 + 26 * i));
        }),
        Guitar(mesh =>
        {
            mesh.Star(new(0, -0.04f, 0), 0.36f, 0x5FB3E0);
            mesh.Ball(new(0, -0.04f, 0.04f), 0.13f, Colour.White, 1, 9);
        }),
    ];

    public static readonly Shape
        Microphone = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.18f, 0), (0.16f, 0.04f), (0.022f, 0.06f), (0.022f, 0.98f)], Palette.Gold, 12);
            mesh.Put(new(0, 0.98f, 0), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.03f, 0), (0.045f, 0.14f)], Palette.Ink, 8);
                mesh.Ball(new(0, 0.19f, 0), 0.075f, 0xD5DBE4, 1, 10);
            }, pitch: -35);
            mesh.Box(new(0.06f, 0.3f, 0), new(0.08f, 0.62f, 0.03f), Palette.Velvet, 0.02f); // a scarf
        }),
        Saxophone = new(mesh => mesh.Put(new(0.08f, 0.36f, 0.38f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.06f, 0.1f), (0.03f, 0.5f), (0, 0.5f)], Palette.Gold, 10);
            mesh.Ball(new(0, 0, 0.05f), 0.085f, Palette.Gold, 0.9f, 9);
            mesh.Put(new(0, 0, 0.12f),
                () => mesh.Lathe(Vector3.Zero, [(0.06f, 0), (0.08f, 0.16f), (0.16f, 0.28f), (0.14f, 0.28f), (0, 0.2f)], Palette.Gold, 12), pitch: 16);
            for (int i = 0; i < 4; i++) mesh.Ball(new(0.05f, 0.1f + 0.08f * i, 0.03f), 0.025f, Palette.Cloth, 1, 5);
        }, pitch: -10, roll: 8, size: new(1.25f)));

    private static Shape Guitar(Action<MeshBuilder> body) => new(mesh => mesh.Put(new(0.1f, 0.46f, 0.34f), () =>
    {
        mesh.Put(Vector3.Zero, () => body(mesh), size: new(1, 1, 0.45f));
        mesh.Box(new(0, 0.08f, 0.05f), new(0.055f, 0.62f, 0.04f), Palette.Wood, 0.01f);
        mesh.Box(new(0, 0.68f, 0.05f), new(0.1f, 0.14f, 0.05f), Palette.Gold, 0.02f);
    }, roll: 62));
}
