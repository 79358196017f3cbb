namespace Game;

// The festival after the harvest: thirty-two ears make a mug of beer, and a seed becomes a coach.
public static partial class MergeItems
{
    public static readonly MergeItem[] Beer =
    [
        new("Ear", mesh => mesh.Put(Vector3.Zero, () =>
        {
            Ear(mesh, 1);
            Leaf(mesh, new(0, -0.6f, 0), 0.9f, 0, 34, 0x9CB84A);
        }, roll: -24)) { Yaw = 0, Above = 0 },
        new("Sheaf", mesh =>
        {
            for (int i = 0; i < 5; i++) mesh.Put(new(0, 0, 0.16f - 0.08f * Math.Abs(i - 2)), () => mesh.Put(new(0, 0.62f, 0), () => Ear(mesh, 0.84f)),
                roll: 21 * i - 42);
            mesh.Put(new(0, -0.5f, 0), () => mesh.Lathe(Vector3.Zero, [(0, 0), (0.6f, 0), (0.24f, 0.5f), (0.34f, 0.8f)], Grain.Lighter(0.92f), 12),
                size: new(1, 1, 0.6f));
            mesh.Put(new(0, -0.02f, 0), () => mesh.Lathe(Vector3.Zero, [(0.26f, -0.1f), (0.3f, 0.02f), (0.28f, 0.14f)], Scarlet, 12), size: new(1, 1, 0.7f));
            Bow(mesh, new(0, 0.02f, 0.26f), 1.1f, Scarlet);
        }) { Yaw = 0, Above = 4 },
        new("SackOfGrain", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.52f, 0), (0.64f, 0.16f), (0.6f, 0.6f), (0.46f, 0.92f), (0.5f, 0.98f), (0.56f, 1.1f), (0.48f, 1.12f)], Sack,
                16);
            mesh.Hoop(new(0, 1.08f, 0), 0.53f, 0.07f, Sack.Lighter(1.1f));
            mesh.Lathe(new(0, 1.02f, 0), [(0.5f, 0), (0.3f, 0.2f), (0, 0.27f)], Grain, 14);
            mesh.Put(new(0, 0.36f, 0.66f), () => Ear(mesh, 0.32f), pitch: -6);
            mesh.Put(new(-0.14f, 0.96f, 0.02f), () => Furniture.Mouse(mesh), yaw: -12, size: new(1.3f)); // it has moved in
            mesh.Put(new(0.5f, 0, 0.46f), () => mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.16f, 0.12f), (0, 0.16f)], Grain, 10));
        }),
        new("Kettle", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.66f, 0.24f), (0.5f, 0.26f)], 0x8A7468, 10, smooth: false); // its hearth
            for (int i = -1; i <= 1; i++) mesh.Lathe(new(0.3f * i, 0.02f, 0.6f), [(0.14f, 0), (0.15f, 0.12f), (0, 0.38f - 0.1f * Math.Abs(i))],
                new Colour(0xFF, 0xA8, 0x2E).Shining, 8);
            mesh.Lathe(new(0, 0.24f, 0), [(0.42f, 0), (0.76f, 0.16f), (0.88f, 0.42f), (0.84f, 0.66f), (0.74f, 0.78f)], Copper, 22);
            mesh.Lathe(new(0, 0.98f, 0), [(0.8f, 0), (0.84f, 0.06f), (0.8f, 0.14f), (0.6f, 0.16f)], Yolk, 22);
            for (int i = 0; i < 8; i++) mesh.Put(new(0, 1.1f, 0), () => mesh.Ball(new(0, 0.04f * (i % 2), 0.46f), 0.26f, Icing, 0.8f, 10),
                yaw: 45 * i); // it boils
            mesh.Ball(new(0, 1.2f, 0), 0.42f, Icing, 0.7f, 12);
            mesh.Put(new(0.34f, 1.06f, 0), () =>
            {
                mesh.Box(Vector3.Zero, new(0.13f, 1, 0.13f), Palette.LightWood, 0.04f);
                mesh.Ball(new(0, 1, 0), 0.13f, Palette.LightWood, 1, 8);
            }, roll: -24);
            foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.92f, 0.76f, 0),
                () => mesh.Put(Vector3.Zero, () => mesh.Hoop(Vector3.Zero, 0.17f, 0.06f, Yolk, 12), pitch: 90));
        }) { Yaw = 10, Above = 16 },
        new("Cask", mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(0, 0, side * 0.5f), new(1.3f, 0.24f, 0.2f), Palette.Wood, 0.05f);
            mesh.Put(new(0, 0.86f, -0.78f), () => mesh.Cask(Vector3.Zero, 0.74f, 1.56f, 0xD08A4A, 0xFFC93C), pitch: 90);
            mesh.Put(new(0, 0.42f, 0.78f), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0.08f, 0.26f), (0, 0.27f)], Yolk, 10), pitch: 90);
            mesh.Box(new(0, 0.4f, 0.96f), new(0.08f, 0.28f, 0.08f), Yolk, 0.02f);
            mesh.Box(new(0, 0.64f, 0.96f), new(0.26f, 0.08f, 0.09f), Scarlet, 0.02f);
            for (int i = 0; i < 9; i++) // hops
            {
                float angle = (i / 8f - 0.5f) * 3;
                var at = new Vector3(0.66f * MathF.Sin(angle), 0.86f + 0.66f * MathF.Cos(angle), 0.74f);
                mesh.Ball(at, 0.17f, i % 2 == 0 ? 0x9CCB4C : Leafy, 1.1f, 8);
            }
        }) { Yaw = 28 },
        new("Mug", mesh =>
        {
            mesh.Put(new(0.84f, 0.78f, 0), () => mesh.Put(Vector3.Zero, () => mesh.Hoop(Vector3.Zero, 0.38f, 0.12f, 0xFFE7A0), pitch: 90),
                size: new(1, 1.1f, 1));
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.76f, 0), (0.8f, 0.1f), (0.7f, 0.2f), (0.74f, 1.3f), (0.6f, 1.34f)], 0xF7A91E, 16);
            for (int i = 0; i < 10; i++) mesh.Put(Vector3.Zero, () => mesh.Box(new(0, 0.28f, 0.7f), new(0.2f, 0.84f, 0.08f), 0xFFD262, 0.04f),
                yaw: 36 * i + 18);
            for (int i = 0; i < 9; i++) mesh.Put(new(0, 1.38f, 0), () => mesh.Ball(new(0, 0.06f * (i % 2), 0.56f), 0.33f, Icing, 0.9f, 10), yaw: 40 * i);
            mesh.Ball(new(0, 1.66f, 0), 0.52f, Icing, 0.74f, 14);
            mesh.Ball(new(-0.34f, 1.1f, 0.62f), 0.17f, Icing, 1.8f, 9); // it runs over
            for (int i = 0; i < 5; i++) mesh.Put(new(0, 1.94f, 0.02f), () => // crowned with hops
            {
                mesh.Ball(new(0, 0, 0.34f), 0.17f, i % 2 == 0 ? 0x9CCB4C : Leafy, 1.1f, 9);
            }, yaw: 72 * i);
            mesh.Ball(new(0, 2.1f, 0), 0.2f, Scarlet, 1, 9);
            Leaf(mesh, new(0.1f, 2, 0.3f), 0.62f, -20, 10);
            Leaf(mesh, new(-0.1f, 2, 0.3f), 0.62f, 200, 10);
        }) { Yaw = 14 },
    ];

    public static readonly MergeItem[] Pumpkin =
    [
        new("Seeds", mesh =>
        {
            foreach (var (x, y, roll) in ((float, float, float)[])[(-0.34f, 0.1f, 28), (0.36f, 0.02f, -34), (0.02f, 0.56f, 4)])
                mesh.Put(new(x, y, 0), () =>
                {
                    mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0, -0.36f), (0.2f, -0.24f), (0.27f, 0), (0.17f, 0.26f), (0, 0.44f)], 0xFBE7B4,
                        12), size: new(1, 1, 0.4f));
                    mesh.Put(new(0, -0.04f, 0.1f), () => mesh.Ball(Vector3.Zero, 0.1f, 0xE8C880, 1.9f, 8), size: new(1, 1, 0.3f));
                }, roll: roll);
        }) { Yaw = 0, Above = 0 },
        new("Sprout", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.74f, 0), (0.62f, 0.2f), (0.3f, 0.34f), (0, 0.38f)], 0x9A6238, 14);
            for (int i = 0; i < 7; i++) mesh.Ball(new(0.56f * MathF.Sin(i * 0.9f), 0.18f, 0.56f * MathF.Cos(i * 0.9f)), 0.1f, 0x7E4D2C, 0.8f, 7);
            mesh.Lathe(new(0, 0.3f, 0), [(0.09f, 0), (0.07f, 0.6f)], 0x7CBF4E, 9);
            Leaf(mesh, new(0, 0.86f, 0), 0.86f, 0, 30, 0x7CCB4E);
            Leaf(mesh, new(0, 0.86f, 0), 0.78f, 180, 24, 0x66B445);
            mesh.Put(new(0.02f, 0.96f, 0.06f), () => mesh.Ball(Vector3.Zero, 0.14f, 0xFBE7B4, 1.3f, 8), roll: 30);
        }) { Yaw = 8 },
        new("Blossom", mesh =>
        {
            for (int i = 0; i < 4; i++) Leaf(mesh, new(0, -0.1f, -0.1f), 1, 0, 45 + 90 * i, 0x5FA84A);
            for (int i = 0; i < 5; i++) mesh.Put(Vector3.Zero, () =>
                mesh.Put(new(0, 0.46f, 0.06f),
                    () => mesh.Lathe(Vector3.Zero, [(0.1f, -0.4f), (0.3f, -0.1f), (0.24f, 0.2f), (0, 0.42f)], i % 2 == 0 ? 0xFFB52E : 0xFFA31E, 8), pitch: 12,
                    size: new(1, 1, 0.45f)), roll: 72 * i);
            mesh.Ball(new(0, 0, 0.14f), 0.22f, 0xFFE27A, 0.9f, 12);
            mesh.Put(new(0.42f, 0.42f, 0.42f), () =>
            {
                for (int i = 0; i < 4; i++) mesh.Ball(new(0.11f * i - 0.16f, 0, 0), 0.16f - 0.03f * Math.Abs(i - 1), i % 2 == 0 ? Palette.Ink : Yolk, 1,
                    8); // a bee
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.06f, 0.2f, 0), () => mesh.Ball(Vector3.Zero, 0.14f, 0xE4F4FA, 0.8f, 8),
                    size: new(0.7f, 1, 0.5f), roll: side * -20);
            }, roll: 18);
        }) { Yaw = 0, Above = 6 },
        new("LittlePumpkin", mesh =>
        {
            Gourd(mesh, Vector3.Zero, 0.62f, 0.72f, 0xF5A33E);
            Leaf(mesh, new(0.04f, 0.86f, 0.02f), 0.7f, -24, 14);
            for (int i = 0; i < 12; i++) mesh.Ball(new(-0.12f - 0.045f * i, 0.92f + 0.1f * MathF.Sin(i * 1.2f), 0.1f * MathF.Cos(i * 1.2f)), 0.045f,
                0x7CBF4E, 1, 6);
        }),
        new("GreatPumpkin", mesh =>
        {
            mesh.Box(new(0, 0, 0), new(2, 0.16f, 1.5f), Palette.LightWood, 0.04f);
            foreach (int x in (int[])[-1, 1]) mesh.Put(new(x * 0.66f, 0.06f, 0.8f),
                () => mesh.Lathe(Vector3.Zero, [(0, -0.08f), (0.26f, -0.08f), (0.26f, 0.08f), (0, 0.08f)], Scarlet, 14), pitch: 90);
            Gourd(mesh, new(0, 0.14f, 0), 0.92f, 0.8f);
            Leaf(mesh, new(0.1f, 1.5f, 0.1f), 0.8f, -30, 10);
            mesh.Put(new(0, 0.82f, 1.06f), () => // first prize
            {
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.1f, -0.2f, -0.02f),
                    () => mesh.Box(new(0, -0.34f, 0), new(0.16f, 0.36f, 0.04f), 0x3B8FD0, 0.01f), roll: side * 14);
                for (int i = 0; i < 10; i++) mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0.24f, 0), 0.1f, 0x4CA8F0, 1, 7), roll: 36 * i);
                mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.23f, Yolk, 1, 12), size: new(1, 1, 0.5f));
            }, pitch: -8);
        }) { Yaw = 12 },
        new("Lantern", mesh =>
        {
            mesh.Put(new(0, 1.04f, -0.42f),
                () => mesh.Lathe(Vector3.Zero,
                [(1.3f, -1.04f), (1.28f, -0.4f), (1.24f, 0.02f), (1.13f, 0.4f), (0.94f, 0.72f), (0.68f, 0.96f), (0.36f, 1.11f), (0, 1.16f)], Palette.Navy,
                24), size: new(1, 1, 0.8f)); // it has taken its vows
            Gourd(mesh, Vector3.Zero, 1, 0.86f, 0xF2802A);
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * 0.37f, 0.98f, 0.9f), () => mesh.Ball(Vector3.Zero, 0.17f, Window, 1.3f, 10), yaw: side * 22, size: new(1, 1, 0.6f));
            for (int i = -3; i <= 3; i++) mesh.Put(new(0, 0.5f + 0.025f * i * i, 0),
                () => mesh.Box(new(0, -0.1f, 0.97f), new(0.2f, 0.2f - 0.012f * i * i, 0.12f), Window, 0.03f), yaw: 11.5f * i);
            for (int i = 0; i <= 16; i++)
            {
                float angle = (i / 16f - 0.5f) * 3.9f;
                mesh.Ball(new(1.08f * MathF.Sin(angle), 0.94f + 0.92f * MathF.Cos(angle), 0.1f), 0.17f, Ivory, 1, 9);
            }
        }) { Yaw = 4, Above = 4 },
        new("PumpkinCoach", mesh =>
        {
            foreach (int x in (int[])[-1, 1])
                foreach (int z in (int[])[-1, 1]) mesh.Put(new(x * 0.86f, 0.44f, z * 0.66f), () =>
                {
                    mesh.Lathe(Vector3.Zero, [(0, -0.08f), (0.46f, -0.08f), (0.46f, 0.08f), (0, 0.08f)], Yolk, 18);
                    mesh.Lathe(Vector3.Zero, [(0, -0.1f), (0.32f, -0.1f), (0.32f, 0.1f), (0, 0.1f)], Ivory, 16);
                    mesh.Lathe(Vector3.Zero, [(0, -0.14f), (0.13f, -0.14f), (0.13f, 0.14f), (0, 0.14f)], Scarlet, 10);
                }, pitch: 90);
            mesh.Box(new(0.1f, 0.46f, 0), new(2.5f, 0.14f, 0.9f), Yolk, 0.04f);
            Gourd(mesh, new(0, 0.54f, 0), 1.04f, 0.84f);
            mesh.Put(new(0, 0.68f, 1.02f), () =>
            {
                mesh.Box(new(0, -0.06f, -0.08f), new(0.84f, 1.16f, 0.16f), Yolk, 0.1f);
                mesh.Box(new(0, 0.02f, 0), new(0.62f, 0.98f, 0.14f), Scarlet, 0.08f);
                mesh.Box(new(0, 0.46f, 0.04f), new(0.42f, 0.42f, 0.12f), Window, 0.06f);
            });
            mesh.Lathe(new(0, 2.2f, 0), [(0.4f, 0), (0.5f, 0.26f), (0.3f, 0.26f)], Yolk, 14); // a crown
            for (int i = 0; i < 5; i++) mesh.Put(new(0, 2.44f, 0), () => mesh.Ball(new(0, 0.08f, 0.42f), 0.17f, i % 2 == 0 ? Yolk : Scarlet, 1.2f, 9),
                yaw: 72 * i);
            mesh.Box(new(-1.24f, 0.56f, 0), new(0.5f, 0.36f, 0.7f), Scarlet, 0.08f);
            mesh.Put(new(-1.24f, 0.9f, 0.05f), () => Furniture.Mouse(mesh), yaw: -30, size: new(2));
        }) { Yaw = -14, Above = 10 },
    ];

    public static readonly MergeItem[] Apples =
    [
        new("Apple", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0.08f), (0.22f, 0), (0.42f, 0.1f), (0.56f, 0.28f), (0.64f, 0.5f), (0.66f, 0.68f), (0.6f, 0.86f), (0.48f, 0.99f),
                (0.34f, 1.05f), (0.2f, 1.03f), (0, 0.9f)],
                Scarlet, 30);
            mesh.Put(new(0, 0.9f, 0), () => mesh.Box(Vector3.Zero, new(0.09f, 0.36f, 0.09f), Palette.Wood, 0.02f), roll: -12);
            Leaf(mesh, new(0.06f, 1.14f, 0), 0.6f, -10, 20);
            mesh.Put(new(-0.3f, 0.72f, 0.48f), () => mesh.Ball(Vector3.Zero, 0.13f, 0xFF9A86, 1.5f, 8), roll: 24, size: new(1, 1, 0.4f));
        }),
        new("BasketOfApples", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.58f, 0), (0.8f, 0.58f), (0.7f, 0.58f)], 0xC98B52, 18);
            foreach (float y in (float[])[0.14f, 0.34f, 0.56f]) mesh.Hoop(new(0, y, 0), 0.6f + 0.36f * y, 0.055f, y > 0.5f ? 0xE0A968 : 0xA96F3C, 20);
            for (int i = 0; i < 7; i++) mesh.Put(new(0, 0.7f, 0),
                () => mesh.Ball(new(0, 0, i == 0 ? 0 : 0.48f), 0.27f, i % 3 == 1 ? 0x9CCB4C : Scarlet, 0.95f, 10), yaw: 60 * i);
            mesh.Ball(new(0, 0.98f, 0), 0.28f, Scarlet, 0.95f, 10);
            mesh.Put(new(0, 0.56f, 0), () => mesh.Put(Vector3.Zero, () => mesh.Hoop(Vector3.Zero, 0.76f, 0.07f, 0xA96F3C, 22), pitch: 90),
                size: new(1, 1.2f, 1));
            Bow(mesh, new(0.62f, 1, 0.1f), 0.7f, 0x4CA8F0);
        }),
        new("ApplePie", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.72f, 0), (1, 0.34f), (0.9f, 0.34f)], 0xEEF4F8, 20);
            mesh.Lathe(new(0, 0.26f, 0), [(0.92f, 0), (0.6f, 0.24f), (0, 0.34f)], 0xE8663A, 20);
            for (int i = -2; i <= 2; i++)
                foreach (int turn in (int[])[0, 1]) mesh.Put(new(0, 0.44f + 0.02f * turn, 0), () =>
                    mesh.Put(new(0.32f * i, 0.1f - 0.03f * i * i, 0), () => mesh.Box(new(0, 0, 0), new(0.15f, 0.1f, 1.7f - 0.16f * i * i), 0xF0BC68, 0.04f)),
                        yaw: 45 + 90 * turn);
            for (int i = 0; i < 18; i++) mesh.Put(new(0, 0.4f, 0), () => mesh.Ball(new(0, 0, 0.93f), 0.15f, i % 2 == 0 ? 0xF0BC68 : 0xDFA34E, 0.8f, 8),
                yaw: 20 * i);
            foreach (int side in (int[])[-1, 1]) Leaf(mesh, new(0, 0.72f, 0), 0.5f, side > 0 ? -30 : 210, 8);
            mesh.Ball(new(0, 0.78f, 0), 0.18f, Scarlet, 1, 9);
        }) { Above = 34 },
    ];

    public static readonly MergeItem[] Mushrooms =
    [
        new("Mushroom", mesh => Toadstool(mesh, Vector3.Zero, 1)),
        new("ThreeMushrooms", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1, 0), (0.84f, 0.14f), (0, 0.2f)], 0x7FB056, 16);
            Toadstool(mesh, new(0.08f, 0.12f, -0.14f), 1);
            Toadstool(mesh, new(-0.6f, 0.12f, 0.3f), 0.56f);
            Toadstool(mesh, new(0.62f, 0.12f, 0.34f), 0.64f);
        }),
        new("MushroomHouse", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(1.3f, 0), (1.1f, 0.12f), (0, 0.16f)], 0x7FB056, 18);
            Toadstool(mesh, new(0, 0.1f, 0), 1.7f);
            mesh.Put(new(0.06f, 0.14f, 0.62f), () =>
            {
                mesh.Box(Vector3.Zero, new(0.42f, 0.62f, 0.14f), 0x8C4B32, 0.1f);
                mesh.Ball(new(0.12f, 0.3f, 0.09f), 0.04f, Yolk, 1, 6);
            }, yaw: 4);
            mesh.Put(new(0.78f, 1.46f, 0.56f), () => mesh.Ball(Vector3.Zero, 0.2f, Window, 1, 10), yaw: 40);
            mesh.Put(new(-0.56f, 1.8f, 0.1f), () =>
            {
                mesh.Box(Vector3.Zero, new(0.26f, 0.62f, 0.26f), 0xA8583F, 0.03f);
                mesh.Box(new(0, 0.58f, 0), new(0.36f, 0.1f, 0.36f), Ivory, 0.03f);
            });
            mesh.Put(new(-0.86f, 0.12f, 0.8f), () => Furniture.Mouse(mesh), yaw: 20, size: new(1.5f));
        }),
    ];

    private static void Toadstool(MeshBuilder mesh, Vector3 foot, float size) => mesh.Put(foot, () =>
    {
        mesh.Lathe(Vector3.Zero, [(0, 0), (0.3f, 0), (0.34f, 0.1f), (0.24f, 0.44f), (0.22f, 0.7f)], Ivory, 14);
        mesh.Lathe(new(0, 0.6f, 0), [(0.2f, 0.02f), (0.64f, -0.02f), (0.7f, 0.08f), (0.6f, 0.34f), (0.34f, 0.56f), (0, 0.64f)], Scarlet, 18);
        for (int i = 0; i < 6; i++) mesh.Put(new(0, 0.84f, 0),
            () => mesh.Put(new(0, 0, 0.6f), () => mesh.Ball(Vector3.Zero, 0.11f, Icing, 1, 8), size: new(1, 1, 0.5f)), yaw: 60 * i);
        for (int i = 0; i < 3; i++) mesh.Put(new(0, 1.12f, 0), () => mesh.Ball(new(0, 0, 0.32f), 0.09f, Icing, 0.6f, 8), yaw: 120 * i + 30);
    }, size: new(size));
}
