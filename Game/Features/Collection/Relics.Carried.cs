namespace Game;

// What falls out of pockets.
public static partial class Relics
{
    private static readonly Relic[] Carried =
    [
        new("LoveLetter", mesh => mesh.Put(new(0, 0.34f, 0), () =>
        {
            mesh.Box(new(0, -0.3f, 0), new(0.9f, 0.6f, 0.07f), 0xFBE3E8, 0.02f);
            foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.22f, 0.1f, 0.04f), () =>
                mesh.Box(new(0, -0.02f, 0), new(0.52f, 0.035f, 0.02f), 0xE9A9B8, 0.005f), roll: side * 32);
            Heart(mesh, new(0, -0.01f, 0.07f), 0.3f, Scarlet);
        }, pitch: -22, roll: 6)),
        new("Spoon", mesh => mesh.Put(new(0.02f, 0.06f, 0), () =>
        {
            mesh.Put(new(0, 0.72f, 0), () => mesh.Ball(Vector3.Zero, 0.19f, Silver, 1.35f, 14), size: new(1, 1, 0.42f));
            mesh.Put(new(0, 0.73f, 0.055f), () => mesh.Ball(Vector3.Zero, 0.14f, Steel, 1.35f, 12), size: new(1, 1, 0.25f));
            mesh.Box(new(0, 0, 0), new(0.06f, 0.56f, 0.05f), Silver, 0.02f);
            mesh.Ball(new(0, 0.02f, 0), 0.075f, Silver, 1.2f, 8);
            mesh.Star(new(-0.06f, 0.8f, 0.11f), 0.07f, Colour.White);
        }, roll: -24, pitch: -14)),
        new("Watch", mesh => mesh.Put(new(0, 0.42f, 0), () =>
        {
            mesh.Put(Vector3.Zero, () =>
            {
                mesh.Lathe(new(0, -0.06f, 0), [(0, 0), (0.34f, 0), (0.38f, 0.06f), (0.34f, 0.13f), (0.3f, 0.11f)], Yolk, 24);
                mesh.Lathe(new(0, 0.05f, 0), [(0.31f, 0), (0, 0.01f)], Ivory, 22);
                for (int i = 0; i < 12; i++)
                    mesh.Put(new(0, 0.062f, 0), () => mesh.Box(new(0, 0, 0.25f), new(0.025f, 0.01f, 0.05f), Palette.Ink, 0.002f), yaw: 30 * i);
                mesh.Put(new(0, 0.068f, 0), () => mesh.Box(new(0, 0, -0.08f), new(0.045f, 0.014f, 0.2f), Palette.Ink, 0.003f), yaw: 6);
                mesh.Put(new(0, 0.07f, 0), () => mesh.Box(new(0, 0, -0.11f), new(0.035f, 0.014f, 0.26f), Scarlet, 0.003f), yaw: -30);
            }, pitch: 76);
            mesh.Ball(new(0, 0.4f, -0.03f), 0.07f, Yolk, 1, 8);
            mesh.Put(new(0, 0.49f, -0.03f), () => mesh.Hoop(Vector3.Zero, 0.08f, 0.025f, Yolk, 12), pitch: 80);
        })),
        new("Ace", mesh => mesh.Put(new(0, 0.04f, 0), () =>
        {
            mesh.Put(new(-0.1f, 0, -0.05f), () => mesh.Box(Vector3.Zero, new(0.54f, 0.8f, 0.035f), 0x3B6FB0, 0.015f), roll: 14);
            mesh.Put(new(0.08f, 0, 0), () =>
            {
                mesh.Box(Vector3.Zero, new(0.56f, 0.82f, 0.04f), Ivory, 0.015f);
                Heart(mesh, new(0, 0.42f, 0.035f), 0.36f, Scarlet);
                Heart(mesh, new(-0.19f, 0.72f, 0.03f), 0.11f, Scarlet);
                Heart(mesh, new(0.19f, 0.1f, 0.03f), 0.11f, Scarlet);
            }, roll: -9);
        }, pitch: -14)),
        new("Scent", mesh =>
        {
            mesh.Put(new(0, 0.28f, 0), () => mesh.Ball(Vector3.Zero, 0.3f, 0xC9A3EE, 0.92f, 16), size: new(1, 1, 0.72f));
            Heart(mesh, new(0, 0.28f, 0.2f), 0.24f, Ivory);
            mesh.Lathe(new(0, 0.52f, 0), [(0.11f, 0), (0.09f, 0.08f), (0.12f, 0.1f), (0.12f, 0.16f), (0, 0.17f)], Yolk, 12);
            mesh.Ball(new(0, 0.74f, 0), 0.085f, Yolk, 1, 9);
            for (int i = 0; i < 5; i++) mesh.Ball(new(0.13f + 0.055f * i, 0.66f - 0.016f * i * i, 0.02f), 0.03f, Rose, 1, 6);
            mesh.Put(new(0.42f, 0.38f, 0.02f), () => mesh.Ball(Vector3.Zero, 0.1f, Rose, 1.25f, 9));
        }),
        new("Bottle", mesh => mesh.Put(new(0, 0.2f, 0), () =>
        {
            mesh.Put(new(-0.42f, 0, 0), () =>
            {
                mesh.Lathe(Vector3.Zero,
                    [(0, 0), (0.18f, 0), (0.2f, 0.04f), (0.2f, 0.46f), (0.08f, 0.62f), (0.08f, 0.74f), (0.1f, 0.75f), (0.1f, 0.79f), (0, 0.79f)], 0x7FCFA6, 16);
                mesh.Lathe(new(0, 0.78f, 0), [(0.07f, 0), (0.085f, 0.12f), (0, 0.13f)], 0xC98B52, 10);
                mesh.Lathe(new(0, 0.1f, 0), [(0.205f, 0), (0.207f, 0.3f)], Ivory, 16);
                mesh.Put(new(0, 0.25f, 0), () => mesh.Star(new(0, 0, 0.2f), 0.1f, Scarlet), yaw: 30);
            }, roll: -74);
        }, yaw: 16)),
        new("Ink", mesh =>
        {
            mesh.Lathe(new(-0.08f, 0, 0), [(0, 0), (0.27f, 0), (0.29f, 0.06f), (0.24f, 0.26f), (0.13f, 0.32f), (0.13f, 0.4f), (0.1f, 0.4f)], 0x35406B, 8,
                smooth: false);
            mesh.Lathe(new(-0.08f, 0.39f, 0), [(0.1f, 0), (0, 0.01f)], 0x1E2340, 10);
            mesh.Put(new(-0.06f, 0.34f, 0), () =>
            {
                mesh.Box(Vector3.Zero, new(0.025f, 0.56f, 0.025f), Ivory, 0.006f);
                mesh.Put(new(0.01f, 0.4f, 0), () => mesh.Ball(Vector3.Zero, 0.13f, Colour.White, 2.1f, 10), size: new(1, 1, 0.28f));
                mesh.Put(new(-0.05f, 0.36f, 0.02f), () => mesh.Ball(Vector3.Zero, 0.09f, 0x9CCBEA, 2.3f, 9), size: new(1, 1, 0.28f));
                mesh.Box(new(0, 0, 0.03f), new(0.022f, 0.66f, 0.022f), 0x6E8FB0, 0.005f);
            }, roll: -34);
            mesh.Lathe(new(0.34f, 0.002f, 0.14f), [(0.1f, 0), (0, 0.01f)], 0x1E2340, 9);
            mesh.Lathe(new(0.22f, 0.002f, 0.28f), [(0.05f, 0), (0, 0.01f)], 0x1E2340, 8);
        }),
        new("Key", mesh => mesh.Put(new(0, 0.08f, 0), () =>
        {
            mesh.Put(new(0, 0.66f, 0), () => mesh.Hoop(Vector3.Zero, 0.15f, 0.055f, Yolk, 18), pitch: 84);
            mesh.Lathe(Vector3.Zero, [(0.045f, 0), (0.045f, 0.48f), (0.07f, 0.5f), (0.045f, 0.54f)], Yolk, 10);
            mesh.Box(new(0.13f, 0.02f, 0), new(0.2f, 0.08f, 0.07f), Yolk, 0.015f);
            mesh.Box(new(0.1f, 0.15f, 0), new(0.14f, 0.08f, 0.07f), Yolk, 0.015f);
            mesh.Put(new(-0.17f, 0.5f, 0.05f), () => mesh.Box(new(0, -0.26f, 0), new(0.2f, 0.28f, 0.03f), Scarlet, 0.02f), roll: -22);
        }, roll: 14, pitch: -10)),
    ];
}
