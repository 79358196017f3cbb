namespace Game;

// Everything turns, and a pig has got away.
public static partial class Chapters
{
    private static readonly Colour[] Stripes = [Scarlet, Ivory];

    public static AlbumChapter SummerFair => field ??= new("SummerFair", 0xE2483C, Floor(0x9CCB6C, 0x8ABF5C, 3, mesh =>
        {
            Pave(mesh, default, 2.62f, 3.06f, 30, 0xE9D3A0); // the pig knows the way
            Pave(mesh, new(0, 0, -0.35f), 1.22f, 1.5f, 18, 0xEFDDB4);
        }),
        new("Carousel", 5, new(0, 0, -0.35f),
        [
            Thing(CarouselFloor),
            Moving(9, share => (default, new(0, 360 * share, 0)), CarouselRoof),
            .. Enumerable.Range(0, 4).Select(i => Moving(9, Ride(i / 4f), mesh => Mount(mesh, i))),
            Nun(default, 0, Motions.Cheering) with { Size = 0.72f, Seconds = 9, Way = Ride(0.75f, height: 0.02f) },
        ]),
        new("StrongestSister", 4, new(-2.05f, 0, -0.75f),
            Thing(Striker),
            Moving(1.2f, share => (new(0, 1.5f * MathF.Sin(MathF.PI * MathF.Min(1, share * 1.15f)), 0), default), mesh =>
                mesh.Box(new(0, 0.28f, 0.09f), new(0.2f, 0.12f, 0.1f), Scarlet, 0.03f)),
            Nun(new(0.52f, 0, 0.42f), -120, Motions.Hitting, InHand(mesh =>
            {
                Rod(mesh, -0.1f, 0.62f, 0.035f, Palette.LightWood);
                mesh.Put(new(0, 0, 0.68f), () =>
                    mesh.Lathe(new(0, -0.28f, 0), [(0, 0), (0.16f, 0), (0.17f, 0.03f), (0.17f, 0.53f), (0.16f, 0.56f), (0, 0.56f)], 0xC98B52, 12));
            }))),
        new("Pretzels", 1, new(2.05f, 0, -0.7f),
            Thing(Stall, yaw: 24),
            Moving(5, share => (default, new(0, 360 * share, 0)), mesh => Pretzel(mesh, Vector3.Zero, 0.36f), new(-0.05f, 2.02f, 0.1f)),
            Who(new(-0.12f, 0, -0.22f), 24, CharacterType.CanteenCooker, 1, Motions.Find("Talk3"))),
        new("DuckPond", 2, new(1.1f, 0, 1.45f),
        [
            Thing(Tub),
            .. Enumerable.Range(0, 5).Select(i =>
                Moving(11, Round(0.44f, i / 5f, 0.03f, 6), mesh => mesh.Put(Vector3.Zero, mesh.Duck, size: new(0.5f)), new(0, 0.3f, 0))),
            Who(new(0.3f, 0, -0.86f), 20, CharacterType.Civilian, 1, Motions.Find("TakeSoup"), InHand(mesh =>
            {
                Rod(mesh, -0.1f, 1.05f, 0.022f, Palette.LightWood);
                mesh.Box(new(0, -0.5f, 1.03f), new(0.012f, 0.5f, 0.012f), Ivory, 0.003f);
            })) with { Size = 0.78f },
        ]),
        new("Oompah", 3, new(-1.12f, 0, 1.4f),
            Thing(mesh =>
            {
                mesh.Lathe(Vector3.Zero, [(0.76f, 0), (0.78f, 0.14f), (0.7f, 0.18f), (0, 0.18f)], 0xC98B52, 18);
                mesh.Lathe(new(0, 0.03f, 0), [(0.785f, 0), (0.795f, 0.09f)], Scarlet, 18);
            }),
            Who(new(0.36f, 0.18f, 0), 12, CharacterType.Farmer, 0, Motions.Find("LH_Idle"), OnBody(Tuba)),
            Who(new(-0.38f, 0.18f, 0.06f), -18, CharacterType.Winemaker, 0, Motions.Beating, OnBody(SideDrum))),
        new("GoatGoesUp", 5, new(1.05f, 2.45f, -1.95f),
            Moving(5, share => (new(0.1f * MathF.Sin(share * MathF.Tau), 0.14f * MathF.Cos(share * MathF.Tau), 0),
                new(0, 0, 3 * MathF.Sin(share * MathF.Tau))), Balloon)),
        new("FlagsInWind", 1, new(0, 0, -2.25f),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1])
                {
                    mesh.Lathe(new(side * 2, 0, 0.35f), [(0.1f, 0), (0.05f, 0.12f), (0.045f, 2.15f), (0, 2.15f)], Ivory, 8);
                    mesh.Ball(new(side * 2, 2.2f, 0.35f), 0.1f, Yolk, 1, 9);
                }
                mesh.Lathe(new(0, 0, -0.25f), [(0.1f, 0), (0.05f, 0.12f), (0.045f, 2.65f), (0, 2.65f)], Ivory, 8);
                mesh.Ball(new(0, 2.7f, -0.25f), 0.1f, Yolk, 1, 9);
            }),
            Moving(2.6f, Swing(3, Vector3.UnitX), mesh =>
            {
                Bunting(mesh, new(-2, 0, 0.35f), new(0, 0.5f, -0.25f), 8, 0.3f);
                Bunting(mesh, new(0, 0.5f, -0.25f), new(2, 0, 0.35f), 8, 0.3f);
            }, new(0, 2.12f, 0)))
        {
            Drawn = [Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1])
                    mesh.Lathe(new(side * 0.85f, -1.1f, 0), [(0.08f, 0), (0.08f, 1.25f), (0.13f, 1.25f), (0, 1.4f)], Palette.LightWood, 8);
                mesh.Put(Vector3.Zero, () => Bunting(mesh, new(-0.34f, 0, 0), new(0.34f, 0, 0), 3, 0.06f), size: new(2.5f));
            })],
        },
        new("CatchPig", 3, default,
            Moving(12, Round(2.84f, 0.87f, 0.14f, 24), mesh => Pig(mesh, 0.62f)),
            Nun(default, 0, Motions.Chasing) with { Seconds = 12, Way = Round(2.84f, 0.808f) }));

    private static Func<float, (Vector3, Vector3)> Ride(float begin, float height = 0) => share =>
    {
        var (at, turn) = Round(0.84f, begin)(share);
        return (at + new Vector3(0, 0.42f + height + 0.1f * MathF.Sin((2 * share + begin * 3) * MathF.Tau), 0), turn);
    };

    private static void CarouselFloor(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(1.2f, 0), (1.22f, 0.1f), (1.14f, 0.16f), (0, 0.16f)], 0xC98B52, 28);
        mesh.Lathe(new(0, 0.03f, 0), [(1.215f, 0), (1.23f, 0.07f)], Yolk, 28);
        for (int i = 0; i < 12; i++) mesh.Put(Vector3.Zero, () =>
            mesh.Lathe(new(0, 0.16f, 0), [(1.12f, 0), (0.3f, 0.012f)], i % 2 == 0 ? 0xF7D9A0 : 0xEFC27C, 2, share: 1 / 12f), yaw: 30 * i);
    }

    private static void CarouselRoof(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, 0.16f, 0), [(0.24f, 0), (0.26f, 0.1f), (0.2f, 0.2f), (0.2f, 1.7f)], Ivory, 14);
        for (int i = 0; i < 6; i++)
            mesh.Put(new(0, 0.4f, 0), () => mesh.Box(new(0, 0, 0.195f), new(0.13f, 1.2f, 0.03f), i % 2 == 0 ? Sky : Rose, 0.03f), yaw: 60 * i);
        for (int i = 0; i < 16; i++)
            mesh.Put(new(0, 1.86f, 0), () =>
            {
                mesh.Lathe(Vector3.Zero, [(1.02f, -0.12f), (1.06f, 0.02f), (0.62f, 0.24f), (0.12f, 0.62f)], Stripes[i % 2], 2, share: 1 / 16f);
                mesh.Ball(new(0, -0.12f, 1), 0.1f, Stripes[(i + 1) % 2], 0.8f, 7);
                if (i % 2 == 0) mesh.Ball(new(0, 0.05f, 1.06f), 0.05f, new Colour(0xFF, 0xE7, 0x8A).Shining, 1, 7);
            }, yaw: 22.5f * i);
        mesh.Lathe(new(0, 2.46f, 0), [(0.14f, 0), (0.15f, 0.05f), (0.05f, 0.1f), (0.04f, 0.34f), (0, 0.36f)], Yolk, 10);
        mesh.Star(new(0, 2.92f, 0), 0.17f, Yolk);
    }

    // A horse, a swan, a pig and a hen, all on golden poles.
    private static void Mount(MeshBuilder mesh, int kind)
    {
        mesh.Lathe(new(0, -0.3f, 0), [(0.025f, 0), (0.025f, 1.62f)], Yolk, 6);
        switch (kind)
        {
            case 0: mesh.Put(Vector3.Zero, () => Pony(mesh, Ivory, Scarlet)); break;
            case 1:
                mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.17f, Snow, 0.8f, 10), size: new(0.9f, 1, 1.4f));
                for (int i = 0; i < 5; i++) mesh.Ball(new(0, 0.08f + 0.07f * i, 0.2f + 0.03f * MathF.Sin(i * 1.2f)), 0.06f, Snow, 1, 7);
                mesh.Ball(new(0, 0.4f, 0.26f), 0.075f, Snow, 1, 8);
                mesh.Box(new(0, 0.37f, 0.34f), new(0.05f, 0.045f, 0.09f), 0xF2822E, 0.015f);
                break;
            case 2: mesh.Put(new(0, -0.22f, 0), () => Pig(mesh, 0.5f)); break;
            default: mesh.Put(Vector3.Zero, () => Pony(mesh, 0x6E5A62, Yolk)); break;
        }
    }

    internal static void Pony(MeshBuilder mesh, Colour coat, Colour mane)
    {
        mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.14f, coat, 1, 10), size: new(0.9f, 1, 1.6f));
        mesh.Put(new(0, 0.15f, 0.2f), () => mesh.Ball(Vector3.Zero, 0.08f, coat, 1.6f, 8), pitch: 28);
        mesh.Put(new(0, 0.28f, 0.3f), () => mesh.Ball(Vector3.Zero, 0.075f, coat, 1, 8), size: new(0.9f, 0.9f, 1.5f), pitch: 30);
        for (int i = 0; i < 4; i++) mesh.Ball(new(0, 0.36f - 0.07f * i, 0.2f - 0.03f * i), 0.045f, mane, 1, 6);
        mesh.Ball(new(0, 0, -0.26f), 0.06f, mane, 1.5f, 7);
        mesh.Lathe(new(0, 0.02f, 0), [(0.145f, 0), (0.15f, 0.08f), (0.1f, 0.13f)], mane, 10);
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1]) mesh.Put(new(x * 0.07f, -0.1f, z * 0.13f), () =>
                mesh.Box(new(0, -0.18f, 0), new(0.05f, 0.2f, 0.05f), coat, 0.015f), pitch: z * -24);
    }

    internal static void Pig(MeshBuilder mesh, float size) => mesh.Put(Vector3.Zero, () =>
    {
        Colour pink = 0xF7B0B8, snout = 0xEE8E9C;
        mesh.Put(new(0, 0.36f, 0), () => mesh.Ball(Vector3.Zero, 0.29f, pink, 0.95f, 12), size: new(1, 1, 1.3f));
        mesh.Ball(new(0, 0.46f, 0.36f), 0.22f, pink, 0.95f, 12);
        mesh.Put(new(0, 0.43f, 0.54f), () => mesh.Lathe(Vector3.Zero, [(0.11f, 0), (0.1f, 0.09f), (0, 0.1f)], snout, 10), pitch: 90);
        foreach (int x in (int[])[-1, 1])
        {
            mesh.Ball(new(x * 0.04f, 0.44f, 0.645f), 0.02f, 0xB5596A, 1.3f, 5);
            mesh.Ball(new(x * 0.11f, 0.55f, 0.52f), 0.032f, Palette.Ink, 1.2f, 6);
            mesh.Put(new(x * 0.15f, 0.62f, 0.32f), () => mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0, 0.16f)], snout, 5), roll: x * -24, pitch: 20);
            foreach (int z in (int[])[-1, 1]) mesh.Lathe(new(x * 0.15f, 0, z * 0.2f), [(0.065f, 0), (0.07f, 0.2f)], snout, 7);
        }
        for (int i = 0; i < 5; i++) mesh.Ball(new(0.04f * MathF.Sin(i * 1.6f), 0.44f + 0.04f * MathF.Cos(i * 1.6f), -0.36f - 0.025f * i), 0.028f, snout, 1, 5);
    }, size: new(size));

    private static void Striker(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(0.42f, 0), (0.4f, 0.1f), (0, 0.1f)], 0xC98B52, 16);
        mesh.Box(new(0, 0.08f, 0), new(0.36f, 2, 0.12f), Ivory, 0.04f);
        mesh.Box(new(0, 0.2f, 0.05f), new(0.08f, 1.7f, 0.05f), 0x8C4B32, 0.01f);
        Colour[] marks = [Leafy, Leafy, Yolk, Yolk, 0xF2822E, Scarlet];
        for (int i = 0; i < marks.Length; i++)
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.11f, 0.42f + 0.26f * i, 0.055f), new(0.09f, 0.12f, 0.03f), marks[i], 0.01f);
        mesh.Lathe(new(0, 2.1f, 0.02f), [(0.25f, 0), (0.22f, 0.05f), (0.17f, 0.2f), (0.08f, 0.28f), (0, 0.3f)], Yolk, 14);
        mesh.Ball(new(0, 2.1f, 0.02f), 0.06f, 0xC98B3A, 1, 7);
        mesh.Lathe(new(0.05f, 0.1f, 0.36f), [(0.2f, 0), (0.2f, 0.08f), (0.17f, 0.1f), (0, 0.1f)], Scarlet, 12);
    }

    private static void Stall(MeshBuilder mesh)
    {
        mesh.Box(new(0, 0, 0.12f), new(1.3f, 0.5f, 0.3f), 0xC98B52, 0.03f);
        mesh.Box(new(0, 0.48f, 0.14f), new(1.42f, 0.07f, 0.42f), Ivory, 0.02f);
        for (int i = 0; i < 4; i++) Pretzel(mesh, new(0.32f * i - 0.48f, 0.62f, 0.16f), 0.13f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(side * 0.62f, 0, 0.26f), new(0.06f, 1.45f, 0.06f), Palette.Wood, 0.02f);
            mesh.Box(new(side * 0.62f, 0, -0.5f), new(0.06f, 1.65f, 0.06f), Palette.Wood, 0.02f);
        }
        for (int i = 0; i < 8; i++)
        {
            mesh.Put(new(0.18f * i - 0.63f, 1.58f, -0.1f), () => mesh.Box(Vector3.Zero, new(0.185f, 0.05f, 1.06f), i % 2 == 0 ? Palette.Mint : Ivory, 0.01f),
                pitch: 12);
            mesh.Ball(new(0.18f * i - 0.63f, 1.47f, 0.42f), 0.09f, i % 2 == 0 ? Palette.Mint : Ivory, 1, 7);
        }
        for (int i = 0; i < 3; i++)
        {
            mesh.Lathe(new(0.3f * i - 0.3f, 0.12f, 0.28f), [(0.07f, 0), (0.09f, 0.18f)], i == 1 ? Scarlet : Yolk, 4, smooth: false);
        }
    }

    internal static void Pretzel(MeshBuilder mesh, Vector3 middle, float size)
    {
        int beads = size > 0.2f ? 34 : 17;
        for (int i = 0; i <= beads; i++)
        {
            float t = 8f * i / beads - 4;
            var at = new Vector3((1 - 0.12f * t * t) * MathF.Sin(t), (0.76f - 0.09f * t * t) * MathF.Cos(t), 0.1f * MathF.Cos(t));
            mesh.Ball(middle + at * size, (size > 0.2f ? 0.16f : 0.24f) * size, i % 6 == 3 ? 0xFFF3DC : 0xB8692C, 1, size > 0.2f ? 7 : 5);
        }
    }

    private static void Tub(MeshBuilder mesh)
    {
        mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.72f, 0.36f), (0.64f, 0.38f), (0.62f, 0.28f)], Sky, 22);
        mesh.Lathe(new(0, 0.1f, 0), [(0.655f, 0), (0.68f, 0.09f)], Ivory, 22);
        mesh.Lathe(new(0, 0.28f, 0), [(0.64f, 0), (0, 0.01f)], 0xA6E4F5, 22);
        mesh.Lathe(new(0.1f, 0.29f, 0.05f), [(0.2f, 0), (0, 0.006f)], 0xC9F1FB, 12);
    }

    private static void Tuba(MeshBuilder mesh)
    {
        mesh.Put(new(0.12f, 0.5f, 0.34f), () =>
            mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0.2f, -0.07f), (0.33f, -0.07f), (0.33f, 0.07f), (0.2f, 0.07f), (0.2f, -0.07f)], Yolk, 18),
                pitch: 90));
        mesh.Put(new(-0.2f, 0.62f, 0.3f), () =>
            mesh.Lathe(Vector3.Zero, [(0.07f, -0.1f), (0.09f, 0.3f), (0.16f, 0.52f), (0.34f, 0.72f), (0.3f, 0.72f), (0.1f, 0.5f), (0, 0.45f)], Yolk, 18),
                roll: 14, pitch: 10);
        for (int i = 0; i < 3; i++) mesh.Lathe(new(0.02f + 0.1f * i, 0.52f, 0.42f), [(0.035f, 0), (0.035f, 0.16f), (0, 0.17f)], Ivory, 7);
    }

    private static void SideDrum(MeshBuilder mesh)
    {
        mesh.Put(new(0, 0.34f, 0.5f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.29f, 0), (0.29f, 0.28f), (0, 0.28f)], Scarlet, 18);
            foreach (float y in (float[])[0, 0.24f]) mesh.Lathe(new(0, y, 0), [(0.3f, 0), (0.31f, 0.05f)], Yolk, 18);
            mesh.Lathe(new(0, 0.285f, 0), [(0.28f, 0), (0, 0.01f)], Ivory, 18);
        }, pitch: 12);
    }

    internal static void Balloon(MeshBuilder mesh)
    {
        Colour[] gores = [Sky, Ivory, Yolk, Ivory];
        for (int i = 0; i < 16; i++)
            mesh.Put(new(0, 0.62f, 0), () =>
                mesh.Lathe(Vector3.Zero, [(0.16f, -0.12f), (0.4f, 0.14f), (0.6f, 0.45f), (0.66f, 0.75f), (0.56f, 1.08f), (0.3f, 1.3f), (0, 1.38f)],
                    gores[i % 4], 2, share: 1 / 16f), yaw: 22.5f * i);
        mesh.Lathe(new(0, 0.48f, 0), [(0.17f, 0), (0.18f, 0.05f)], 0x8C4B32, 14);
        foreach (int x in (int[])[-1, 1])
            foreach (int z in (int[])[-1, 1]) mesh.Put(new(x * 0.17f, 0.1f, z * 0.15f), () =>
                mesh.Box(Vector3.Zero, new(0.02f, 0.44f, 0.02f), Palette.Wood, 0.004f), roll: x * 3);
        mesh.Box(new(0, -0.2f, 0), new(0.46f, 0.34f, 0.4f), 0xC98B52, 0.05f);
        mesh.Box(new(0, 0.1f, 0), new(0.52f, 0.07f, 0.46f), 0x9A6238, 0.03f);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.24f, -0.08f, 0.22f), 0.075f, Scarlet, 1.2f, 7);

        // The goat looks over the edge and regrets it.
        mesh.Put(new(0.04f, 0.26f, 0.12f), () =>
        {
            mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.13f, Snow, 1, 10), size: new(0.9f, 1, 1.25f));
            mesh.Ball(new(0, -0.04f, 0.13f), 0.08f, 0xF0D9C4, 0.9f, 8);
            mesh.Lathe(new(0, -0.22f, 0.1f), [(0, 0), (0.04f, 0.12f)], Snow, 6);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.06f, 0.04f, 0.13f), 0.03f, Colour.White, 1.2f, 6);
                mesh.Ball(new(side * 0.055f, 0.03f, 0.155f), 0.016f, Palette.Ink, 1.2f, 5);
                mesh.Put(new(side * 0.06f, 0.1f, -0.02f), () => mesh.Lathe(Vector3.Zero, [(0.035f, 0), (0, 0.17f)], 0x8A7A6A, 6), pitch: -24, roll: side * -16);
                mesh.Put(new(side * 0.15f, 0.01f, 0), () => mesh.Ball(Vector3.Zero, 0.07f, 0xE8DCCB, 0.4f, 7), roll: side * -20);
            }
        });
    }
}
