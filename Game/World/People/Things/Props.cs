namespace Game;

/// <summary>What the things in people's hands look like.</summary>
public static class Props
{
    private const int Steel = 0xC9D3DC, Leather = 0x6E4A30, Straw = 0xE9C25A, Grapes = 0x7B3F8C;

    // In front of the chest, where folded hands are.
    private static readonly Vector3 Chest = new(0, 0.56f, 0.4f);

    private static readonly Dictionary<PropName, Piece> Kinds = new()
    {
        [PropName.Lantern] = Held(mesh =>
        {
            Rod(mesh, -0.14f, 0, 0.012f, Palette.Iron);
            mesh.Box(new(0, -0.09f, -0.34f), new(0.17f, 0.17f, 0.2f), Palette.LampGlass, 0.03f);
            mesh.Box(new(0, -0.1f, -0.15f), new(0.2f, 0.2f, 0.04f), Palette.Iron, 0.02f);
            mesh.Box(new(0, -0.1f, -0.36f), new(0.2f, 0.2f, 0.04f), Palette.Iron, 0.02f);
        }),
        [PropName.Pen] = Held(mesh =>
        {
            Rod(mesh, -0.1f, 0.12f, 0.012f, Palette.Ink);
            mesh.Box(new(0, -0.035f, 0.2f), new(0.02f, 0.07f, 0.22f), Colour.White, 0.01f);
        }),
        [PropName.Candle] = Held(mesh =>
        {
            Rod(mesh, -0.06f, 0.16f, 0.035f, Palette.Cloth);
            mesh.Ball(new(0, 0, 0.21f), 0.045f, Palette.Flame, 1, 8);
        }),
        [PropName.Spoon] = Held(mesh =>
        {
            Rod(mesh, -0.05f, 0.18f, 0.014f, Steel);
            mesh.Ball(new(0, 0, 0.22f), 0.05f, Steel, 0.5f, 8);
        }),
        [PropName.Fork] = Held(mesh =>
        {
            Rod(mesh, -0.05f, 0.16f, 0.014f, Steel);
            for (int i = -1; i <= 1; i++) mesh.Box(new(i * 0.03f, -0.008f, 0.21f), new(0.014f, 0.016f, 0.11f), Steel, 0.004f);
        }),
        [PropName.Knife] = Held(mesh =>
        {
            Rod(mesh, -0.06f, 0.05f, 0.022f, Leather);
            mesh.Box(new(0, -0.03f, 0.17f), new(0.015f, 0.07f, 0.24f), Steel, 0.006f);
        }),
        [PropName.ladle] = Held(mesh =>
        {
            Rod(mesh, -0.3f, 0.14f, 0.018f, Palette.Iron);
            mesh.Ball(new(0, 0, -0.34f), 0.085f, Palette.Iron, 0.8f, 10);
        }),
        [PropName.Bear] = Borne(mesh =>
        {
            mesh.Ball(Chest, 0.13f, 0xB9783F);
            mesh.Ball(Chest + new Vector3(0, 0.18f, 0), 0.11f, 0xB9783F);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(Chest + new Vector3(side * 0.08f, 0.27f, 0), 0.04f, 0xB9783F, 1, 6);
                mesh.Ball(Chest + new Vector3(side * 0.04f, 0.2f, 0.1f), 0.016f, Palette.Ink, 1, 6);
            }
        }),
        [PropName.Cross] = Borne(mesh => Cross(mesh, Palette.Gold)),
        [PropName.Cross2] = Borne(mesh => Cross(mesh, 0x8C2B2B)),
        [PropName.Book] = Borne(mesh =>
        {
            mesh.Box(Chest - new Vector3(0, 0.02f, 0), new(0.36f, 0.05f, 0.26f), Palette.Violet, 0.01f);
            mesh.Box(Chest, new(0.32f, 0.045f, 0.23f), Palette.Cloth, 0.01f);
        }),
        [PropName.Gif] = Borne(mesh =>
        {
            mesh.Box(Chest - new Vector3(0, 0.08f, 0), new(0.3f, 0.26f, 0.3f), 0x4CC3EE, 0.02f);
            mesh.Box(Chest - new Vector3(0, 0.085f, 0), new(0.07f, 0.275f, 0.31f), Palette.Red, 0.01f);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(Chest + new Vector3(side * 0.06f, 0.22f, 0), 0.055f, Palette.Red, 0.7f, 8);
        }),
        [PropName.AngelHeadRing] = new(BodyType.Head, mesh => mesh.Hoop(new(0, 0.97f, -0.02f), 0.22f, 0.03f, 0xFFE07A)) { IsLight = true },
        [PropName.Wings] = new(BodyType.Body, mesh =>
        {
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 4; i++)
                    Feather(mesh, new(side * 0.06f, 0.66f - i * 0.05f, -0.24f), side * (38 + i * 24), 0.5f - i * 0.07f);
        }),
        [PropName.Barbell] = Held(mesh =>
        {
            Across(mesh, -0.22f, 0.22f, 0.03f, Steel); // short enough to pass the head
            foreach (int side in (int[])[-1, 1])
                foreach (var (x, size) in ((float, float)[])[(0.13f, 0.13f), (0.19f, 0.1f)])
                    Across(mesh, side * x - 0.03f, side * x + 0.03f, size, Palette.Iron);
        }),
        [PropName.Cue] = Held(mesh => Rod(mesh, -0.5f, 0.8f, 0.02f, Palette.LightWood)),

        // What one treats oneself to.
        [PropName.Mug] = Held(mesh => mesh.Put(new(0, -0.05f, -0.02f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.075f, 0.15f), (0.06f, 0.15f)], 0xF2B23B, 10);
            mesh.Ball(new(0, 0.16f, 0), 0.08f, Palette.Cloth, 0.7f, 8);
        }, pitch: 90)),
        [PropName.Goblet] = Held(mesh => mesh.Put(new(0, -0.05f, -0.06f), () =>
            mesh.Lathe(Vector3.Zero, [(0.06f, 0), (0.018f, 0.03f), (0.018f, 0.1f), (0.07f, 0.14f), (0.08f, 0.23f), (0.065f, 0.23f), (0, 0.19f)], Palette.Gold,
                12),
            pitch: 90)),
        [PropName.Ice] = Held(mesh => mesh.Put(new(0, -0.05f, -0.08f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.065f, 0.18f), (0, 0.18f)], 0xE0A456, 9);
            mesh.Ball(new(0, 0.21f, 0), 0.08f, 0xF9B9C6, 0.9f, 8);
            mesh.Ball(new(0, 0.31f, 0), 0.06f, 0xFFF1C9, 0.9f, 8);
        }, pitch: 90)),

        // What one works with in the country.
        [PropName.Grape] = Held(Bunch),
        [PropName.GrapeBox] = Borne(mesh => Crate(mesh, Grapes)),
        [PropName.GrapeSickle] = Held(Sickle),
        [PropName.Wheat] = Borne(mesh => Sheaf(mesh, Chest)),
        [PropName.Hammer] = Held(mesh =>
        {
            Rod(mesh, -0.05f, 0.32f, 0.022f, Palette.Wood);
            mesh.Box(new(0, -0.12f, 0.36f), new(0.11f, 0.24f, 0.12f), Palette.Iron, 0.02f);
        }),
        [PropName.Cudgel] = Held(mesh =>
        {
            Rod(mesh, -0.06f, 0.3f, 0.03f, Palette.Wood);
            Rod(mesh, 0.25f, 0.5f, 0.065f, Palette.Wood);
        }),
        [PropName.HoneyBox] = Borne(mesh => Crate(mesh, 0xF2A62B)),
        [PropName.Shovel] = Held(mesh =>
        {
            Rod(mesh, -0.55f, 0.35f, 0.02f, Palette.LightWood);
            mesh.Box(new(0, -0.02f, -0.66f), new(0.2f, 0.03f, 0.26f), Palette.Iron, 0.01f);
        }),
        [PropName.MixStick] = Held(mesh =>
        {
            Rod(mesh, -0.7f, 0.62f, 0.032f, Palette.LightWood);
            Rod(mesh, 0.58f, 0.7f, 0.05f, Palette.Wood);
        }),

        // In the right hand, and as wide as both hold it.
        [PropName.Comb] = Held(mesh => mesh.Put(new(-0.2f, -0.04f, 0), () =>
        {
            mesh.Box(new(0, -0.03f, 0.03f), new(0.62f, 0.07f, 0.07f), Palette.Wood, 0.02f);
            mesh.Box(new(0, -0.02f, -0.17f), new(0.5f, 0.05f, 0.36f), 0xF2A62B, 0.02f);
            for (int i = 0; i < 8; i++) mesh.Bud(new(i % 4 * 0.12f - 0.18f, 0.02f, -0.08f - i / 4 * 0.15f), 0.05f, 0xFFCB58);
        })),
        [PropName.CandleRod] = Held(mesh => mesh.Put(new(-0.2f, 0, 0), () =>
        {
            Across(mesh, -0.42f, 0.42f, 0.022f, Palette.Wood);
            for (int i = 0; i < 5; i++)
                mesh.Put(new(0.16f * i - 0.32f, 0, -0.02f),
                    () => mesh.Lathe(Vector3.Zero, [(0.008f, 0), (0.045f, 0.06f), (0.06f, 0.3f), (0, 0.36f)], 0xFBE7B8, 6), pitch: -90);
        })),
        [PropName.IcingBag] = Held(mesh => mesh.Put(new(0, 0, 0.08f), () =>
            mesh.Lathe(Vector3.Zero, [(0.02f, 0), (0.05f, 0.1f), (0.11f, 0.26f), (0.05f, 0.32f), (0.08f, 0.38f), (0, 0.38f)], Palette.Cloth, 9),
                pitch: 180 - 90)),
    };

    // What the house gives: a coat, a white robe, or grey sackcloth.
    private static readonly Piece[] Clothes =
        [Borne(mesh => Folded(mesh, 0xB5483F)), Borne(mesh => Folded(mesh, 0xFBF5E6)), Borne(mesh => Folded(mesh, 0x6E6470))];

    public static Piece Find(PropName name) => (name, GameManager.Instance.WorldId) switch
    {
        (PropName.Cross, 3) => Kinds[PropName.Cross2],
        (PropName.Cloth, var world) => Clothes[Math.Clamp(world, 1, 3) - 1],
        _ => Kinds[name],
    };

    /// <summary>A bundle of wheat, standing on <paramref name="foot"/>.</summary>
    public static void Sheaf(MeshBuilder mesh, Vector3 foot)
    {
        mesh.Lathe(foot - new Vector3(0, 0.12f, 0), [(0.08f, 0), (0.05f, 0.14f), (0.1f, 0.32f), (0.07f, 0.4f), (0, 0.42f)], Straw, 9);
        mesh.Lathe(foot, [(0.06f, 0), (0.065f, 0.04f)], Palette.Red, 9);
    }

    private static Piece Held(Action<MeshBuilder> build) => new(BodyType.RightHand, build);
    private static Piece Borne(Action<MeshBuilder> build) => new(BodyType.Body, build);

    private static void Rod(MeshBuilder mesh, float from, float to, float radius, Colour colour) =>
        mesh.Box(new(0, -radius, (from + to) / 2), new(2 * radius, 2 * radius, to - from), colour, radius * 0.6f);

    private static void Across(MeshBuilder mesh, float from, float to, float radius, Colour colour) =>
        mesh.Box(new((from + to) / 2, -radius, 0), new(to - from, 2 * radius, 2 * radius), colour, radius * 0.6f);

    private static void Cross(MeshBuilder mesh, Colour colour)
    {
        mesh.Box(Chest - new Vector3(0, 0.08f, 0), new(0.08f, 0.42f, 0.06f), colour, 0.02f);
        mesh.Box(Chest + new Vector3(0, 0.12f, 0), new(0.28f, 0.08f, 0.06f), colour, 0.02f);
    }

    private static void Feather(MeshBuilder mesh, Vector3 root, float degrees, float length) =>
        mesh.Put(root, () => mesh.Box(Vector3.Zero, new(0.16f, length, 0.05f), Colour.White, 0.05f), roll: -degrees);

    private static void Bunch(MeshBuilder mesh)
    {
        for (int i = 0; i < 9; i++) mesh.Ball(new(0.05f * (i % 3 - 1), 0.03f * (i % 2), -0.06f - i / 3 * 0.08f), 0.045f, Grapes, 1, 6);
    }

    private static void Crate(MeshBuilder mesh, Colour fill)
    {
        mesh.Box(Chest - new Vector3(0, 0.1f, 0), new(0.44f, 0.2f, 0.3f), Palette.LightWood, 0.02f);
        mesh.Box(Chest + new Vector3(0, 0.07f, 0), new(0.38f, 0.07f, 0.24f), fill, 0.03f);
    }

    private static void Sickle(MeshBuilder mesh)
    {
        Rod(mesh, -0.06f, 0.08f, 0.022f, Palette.Wood);
        for (int i = 0; i < 5; i++)
        {
            float angle = i * 0.55f;
            mesh.Box(new(0, 0.13f - 0.13f * MathF.Cos(angle) - 0.02f, 0.12f + 0.13f * MathF.Sin(angle)), new(0.015f, 0.06f, 0.08f), Steel, 0.005f);
        }
    }

    private static void Folded(MeshBuilder mesh, Colour cloth)
    {
        for (int i = 0; i < 3; i++)
            mesh.Box(Chest + new Vector3(0, i * 0.06f - 0.08f, 0), new(0.36f - i * 0.02f, 0.055f, 0.26f), cloth.Lighter(1 - i * 0.04f), 0.02f);
    }
}
