namespace Game;

/// <summary>Ten heads a player can show to others. All of them wear the habit, one way or another.</summary>
public static class HeadIcons
{
    private const float OnBody = 0.56f;

    private static readonly Colour Blush = 0xF59A9A, Beak = 0xF5A02E, Scarlet = 0xE2483C;

    /// <summary>The first of them is everybody's until he chooses another.</summary>
    private static readonly (Picture Portrait, Shape Head)[] All =
    [
        Head(Palette.Navy, 0xF7D0AE, mesh =>
        {
            Eyes(mesh, 0.17f, 0);
            Cheeks(mesh);
        }),
        Head(0x8A5CC4, 0xBDB3BB, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.52f, 0.5f, -0.02f), () => Round(mesh, Vector3.Zero, 0.3f, 0xA89DA6), size: new(1, 1, 0.5f));
                mesh.Put(new(side * 0.52f, 0.5f, 0.12f), () => Round(mesh, Vector3.Zero, 0.19f, 0xF5BDC6), size: new(1, 1, 0.4f));
            }
            Eyes(mesh, 0.18f, 0.06f);
            Round(mesh, new(0, -0.14f, 0.46f), 0.2f, 0xD6CED4);
            Round(mesh, new(0, -0.06f, 0.64f), 0.08f, 0xF08A9B);
            mesh.Box(new(0, -0.34f, 0.62f), new(0.12f, 0.12f, 0.05f), Colour.White, 0.02f);
        }),
        Head(0x5FA84A, 0xF9BAC2, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.42f, 0.44f, 0.1f), () => mesh.Lathe(Vector3.Zero, [(0.18f, 0), (0, 0.34f)], 0xEE8E9C, 8), roll: side * -40, pitch: 20);
                Round(mesh, new(side * 0.07f, -0.08f, 0.71f), 0.035f, 0xB5596A);
            }
            Eyes(mesh, 0.22f, 0.08f);
            mesh.Put(new(0, -0.08f, 0.46f), () => mesh.Lathe(Vector3.Zero, [(0.21f, 0), (0.19f, 0.2f), (0.1f, 0.23f), (0, 0.23f)], 0xF093A2, 18), pitch: 90);
            Cheeks(mesh);
        }),
        Head(0x8C4B32, 0xFAF4EA, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.24f, 0.46f, 0.1f), () => mesh.Lathe(Vector3.Zero, [(0.12f, 0), (0.07f, 0.3f), (0, 0.5f)], 0xB89F7C, 9),
                    roll: side * -22, pitch: -10);
                mesh.Put(new(side * 0.58f, 0.1f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.12f, 0xEBDDC8, 2.1f, 9), roll: side * -66);
            }
            Eyes(mesh, 0.2f, 0.1f);
            Round(mesh, new(0, -0.18f, 0.42f), 0.24f, 0xEBCDB2);
            Round(mesh, new(0, -0.1f, 0.64f), 0.06f, 0xB5806A);
            mesh.Put(new(0, -0.66f, 0.36f), () => mesh.Lathe(Vector3.Zero, [(0, 0), (0.1f, 0.22f), (0.05f, 0.32f)], 0xFAF4EA, 9));
        }),
        Head(0x3B8FD0, 0xFFF9EF, mesh =>
        {
            for (int i = 0; i < 3; i++) Round(mesh, new(0, 0.68f - 0.03f * i * i, 0.2f - 0.16f * (i - 1)), 0.15f, Scarlet);
            Eyes(mesh, 0.2f, 0.06f);
            mesh.Put(new(0, -0.08f, 0.46f), () => mesh.Lathe(Vector3.Zero, [(0.15f, 0), (0, 0.32f)], Beak, 8), pitch: 90);
            mesh.Put(new(0, -0.3f, 0.5f), () => mesh.Ball(Vector3.Zero, 0.1f, Scarlet, 1.4f, 9));
            Cheeks(mesh);
        }),
        Head(0xC23B3B, 0xFFD84A, mesh =>
        {
            Eyes(mesh, 0.2f, 0.1f);
            mesh.Put(new(0, -0.1f, 0.5f), () => Round(mesh, Vector3.Zero, 0.24f, 0xF2822E), size: new(1.1f, 0.42f, 1.1f));
            mesh.Put(new(0, 0.58f, 0.24f), () => mesh.Ball(Vector3.Zero, 0.07f, 0xFFD84A, 2, 8), roll: -24);
            Cheeks(mesh);
        }),
        Head(0x3FA79B, 0xF2A450, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.36f, 0.46f, 0.04f), () => mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0, 0.4f)], 0xE08E3A, 7), roll: side * -20);
                Round(mesh, new(side * 0.1f, -0.18f, 0.5f), 0.14f, 0xFFF3DF);
                mesh.Put(new(side * 0.12f, 0.4f, 0.36f), () => mesh.Box(Vector3.Zero, new(0.06f, 0.16f, 0.06f), 0xC97B30, 0.02f), pitch: -30);
            }
            Eyes(mesh, 0.2f, 0.06f);
            Round(mesh, new(0, -0.08f, 0.6f), 0.06f, 0xF0808E);
        }),
        Head(0xE09A2B, 0xB07A44, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                Round(mesh, new(side * 0.46f, 0.5f, 0.04f), 0.2f, 0xA06C3A);
                mesh.Put(new(side * 0.46f, 0.5f, 0.18f), () => Round(mesh, Vector3.Zero, 0.12f, 0xE3BC8A), size: new(1, 1, 0.6f));
            }
            Eyes(mesh, 0.19f, 0.08f);
            Round(mesh, new(0, -0.16f, 0.42f), 0.23f, 0xEBC999);
            mesh.Put(new(0, -0.06f, 0.64f), () => Round(mesh, Vector3.Zero, 0.09f, Palette.Ink), size: new(1.2f, 0.8f, 0.8f));
        }),
        Head(0x5B6B8C, 0xB98A5A, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.2f, 0.06f, 0.4f), () => Round(mesh, Vector3.Zero, 0.24f, 0xFFF3DA), size: new(1, 1, 0.5f));
                mesh.Put(new(side * 0.19f, 0.06f, 0.52f), () => Round(mesh, Vector3.Zero, 0.15f, 0xFFC93C), size: new(1, 1, 0.4f));
                Round(mesh, new(side * 0.18f, 0.06f, 0.57f), 0.08f, Palette.Ink);
                mesh.Put(new(side * 0.34f, 0.44f, 0.16f), () => mesh.Lathe(Vector3.Zero, [(0.13f, 0), (0, 0.34f)], 0x8F6A42, 6), roll: side * -34);
            }
            mesh.Put(new(0, -0.1f, 0.5f), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0, 0.2f)], Beak, 6), pitch: 130);
        }),
        Head(0x2E3A66, 0xFFFFFF, mesh =>
        {
            foreach (int side in (int[])[-1, 1]) Round(mesh, new(side * 0.18f, 0.1f, 0.46f), 0.075f, 0x3A3440);
            mesh.Put(new(0, -0.02f, 0.46f), () => mesh.Lathe(Vector3.Zero, [(0.1f, 0), (0, 0.44f)], 0xF2822E, 9), pitch: 82, yaw: 24);
            for (int i = -2; i <= 2; i++) Round(mesh, new(0.1f * i, -0.24f + 0.02f * i * i, 0.44f), 0.035f, 0x3A3440);
            Cheeks(mesh);
            mesh.Lathe(new(0, -0.66f, 0.02f), [(0.5f, 0), (0.56f, 0.08f), (0.46f, 0.17f)], Scarlet, 18);
        }),
    ];

    public static int Count => All.Length;

    /// <summary>The one of that number, counted from 1. An unknown number shows the first.</summary>
    public static Picture Of(int id) => Find(id).Portrait;

    /// <summary>Somebody with that head, from top to toe.</summary>
    public static Showcase Whole(int id, string motion) => Showcase.Whole(LookOf(id), motion);

    public static Look LookOf(int id) => Bodies.Find(CharacterType.Nun, 0, 0) with { Head = Find(id).Head, Bare = Find(id).Head };

    private static (Picture Portrait, Shape Head) Find(int id) => All[id >= 1 && id <= Count ? id - 1 : 0];

    private static (Picture, Shape) Head(Colour veil, Colour face, Action<MeshBuilder> features)
    {
        var portrait = new Shape(mesh =>
        {
            mesh.Lathe(new(0, -1.04f, -0.08f), [(0.84f, 0), (0.8f, 0.14f), (0.68f, 0.32f), (0.46f, 0.5f), (0.3f, 0.6f)], veil.Lighter(0.93f), 24);
            mesh.Lathe(new(0, -0.7f, 0), [(0.56f, 0), (0.58f, 0.07f), (0.4f, 0.17f)], Colour.White, 22);
            Face(mesh);
        });
        return (new Likeness(portrait) { Yaw = 12, Pitch = 4, From = -0.9f },
            new Shape(mesh => mesh.Put(new(0, 0.27f, 0), () => Face(mesh), size: new(OnBody))));

        void Face(MeshBuilder mesh)
        {
            mesh.Put(new(0, 0.05f, -0.16f), () => Round(mesh, Vector3.Zero, 0.7f, veil), size: new(1, 1, 0.8f));
            mesh.Put(new(0, 0.02f, 0), () => Round(mesh, Vector3.Zero, 0.6f, Colour.White), size: new(1, 1, 0.72f));
            Round(mesh, new(0, -0.02f, 0.06f), 0.49f, face);
            features(mesh);
        }
    }

    private static void Eyes(MeshBuilder mesh, float apart, float high)
    {
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * apart, high, 0.5f), () => Round(mesh, Vector3.Zero, 0.085f, Palette.Ink), size: new(1, 1.25f, 0.6f));
            Round(mesh, new(side * apart + 0.03f, high + 0.05f, 0.55f), 0.028f, Colour.White);
        }
    }

    private static void Cheeks(MeshBuilder mesh)
    {
        foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.27f, -0.15f, 0.44f), () => Round(mesh, Vector3.Zero, 0.09f, Blush),
            size: new(1, 0.8f, 0.4f), yaw: side * 28);
    }

    // Large ones need more corners than others.
    private static void Round(MeshBuilder mesh, Vector3 middle, float radius, Colour colour)
    {
        int steps = radius > 0.3f ? 16 : 8;
        var profile = new (float, float)[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            var (height, width) = MathF.SinCos(MathF.PI * (i / (float)steps - 0.5f));
            profile[i] = (radius * width, radius * height);
        }
        mesh.Lathe(middle, profile, colour, 2 * steps);
    }
}
