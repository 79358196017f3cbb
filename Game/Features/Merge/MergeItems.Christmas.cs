namespace Game;

// The weeks before Christmas: biscuits that become a mountain of gifts, and a candle that becomes the tree.
public static partial class MergeItems
{
    private static readonly Colour Fir = 0x2F8F5B, Violet = 0x9C74D0, Sky = 0x4CA8F0;

    public static readonly MergeItem[] Gifts =
    [
        new("Biscuit", mesh => mesh.Put(Vector3.Zero, () =>
        {
            mesh.Star(Vector3.Zero, 1, Dough);
            mesh.Put(new(0, 0, 0.1f), () => mesh.Star(Vector3.Zero, 0.74f, Icing));
            mesh.Put(new(0, 0, 0.2f), () => mesh.Star(Vector3.Zero, 0.56f, Dough.Lighter(1.12f)));
            for (int i = 0; i < 5; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.66f, 0.2f), 0.09f, i % 2 == 0 ? Scarlet : Fir, 1, 8), roll: 72 * i);
            mesh.Ball(new(0, 0, 0.34f), 0.12f, Scarlet, 1, 8);
        }, roll: 10)) { Yaw = 0, Above = 0 },
        new("GingerSister", mesh => GingerSister(mesh)) { Yaw = 0, Above = 0 },
        new("BiscuitJar", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.64f, 0), (0.76f, 0.12f), (0.76f, 1.04f), (0.6f, 1.22f), (0.56f, 1.3f)], 0xD6F0FA, 20);
            for (int row = 0; row < 2; row++)
                for (int i = 0; i < 3; i++)
                    mesh.Put(new(0, 0.34f + 0.46f * row, 0), () => mesh.Put(new(0, 0, 0.76f), () =>
                    {
                        if ((i + row) % 2 == 0) mesh.Put(Vector3.Zero, () => mesh.Star(Vector3.Zero, 0.3f, Dough), roll: 20 * i);
                        else mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.2f, row == 1 ? Scarlet : 0xE0A35C, 1, 12), size: new(1, 1, 0.4f));
                    }), yaw: 46 * i - 46);
            mesh.Lathe(new(0, 1.28f, 0), [(0.66f, 0), (0.7f, 0.06f), (0.68f, 0.24f), (0.3f, 0.38f), (0, 0.4f)], Scarlet, 18);
            mesh.Ball(new(0, 1.8f, 0), 0.17f, Yolk, 1, 10);
            Bow(mesh, new(0, 1.2f, 0.7f), 1.1f, Fir);
        }) { Yaw = 8, Above = 8 },
        new("GingerHouse", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.16f, 0), (1, 0.12f), (0, 0.14f)], Snow, 18);
            mesh.Box(new(0, 0.1f, 0), new(1.26f, 0.76f, 1), Dough, 0.05f);
            mesh.Put(new(0, 0.84f, 0), () => mesh.Lathe(Vector3.Zero, [(0.86f, 0), (0, 0.82f)], Dough, 4, smooth: false), yaw: 45);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.4f, 1.2f, 0), () => mesh.Box(new(0, -0.08f, 0), new(1.2f, 0.16f, 1.3f), Icing, 0.06f), roll: side * -46);
                for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.26f + 0.26f * i), 1.4f - 0.27f * i, 0.66f), 0.12f, i % 2 == 0 ? Scarlet : Fir, 1, 8);
                mesh.Put(new(side * 0.4f, 0.34f, 0.52f), () => mesh.Box(Vector3.Zero, new(0.3f, 0.32f, 0.06f), Window, 0.04f));
                mesh.Put(new(side * 0.74f, 0.1f, 0.7f), () => // sugar canes
                {
                    for (int i = 0; i < 8; i++) mesh.Ball(new(i < 6 ? 0 : side * -0.08f * (i - 5), 0.1f * Math.Min(i, 6), 0), 0.075f,
                        i % 2 == 0 ? Scarlet : Icing, 1, 7);
                });
            }
            mesh.Box(new(0, 0.1f, 0.5f), new(0.3f, 0.54f, 0.1f), 0x8C4B32, 0.06f);
            mesh.Ball(new(0, 1.06f, 0.6f), 0.15f, Yolk, 1, 10);
            mesh.Put(new(0.44f, 1.12f, -0.2f), () =>
            {
                mesh.Box(Vector3.Zero, new(0.26f, 0.66f, 0.26f), Scarlet, 0.03f);
                mesh.Box(new(0, 0.62f, 0), new(0.36f, 0.12f, 0.36f), Icing, 0.05f);
            });
        }) { Yaw = 24, Above = 14 },
        new("Sledge", mesh =>
        {
            foreach (int z in (int[])[-1, 1])
            {
                mesh.Box(new(0.14f, 0, z * 0.42f), new(2.1f, 0.17f, 0.17f), Yolk, 0.06f);
                mesh.Put(new(-0.86f, 0.36f, z * 0.42f),
                    () => mesh.Put(Vector3.Zero,
                    () => mesh.Lathe(Vector3.Zero, [(0.17f, -0.085f), (0.34f, -0.085f), (0.34f, 0.085f), (0.17f, 0.085f)], Yolk, 16), pitch: 90));
            }
            mesh.Box(new(0.06f, 0.16f, 0), new(1.8f, 0.62f, 1.1f), Scarlet, 0.16f);
            mesh.Box(new(0.86f, 0.3f, 0), new(0.26f, 0.92f, 1.1f), Scarlet, 0.12f);
            mesh.Box(new(0, 0.58f, 0.5f), new(1.7f, 0.14f, 0.14f), Icing, 0.05f);
            Present(mesh, new(-0.5f, 0.7f, 0.1f), new(0.7f, 0.6f, 0.7f), Sky, Icing, bow: 0);
            Present(mesh, new(0.32f, 0.7f, -0.06f), new(0.86f, 0.9f, 0.8f), Fir, Yolk);
            Present(mesh, new(-0.44f, 1.28f, 0), new(0.56f, 0.46f, 0.56f), Violet, Yolk);
        }) { Yaw = 16, Above = 14 },
        new("GreatGift", mesh =>
        {
            Present(mesh, Vector3.Zero, new(2, 1.4f, 1.7f), Scarlet, Yolk, bow: 0);
            foreach (var (x, y) in ((float, float)[])[(-0.62f, 0.34f), (-0.5f, 0.82f), (0.56f, 0.9f)]) mesh.Put(new(x, y, 0.9f),
                () => mesh.Star(Vector3.Zero, 0.2f, 0xFFB09A), size: new(1, 1, 0.5f));
            foreach (var (yaw, roll, size) in ((float, float, float)[])[(0, 30, 1.1f), (90, 30, 1), (45, 66, 0.9f)])
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(0, 1.5f, 0), () =>
                    mesh.Put(Vector3.Zero, () => mesh.Put(new(side * 0.48f, 0, 0),
                        () => mesh.Ball(Vector3.Zero, 0.46f, Yolk.Lighter(roll > 40 ? 1.1f : 1), 0.55f, 12), size: new(1, 1, 0.7f)), roll: side * roll),
                        yaw: yaw, size: new(size));
            mesh.Put(new(0, 2.1f, 0), () => mesh.Star(Vector3.Zero, 0.42f, Flame));
            mesh.Put(new(0.74f, 0.34f, 1.08f), () => GingerSister(mesh), roll: -10, size: new(0.56f));
            Present(mesh, new(-1.16f, 0, 0.7f), new(0.66f, 0.6f, 0.6f), Sky, Icing);
        }) { Yaw = 14, Above = 14 },
    ];

    public static readonly MergeItem[] Lights =
    [
        new("CandleEnd", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.44f, 0), (0.72f, 0.14f), (0.64f, 0.16f), (0.4f, 0.08f), (0, 0.08f)], 0x6FC0B0, 18);
            mesh.Put(new(0.74f, 0.16f, 0), () => mesh.Put(Vector3.Zero, () => mesh.Hoop(Vector3.Zero, 0.17f, 0.06f, 0x6FC0B0, 12), pitch: 90));
            Candle(mesh, new(0, 0.08f, 0), 0.28f, 0.34f, Icing);
            mesh.Ball(new(0.24f, 0.16f, 0.12f), 0.13f, Icing, 0.8f, 8);
        }) { Above = 20 },
        new("Candlestick", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.66f, 0), (0.64f, 0.12f), (0.2f, 0.22f), (0.16f, 0.34f), (0.28f, 0.44f), (0.16f, 0.54f), (0.46f, 0.7f),
                (0.42f, 0.78f), (0, 0.76f)], Yolk, 20);
            Candle(mesh, new(0, 0.74f, 0), 0.27f, 0.8f, Scarlet);
            mesh.Hoop(new(0, 0.84f, 0), 0.38f, 0.13f, Fir, 14);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.24f, 0.92f, 0.36f), 0.11f, Scarlet, 1, 8);
        }) { Above = 8 },
        new("StormLantern", mesh =>
        {
            mesh.Box(Vector3.Zero, new(1.1f, 0.16f, 1.1f), Palette.Navy, 0.05f);
            mesh.Box(new(0, 0.14f, 0), new(0.84f, 1, 0.84f), Window, 0.04f);
            foreach (int x in (int[])[-1, 1])
                foreach (int z in (int[])[-1, 1]) mesh.Box(new(x * 0.44f, 0.12f, z * 0.44f), new(0.12f, 1.06f, 0.12f), Palette.Navy, 0.03f);
            mesh.Put(new(0, 0.14f, 0.47f), () => mesh.Put(Vector3.Zero, () => Candle(mesh, Vector3.Zero, 0.2f, 0.34f, Icing), size: new(1, 1, 0.2f)));
            mesh.Put(new(0, 1.14f, 0), () =>
                mesh.Lathe(Vector3.Zero, [(0.84f, 0), (0.86f, 0.08f), (0.3f, 0.44f), (0.2f, 0.56f), (0, 0.58f)], Palette.Navy, 4, smooth: false), yaw: 45);
            mesh.Put(new(0, 1.22f, 0), () => mesh.Lathe(Vector3.Zero, [(0.8f, 0), (0.5f, 0.2f)], Snow, 4, smooth: false), yaw: 45);
            mesh.Put(new(0, 1.86f, 0), () => mesh.Put(Vector3.Zero, () => mesh.Hoop(Vector3.Zero, 0.22f, 0.06f, Yolk, 14), pitch: 90));
            Leaf(mesh, new(0, 0.1f, 0.6f), 0.5f, 10, 20, Fir);
            Leaf(mesh, new(0, 0.1f, 0.6f), 0.5f, 170, 20, Fir);
            mesh.Ball(new(0, 0.14f, 0.66f), 0.13f, Scarlet, 1, 8);
        }) { Yaw = 26, Above = 12 },
        new("AdventWreath", mesh =>
        {
            for (int i = 0; i < 14; i++) mesh.Put(Vector3.Zero,
                () => mesh.Ball(new(0, 0.24f, 0.84f), 0.34f, i % 2 == 0 ? Needles : Fir.Lighter(1.12f), 0.8f, 9), yaw: 360f / 14 * i);
            for (int i = 0; i < 8; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.34f, 1.08f), 0.11f, i % 2 == 0 ? Yolk : Scarlet, 1, 8),
                yaw: 45 * i + 20);
            for (int i = 0; i < 4; i++) mesh.Put(Vector3.Zero, () => Candle(mesh, new(0, 0.4f, 0.8f), 0.19f, 0.56f, Scarlet), yaw: 90 * i + 45);
            Bow(mesh, new(0, 0.26f, 1.2f), 0.9f, Yolk);
        }) { Yaw = 8, Above = 26 },
        new("PottedFir", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.42f, 0), (0.54f, 0.5f), (0.6f, 0.52f), (0.6f, 0.64f), (0.4f, 0.64f)], Scarlet, 14);
            Bow(mesh, new(0, 0.34f, 0.56f), 0.72f, Yolk);
            mesh.Put(new(0, 0.2f, 0), () => mesh.Fir(Vector3.Zero, 1.15f, Needles));
            for (int i = 0; i < 9; i++) mesh.Put(new(0, 0.72f + 0.48f * (i / 3), 0),
                () => Candle(mesh, new(0, 0, 0.8f - 0.2f * (i / 3)), 0.085f, 0.12f, Icing), yaw: 120 * i + 60 * (i / 3) + 20);
            mesh.Star(new(0, 2.94f, 0), 0.26f, Flame);
        }) { Yaw = 4, Above = 10 },
        new("Pyramid", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.36f, 0), (1.4f, 0.12f), (1.3f, 0.24f), (0, 0.24f)], Scarlet, 22);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.62f, 0.22f, 0.42f), () => Angel(mesh, side > 0 ? Sky : Fir), yaw: side * 10, size: new(1.4f));
                Candle(mesh, new(side * 1.16f, 0.22f, 0.3f), 0.16f, 0.34f, Icing);
                mesh.Box(new(side * 0.66f, 0.2f, -0.4f), new(0.14f, 1.2f, 0.14f), 0xE8B36A, 0.03f);
            }
            mesh.Put(new(0, 0.22f, 0.72f), () => Angel(mesh, Icing), size: new(1.4f));
            mesh.Lathe(new(0, 1.34f, -0.1f), [(0.94f, 0), (0.98f, 0.1f), (0.9f, 0.2f), (0, 0.2f)], Fir, 20);
            mesh.Lathe(new(0, 1.5f, -0.1f), [(0.24f, 0), (0.2f, 0.2f), (0.12f, 0.3f), (0.12f, 0.84f), (0, 0.86f)], 0xE8B36A, 12);
            for (int i = 0; i < 6; i++) mesh.Put(new(0, 2.3f, -0.1f),
                () => mesh.Put(new(0, 0, 0.74f), () => mesh.Box(Vector3.Zero, new(0.62f, 0.09f, 1.1f), i % 2 == 0 ? Icing : Yolk, 0.04f), roll: 10),
                yaw: 60 * i + 30);
            mesh.Ball(new(0, 2.44f, -0.1f), 0.2f, Scarlet, 1, 10);
        }) { Yaw = 0, Above = 24 },
        new("TreeOfTheHouse", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.7f, 0), (1.5f, 0.14f), (0, 0.18f)], Snow, 20);
            for (int i = 0; i < 3; i++) mesh.Lathe(new(0, 0.5f + 0.78f * i, 0), [(0, 0), (1.42f - 0.36f * i, 0.04f), (0.9f - 0.24f * i, 0.5f), (0, 1.3f)],
                Needles.Lighter(1 + 0.1f * i), 16);
            for (int tier = 0; tier < 3; tier++)
                for (int i = 0; i < 9 - 2 * tier; i++) mesh.Put(new(0, 0.56f + 0.78f * tier, 0), () =>
                {
                    mesh.Ball(new(0, 0, 1.36f - 0.36f * tier), 0.17f, ((Colour[])[Scarlet, Yolk, Sky])[(i + tier) % 3], 1, 10);
                    mesh.Ball(new(0, 0.36f, 1.06f - 0.28f * tier), 0.1f, Flame, 1, 8);
                }, yaw: 360f / (9 - 2 * tier) * i + 12 * tier);
            mesh.Star(new(0, 3.56f, 0), 0.56f, Flame);
            Present(mesh, new(-1.2f, 0.1f, 0.86f), new(0.8f, 0.6f, 0.7f), Scarlet, Yolk);
            Present(mesh, new(1.14f, 0.1f, 0.96f), new(0.74f, 0.8f, 0.66f), Sky, Icing);
            mesh.Put(new(0.02f, 0.14f, 1.5f), () => Furniture.Mouse(mesh), yaw: 10, size: new(1.9f));
        }) { Yaw = 6, Above = 8 },
    ];

    public static readonly MergeItem[] Snows =
    [
        new("Snowball", mesh =>
        {
            var round = Enumerable.Range(0, 17).Select(i => MathF.PI * (i / 16f - 0.5f)).Select(t => (0.64f * MathF.Cos(t), 0.64f * MathF.Sin(t))).ToArray();
            mesh.Lathe(new(0, 0.62f, 0), round, Snow, 28);
            foreach (var (x, y) in ((float, float)[])[(-0.62f, 0.12f), (0.7f, 0.14f)]) mesh.Ball(new(x, y, 0.3f), 0.2f, Snow, 0.9f, 12);
            for (int i = 0; i < 3; i++) mesh.Put(new(0.1f + 0.17f * i, 0.86f - 0.15f * i, 0.58f - 0.05f * i),
                () => mesh.Ball(Vector3.Zero, 0.09f, 0xA9D3EE, 1, 8), size: new(1, 1, 0.4f));
        }) { Yaw = 0, Above = 6 },
        new("SnowLantern", mesh =>
        {
            for (int row = 0; row < 4; row++)
                for (int i = 0; i < 7 - 2 * row; i++)
                    mesh.Put(new(0, 0.24f + 0.4f * row, 0), () => mesh.Ball(new(0, 0, 0.76f - 0.24f * row), 0.3f, Snow, 0.95f, 9),
                        yaw: 360f / (7 - 2 * row) * i + 26 * row);
            mesh.Put(new(0, 0.34f, 0.94f), () => mesh.Ball(Vector3.Zero, 0.24f, Window, 1.2f, 10), size: new(1, 1, 0.5f));
            mesh.Put(new(0.02f, 0.2f, 1.04f), () => Candle(mesh, Vector3.Zero, 0.1f, 0.12f, Scarlet));
        }) { Yaw = 0, Above = 12 },
        new("SnowSister", mesh => Garden.SnowSister(mesh)) { Yaw = 14, Above = 8 },
    ];

    public static readonly MergeItem[] Nuts =
    [
        new("Hazelnut", mesh => mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0.02f), (0.3f, 0), (0.48f, 0.08f), (0.58f, 0.2f), (0.66f, 0.38f), (0.69f, 0.56f)], 0xEBC993, 30);
            mesh.Lathe(new(0, 0.52f, 0), [(0.69f, 0), (0.7f, 0.12f), (0.67f, 0.28f), (0.59f, 0.46f), (0.47f, 0.61f), (0.32f, 0.73f), (0.15f, 0.83f),
                (0, 0.96f)], 0xB8743C, 30);
            mesh.Put(new(-0.28f, 0.9f, 0.5f), () => mesh.Ball(Vector3.Zero, 0.12f, 0xDDA266, 1.7f, 8), roll: 30, size: new(1, 1, 0.2f));
            Leaf(mesh, new(0.5f, 0.06f, 0.3f), 0.7f, -20, 34);
        }, roll: -10)) { Yaw = 0, Above = 4 },
        new("PlateOfNuts", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.5f, 0), (1.04f, 0.2f), (0.94f, 0.24f), (0.5f, 0.1f), (0, 0.1f)], Scarlet, 20);
            mesh.Hoop(new(0, 0.22f, 0), 1, 0.05f, Yolk, 22);
            foreach (var (x, y, z, r, colour) in ((float, float, float, float, Colour)[])[(-0.46f, 0.46f, 0.1f, 0.36f, 0xF5922E),
                (0.42f, 0.46f, -0.1f, 0.38f, 0xF5A23E), (0, 0.9f, -0.06f, 0.36f, 0xF5922E),
                (0.1f, 0.34f, 0.56f, 0.24f, 0xC98B52), (0.62f, 0.32f, 0.42f, 0.22f, 0xB87A44), (-0.44f, 0.3f, 0.62f, 0.2f, 0xB87A44)]) mesh.Ball(new(x, y,
                    z), r, colour, 1, 12);
            Leaf(mesh, new(0, 1.22f, -0.06f), 0.5f, -20, 20, Fir);
        }) { Above = 26 },
        new("Nutcracker", mesh =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * 0.2f, 0, 0), new(0.3f, 0.7f, 0.32f), Palette.Navy, 0.06f);
                mesh.Box(new(side * 0.2f, 0, 0.08f), new(0.34f, 0.18f, 0.5f), Palette.Ink, 0.06f);
                mesh.Box(new(side * 0.56f, 0.74f, 0), new(0.22f, 0.72f, 0.26f), Scarlet, 0.07f);
                mesh.Ball(new(side * 0.56f, 0.72f, 0), 0.14f, Ivory, 1, 8);
                mesh.Ball(new(side * 0.54f, 1.42f, 0), 0.2f, Yolk, 0.6f, 9);
                mesh.Ball(new(side * 0.16f, 1.94f, 0.36f), 0.075f, Palette.Ink, 1.2f, 8);
                mesh.Ball(new(side * 0.28f, 1.78f, 0.33f), 0.09f, 0xF59A9A, 0.8f, 8);
            }
            mesh.Box(new(0, 0.68f, 0), new(0.86f, 0.8f, 0.5f), Scarlet, 0.08f);
            mesh.Box(new(0, 0.7f, 0.02f), new(0.9f, 0.14f, 0.54f), Ivory, 0.03f);
            for (int i = 0; i < 3; i++) mesh.Ball(new(0, 0.96f + 0.18f * i, 0.27f), 0.07f, Yolk, 1, 7);
            mesh.Box(new(0, 1.46f, 0), new(0.74f, 0.74f, 0.66f), Palette.Skin, 0.12f);
            mesh.Box(new(0, 1.5f, 0.32f), new(0.44f, 0.2f, 0.06f), Icing, 0.02f); // what it cracks with
            mesh.Box(new(0, 1.7f, 0.33f), new(0.56f, 0.1f, 0.1f), Icing, 0.04f);
            mesh.Lathe(new(0, 2.16f, 0), [(0.44f, 0), (0.42f, 0.06f), (0.44f, 0.66f), (0, 0.7f)], Palette.Navy, 16);
            mesh.Hoop(new(0, 2.22f, 0), 0.42f, 0.07f, Yolk, 16);
            mesh.Put(new(0, 2.5f, 0.44f), () => mesh.Star(Vector3.Zero, 0.2f, Yolk));
        }) { Yaw = 14, Above = 6 },
    ];

    private static void Present(MeshBuilder mesh, Vector3 foot, Vector3 size, Colour paper, Colour ribbon, float bow = 1) => mesh.Put(foot, () =>
    {
        mesh.Box(Vector3.Zero, size with { Y = 0.78f * size.Y }, paper, 0.04f);
        mesh.Box(new(0, 0.76f * size.Y, 0), new(1.06f * size.X, 0.26f * size.Y, 1.06f * size.Z), paper.Lighter(1.08f), 0.05f);
        mesh.Box(new(0, -0.01f, 0), new(0.2f * size.X, 1.04f * size.Y, 1.09f * size.Z), ribbon, 0.02f);
        mesh.Box(new(0, -0.01f, 0), new(1.09f * size.X, 1.04f * size.Y, 0.2f * size.Z), ribbon, 0.02f);
        if (bow > 0) Bow(mesh, new(0, 1.12f * size.Y, 0), 0.9f * size.X * bow, ribbon, 20);
    });

    // Baked in the habit of the house.
    private static void GingerSister(MeshBuilder mesh)
    {
        mesh.Put(new(0, 0.46f, 0), () => mesh.Ball(Vector3.Zero, 0.5f, Dough, 1.1f, 14), size: new(1, 1, 0.34f));
        mesh.Put(new(0, 1.28f, 0), () => mesh.Ball(Vector3.Zero, 0.54f, Dough, 1, 16), size: new(1, 1, 0.34f));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.54f, 0.64f, 0), () => mesh.Ball(Vector3.Zero, 0.2f, Dough, 1.8f, 10), roll: side * 62, size: new(1, 1, 0.7f));
            mesh.Put(new(side * 0.26f, -0.06f, 0), () => mesh.Ball(Vector3.Zero, 0.22f, Dough, 1.4f, 10), roll: side * 12, size: new(1, 1, 0.7f));
            mesh.Ball(new(side * 0.17f, 1.24f, 0.2f), 0.065f, Palette.Ink, 1.3f, 8);
            mesh.Ball(new(side * 0.29f, 1.1f, 0.17f), 0.075f, 0xF0807A, 0.8f, 8);
            for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.66f + 0.02f * i), 0.5f + 0.1f * i, 0.14f), 0.06f, Icing, 1, 6);
        }
        for (int i = 0; i < 15; i++) // a veil of icing
        {
            float angle = (i / 14f - 0.5f) * 4.1f;
            mesh.Ball(new(0.42f * MathF.Sin(angle), 1.28f + 0.42f * MathF.Cos(angle), 0.15f), 0.095f, Icing, 1, 7);
        }
        mesh.Box(new(0, 0.42f, 0.16f), new(0.09f, 0.44f, 0.06f), Icing, 0.02f);
        mesh.Box(new(0, 0.62f, 0.16f), new(0.3f, 0.09f, 0.06f), Icing, 0.02f);
    }

    private static void Angel(MeshBuilder mesh, Colour robe)
    {
        foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.24f, 0.42f, -0.08f), () => mesh.Ball(Vector3.Zero, 0.2f, Yolk, 1.3f, 9), roll: side * -30,
            size: new(1, 1, 0.4f));
        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.13f, 0.52f), (0, 0.54f)], robe, 12);
        mesh.Ball(new(0, 0.64f, 0), 0.2f, Palette.Skin, 1, 12);
        mesh.Lathe(new(0, 0.72f, -0.02f), [(0.2f, 0), (0.13f, 0.12f), (0, 0.16f)], 0xB5713C, 12);
    }
}
