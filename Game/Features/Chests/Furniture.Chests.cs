namespace Game;

// A crate with a daisy, a chest of blue and one of violet lacquer, and a strongbox on wheels. They look ahead.
public static partial class Furniture
{
    public static readonly Vector3 ChestHinge = new(0, 0.72f, -0.5f);

    private static readonly (Colour Body, Colour Lid, Colour Band)[] ChestColours =
        [(0xB97C45, 0xD29A5E, 0x8A5A38), (0x3478B8, 0x58A6E0, 0xE4EEF5), (0x7548AE, 0x9C74D0, 0xFFC93C), (0x4C8A55, 0x6FB070, 0x59606E)];

    private static readonly Vector3[] ChestCoins =
    [
        new(-0.4f, 0.84f, 0.1f), new(0.1f, 0.94f, 0.12f), new(0.42f, 0.82f, 0.14f),
        new(-0.15f, 0.92f, -0.1f), new(0.25f, 0.88f, 0.26f), new(-0.22f, 0.84f, 0.3f),
    ];

    public static readonly Shape[]
        ChestBodies = [new(OldCrate), .. Enumerable.Range(1, 2).Select(rank => new Shape(mesh => Lacquer(mesh, rank))), new(Strongbox)],
        ChestLids = [new(OldCrateLid), .. Enumerable.Range(1, 2).Select(rank => new Shape(mesh => LacquerLid(mesh, rank))), new(StrongboxLid)];

    private static readonly Shape[]
        ChestLocks =
        [
            new(mesh =>
            {
                mesh.Box(new(0, -0.14f, 0.02f), new(0.1f, 0.3f, 0.06f), Palette.LightWood, 0.02f);
                mesh.Ball(new(0, 0.02f, 0.06f), 0.035f, Palette.Iron, 1, 7);
            }),
            new(mesh =>
            {
                mesh.Star(new(0, -0.02f, 0.05f), 0.23f, 0xFFD65C);
                mesh.Box(new(0, -0.08f, 0.09f), new(0.05f, 0.1f, 0.04f), Palette.Ink, 0.01f);
            }),
            new(mesh =>
            {
                mesh.Box(new(0, -0.2f, 0.02f), new(0.34f, 0.3f, 0.1f), 0xFFD65C, 0.05f);
                for (int i = -1; i <= 1; i++) mesh.Lathe(new(0.12f * i, 0.08f, 0.03f), [(0.055f, 0), (0, 0.14f)], 0xFFD65C, 4, smooth: false);
                mesh.Ball(new(0, -0.05f, 0.07f), 0.075f, 0xE2483C, 1, 9);
            }),
            new(mesh =>
            {
                mesh.Put(new(0, -0.06f, 0.02f), () =>
                {
                    mesh.Lathe(Vector3.Zero, [(0, 0), (0.2f, 0), (0.2f, 0.05f), (0.15f, 0.08f), (0, 0.08f)], 0xDDE4EA, 18);
                    for (int i = 0; i < 3; i++)
                        mesh.Put(new(0, 0.07f, 0), () => mesh.Box(Vector3.Zero, new(0.3f, 0.04f, 0.035f), Palette.Gold, 0.01f), yaw: 60 * i);
                    mesh.Ball(new(0, 0.1f, 0), 0.055f, Palette.Gold, 1, 8);
                }, pitch: 90);
            }),
        ],
        ChestTreasures = [.. Enum.GetValues<ChestKind>().Select(kind => new Shape(mesh => Fill(mesh, kind)))];

    private static readonly Shape
        Coin = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, -0.025f), (0.11f, -0.025f), (0.12f, 0), (0.11f, 0.025f), (0, 0.025f)], 0xFFC93C, 12);
            mesh.Lathe(new(0, 0.025f, 0), [(0.075f, 0), (0, 0.008f)], 0xFFE28A, 10);
        }),
        Gem = new(mesh => mesh.Lathe(Vector3.Zero, [(0, -0.03f), (0.13f, 0.08f), (0.08f, 0.15f), (0, 0.15f)], 0x4CC3EE, 6, smooth: false));

    /// <summary>Light from within.</summary>
    public static readonly Shape Beams = new(mesh =>
    {
        for (int i = 0; i < 9; i++)
            mesh.Put(new(0, 0, -0.05f), () =>
                mesh.Lathe(Vector3.Zero, [(0.03f, 0.3f), (0.07f + 0.05f * (i % 2), 1.3f + 0.5f * (i % 2)), (0, 1.36f + 0.5f * (i % 2))],
                new Colour(0xFF, 0xF2, 0xB8).Shining, 5), roll: 17 * (i - 4), pitch: 8 * (i % 3 - 1));
    });

    /// <summary>The box, its lid, what fills it, its lock, who hides in it, and what flies out.</summary>
    public static Limb[] Chest(ChestKind kind) =>
    [
        new(null),
        new(ChestBodies[(int)kind], default, 0),
        new(ChestLids[(int)kind], ChestHinge, 1),
        new(ChestTreasures[(int)kind], default, 1),
        new(ChestLocks[(int)kind], new(0, 0.64f, 0.52f), 1),
        new(Stowaway, default, 1),
        .. Enumerable.Range(0, 8).Select(i => new Limb(i % 3 == 1 && kind > ChestKind.Free ? Gem : Coin, default, 0)),
    ];

    private static void OldCrate(MeshBuilder mesh)
    {
        var (body, lid, band) = ChestColours[0];
        mesh.Box(new(0, 0.02f, 0), new(1.4f, 0.66f, 0.92f), band, 0.02f);
        for (int row = 0; row < 3; row++)
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(0.01f * side * row, 0.03f + 0.23f * row, side * 0.46f), new(1.48f, 0.2f, 0.08f), row == 1 ? lid : body, 0.025f);
                mesh.Box(new(side * 0.72f, 0.03f + 0.23f * row, 0), new(0.08f, 0.2f, 0.92f), row == 1 ? body : lid, 0.025f);
            }
        }
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1]) mesh.Box(new(x * 0.69f, 0, z * 0.46f), new(0.16f, 0.72f, 0.16f), band, 0.03f);
        mesh.Put(new(-0.3f, 0.3f, 0.5f), () => mesh.Box(Vector3.Zero, new(0.34f, 0.16f, 0.05f), 0xE8C79A, 0.02f), roll: 14); // mended
        mesh.Put(new(0.74f, 0.12f, 0.5f), () => // nobody has touched it for a while
        {
            mesh.Lathe(new(0, -0.12f, 0), [(0.02f, 0), (0.016f, 0.42f)], Palette.Green, 5);
            for (int i = 0; i < 7; i++) mesh.Put(new(0, 0.33f, 0.02f), () => mesh.Ball(new(0, 0.085f, 0), 0.055f, Colour.White, 1, 6), roll: 360f / 7 * i);
            mesh.Ball(new(0, 0.33f, 0.05f), 0.055f, 0xFFC93C, 1, 8);
        });
        Inside(mesh);
    }

    private static void OldCrateLid(MeshBuilder mesh)
    {
        var (body, lid, band) = ChestColours[0];
        for (int i = 0; i < 4; i++) mesh.Box(new(0.02f * (i % 2), 0.02f, 0.13f + 0.26f * i), new(1.56f, 0.09f, 0.24f), i % 2 == 0 ? lid : body, 0.025f);
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.5f, 0.1f, 0.52f), new(0.16f, 0.06f, 1.02f), band, 0.02f);
        Lining(mesh, band);
    }

    private static void Lacquer(MeshBuilder mesh, int rank)
    {
        var (body, _, band) = ChestColours[rank];
        mesh.Box(new(0, 0.03f, 0), new(1.56f, 0.12f, 1.06f), band, 0.04f);
        mesh.Box(new(0, 0.08f, 0), new(1.5f, 0.62f, 1), body, 0.03f);
        foreach (float x in ChestBands(rank)) mesh.Box(new(x, 0.04f, 0), new(0.14f, 0.67f, 1.07f), band, 0.03f);
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1]) mesh.Ball(new(x * 0.66f, 0.06f, z * 0.44f), 0.12f, band, 0.8f, 9);
        if (rank == 2)
            foreach (int side in (int[])[-1, 1])
                for (int i = 0; i < 3; i++) // small wings: it would fly away if it were not so heavy
                    mesh.Put(new(side * (0.8f + 0.13f * i), 0.42f + 0.07f * i, 0), () =>
                        mesh.Box(new(0, -0.14f, 0), new(0.15f, 0.46f - 0.08f * i, 0.07f), Colour.White, 0.05f), roll: side * -(18 + 14 * i));
        Inside(mesh);
    }

    private static void LacquerLid(MeshBuilder mesh, int rank)
    {
        var (_, lid, band) = ChestColours[rank];
        Barrel(-0.75f, 1.5f, 0.5f, lid);
        foreach (float x in ChestBands(rank)) Barrel(x - 0.07f, 0.14f, 0.535f, band);
        if (rank == 2)
        {
            mesh.Lathe(new(0, 0.54f, 0.5f), [(0.2f, 0), (0.24f, 0.02f), (0.25f, 0.12f), (0.2f, 0.12f)], 0xFFD65C, 14);
            for (int i = 0; i < 6; i++)
                mesh.Put(new(0, 0.64f, 0.5f), () =>
                {
                    mesh.Put(new(0, 0, 0.23f), () => mesh.Lathe(Vector3.Zero, [(0.1f, 0), (0, 0.17f)], 0xFFD65C, 4, smooth: false), size: new(1, 1, 0.4f));
                    mesh.Ball(new(0, 0.18f, 0.23f), 0.035f, 0xE2483C, 1, 6);
                }, yaw: 60 * i);
        }
        Lining(mesh, band);

        // Half of it, lying from left to right.
        void Barrel(float left, float length, float radius, Colour colour)
        {
            mesh.Placement = new(0, 0, 1, 0, 1, 0, 0, 0, 0, 1, 0, 0, left, 0.05f, 0.5f, 1);
            mesh.Lathe(Vector3.Zero, [(0, 0), (radius - 0.04f, 0), (radius, 0.04f), (radius, length - 0.04f), (radius - 0.04f, length), (0, length)],
                colour, 12, share: 0.5f);
            mesh.Placement = Matrix4x4.Identity;
        }
    }

    private static void Strongbox(MeshBuilder mesh)
    {
        var (body, _, band) = ChestColours[3];
        mesh.Box(new(0, 0.12f, 0), new(1.5f, 0.6f, 1), body, 0.05f);
        foreach (float y in (float[])[0.12f, 0.6f]) mesh.Box(new(0, y, 0), new(1.56f, 0.1f, 1.06f), band, 0.03f);
        foreach (int x in (int[])[-1, 1])
        {
            mesh.Box(new(x * 0.71f, 0.12f, 0), new(0.14f, 0.58f, 1.07f), band, 0.03f);
            for (int i = 0; i < 3; i++) mesh.Ball(new(x * 0.71f, 0.22f + 0.19f * i, 0.54f), 0.035f, 0xC3CDD8, 1, 6);
            foreach (int z in (int[])[-1, 1])
                mesh.Put(new(x * 0.52f, 0.12f, z * 0.5f), () =>
                    mesh.Lathe(new(0, -0.05f, 0), [(0, 0), (0.13f, 0), (0.14f, 0.05f), (0.13f, 0.1f), (0.05f, 0.1f), (0, 0.12f)], 0x3E434F, 14), pitch: 90);
        }
        Inside(mesh);
    }

    private static void StrongboxLid(MeshBuilder mesh)
    {
        var (_, lid, band) = ChestColours[3];
        mesh.Box(new(0, 0.02f, 0.5f), new(1.56f, 0.12f, 1.06f), band, 0.04f);
        mesh.Box(new(0, 0.12f, 0.5f), new(1.4f, 0.12f, 0.9f), lid, 0.06f);
        mesh.Box(new(0, 0.225f, 0.5f), new(0.5f, 0.03f, 0.14f), band, 0.01f);
        mesh.Box(new(0, 0.25f, 0.5f), new(0.38f, 0.012f, 0.05f), Palette.Ink, 0.003f);
        mesh.Put(new(0.1f, 0.27f, 0.5f), () =>
            mesh.Put(new(0, 0.06f, 0), () => mesh.Lathe(Vector3.Zero, [(0, -0.02f), (0.13f, -0.02f), (0.13f, 0.02f), (0, 0.02f)], 0xFFC93C, 14), pitch: 90),
                yaw: 4); // it could not wait
        Lining(mesh, band);
    }

    private static void Fill(MeshBuilder mesh, ChestKind kind)
    {
        mesh.Put(new(0, 0.72f, 0), () => mesh.Ball(Vector3.Zero, 1, 0xFFC93C, segments: 20), size: new(0.62f, kind == ChestKind.Free ? 0.14f : 0.24f, 0.38f));
        foreach (var coin in ChestCoins)
            mesh.Coin(coin - new Vector3(0, kind == ChestKind.Free ? 0.09f : 0, 0), 0xFFE28A);
        if (kind is ChestKind.Rare or ChestKind.Epic)
            foreach (var (x, colour) in ((float, Colour)[])[(-0.42f, 0x4CC3EE), (0.4f, kind == ChestKind.Epic ? 0xE2574C : 0x4CC3EE)])
                mesh.Put(new(x, 0.86f, 0.02f), () =>
                    mesh.Lathe(Vector3.Zero, [(0, -0.04f), (0.17f, 0.12f), (0.1f, 0.21f), (0, 0.21f)], colour, 6, smooth: false), roll: x > 0 ? -16 : 18);
        if (kind == ChestKind.Resource)
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.42f, 0.8f, 0.02f), () => // bundles of notes
                {
                    for (int i = 0; i < 3; i++) mesh.Box(new(0.01f * i, 0.08f * i, 0), new(0.36f, 0.075f, 0.22f), i % 2 == 0 ? 0x7CC46A : 0x9AD884, 0.01f);
                    mesh.Box(new(0, -0.005f, 0), new(0.09f, 0.255f, 0.235f), Palette.Cream, 0.01f);
                }, yaw: side * 18, roll: side * -8);
    }

    private static void Inside(MeshBuilder mesh) => mesh.Box(new(0, 0.7f, 0), new(1.36f, 0.03f, 0.86f), Palette.Ink, 0.01f);

    // It is seen from below.
    private static void Lining(MeshBuilder mesh, Colour rim) => mesh.Put(new(0, 0.06f, 0.5f), () =>
    {
        mesh.Box(Vector3.Zero, new(1.56f, 0.08f, 1.06f), rim, 0.03f);
        mesh.Box(new(0, 0.07f, 0), new(1.3f, 0.03f, 0.8f), 0xC9503F, 0.02f);
    }, pitch: 180);

    private static float[] ChestBands(int rank) => rank == 1 ? [-0.68f, -0.3f, 0.3f, 0.68f] : [-0.68f, -0.36f, 0, 0.36f, 0.68f];
}
