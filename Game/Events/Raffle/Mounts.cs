namespace Game;

/// <summary>Nobody at the fair owns a horse. The first belongs to the player.</summary>
public static class Mounts
{
    private static readonly Colour Scarlet = 0xE2483C, Yolk = 0xFFC93C, Copper = 0xE0844F, Sky = 0x4CA8F0;

    private static readonly Shape Wheel = new(mesh => mesh.Put(Vector3.Zero, () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, -0.05f), (0.17f, -0.05f), (0.17f, 0.05f), (0, 0.05f)], Palette.Wood, 16);
        mesh.Lathe(Vector3.Zero, [(0, -0.06f), (0.12f, -0.06f), (0.12f, 0.06f), (0, 0.06f)], Yolk, 14);
        for (int i = 0; i < 2; i++) mesh.Put(Vector3.Zero, () => mesh.Box(new(0, -0.07f, 0), new(0.22f, 0.14f, 0.05f), Palette.Wood, 0.01f), yaw: 90 * i);
    }, roll: 90));

    public static readonly Mount[] All =
    [
        new(new(mesh =>
        {
            Chapters.Pig(mesh, 1.05f);
            mesh.Put(new(0, 0.62f, -0.04f), () => mesh.Box(Vector3.Zero, new(0.5f, 0.07f, 0.44f), Scarlet, 0.03f));
        }), new(0, 0.4f, -0.06f)) { Rider = CharacterType.Nun, Hop = 0.16f, Rock = 0.16f, Beat = 7 },
        new(new(mesh =>
        {
            mesh.Put(new(0, 0.16f, 0), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.3f, 0), (0.42f, 0.2f), (0.46f, 0.42f), (0.4f, 0.44f), (0.36f, 0.34f)], Colour.White, 20);
                mesh.Lathe(new(0, 0.32f, 0), [(0.4f, 0), (0, 0.01f)], 0x9FE0F2, 18);
            }, size: new(0.9f, 1, 1.5f));
            for (int i = 0; i < 9; i++) mesh.Ball(new(0.28f * MathF.Sin(i * 2.1f), 0.54f, 0.48f * MathF.Cos(i * 1.7f)), 0.1f, 0xF4FCFF, 0.8f, 7);
            mesh.Put(new(0, 0.5f, 0.5f), mesh.Duck, size: new(0.85f));
        }), new(0, 0.16f, -0.2f))
        {
            Rider = CharacterType.Civilian, Look = 3, Motion = Motions.Find("TakeBath"), Wheel = Wheel, Wheels = Corners(0.36f, 0.42f), Rock = 0.05f,
        },
        new(new(mesh =>
        {
            mesh.Box(new(0, 0.24f, 0), new(0.72f, 0.16f, 1.3f), Palette.LightWood, 0.04f);
            mesh.Box(new(0, 0.2f, -0.68f), new(0.78f, 0.7f, 0.1f), Palette.Wood, 0.05f);
            mesh.Box(new(0, 0.2f, 0.66f), new(0.78f, 0.4f, 0.1f), Palette.Wood, 0.05f);
            mesh.Box(new(0, 0.38f, 0), new(0.66f, 0.1f, 1.2f), Colour.White, 0.04f);
            mesh.Put(new(0, 0.48f, -0.46f), () => mesh.Ball(Vector3.Zero, 0.26f, Colour.White, 0.4f, 12), size: new(1.1f, 1, 0.7f));
            mesh.Box(new(0, 0.42f, 0.2f), new(0.74f, 0.38f, 0.82f), Sky, 0.07f);
            for (int i = 0; i < 4; i++) mesh.Star(new(0.2f * (i % 2 * 2 - 1), 0.81f, 0.08f + 0.24f * (i / 2)), 0.07f, Yolk);
        }), new(0, 0.26f, -0.12f))
        {
            Rider = CharacterType.Civilian, Look = 1, Motion = Motions.Find("Sleep"), Wheel = Wheel, Wheels = Corners(0.38f, 0.5f), Rock = 0.04f,
        },
        new(new(mesh =>
        {
            mesh.Lathe(new(0, 0.2f, 0), [(0.24f, 0), (0.48f, 0.12f), (0.54f, 0.32f), (0.46f, 0.52f), (0.4f, 0.54f)], Copper, 20);
            mesh.Lathe(new(0, 0.7f, 0), [(0.46f, 0), (0.52f, 0.03f), (0.46f, 0.07f), (0.36f, 0.06f)], Yolk, 20);
            mesh.Lathe(new(0, 0.66f, 0), [(0.44f, 0), (0, 0.02f)], 0xF3B64A, 18);
            foreach (var (x, z, colour) in ((float, float, Colour)[])[(0.26f, 0.2f, 0xF2822E), (-0.28f, 0.14f, 0x6FB45A),
                (0.2f, -0.3f, Scarlet)]) mesh.Ball(new(x, 0.7f, z), 0.09f, colour, 0.8f, 8);
            mesh.Put(new(0, 0.5f, 0.5f), () => mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0.07f, 0.26f), (0.12f, 0.34f), (0, 0.34f)], Yolk, 10), pitch: 62);
        }), new(0, 0.3f, -0.04f)) { Rider = CharacterType.CanteenCooker, Wheel = Wheel, Wheels = Corners(0.34f, 0.3f), Rock = 0.07f },
        new(null, new(0, 0.72f, 0))
        {
            Rider = CharacterType.Winemaker, Motion = Motions.Find("Run"), Hop = 0.05f, Beat = 8,
            Wheel = new(mesh => mesh.Put(new(-0.5f, 0, 0), () => mesh.Cask(Vector3.Zero, 0.37f, 1, 0xD08A4A, 0x6B7280), roll: -90)),
            Wheels = [new(0, 0.37f, 0)],
        },
        new(new(mesh =>
        {
            Colour skin = 0xF0D2A6;
            mesh.Put(new(0, 0.14f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.2f, skin, 0.7f, 12), size: new(1, 1, 3.4f));
            mesh.Put(new(0, 0.4f, 0.66f), () => mesh.Ball(Vector3.Zero, 0.19f, skin, 1.5f, 12), pitch: 14);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.1f, 0.62f, 0.72f), () => mesh.Box(Vector3.Zero, new(0.05f, 0.28f, 0.05f), skin, 0.015f), roll: side * -16);
                mesh.Ball(new(side * 0.18f, 0.92f, 0.72f), 0.1f, Colour.White, 1, 10);
                mesh.Ball(new(side * 0.19f, 0.93f, 0.8f), 0.05f, Palette.Ink, 1, 8);
            }
            for (int i = 0; i < 12; i++) // its shell
            {
                float angle = i * 0.6f, far = 0.3f - 0.025f * i;
                mesh.Put(new(0, 0.56f, -0.1f),
                    () => mesh.Ball(new(0, far * MathF.Sin(angle), far * MathF.Cos(angle)), 0.27f - 0.01f * i, i % 2 == 0 ? 0xD9683A : 0xF5A04E, 1, 12),
                    size: new(1.2f, 1, 1));
            }
            mesh.Put(new(0, 1.02f, -0.1f), () => Furniture.Mouse(mesh), size: new(1.1f));
        }), default) { Hop = 0.03f, Rock = 0.04f, Beat = 3 },
    ];

    private static Vector3[] Corners(float x, float z) => [new(x, 0.17f, z), new(-x, 0.17f, z), new(x, 0.17f, -z), new(-x, 0.17f, -z)];
}
