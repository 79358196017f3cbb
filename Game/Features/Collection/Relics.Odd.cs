namespace Game;

// What nobody admits to having lost.
public static partial class Relics
{
    private static readonly Relic[] Odd =
    [
        new("Duck", mesh =>
        {
            mesh.Put(new(0, 0.22f, -0.04f), () => mesh.Ball(Vector3.Zero, 0.3f, 0xFFD43B, 0.76f, 16), size: new(1, 1, 1.3f));
            mesh.Put(new(0, 0.34f, -0.38f), () => mesh.Lathe(Vector3.Zero, [(0.11f, 0), (0, 0.19f)], 0xFFD43B, 8), pitch: -40);
            mesh.Ball(new(0, 0.6f, 0.14f), 0.235f, 0xFFD43B, 1, 16);
            mesh.Put(new(0, 0.55f, 0.36f), () => mesh.Ball(Vector3.Zero, 0.11f, 0xF2822E, 0.45f, 10), size: new(1.15f, 1, 1.2f));
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.12f, 0.66f, 0.31f), 0.045f, Palette.Ink, 1.2f, 8);
                mesh.Put(new(side * 0.27f, 0.26f, -0.1f), () => mesh.Ball(Vector3.Zero, 0.15f, 0xF7BE2A, 0.8f, 9), size: new(0.5f, 1, 1.3f));
            }
            mesh.Lathe(new(0, 0.78f, 0.1f), [(0.15f, 0), (0.13f, 0.06f), (0, 0.09f)], Palette.Navy, 12); // it has taken its vows
            mesh.Lathe(new(0, 0.44f, 0.1f), [(0.21f, 0), (0.235f, 0.03f), (0.2f, 0.07f)], Colour.White, 16);
        }),
        new("Teeth", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0), (0.28f, 0), (0.34f, 0.58f), (0.31f, 0.58f), (0.29f, 0.46f)], 0xCDEFF9, 18, share: 0.5f);
            mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0, 0), (0.28f, 0), (0.34f, 0.62f), (0.31f, 0.62f)], 0xA9DFF0, 18, share: 0.5f), yaw: 180);
            foreach (int jaw in (int[])[-1, 1])
                for (int i = -3; i <= 3; i++)
                    mesh.Put(new(0, 0.36f + jaw * 0.1f, 0.06f), () =>
                    {
                        mesh.Ball(new(0, jaw * 0.03f, 0.27f), 0.075f, 0xF0808E, 0.8f, 7);
                        mesh.Box(new(0, jaw > 0 ? -0.09f : 0, 0.3f), new(0.075f, 0.09f, 0.06f), Colour.White, 0.02f);
                    }, yaw: 17 * i);
        }),
        new("Bear", mesh =>
        {
            Colour fur = 0xC08848, belly = 0xEFCB94;
            mesh.Ball(new(0, 0.26f, 0), 0.25f, fur, 1, 14);
            mesh.Ball(new(0, 0.25f, 0.1f), 0.18f, belly, 1, 12);
            mesh.Ball(new(0, 0.64f, 0.02f), 0.23f, fur, 0.93f, 14);
            mesh.Ball(new(0, 0.58f, 0.2f), 0.1f, belly, 0.8f, 10);
            mesh.Ball(new(0, 0.61f, 0.29f), 0.035f, Palette.Ink, 0.8f, 7);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.18f, 0.83f, 0), 0.085f, fur, 1, 9);
                mesh.Put(new(side * 0.27f, 0.32f, 0.06f), () => mesh.Ball(Vector3.Zero, 0.09f, fur, 1.6f, 9), roll: side * 42);
                mesh.Ball(new(side * 0.17f, 0.07f, 0.2f), 0.115f, fur, 0.95f, 10);
                mesh.Ball(new(side * 0.17f, 0.07f, 0.3f), 0.06f, belly, 1, 8);
            }
            mesh.Ball(new(-0.09f, 0.69f, 0.215f), 0.036f, Palette.Ink, 1.2f, 7);
            foreach (int way in (int[])[-1, 1]) mesh.Put(new(0.09f, 0.69f, 0.235f), () =>
                mesh.Box(new(0, -0.05f, 0), new(0.025f, 0.1f, 0.02f), Scarlet, 0.005f), roll: way * 45);
        }),
        new("Horseshoe", mesh => mesh.Put(new(0, 0.44f, 0), () =>
        {
            for (int i = 0; i <= 18; i++)
            {
                float angle = (i / 18f * 280 - 50) * MathF.PI / 180;
                mesh.Put(new(0.31f * MathF.Cos(angle), 0.36f * -MathF.Sin(angle), 0), () =>
                    mesh.Box(new(0, -0.075f, 0), new(0.15f, 0.15f, 0.1f), Steel.Lighter(1.05f), 0.02f), roll: -angle * 180 / MathF.PI);
                if (i % 3 == 1) mesh.Ball(new(0.31f * MathF.Cos(angle), 0.36f * -MathF.Sin(angle), 0.05f), 0.03f, 0x59606E, 1, 6);
            }
            for (int i = 0; i < 4; i++) mesh.Put(new(0.02f, -0.02f, 0.1f), () => Heart(mesh, new(0, 0.1f, 0), 0.2f, 0x5FB04C), roll: 90 * i + 45);
        }, pitch: -14)),
        new("Sausage", mesh => mesh.Put(new(0, 0.24f, 0), () =>
        {
            for (int i = 0; i < 12; i++)
            {
                float t = i / 11f - 0.5f;
                mesh.Ball(new(0.74f * t, 0.5f * t * t, 0), 0.155f, i % 3 == 1 ? 0xA8482E : 0xC8603A, 1, 12);
            }
            mesh.Ball(new(-0.43f, 0.15f, 0), 0.12f, 0xF2A58A, 1, 10);
            foreach (var (y, z) in ((float, float)[])[(0.2f, 0.06f), (0.1f, 0.09f), (0.18f, -0.07f)]) mesh.Ball(new(-0.49f, y, z), 0.045f, 0xF9CDB8, 1, 6);
            mesh.Ball(new(0.42f, 0.2f, 0), 0.045f, 0x8C3B26, 1, 6);
            for (int i = 0; i < 9; i++)
                mesh.Ball(new(0.07f * i - 0.28f, 0.17f + 0.04f * MathF.Sin(i * 1.8f), 0.05f * MathF.Cos(i * 2f)), 0.045f, 0xFFD23B, 1, 6);
        }, yaw: -16)),
        new("Boat", mesh =>
        {
            mesh.Put(new(0, 0.02f, 0), () => mesh.Lathe(Vector3.Zero, [(0, 0), (0.2f, 0.02f), (0.34f, 0.2f), (0.3f, 0.2f), (0, 0.16f)], Scarlet, 16),
                size: new(1.35f, 1, 0.62f));
            mesh.Put(new(0, 0.19f, 0), () => mesh.Hoop(Vector3.Zero, 0.33f, 0.028f, Ivory, 20), size: new(1.35f, 1, 0.62f));
            mesh.Box(new(0, 0.16f, 0), new(0.045f, 0.76f, 0.045f), Palette.Wood, 0.01f);
            mesh.Put(new(-0.02f, 0.29f, 0), () => mesh.Lathe(Vector3.Zero, [(0, -0.02f), (0.4f, 0), (0, 0.58f)], Ivory, 4, smooth: false),
                size: new(1, 1, 0.2f));
            mesh.Star(new(0.02f, 0.45f, 0.06f), 0.1f, Sky);
            mesh.Box(new(0.1f, 0.84f, 0), new(0.18f, 0.1f, 0.02f), Sky, 0.008f);
        }),
        new("SnowGlobe", mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.36f, 0), (0.37f, 0.05f), (0.3f, 0.2f), (0, 0.2f)], 0x8C4B32, 20);
            mesh.Lathe(new(0, 0.03f, 0), [(0.375f, 0), (0.38f, 0.04f)], Yolk, 20);
            mesh.Lathe(new(0, 0.2f, 0), [(0.3f, 0), (0, 0.07f)], Colour.White, 18);
            mesh.Put(new(0, 0.5f, -0.02f), () =>
                mesh.Lathe(Vector3.Zero, [(0, 0.36f), (0.13f, 0.34f), (0.28f, 0.24f), (0.36f, 0.04f), (0.33f, -0.14f), (0.2f, -0.29f)], 0xBFE6F7, 20,
                    share: 0.62f), yaw: 180); // its back: one looks in from the front
            mesh.Box(new(0.05f, 0.22f, 0), new(0.2f, 0.18f, 0.16f), 0xF2C58A, 0.02f);
            mesh.Put(new(0.05f, 0.39f, 0), () => mesh.Lathe(Vector3.Zero, [(0.19f, 0), (0, 0.16f)], Scarlet, 4, smooth: false), yaw: 45);
            mesh.Put(new(-0.15f, 0.22f, 0.04f), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0, 0.3f)], 0x3F8A5B, 8));
            for (int i = 0; i < 12; i++)
                mesh.Ball(new(0.24f * MathF.Sin(i * 2.4f), 0.36f + 0.034f * i, 0.14f * MathF.Cos(i * 2.4f)), 0.026f, Colour.White, 1, 5);
        }),
        new("Snail", mesh => mesh.Put(new(0.06f, 0, 0), () =>
        {
            Colour body = 0xE8C79A;
            mesh.Put(new(0, 0.08f, 0.05f), () => mesh.Ball(Vector3.Zero, 0.13f, body, 0.7f, 10), size: new(1, 1, 3.1f));
            mesh.Put(new(0, 0.24f, 0.34f), () => mesh.Ball(Vector3.Zero, 0.12f, body, 1.4f, 10), pitch: 14);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Put(new(side * 0.06f, 0.34f, 0.38f), () => mesh.Box(Vector3.Zero, new(0.03f, 0.2f, 0.03f), body, 0.008f), roll: side * -14);
                mesh.Ball(new(side * 0.11f, 0.56f, 0.38f), 0.055f, Colour.White, 1, 8);
                mesh.Ball(new(side * 0.115f, 0.565f, 0.425f), 0.028f, Palette.Ink, 1, 6);
            }
            for (int i = 0; i < 11; i++) // its shell
            {
                float angle = i * 0.62f, far = 0.23f - 0.021f * i;
                mesh.Put(new(0, 0.36f, -0.1f), () =>
                    mesh.Ball(new(0, far * MathF.Sin(angle), far * MathF.Cos(angle)), 0.17f - 0.007f * i, i % 2 == 0 ? 0xD9683A : 0xF0974E, 1, 10),
                        size: new(1.15f, 1, 1));
            }
            mesh.Box(new(0.19f, 0.14f, -0.06f), new(0.07f, 0.26f, 0.19f), 0x6E4423, 0.02f); // a door, and a chimney
            mesh.Ball(new(0.235f, 0.27f, 0), 0.022f, Yolk, 1, 5);
            mesh.Box(new(0, 0.62f, -0.18f), new(0.1f, 0.2f, 0.1f), 0xA8583F, 0.02f);
        }, yaw: -68)),
    ];
}
