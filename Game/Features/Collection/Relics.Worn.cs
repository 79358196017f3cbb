namespace Game;

// What blows away, slips off or is left behind on a bench.
public static partial class Relics
{
    private static readonly Relic[] Worn =
    [
        new("Umbrella", mesh => mesh.Put(new(-0.1f, 0.5f, 0), () =>
        {
            for (int i = 0; i < 8; i++)
                mesh.Put(Vector3.Zero, () =>
                    mesh.Lathe(Vector3.Zero, [(0.5f, 0), (0.44f, 0.16f), (0.26f, 0.29f), (0, 0.35f)], i % 2 == 0 ? Scarlet : Ivory, 2, share: 0.125f),
                        yaw: 45 * i);
            mesh.Box(new(0, -0.46f, 0), new(0.055f, 0.92f, 0.055f), Palette.Wood, 0.012f);
            for (int i = 0; i < 7; i++) mesh.Ball(new(0.09f - 0.09f * MathF.Cos(i * 0.52f), -0.46f - 0.09f * MathF.Sin(i * 0.52f), 0), 0.045f, Yolk, 1, 7);
            mesh.Ball(new(0, 0.4f, 0), 0.04f, Yolk, 1.5f, 7);
        }, roll: -52, pitch: 24)),
        new("LeftBoot", mesh => mesh.Put(new(0, 0, -0.04f), () =>
        {
            mesh.Put(new(0, 0.02f, 0.1f), () => mesh.Ball(new(0, 0.1f, 0), 0.22f, Scarlet, 0.75f, 14), size: new(0.85f, 1, 1.6f));
            mesh.Lathe(new(0, 0.08f, -0.2f), [(0.18f, 0), (0.18f, 0.3f), (0.22f, 0.52f), (0.18f, 0.5f)], Scarlet, 14);
            mesh.Lathe(new(0, 0.52f, -0.2f), [(0.2f, 0), (0.25f, 0.03f), (0.24f, 0.1f), (0.15f, 0.1f), (0, 0.02f)], Ivory, 14);
            mesh.Put(Vector3.Zero, () => mesh.Box(new(0, 0, 0.06f), new(0.36f, 0.07f, 0.8f), 0x6E4423, 0.03f));
            mesh.Box(new(0, 0, -0.22f), new(0.3f, 0.12f, 0.22f), 0x6E4423, 0.02f);
            for (int i = 0; i < 3; i++) mesh.Put(new(0, 0.24f + 0.09f * i, 0.12f - 0.09f * i), () =>
                mesh.Box(Vector3.Zero, new(0.22f, 0.035f, 0.04f), Ivory, 0.01f), roll: i % 2 == 0 ? 12 : -12);
        })),
        new("Mitten", mesh => mesh.Put(new(0, 0.02f, 0), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.19f, 0), (0.22f, 0.04f), (0.22f, 0.18f), (0.18f, 0.22f)], Ivory, 14);
            mesh.Put(new(0, 0.52f, 0), () => mesh.Ball(Vector3.Zero, 0.27f, Sky, 1.3f, 14), size: new(1, 1, 0.72f));
            mesh.Put(new(0.27f, 0.42f, 0), () => mesh.Ball(Vector3.Zero, 0.11f, Sky, 1.7f, 10), roll: -38);
            mesh.Star(new(0, 0.54f, 0.18f), 0.15f, Ivory);
        }, roll: 8, pitch: -12)),
        new("Hat", mesh => mesh.Put(new(0, 0.06f, 0), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.46f, 0.02f), (0.49f, 0.07f), (0.44f, 0.07f), (0.29f, 0.06f), (0.27f, 0.4f), (0.32f, 0.66f), (0, 0.68f)],
                0x45395A, 22);
            mesh.Lathe(new(0, 0.08f, 0), [(0.292f, 0), (0.285f, 0.14f)], Scarlet, 22);
            mesh.Put(new(0.24f, 0.2f, 0.12f), () => mesh.Ball(new(0, 0.2f, 0), 0.09f, Yolk, 2.6f, 8), roll: -22, size: new(1, 1, 0.4f));
        }, roll: -9)),
        new("Monocle", mesh => mesh.Put(new(0, 0.52f, 0), () =>
        {
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Hoop(Vector3.Zero, 0.33f, 0.055f, Yolk, 24);
                mesh.Lathe(new(0, -0.02f, 0), [(0, 0), (0.32f, 0), (0.32f, 0.04f), (0, 0.05f)], Glass, 22);
                mesh.Put(new(-0.1f, 0.035f, -0.1f), () => mesh.Box(Vector3.Zero, new(0.07f, 0.012f, 0.3f), Colour.White, 0.004f), yaw: 40);
            }, pitch: 78);
            for (int i = 0; i < 12; i++)
                mesh.Ball(new(0.36f + 0.05f * MathF.Sin(i * 0.7f), -0.1f - 0.036f * i, 0.05f + 0.02f * i), 0.034f, Yolk.Lighter(i % 2 == 0 ? 1 : 0.88f), 1, 6);
        })),
        new("Ring", mesh =>
        {
            mesh.Put(new(0, 0.34f, 0), () => mesh.Hoop(Vector3.Zero, 0.27f, 0.065f, Yolk, 24), pitch: 80);
            mesh.Lathe(new(0, 0.62f, 0.03f), [(0.1f, 0), (0.13f, 0.04f)], Yolk, 10);
            mesh.Lathe(new(0, 0.63f, 0.03f), [(0.06f, 0), (0.2f, 0.16f), (0.13f, 0.26f), (0, 0.27f)], 0x4CC3EE, 8, smooth: false);
        }),
        new("Wig", mesh =>
        {
            Colour powder = 0xFBF3EE;
            mesh.Ball(new(0, 0.2f, 0), 0.34f, powder, 0.75f, 14);
            for (int i = 0; i < 10; i++)
                mesh.Put(new(0, 0.13f, 0), () => mesh.Ball(new(0, 0, 0.32f), 0.14f, powder.Lighter(i % 2 == 0 ? 0.94f : 1), 0.9f, 9), yaw: 36 * i);
            for (int i = 0; i < 6; i++)
                mesh.Put(new(0, 0.38f, 0), () => mesh.Ball(new(0, 0, 0.17f), 0.12f, powder.Lighter(i % 2 == 0 ? 1 : 0.95f), 0.9f, 9), yaw: 60 * i);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.14f, 0.5f, 0.06f), () => mesh.Ball(Vector3.Zero, 0.12f, Rose, 0.7f, 8), roll: side * 24, size: new(1.1f, 1, 0.6f));
                for (int i = -1; i <= 1; i++) mesh.Ball(new(side * 0.12f + 0.035f * i, 0.18f + 0.014f * i * i, 0.455f - 0.012f * i * i), 0.022f, Palette.Ink,
                    1, 5); // closed eyes
            }
            mesh.Ball(new(0, 0.5f, 0.08f), 0.055f, Scarlet, 1, 8);
        }),
        new("Glasses", mesh => mesh.Put(new(0, 0.3f, 0.1f), () =>
        {
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.24f, 0, 0), () =>
                {
                    mesh.Hoop(Vector3.Zero, 0.19f, 0.04f, 0x8C4B32, 20);
                    if (side < 0) mesh.Lathe(new(0, -0.01f, 0), [(0, 0), (0.18f, 0), (0.18f, 0.03f), (0, 0.03f)], Glass, 18);
                }, pitch: 78);
                mesh.Put(new(side * 0.45f, 0.02f, -0.02f), () => mesh.Box(new(0, 0, -0.2f), new(0.045f, 0.045f, 0.42f), 0x8C4B32, 0.01f), pitch: 14);
            }
            mesh.Box(new(0, 0.02f, 0), new(0.12f, 0.045f, 0.045f), 0x8C4B32, 0.01f);
            mesh.Put(new(0, 0, 0.03f), () => mesh.Box(new(0, -0.02f, 0), new(0.1f, 0.11f, 0.05f), Ivory, 0.02f), roll: 12); // a plaster
        })),
    ];
}
