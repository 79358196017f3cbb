namespace Game;

// Those who have become what they lead: an organ, a flower bed, a coach, a siren, a collecting box.
public static partial class DirectorLooks
{
    private static readonly Colour Brass = 0xFFC93C, Lacquer = 0xB23A48, NightBlue = 0x2E3A66, MoonLight = new Colour(0xFF, 0xE9, 0x8A).Shining;

    private static readonly Shape
        Keyboard = new(mesh =>
        {
            mesh.Put(new(0, 0.46f, 0.34f), () =>
            {
                mesh.Box(Vector3.Zero, new(0.78f, 0.12f, 0.3f), Palette.Wood, 0.03f);
                mesh.Box(new(0, 0.11f, 0.02f), new(0.7f, 0.03f, 0.2f), Palette.Cream, 0.008f);
                for (int i = 0; i < 9; i++)
                    if (i % 4 != 3) mesh.Box(new(0.075f * i - 0.3f, 0.13f, -0.03f), new(0.035f, 0.03f, 0.11f), Palette.Ink, 0.006f);
            }, pitch: 8);
        }),
        Bee = new(mesh =>
        {
            for (int i = 0; i < 4; i++) mesh.Ball(new(0, 0, 0.05f * i - 0.08f), 0.075f - 0.012f * Math.Abs(i - 1), i % 2 == 0 ? Palette.Ink : Brass, 1, 8);
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.07f, 0.08f, -0.02f), () => mesh.Ball(Vector3.Zero, 0.08f, 0xE4F4FA, 0.25f, 8), roll: side * 28);
        }),
        WateringCan = Upright(mesh => mesh.Put(new(0, -0.3f, 0.04f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.19f, 0), (0.17f, 0.3f), (0.13f, 0.31f)], 0x6FC0B0, 14);
            mesh.Put(new(0, 0.1f, 0.14f), () => mesh.Lathe(Vector3.Zero, [(0.035f, 0), (0.03f, 0.32f), (0.1f, 0.4f), (0, 0.41f)], 0x5AA597, 10), pitch: 52);
            mesh.Put(new(0, 0.33f, 0), () => mesh.Hoop(Vector3.Zero, 0.12f, 0.025f, 0x5AA597), pitch: 90, yaw: 90);
        })),
        Rabbit = new(mesh =>
        {
            mesh.Ball(new(0, 0.06f, 0), 0.17f, Colour.White, 0.95f, 12);
            mesh.Ball(new(0, 0.03f, 0.14f), 0.07f, 0xF7ECEF, 0.8f, 8);
            mesh.Ball(new(0, 0.06f, 0.2f), 0.025f, 0xF08A9B, 1, 6);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.08f, 0.18f, -0.02f), () =>
                {
                    mesh.Ball(new(0, 0.17f, 0), 0.07f, Colour.White, 2.6f, 8);
                    mesh.Ball(new(0, 0.17f, 0.035f), 0.045f, 0xF5B9C4, 2.8f, 7);
                }, roll: side * -10);
                mesh.Ball(new(side * 0.07f, 0.1f, 0.135f), 0.027f, Palette.Ink, 1.2f, 6);
                mesh.Ball(new(side * 0.15f, -0.05f, 0.14f), 0.05f, Colour.White, 0.8f, 7);
            }
        }),
        Wand = Upright(mesh =>
        {
            Pole(mesh, -0.1f, 0.46f, 0.03f, 0x2F2A33);
            Pole(mesh, 0.46f, 0.58f, 0.034f, Colour.White);
            mesh.Star(new(0, 0.7f, 0), 0.13f, Glow);
        }),
        Coach = new(mesh =>
        {
            mesh.Lathe(new(0, 0.2f, 0), [(0.28f, 0), (0.46f, 0.06f), (0.53f, 0.26f), (0.5f, 0.38f), (0.36f, 0.4f)], Lacquer, 8, smooth: false);
            foreach (float y in (float[])[0.25f, 0.55f]) mesh.Lathe(new(0, y, 0), [(0.49f, 0), (0.535f, 0.02f), (0.49f, 0.05f)], Brass, 8, smooth: false);
            mesh.Put(new(0, 0.4f, 0.5f), () => mesh.Lathe(Vector3.Zero, [(0.12f, 0), (0.1f, 0.03f), (0, 0.04f)], Brass, 14), pitch: 90); // its arms
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.3f, 0.42f, 0.44f), () => // lamps
                {
                    mesh.Box(Vector3.Zero, new(0.1f, 0.14f, 0.1f), Glow, 0.02f);
                    mesh.Lathe(new(0, 0.14f, 0), [(0.08f, 0), (0, 0.07f)], Brass, 4, smooth: false);
                });
        }),
        CoachWheel = new(mesh => mesh.Put(Vector3.Zero, () =>
        {
            mesh.Hoop(Vector3.Zero, 0.2f, 0.035f, 0x6E4423);
            for (int i = 0; i < 4; i++) mesh.Put(new(0, -0.02f, 0), () => mesh.Box(Vector3.Zero, new(0.4f, 0.035f, 0.03f), Brass, 0.008f), yaw: 45 * i);
            mesh.Ball(Vector3.Zero, 0.055f, Brass, 1, 8);
        }, roll: 90)),
        Siren = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.17f, 0), (0.18f, 0.05f), (0.12f, 0.06f)], 0x5A5F6E, 14);
            foreach (var (yaw, colour) in ((float, Colour)[])[(90, 0xF0483C), (-90, 0x4CA8F0)])
                mesh.Put(new(0, 0.05f, 0), () =>
                    mesh.Lathe(Vector3.Zero, [(0.14f, 0), (0.14f, 0.14f), (0.08f, 0.22f), (0, 0.24f)], colour.Shining, 7, share: 0.5f), yaw: yaw);
        }),
        WingedShoes = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 3; i++)
                    mesh.Put(new(side * (0.24f + 0.05f * i), 0.12f + 0.05f * i, -0.06f - 0.06f * i), () =>
                        mesh.Ball(Vector3.Zero, 0.13f - 0.02f * i, Colour.White, 0.45f, 8), roll: side * (40 + 14 * i), pitch: -24);
        }),
        Stretcher = new(mesh => mesh.Put(new(0.05f, 0.2f, -0.36f), () =>
        {
            foreach (int side in (int[])[-1, 1]) Pole(mesh, 0, 1.5f, 0.032f, Palette.LightWood, side * 0.15f);
            mesh.Box(new(0, 0.2f, 0), new(0.28f, 1.1f, 0.05f), Colour.White, 0.02f);
            mesh.Box(new(0, 0.6f, -0.03f), new(0.08f, 0.24f, 0.04f), 0xE2483C, 0.01f);
            mesh.Box(new(0, 0.68f, -0.03f), new(0.22f, 0.08f, 0.04f), 0xE2483C, 0.01f);
        }, roll: -24)),
        CollectingBag = Upright(mesh =>
        {
            Pole(mesh, -0.5f, 0.86f, 0.032f, Palette.Wood);
            mesh.Put(new(0, 0.84f, 0.16f), () =>
            {
                mesh.Hoop(Vector3.Zero, 0.15f, 0.03f, Brass);
                mesh.Lathe(Vector3.Zero, [(0, -0.34f), (0.1f, -0.28f), (0.15f, -0.1f), (0.145f, 0)], 0x8E2F4F, 12);
                mesh.Ball(new(0, -0.4f, 0), 0.06f, Brass, 1, 8);
                for (int i = 0; i < 3; i++) mesh.Coin(new(0.05f * i - 0.05f, -0.02f + 0.01f * i, 0.03f * (i % 2)), 0xFFE28A);
            });
        }),
        FallingCoin = new(mesh => mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, -0.03f), (0.2f, -0.03f), (0.22f, 0), (0.2f, 0.03f), (0, 0.03f)], Brass, 20);
            mesh.Lathe(Vector3.Zero, [(0, -0.035f), (0.14f, -0.035f), (0.14f, 0.035f), (0, 0.035f)], 0xFFE28A, 16);
        }, pitch: 90)),
        MoonLantern = Upright(mesh =>
        {
            Pole(mesh, -0.72f, 0.8f, 0.035f, 0x4B3527);
            mesh.Put(new(0.02f, 1.06f, 0), () =>
            {
                for (int i = 0; i <= 10; i++)
                {
                    float angle = 2.5f + i * 0.43f;
                    mesh.Ball(0.26f * new Vector3(MathF.Sin(angle), MathF.Cos(angle), 0), 0.025f + 0.07f * MathF.Sin(MathF.PI * i / 10), MoonLight, 1, 8);
                }
            });
        }),
        Cat = new(mesh =>
        {
            Colour coat = 0xE69A4A;
            mesh.Ball(new(0, 0.08f, -0.04f), 0.21f, coat, 0.6f, 12);
            mesh.Ball(new(0.12f, 0.13f, 0.13f), 0.12f, coat, 0.9f, 10);
            for (int i = 0; i < 7; i++)
            {
                var (y, x) = MathF.SinCos(0.42f * i);
                mesh.Ball(new(-0.24f * x, 0.05f, 0.24f * y - 0.12f), 0.045f, i % 2 == 0 ? coat : 0xC97B30, 1, 6);
            }
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Lathe(new(0.12f + side * 0.07f, 0.2f, 0.11f), [(0.04f, 0), (0, 0.08f)], coat, 5);
                mesh.Box(new(0.12f + side * 0.045f, 0.14f, 0.235f), new(0.05f, 0.012f, 0.02f), Palette.Ink, 0.004f); // fast asleep
            }
        }),
        FortuneWheel = new(mesh => mesh.Put(Vector3.Zero, () =>
        {
            Colour[] slices = [0xE2483C, 0xFFE28A, 0x4CA8F0, 0xFFFFFF, 0x6FC24A, 0xFFE28A, 0x9C74D0, 0xFFFFFF];
            for (int i = 0; i < slices.Length; i++)
                mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0, -0.05f), (0.62f, -0.05f), (0.62f, 0.05f), (0, 0.05f)], slices[i], 4, share: 1 / 8f),
                    yaw: 45 * i);
            mesh.Hoop(Vector3.Zero, 0.64f, 0.06f, Brass);
            for (int i = 0; i < 8; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0, 0.64f), 0.055f, Glow, 1, 7), yaw: 45 * i + 22.5f);
        }, pitch: 90)),
        FourLeafClover = Upright(mesh =>
        {
            Pole(mesh, -0.1f, 0.34f, 0.025f, 0x3F8F46);
            for (int i = 0; i < 4; i++)
                mesh.Put(new(0, 0.46f, 0), () =>
                {
                    foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.055f, 0.13f, 0), 0.085f, 0x5DBB5B, 1, 8);
                }, roll: 90 * i + 45, size: new(1, 1, 0.5f));
        });

    private static void OrganPipes(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.46f, -0.06f), [(0.35f, 0), (0.37f, 0.03f), (0.36f, 0.12f), (0.3f, 0.14f)], Palette.Wood, 18);
        for (int i = -3; i <= 3; i++)
        {
            float height = 0.78f - 0.13f * Math.Abs(i);
            mesh.Put(new(0.105f * i, 0.56f, -0.06f), () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.02f, 0), (0.058f, 0.1f), (0.058f, height), (0.045f, height)], i % 2 == 0 ? Brass : 0xE8EEF3, 10);
                mesh.Box(new(0, 0.13f, 0.052f), new(0.05f, 0.05f, 0.02f), Palette.Ink, 0.01f);
            }, roll: -4 * i);
        }
    }

    private static void FlowerPot(MeshBuilder mesh, Colour hair)
    {
        mesh.Put(new(0, 0.46f, -0.05f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.26f, 0), (0.34f, 0.24f), (0.39f, 0.25f), (0.4f, 0.34f), (0.33f, 0.34f)], 0xCF6F45, 18);
            mesh.Lathe(new(0, 0.3f, 0), [(0.34f, 0), (0, 0.03f)], 0x5B3A26, 14);
            foreach (var (x, y, z, petals) in ((float, float, float, Colour)[])
                [(-0.22f, 0.56f, 0.06f, 0xF59AC4), (0.24f, 0.6f, 0, 0xE2483C), (0, 0.86f, -0.05f, Brass)])
            {
                mesh.Lathe(new(0.6f * x, 0.3f, 0), [(0.03f, 0), (0.025f, y - 0.3f)], Palette.Green, 6);
                mesh.Put(new(x, y, z), () =>
                {
                    for (int i = 0; i < 6; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0, 0.13f), 0.1f, petals, 0.7f, 8), yaw: 60 * i);
                    mesh.Ball(new(0, 0.05f, 0), 0.09f, petals == Brass ? 0x8A5A2C : 0xFFE28A, 0.8f, 9);
                }, pitch: 46, roll: -60 * x);
                mesh.Ball(new(x, 0.36f, 0.12f), 0.12f, 0x6FAF56, 0.6f, 8);
            }
        }, pitch: -6);
    }

    private static void GreatTopHat(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.42f, -0.04f), () =>
    {
        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.52f, 0.02f), (0.54f, 0.05f), (0.32f, 0.07f), (0.3f, 0.3f), (0.4f, 0.62f), (0.36f, 0.62f), (0.3f, 0.5f)],
            0x35303F, 20);
        mesh.Lathe(new(0, 0.07f, 0), [(0.325f, 0), (0.31f, 0.11f)], 0xC2334A, 18);
        mesh.Lathe(new(0, 0.52f, 0), [(0.33f, 0), (0, 0.01f)], Palette.Ink, 16);
    }, pitch: -12);

    private static void CoachmanHat(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.43f, -0.03f), () =>
    {
        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.47f, 0), (0.48f, 0.04f), (0.3f, 0.06f), (0.32f, 0.4f), (0, 0.42f)], 0x4A2F3C, 18);
        mesh.Lathe(new(0, 0.07f, 0), [(0.315f, 0), (0.312f, 0.09f)], Brass, 18);
        mesh.Ball(new(0.3f, 0.3f, 0.1f), 0.07f, 0xE2483C, 1, 8);
    }, pitch: -16);

    private static void RunnersCap(MeshBuilder mesh, Colour hair)
    {
        mesh.Lathe(new(0, 0.42f, -0.03f), [(0.35f, 0), (0.36f, 0.05f), (0.3f, 0.16f), (0, 0.21f)], Colour.White, 16);
        mesh.Lathe(new(0, 0.43f, -0.03f), [(0.362f, 0), (0.366f, 0.04f)], 0xE2483C, 16);
    }

    /// <summary>A slot for a coin on top.</summary>
    private static void CollectingBox(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.46f, -0.04f), () =>
    {
        mesh.Box(Vector3.Zero, new(0.66f, 0.36f, 0.56f), 0x8A5A38, 0.05f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.26f, -0.01f, 0), new(0.06f, 0.39f, 0.59f), Brass, 0.015f);
        mesh.Box(new(0, 0.35f, 0), new(0.4f, 0.03f, 0.09f), Palette.Ink, 0.01f);
        mesh.Box(new(0, 0.14f, 0.27f), new(0.13f, 0.15f, 0.05f), Brass, 0.03f);
    }, pitch: -8, yaw: 6);

    private static void WatchmansHat(MeshBuilder mesh, Colour hair) => mesh.Put(new(0, 0.42f, -0.03f), () =>
    {
        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.5f, -0.03f), (0.53f, 0), (0.34f, 0.06f), (0.33f, 0.16f), (0, 0.2f)], NightBlue, 20);
        for (int i = 0; i < 7; i++) mesh.Put(Vector3.Zero, () => mesh.Star(new(0, 0.09f, 0.35f), 0.045f, 0xFFE28A), yaw: 51 * i);
    }, pitch: -12);

    private static void CloverHair(MeshBuilder mesh, Colour hair)
    {
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.32f, 0.5f, -0.1f), 0.17f, hair, 1, 10);
            mesh.Ball(new(side * 0.23f, 0.5f, -0.03f), 0.07f, 0x5DBB5B, 1, 8);
        }
        mesh.Ball(new(0.05f, 0.66f, 0.12f), 0.07f, 0xE2483C, 0.8f, 9); // a ladybird
        mesh.Ball(new(0.05f, 0.67f, 0.18f), 0.035f, Palette.Ink, 1, 6);
    }
}
