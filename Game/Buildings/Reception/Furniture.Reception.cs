namespace Game;

// What one sees in the reception and before it, richer from step to step.
public static partial class Furniture
{
    private const int Steps = 5;

    public static readonly Shape[]
        ReceptionDesks = [.. Enumerable.Range(0, Steps).Select(Desk)],
        AngelFountains = [.. Enumerable.Range(0, Steps).Select(Fountain)];

    public static readonly Shape
        StaffDoor = new(mesh =>
        {
            mesh.Box(new(0, 0, 0), new(1.3f, 2, 0.12f), Palette.Teal, 0.04f);
            mesh.Box(new(0, 0, -0.05f), new(1.04f, 1.84f, 0.1f), Palette.Wood, 0.03f);
            foreach (float y in (float[])[0.2f, 1.05f]) mesh.Box(new(0, y, -0.09f), new(0.7f, 0.62f, 0.06f), Palette.LightWood, 0.03f);
            mesh.Ball(new(0.4f, 0.92f, -0.14f), 0.05f, Palette.Gold, 1, 8);
        }),
        Topiary = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.3f, 0.42f), (0.24f, 0.42f)], Palette.Marble, 12);
            mesh.Lathe(new(0, 0.3f, 0), [(0.3f, 0), (0.31f, 0.05f), (0.3f, 0.1f)], Palette.Gold, 12);
            mesh.Lathe(new(0, 0.4f, 0), [(0.05f, 0), (0.05f, 0.5f)], Palette.Wood, 6);
            mesh.Ball(new(0, 1.05f, 0), 0.36f, Palette.Green, 1, 10);
            mesh.Ball(new(0, 1.5f, 0), 0.24f, 0x5DA24F, 1, 10);
        }),
        Banner = new(mesh =>
        {
            mesh.Box(new(0, 2.3f, 0), new(0.9f, 0.07f, 0.07f), Palette.Gold, 0.02f);
            mesh.Box(new(0, 1.05f, 0), new(0.72f, 1.28f, 0.04f), Palette.Teal, 0.01f);
            mesh.Box(new(0, 1.05f, -0.01f), new(0.72f, 0.08f, 0.05f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 1.35f, -0.02f), new(0.1f, 0.7f, 0.05f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 1.72f, -0.02f), new(0.4f, 0.1f, 0.05f), Palette.Gold, 0.01f);
        }),
        CoveredDesk = new(mesh =>
        {
            mesh.Box(new(0, 0.05f, 0), new(1.18f, 0.84f, 0.76f), 0xCFC8C2, 0.1f);
            for (int i = 0; i < 7; i++) mesh.Box(new(i * 0.17f - 0.51f, 0, -0.39f), new(0.09f, 0.74f - i % 2 * 0.06f, 0.07f), 0xBFB7B2, 0.03f);
            for (int i = 0; i < 4; i++) mesh.Box(new(0.6f, 0, i * 0.18f - 0.27f), new(0.07f, 0.72f - i % 2 * 0.06f, 0.09f), 0xBFB7B2, 0.03f);
            mesh.Ball(new(0.25f, 0.88f, 0), 0.14f, 0xCFC8C2, 0.8f, 8); // a lamp below the cloth
        }),
        Painting = new(mesh =>
        {
            mesh.Box(new(0, 0.95f, 0), new(1.7f, 1.2f, 0.08f), Palette.Gold, 0.03f);
            mesh.Box(new(0, 1.05f, -0.03f), new(1.5f, 1, 0.06f), 0xA9DCEB, 0.01f);
            mesh.Box(new(0, 1.05f, -0.05f), new(1.5f, 0.36f, 0.05f), 0x8CBB62, 0.01f);
            mesh.Box(new(0.3f, 1.05f, -0.06f), new(0.9f, 0.5f, 0.05f), 0x6FA84E, 0.01f);
            mesh.Box(new(0.3f, 1.5f, -0.07f), new(0.08f, 0.46f, 0.05f), Palette.Cloth, 0.01f);
            mesh.Box(new(0.3f, 1.72f, -0.07f), new(0.3f, 0.08f, 0.05f), Palette.Cloth, 0.01f);
            mesh.Box(new(-0.42f, 1.64f, -0.06f), new(0.24f, 0.24f, 0.05f), Palette.Sun, 0.01f);
        }),
        CushionedBench = new(mesh =>
        {
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.8f, 0, 0), new(0.1f, 0.34f, 0.44f), Palette.Wood, 0.02f);
            mesh.Box(new(0, 0.3f, 0), new(1.9f, 0.08f, 0.5f), Palette.LightWood, 0.02f);
            mesh.Box(new(0, 0.37f, 0.02f), new(1.76f, 0.1f, 0.42f), Palette.Teal, 0.04f);
            mesh.Box(new(0, 0.42f, -0.23f), new(1.9f, 0.42f, 0.08f), Palette.LightWood, 0.03f);
        }),
        PottedPalm = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.3f, 0.4f), (0.22f, 0.4f)], Palette.Marble, 10);
            mesh.Lathe(new(0, 0.26f, 0), [(0.28f, 0), (0.3f, 0.05f), (0.28f, 0.1f)], Palette.Gold, 10);
            for (int i = 0; i < 9; i++)
                mesh.Put(new(0, 0.38f, 0), () =>
                    mesh.Lathe(Vector3.Zero, [(0.02f, 0), (0.1f, 0.4f), (0.08f, 0.62f), (0, 0.92f)], i % 2 == 0 ? 0x5DA24F : 0x7CBF63, 5),
                    yaw: 40 * i, pitch: 14.3f + i % 3 * 18.9f);
        }),
        WallClock = new(mesh =>
        {
            mesh.Box(new(0, 1.2f, 0), new(0.66f, 1.16f, 0.14f), Palette.Wood, 0.06f);
            mesh.Box(new(0, 1.68f, -0.05f), new(0.5f, 0.5f, 0.1f), Palette.Cloth, 0.1f);
            mesh.Box(new(0, 1.92f, -0.1f), new(0.05f, 0.18f, 0.04f), Palette.Ink, 0.01f);
            mesh.Box(new(0.06f, 1.9f, -0.1f), new(0.14f, 0.05f, 0.04f), Palette.Ink, 0.01f);
            mesh.Box(new(0, 1.28f, -0.05f), new(0.05f, 0.32f, 0.06f), Palette.Gold, 0.01f);
            mesh.Ball(new(0, 1.32f, -0.08f), 0.1f, Palette.Gold, 1, 8);
        }),
        RopeRail = new(mesh =>
        {
            for (int i = 0; i < 5; i++)
            {
                mesh.Lathe(new(0, 0, i * 1.15f), [(0.13f, 0), (0.035f, 0.06f), (0.035f, 0.72f), (0, 0.72f)], Palette.Gold, 8);
                mesh.Ball(new(0, 0.76f, i * 1.15f), 0.06f, Palette.Gold, 1, 8);
                for (int link = 0; i < 4 && link < 6; link++)
                    mesh.Box(new(0, 0.58f - 0.16f * MathF.Sin((link + 0.5f) / 6 * MathF.PI), (i + (link + 0.5f) / 6) * 1.15f), new(0.05f, 0.05f, 0.21f),
                        Palette.Red, 0.01f);
            }
        }),
        FlowerBox = new(mesh =>
        {
            mesh.Box(Vector3.Zero, new(2.2f, 0.2f, 0.3f), Palette.LightWood, 0.03f);
            for (int i = 0; i < 9; i++)
            {
                var at = new Vector3(i * 0.24f - 0.96f, 0.26f, i % 2 * 0.1f - 0.05f);
                mesh.Ball(at, 0.13f, Palette.Green, 0.8f, 6);
                mesh.Bud(at + new Vector3(0.02f, 0.12f, -0.03f), 0.08f, i % 3 == 0 ? Palette.Cloth : i % 3 == 1 ? 0xF08A9B : Palette.Gold);
            }
        });

    private static Shape Desk(int step) => new(mesh =>
    {
        bool isStone = step >= 3;
        mesh.Box(Vector3.Zero, new(1.06f, 0.1f, 0.62f), isStone ? Palette.Marble : Palette.Wood, 0.02f);
        mesh.Box(new(0, 0.08f, 0), new(0.98f, 0.7f, 0.54f), Palette.Teal, 0.03f);
        mesh.Box(new(0, 0.2f, -0.25f), new(0.7f, 0.44f, 0.06f), Palette.Teal.Lighter(1.25f), 0.02f);
        mesh.Box(new(0, 0.78f, 0), new(1.16f, 0.09f, 0.72f), isStone ? Palette.Marble : Palette.LightWood, 0.03f);
        mesh.Box(new(-0.08f, 0.87f, 0.06f), new(0.46f, 0.05f, 0.32f), Palette.Wood, 0.01f);
        foreach (int page in (int[])[-1, 1]) mesh.Box(new(-0.08f + page * 0.1f, 0.9f, 0.06f), new(0.19f, 0.045f, 0.28f), Palette.Cloth, 0.01f);
        mesh.Lathe(new(0.36f, 0.87f, 0.14f), [(0.07f, 0), (0.05f, 0.1f), (0, 0.1f)], Palette.Navy, 8);
        if (step >= 1) mesh.Box(new(0, 0.74f, 0), new(1.18f, 0.05f, 0.74f), Palette.Gold, 0.02f);
        if (step >= 2)
        {
            mesh.Lathe(new(0.4f, 0.87f, -0.16f), [(0.09f, 0), (0.03f, 0.05f), (0.03f, 0.2f), (0, 0.2f)], Palette.Gold, 8);
            mesh.Lathe(new(0.4f, 1.05f, -0.16f), [(0.13f, 0), (0.07f, 0.16f), (0, 0.16f)], Palette.LampGlass, 8);
        }
        if (step >= 4)
        {
            mesh.Box(new(0, 0.34f, -0.3f), new(0.08f, 0.32f, 0.04f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.5f, -0.3f), new(0.22f, 0.07f, 0.04f), Palette.Gold, 0.01f);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.52f, 0.9f, -0.3f), 0.06f, Palette.Gold, 1, 8);
        }
    });

    private static Shape Fountain(int step) => new(mesh =>
    {
        float width = 0.85f + 0.08f * step;
        mesh.Lathe(new(0, -0.05f, 0), [(width, 0), (width, 0.36f), (width - 0.14f, 0.4f), (width - 0.16f, 0.26f)], Palette.Marble, 16);
        mesh.Lathe(new(0, 0.18f, 0), [(width - 0.12f, 0), (0, 0.06f)], Palette.Water, 16);
        mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.12f, 0.5f), (0.36f, 0.72f), (0.3f, 0.76f), (0, 0.7f)], Palette.Marble, 12);
        if (step == 0)
        {
            mesh.Lathe(new(0, 0.7f, 0), [(0.06f, 0), (0.02f, 0.3f), (0, 0.34f)], Palette.Water, 8);
            return;
        }
        mesh.Lathe(new(0, 0.72f, 0), [(0.2f, 0), (0.14f, 0.36f), (0.06f, 0.5f), (0, 0.52f)], Palette.Marble, 10);
        mesh.Ball(new(0, 1.34f, 0), 0.14f, Palette.Marble, 1, 10);
        var wings = step >= 3 ? Palette.Gold : Palette.Cloth;
        foreach (int side in (int[])[-1, 1])
            for (int feather = 0; feather < 2 + step / 2; feather++)
                mesh.Box(new(side * (0.16f + 0.11f * feather), 0.98f + 0.07f * feather, 0.1f), new(0.12f, 0.46f - 0.05f * feather, 0.05f), wings, 0.02f);
        if (step >= 2) mesh.Lathe(new(0, 1.54f, 0), [(0.12f, 0), (0.15f, 0.03f), (0.12f, 0.05f)], Palette.Gold, 12);
        if (step < 4) return;
        for (int i = 0; i < 8; i++)
        {
            var at = new Vector3(MathF.Cos(i * MathF.Tau / 8), 0.02f, MathF.Sin(i * MathF.Tau / 8)) * (width + 0.16f);
            mesh.Ball(at + new Vector3(0, 0.1f, 0), 0.15f, Palette.Green, 0.8f, 6);
            mesh.Ball(at + new Vector3(0, 0.22f, 0), 0.08f, i % 2 == 0 ? 0xF08A9B : Palette.Gold, 1, 6);
        }
    });
}
