namespace Game;

// What the six rooms of the library tell of. The first limb of each is what it came out of, or stands on.
public static class Tales
{
    private const int Scales = 0x7DB85A, Flame = 0xF0A03C, Sheet = 0xF4F7FC, Stars = 3;

    private static readonly Vector3
        Nest = new(0, 0.39f, 0), Neck = new(0, 0.6f, -0.2f), Shoulder = new(0.2f, 0.8f, 0.14f), Tripod = new(0, 0.92f, 0), Sky = new(0, 1.68f, 0),
        Globe = new(0, 0.76f, 0), Opening = new(0, 0.46f, 0),
        Water = new(0, 1.04f, 0), Soil = new(0, 0.3f, 0), Blossom = new(0.04f, 1.02f, -0.06f);

    /// <summary>Dragons, stars, travels, ghosts, the sea and the garden.</summary>
    public static readonly Tale[] All =
    [
        // A dragon that sleeps on its books, or flies.
        new(
            [
                Part(default, mesh =>
                {
                    for (int i = 0; i < 3; i++)
                        mesh.Put(new(0, 0.13f * i, 0), () => Furniture.Volume(mesh, new(0.96f - 0.07f * i, 0.13f, 0.8f), Furniture.Bindings[i * 2]),
                            yaw: 16 * i - 10);
                }),
                Part(Nest, Dragon), Part(Neck, DragonHead, on: 1, Nest), Part(Shoulder with { X = -Shoulder.X }, mesh => Wing(mesh, -1), on: 1, Nest),
                Part(Shoulder, mesh => Wing(mesh, 1), on: 1, Nest),
            ],
            new("DragonSleeps", 4, (share, joints) => joints[1].Stretch += 0.05f * Sine(share)),
            new("DragonFlies", 1, (share, joints) =>
            {
                joints[1].Shift.Y += 0.34f + 0.07f * Sine(share);
                joints[2].Turn.Z += 6 * Sine(share / 2);
                joints[3].Turn.Z -= 30 * Sine(share);
                joints[4].Turn.Z += 30 * Sine(share);
            })) { Yaw = -45 },
        new(
            [
                Part(default, mesh =>
                {
                    for (int i = 0; i < 3; i++)
                        mesh.Put(Tripod, () => mesh.Box(new(0, -0.92f, 0), new(0.06f, 0.92f, 0.06f), Palette.Wood, 0.01f), yaw: 120 * i, pitch: 18);
                }),
                Part(Tripod, mesh => mesh.Put(Tripod, () =>
                {
                    mesh.Lathe(Vector3.Zero, [(0.07f, -0.5f), (0.08f, -0.1f), (0.12f, -0.08f), (0.13f, 0.5f), (0.17f, 0.52f), (0.17f, 0.62f), (0.14f, 0.62f)],
                        Palette.Gold, 12);
                    mesh.Lathe(new(0, 0.58f, 0), [(0.15f, 0), (0, 0.02f)], 0x9FD6E8, 12);
                }, pitch: 46, yaw: 200)),
                .. Enumerable.Range(0, Stars).Select(i => Part(Sky, mesh => mesh.Star(Sky, 0.08f + 0.03f * i, Palette.LampGlass))),
            ],
            new("StarsStand", 8, (share, joints) => Circle(0.02f * Sine(share), joints)),
            new("StarsCircle", 6, (share, joints) =>
            {
                joints[1].Turn.Y += 50 * Sine(share);
                Circle(share, joints);
            })),
        // A ship is on its way round the world.
        new(
            [
                Part(default, mesh =>
                {
                    mesh.Lathe(Vector3.Zero, [(0.34f, 0), (0.1f, 0.08f), (0.06f, 0.34f), (0, 0.34f)], Palette.Wood, 12);
                    mesh.Put(Globe, () => mesh.Lathe(Vector3.Zero, [(0.46f, -0.03f), (0.5f, 0), (0.46f, 0.03f), (0.46f, -0.03f)], Palette.Gold, 22), roll: 66);
                }),
                Part(Globe, mesh =>
                {
                    mesh.Ball(Globe, 0.42f, 0x5FB3E0, 1, 18);
                    foreach (var (x, y, z, size) in ((float, float, float, float)[])
                        [(0.2f, 0.9f, -0.28f, 0.17f), (-0.1f, 0.66f, -0.36f, 0.13f), (0.36f, 0.66f, -0.1f, 0.14f), (0, 1.14f, 0, 0.14f),
                            (-0.26f, 0.84f, 0.24f, 0.17f)])
                        mesh.Ball(new(x, y, z), size, 0x8CC46A, 1, 8);
                }),
                Part(Globe, mesh =>
                {
                    mesh.Box(new(0.1f, 0.86f, -0.52f), new(0.24f, 0.07f, 0.1f), Palette.Wood, 0.03f);
                    mesh.Box(new(0.1f, 0.93f, -0.52f), new(0.02f, 0.24f, 0.02f), Palette.Wood, 0.005f);
                    mesh.Box(new(0.14f, 0.96f, -0.52f), new(0.14f, 0.17f, 0.03f), Colour.White, 0.02f);
                }),
            ],
            new("ShipRests", 3, (share, joints) => joints[2].Shift.Y += 0.015f * Sine(share)),
            new("ShipSails", 7, (share, joints) =>
            {
                joints[1].Turn.Y += 360 * share;
                joints[2].Turn.Y -= 360 * share;
                joints[2].Shift.Y += 0.03f * Sine(6 * share);
            })),
        // A ghost that looks out of a book, or comes out of it.
        new(
            [
                Part(default, mesh =>
                {
                    mesh.Box(Vector3.Zero, new(0.66f, 0.4f, 0.5f), Palette.Violet, 0.04f);
                    foreach (int side in (int[])[-1, 1])
                        mesh.Put(new(0, 0.42f, 0), () => mesh.Box(new(side * 0.27f, 0, 0), new(0.54f, 0.06f, 0.66f), side < 0 ? 0x8A2F45 : 0x9A3B52, 0.02f),
                            roll: side * 14);
                }),
                Part(Opening, mesh =>
                {
                    mesh.Lathe(Opening, [(0.14f, 0), (0.24f, 0.2f), (0.25f, 0.5f), (0.17f, 0.68f), (0, 0.74f)], Sheet, 14);
                    foreach (int side in (int[])[-1, 1])
                    {
                        mesh.Ball(new(side * 0.08f + 0.05f, 0.98f, -0.2f), 0.04f, Palette.Ink, 1.3f, 8);
                        mesh.Ball(new(side * 0.26f, 0.8f, -0.08f), 0.08f, Sheet, 1, 8);
                    }
                    mesh.Ball(new(0.05f, 0.88f, -0.23f), 0.035f, 0xF0A08C, 1, 7);
                }),
            ],
            new("GhostPeeps", 5, (share, joints) => joints[1].Shift.Y -= 0.3f - 0.05f * Sine(share)),
            new("GhostHaunts", 3, (share, joints) =>
            {
                joints[1].Shift += new Vector3(0.14f * Sine(share), 0.2f + 0.1f * Sine(2 * share), 0);
                joints[1].Turn += new Vector3(0, 40 * Sine(share + 0.1f), 14 * Sine(share));
            })),
        // A goldfish that is far too large for its bowl.
        new(
            [
                Part(default, mesh =>
                {
                    mesh.Box(Vector3.Zero, new(0.7f, 0.44f, 0.6f), Palette.LightWood, 0.04f);
                    mesh.Lathe(new(0, 0.44f, 0), [(0.24f, 0), (0.4f, 0.16f), (0.42f, 0.36f), (0.3f, 0.56f), (0.34f, 0.62f)], 0xBFE6F2, 16);
                    mesh.Lathe(new(0, 0.92f, 0), [(0.33f, 0), (0, 0.01f)], Palette.Water, 16);
                }),
                Part(Water, mesh =>
                {
                    mesh.Ball(new(0.02f, 1.04f, -0.02f), 0.2f, 0xF58A3C, 0.9f, 12);
                    mesh.Put(new(-0.18f, 1.1f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.16f, 0xF9A860, 0.9f, 8), size: new(1, 1, 0.3f));
                    mesh.Ball(new(0.13f, 1.1f, -0.13f), 0.05f, Colour.White, 1, 8);
                    mesh.Ball(new(0.16f, 1.1f, -0.16f), 0.03f, Palette.Ink, 1, 7);
                }),
            ],
            new("FishWaits", 4, (share, joints) => joints[1].Turn.Y += 20 * Sine(share)),
            new("FishLeaps", 2.6f, (share, joints) =>
            {
                float flight = Math.Clamp(2 * share, 0, 1);
                joints[1].Shift.Y += 0.75f * MathF.Sin(flight * MathF.PI);
                joints[1].Turn.Z -= 360 * flight;
            })),
        // A flower that drinks tea.
        new(
            [
                Part(default, mesh =>
                {
                    mesh.Lathe(Vector3.Zero, [(0.18f, 0), (0.3f, 0.22f), (0.33f, 0.36f), (0.26f, 0.36f), (0, 0.32f)], Colour.White, 14);
                    mesh.Lathe(new(0, 0.2f, 0), [(0.295f, 0), (0.31f, 0.06f)], Palette.Leather, 14);
                }),
                Part(Soil, mesh =>
                {
                    mesh.Lathe(Soil, [(0.05f, 0), (0.035f, 0.6f)], Palette.Green, 7);
                    mesh.Put(new(0.04f, 1.02f, -0.1f), () => mesh.Ball(Vector3.Zero, 0.19f, 0xB9783F, 1, 12), size: new(1, 1, 0.6f));
                    foreach (int side in (int[])[-1, 1])
                    {
                        mesh.Ball(new(0.04f + side * 0.07f, 1.05f, -0.21f), 0.028f, Palette.Ink, 1.2f, 7);
                        mesh.Put(new(side * 0.04f, 0.6f, 0), () => mesh.Ball(new(side * 0.2f, 0, 0), 0.15f, Palette.Green, 0.35f, 8), roll: side * 30);
                    }
                }),
                Part(Blossom, mesh =>
                {
                    for (int i = 0; i < 8; i++)
                        mesh.Put(Blossom, () => mesh.Ball(new(0, 0.27f, 0), 0.14f, i % 2 == 0 ? 0xFFD65C : 0xFFE48A, 1.2f, 8), roll: 45 * i);
                }, on: 1, Soil),
            ],
            new("FlowerDreams", 5, (share, joints) => joints[1].Turn.Z += 4 * Sine(share)),
            new("FlowerDances", 3, (share, joints) =>
            {
                joints[1].Turn += new Vector3(8 * Sine(2 * share), 0, 16 * Sine(share));
                joints[1].Stretch += 0.08f * Sine(2 * share);
                joints[2].Turn.Z += 90 * share; // every second petal looks the same
            })),
    ];

    /// <summary>Drawn where it is at rest; it turns about <paramref name="hinge"/>.</summary>
    private static Limb Part(Vector3 hinge, Action<MeshBuilder> build, int on = -1, Vector3 hingeOfThat = default) =>
        new(new Shape(mesh => mesh.Put(-hinge, () => build(mesh))), hinge - hingeOfThat, on);

    private static void Circle(float share, Span<Joint> joints)
    {
        for (int i = 0; i < Stars; i++)
        {
            float place = share + (float)i / Stars;
            joints[2 + i].Shift += 0.42f * new Vector3(Sine(place), 0.3f * Sine(2 * place), Sine(place + 0.25f));
        }
    }

    private static void Dragon(MeshBuilder mesh)
    {
        mesh.Put(new(0, 0.62f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.33f, Scales, 0.8f, 14), size: new(1.2f, 1, 1));
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.2f, 0.46f, -0.34f), 0.08f, Scales, 0.8f, 7);
        for (int i = 0; i < 3; i++) mesh.Lathe(new(0, 0.86f - 0.03f * i, 0.02f + 0.14f * i), [(0.06f, 0), (0, 0.13f)], Flame, 5);
        for (int i = 0; i < 6; i++) mesh.Ball(new(0.34f + 0.1f * MathF.Sin(i * 0.6f), 0.47f, 0.2f - 0.12f * i), 0.1f - 0.012f * i, Scales, 1, 7);
    }

    private static void DragonHead(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 0.62f, -0.28f), 0.24f, Scales, 0.85f, 14);
        mesh.Ball(new(0, 0.56f, -0.46f), 0.15f, 0xD9E8A0, 0.75f, 10);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.13f, 0.68f, -0.49f), new(0.12f, 0.03f, 0.05f), Palette.Ink, 0.01f); // eyes shut
            mesh.Put(new(side * 0.13f, 0.78f, -0.22f), () => mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0, 0.18f)], Flame, 6), roll: side * -22);
        }
    }

    private static void Wing(MeshBuilder mesh, int side) =>
        mesh.Put(new(side * 0.3f, 0.78f, 0.14f), () => mesh.Ball(new(side * 0.14f, 0, 0), 0.22f, Flame, 0.22f, 9), roll: side * 34);

    private static float Sine(float turns) => MathF.Sin(turns * MathF.Tau);
}
