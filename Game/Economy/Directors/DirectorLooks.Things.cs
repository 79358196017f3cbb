namespace Game;

// What directors carry, and what they wear round their middle.
public static partial class DirectorLooks
{
    private static readonly Shape
        GreatKey = Upright(mesh =>
        {
            Pole(mesh, -0.72f, 0.64f, 0.05f, 0xFFC93C);
            mesh.Put(new(0, 0.82f, 0), () => mesh.Hoop(Vector3.Zero, 0.2f, 0.06f, 0xFFC93C), pitch: 90);
            foreach (var (y, wide) in ((float, float)[])[(-0.7f, 0.28f), (-0.53f, 0.2f)])
                mesh.Box(new(wide / 2, y, 0), new(wide, 0.11f, 0.09f), 0xF2A52B, 0.02f);
            mesh.Put(new(-0.15f, 0.36f, 0.06f), () => mesh.Box(Vector3.Zero, new(0.17f, 0.25f, 0.04f), Palette.Red, 0.02f), roll: -12);
        }),
        GreatLadle = Upright(mesh =>
        {
            Pole(mesh, -0.6f, 0.72f, 0.038f, Palette.LightWood);
            mesh.Put(new(0, 0.86f, 0), () => mesh.Ball(Vector3.Zero, 0.2f, Palette.LightWood, 1.2f, 12), size: new(1, 1, 0.55f));
            mesh.Put(new(0, 0.87f, 0.085f), () => mesh.Ball(Vector3.Zero, 0.15f, 0xE2574C, 1.2f, 10), size: new(1, 1, 0.3f));
        }),
        Stick = Upright(mesh =>
        {
            Pole(mesh, -0.08f, 0.34f, 0.025f, Palette.LightWood);
            mesh.Ball(new(0, 0.38f, 0), 0.09f, Colour.White, 1, 9);
        }),
        GreatThermometer = Upright(mesh =>
        {
            Pole(mesh, -0.66f, 0.84f, 0.11f, 0xFFFFFF);
            mesh.Box(new(-0.03f, -0.66f, 0.095f), new(0.055f, 0.96f, 0.05f), 0xE2483C, 0.015f);
            mesh.Ball(new(0, -0.72f, 0), 0.17f, 0xE2483C, 1, 14);
            mesh.Ball(new(0, 0.84f, 0), 0.11f, 0x8FA3B5, 1, 10);
            for (int i = 0; i < 7; i++) mesh.Box(new(0.045f, 0.18f * i - 0.42f, 0.09f), new(0.06f, 0.026f, 0.05f), Palette.Ink, 0.005f);
        }),
        HandMirror = Upright(mesh =>
        {
            Pole(mesh, -0.14f, 0.22f, 0.04f, 0xFFC93C);
            mesh.Put(new(0, 0.44f, 0), () =>
            {
                mesh.Hoop(Vector3.Zero, 0.2f, 0.05f, 0xFFC93C);
                mesh.Lathe(new(0, -0.03f, 0), [(0, 0), (0.19f, 0), (0.19f, 0.06f), (0, 0.06f)], 0xBFE9F7, 16);
                mesh.Put(new(-0.05f, 0.035f, 0), () => mesh.Box(Vector3.Zero, new(0.04f, 0.01f, 0.2f), Colour.White, 0.003f), yaw: 35);
            }, pitch: 90, size: new(1, 1, 1.2f));
            mesh.Ball(new(0, 0.74f, 0), 0.065f, 0xE2574C, 1, 8);
        }),
        Pan = Upright(mesh => mesh.Put(new(0, 0.02f, 0.2f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.2f, 0), (0.25f, 0.07f), (0.22f, 0.07f), (0.18f, 0.03f), (0, 0.03f)], 0x4A4F5E, 18);
            mesh.Lathe(new(0.02f, 0.03f, 0), [(0.16f, 0), (0.13f, 0.025f), (0, 0.03f)], Colour.White, 9);
            mesh.Ball(new(0.03f, 0.06f, 0.01f), 0.06f, 0xFFB52E, 0.7f, 9);
            mesh.Box(new(0, 0.03f, -0.36f), new(0.06f, 0.05f, 0.3f), Palette.Wood, 0.02f);
        })),
        GreatMug = Upright(mesh => mesh.Put(new(0, -0.1f, 0.08f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.17f, 0), (0.2f, 0.03f), (0.18f, 0.34f)], 0xF2A93A, 16);
            foreach (float y in (float[])[0.03f, 0.27f]) mesh.Lathe(new(0, y, 0), [(0.2f, 0), (0.21f, 0.03f), (0.195f, 0.06f)], Palette.Wood, 16);
            mesh.Put(new(0.22f, 0.18f, 0), () => mesh.Hoop(Vector3.Zero, 0.1f, 0.03f, Palette.Wood), pitch: 90);
            for (int i = 0; i < 6; i++)
                mesh.Put(new(0, 0.37f, 0), () => mesh.Ball(new(0, 0.02f * (i % 2), 0.11f), 0.1f, 0xFFFBF0, 0.9f, 8), yaw: 60 * i);
            mesh.Ball(new(0, 0.43f, 0), 0.12f, 0xFFFBF0, 0.9f, 9);
            mesh.Ball(new(-0.17f, 0.24f, 0.09f), 0.055f, 0xFFFBF0, 1.5f, 7);
        }));

    private static readonly Shape
        Livery = new(mesh =>
        {
            mesh.Lathe(new(0, 0.78f, 0), [(0.22f, 0), (0.235f, 0.04f), (0.15f, 0.09f)], Palette.Gold, 14);
            foreach (int side in (int[])[-1, 1])
            {
                for (int i = 0; i < 4; i++) mesh.Ball(new(side * (0.07f + 0.012f * i), 0.3f + 0.14f * i, 0.285f - 0.012f * i), 0.03f, Palette.Gold, 1, 7);
                mesh.Ball(new(side * 0.21f, 0.83f, 0), 0.09f, Palette.Gold, 0.6f, 8);
            }
        }),
        Belly = new(mesh =>
        {
            mesh.Lathe(new(0, 0.12f, 0.03f), [(0.3f, 0), (0.41f, 0.12f), (0.43f, 0.24f), (0.36f, 0.42f), (0.2f, 0.6f)], Colour.White, 18);
            mesh.Lathe(new(0, 0.14f, 0.035f), [(0.33f, 0), (0.42f, 0.1f), (0.44f, 0.22f), (0.39f, 0.34f)], Palette.Red, 8, share: 0.3f);
        }),
        BarrelBelly = new(mesh =>
        {
            for (int i = 0; i < 12; i++)
                mesh.Put(new(0, 0.14f, 0), () => mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.41f, 0), (0.5f, 0.2f), (0.5f, 0.34f), (0.41f, 0.54f), (0.3f, 0.54f)],
                    i % 2 == 0 ? Palette.LightWood : 0xB97C45, 2, share: 1 / 12f), yaw: 30 * i);
            foreach (float y in (float[])[0.21f, 0.53f])
                mesh.Lathe(new(0, y, 0), [(0.445f, 0), (0.475f, 0.01f), (0.475f, 0.07f), (0.445f, 0.08f)], 0x5A5F6E, 22);
            mesh.Put(new(0, 0.36f, 0.49f), () => mesh.Lathe(Vector3.Zero, [(0.05f, 0), (0.045f, 0.16f), (0, 0.17f)], Palette.Gold, 8), pitch: 90);
            mesh.Box(new(0, 0.25f, 0.6f), new(0.06f, 0.1f, 0.06f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 0.4f, 0.58f), new(0.16f, 0.05f, 0.05f), Palette.Red, 0.02f);
            foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.17f, 0.6f, 0.16f), () =>
                mesh.Box(Vector3.Zero, new(0.07f, 0.34f, 0.05f), 0x6E4423, 0.02f), pitch: -28);
        }),
        Drum = new(mesh =>
        {
            mesh.Put(new(0, 0.86f, -0.66f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.6f, 0), (0.6f, 0.34f), (0, 0.34f)], 0xE2483C, 26);
                foreach (float y in (float[])[-0.02f, 0.28f])
                    mesh.Lathe(new(0, y, 0), [(0.6f, 0), (0.65f, 0.01f), (0.65f, 0.08f), (0.56f, 0.09f)], 0xFFC93C, 26);
                mesh.Lathe(new(0, 0.34f, 0), [(0.58f, 0), (0, 0.02f)], Palette.Cream, 26);
                mesh.Lathe(new(0, -0.02f, 0), [(0, 0), (0.58f, 0.02f)], Palette.Cream, 26);
            }, pitch: 90);
            mesh.Star(new(0, 0.86f, -0.68f), 0.34f, 0xFFC93C);
            mesh.Box(new(0, 1.4f, -0.48f), new(0.06f, 0.36f, 0.06f), Palette.Gold, 0.02f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.17f, 0.56f, 0.18f), () => mesh.Box(Vector3.Zero, new(0.07f, 0.32f, 0.05f), 0x4A3F8F, 0.02f), pitch: -24);
                mesh.Put(new(side * 0.6f, 1.36f, -0.46f), () => // horns that play themselves
                    mesh.Lathe(Vector3.Zero, [(0.03f, -0.3f), (0.05f, 0), (0.1f, 0.14f), (0.21f, 0.24f), (0.17f, 0.22f), (0, 0.1f)], 0xFFC93C, 16),
                        roll: side * -42, pitch: 24);
            }
            mesh.Lathe(new(0, 0.04f, 0), [(0.36f, 0), (0.38f, 0.03f), (0.28f, 0.22f)], 0xFFC93C, 16);
        }),
        Cymbal = new(mesh =>
        {
            mesh.Put(Vector3.Zero, () =>
                mesh.Lathe(Vector3.Zero, [(0, -0.02f), (0.22f, -0.01f), (0.22f, 0.01f), (0.08f, 0.03f), (0.06f, 0.07f), (0, 0.08f)], 0xFFD65C, 18), roll: 90);
        }),
        Ruff = new(mesh =>
        {
            mesh.Lathe(new(0, 0.82f, 0), [(0.12f, 0), (0.4f, 0.02f), (0.4f, 0.09f), (0.12f, 0.12f)], Colour.White, 20);
            for (int i = 0; i < 16; i++)
                mesh.Put(new(0, 0.875f, 0), () => mesh.Ball(new(0, 0, 0.4f), 0.09f, i % 2 == 0 ? Colour.White : 0xDCEAF2, 0.85f, 8), yaw: 22.5f * i);
        }),
        OpenBook = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.155f, 0.56f, 0.44f), () =>
                {
                    mesh.Box(Vector3.Zero, new(0.33f, 0.035f, 0.4f), 0x8A2F45, 0.012f);
                    mesh.Box(new(0, 0.03f, 0), new(0.3f, 0.035f, 0.36f), Palette.Cream, 0.012f);
                    for (int i = 0; i < 4; i++) mesh.Box(new(0, 0.063f, 0.07f * i - 0.1f), new(0.2f, 0.008f, 0.02f), 0xB99B78, 0.002f);
                }, roll: side * 14, pitch: 26);
        }),
        Patches = new(mesh =>
        {
            Colour[] colours = [0xFFC93C, 0xFFFFFF, 0xEE6A55];
            for (int i = 0; i < 9; i++)
                mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.24f + 0.14f * (i % 3), 0.25f - 0.012f * (i % 3)), 0.05f, colours[i % 3], 1, 8), yaw: 47 * i);
            mesh.Lathe(new(0, 0.8f, 0), [(0.2f, 0), (0.29f, 0.03f), (0.27f, 0.08f), (0.14f, 0.1f)], 0xFFC93C, 12, smooth: false);
        });

    // What stands or hovers by them.
    private static readonly Shape
        Sheep = new(mesh =>
        {
            foreach (var (x, z) in ((float, float)[])[(-0.11f, -0.14f), (0.11f, -0.14f), (-0.11f, 0.14f), (0.11f, 0.14f)])
                mesh.Lathe(new(x, 0, z), [(0.05f, 0), (0.045f, 0.2f)], 0x5B4A52, 7);
            for (int i = 0; i < 14; i++)
            {
                float angle = i * 2.4f, y = 0.22f + 0.025f * i;
                mesh.Ball(new(0.19f * MathF.Cos(angle), y, 0.25f * MathF.Sin(angle)), 0.13f, 0xFFFBF2, 1, 8);
            }
            mesh.Ball(new(0, 0.38f, 0), 0.25f, 0xFFFBF2, 0.9f, 12);
            mesh.Ball(new(0, 0.5f, 0.32f), 0.14f, 0x6E5A62, 1.1f, 10);
            mesh.Ball(new(0, 0.63f, 0.27f), 0.12f, 0xFFFBF2, 0.8f, 9);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.16f, 0.55f, 0.27f), 0.06f, 0x6E5A62, 0.6f, 7);
                mesh.Ball(new(side * 0.065f, 0.54f, 0.435f), 0.03f, Colour.White, 1.2f, 7);
                mesh.Ball(new(side * 0.062f, 0.54f, 0.458f), 0.016f, Palette.Ink, 1.2f, 5);
            }
            mesh.Lathe(new(0, 0.24f, -0.02f), [(0.32f, 0), (0.345f, 0.14f), (0.28f, 0.32f), (0.16f, 0.4f)], 0xE2483C, 14, share: 0.999f);
            foreach (int i in (int[])[-1, 0, 1]) // it is number three
                foreach (int side in (int[])[-1, 1])
                    mesh.Put(new(side * 0.325f, 0.34f, 0.1f * i - 0.02f), () => mesh.Box(Vector3.Zero, new(0.03f, 0.15f, 0.045f), 0xFFE28A, 0.01f),
                        roll: side * 8);
        }),
        HobbyHorse = new(mesh =>
        {
            Colour coat = 0xFBEBD2, mane = 0xB4532C;
            mesh.Put(new(0, 0.34f, 0), () => mesh.Box(new(0, -0.035f, -0.02f), new(0.08f, 0.08f, 1.5f), Palette.LightWood, 0.02f), pitch: -22, yaw: -12);
            foreach (int side in (int[])[-1, 1])
                mesh.Lathe(new(side * 0.08f + 0.14f, 0.02f, -0.66f), [(0, 0), (0.08f, 0.02f), (0.08f, 0.06f), (0, 0.08f)], Palette.Red, 8);
            mesh.Put(new(-0.16f, 0.7f, 0.7f), () =>
            {
                mesh.Ball(new(0, 0.06f, -0.03f), 0.16f, coat, 1.5f, 10);
                mesh.Put(new(0, 0.24f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.14f, coat, 1, 10), size: new(0.95f, 0.95f, 1.8f), pitch: 28);
                mesh.Ball(new(0, 0.12f, 0.3f), 0.11f, 0xE9A98F, 0.9f, 9);
                for (int i = 0; i < 7; i++) mesh.Ball(new(0, 0.48f - 0.085f * i, 0.04f - 0.05f * i), 0.085f, mane, 1, 7);
                foreach (int side in (int[])[-1, 1])
                {
                    mesh.Lathe(new(side * 0.09f, 0.35f, 0), [(0.055f, 0), (0, 0.17f)], coat, 6);
                    mesh.Ball(new(side * 0.115f, 0.3f, 0.14f), 0.04f, Palette.Ink, 1.2f, 7);
                    mesh.Ball(new(side * 0.05f, 0.15f, 0.4f), 0.018f, Palette.Ink, 1, 5);
                }
                mesh.Put(new(0, 0.2f, 0.2f), () => mesh.Hoop(Vector3.Zero, 0.135f, 0.024f, Palette.Red), pitch: 74);
            }, yaw: -62, size: new(1.3f));
        }),
        Balloons = new(mesh => Bunch(mesh, 6)),
        FewBalloons = new(mesh => mesh.Put(Vector3.Zero, () => Bunch(mesh, 3), size: new(0.72f)));

    private static void Bunch(MeshBuilder mesh, int count)
    {
        (Vector3 At, float Size, Colour Colour)[] all =
        [
            (new(0, 1.45f, 0), 0.31f, 0xE2483C), (new(0.5f, 1.2f, 0.05f), 0.28f, 0xFFC93C), (new(-0.5f, 1.18f, 0), 0.28f, 0x4CC3EE),
            (new(0.27f, 0.88f, 0.3f), 0.26f, 0x6FC24A), (new(-0.27f, 0.86f, 0.28f), 0.26f, 0xF59AC4), (new(0.05f, 1.02f, -0.38f), 0.27f, 0xA98BD0),
        ];
        foreach (var (at, size, colour) in all[..count])
        {
            mesh.Ball(at, size, colour, 1.16f, 14);
            mesh.Lathe(at - new Vector3(0, 1.16f * size + 0.05f, 0), [(0.05f, 0), (0.01f, 0.07f)], colour, 6);
            mesh.Ball(at + size * new Vector3(-0.42f, 0.55f, 0.6f), 0.22f * size, Colour.White, 1.2f, 6);
            var way = at - new Vector3(0, 1.16f * size, 0);
            mesh.Put(Vector3.Zero, () => mesh.Box(Vector3.Zero, new(0.014f, way.Length(), 0.014f), Palette.Cream, 0.004f),
                roll: -float.RadiansToDegrees(MathF.Atan2(way.X, way.Y)), pitch: float.RadiansToDegrees(MathF.Atan2(way.Z, way.Y)));
        }
    }

    // In a hand that is stretched out, up is +Z and away from the body -Y. So things can be drawn as they stand.
    private static Shape Upright(Action<MeshBuilder> build) => new(mesh => mesh.Put(Vector3.Zero, () => build(mesh), pitch: 90));

    private static void Pole(MeshBuilder mesh, float from, float to, float radius, Colour colour, float x = 0) =>
        mesh.Lathe(new(x, from, 0), [(0, 0), (radius, 0), (radius, to - from), (0, to - from)], colour, 10);
}
