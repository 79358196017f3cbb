namespace Game;

// A day on which even the cupboards are emptied.
public static partial class Chapters
{
    public static AlbumChapter SpringCleaning =>
        field ??= new("SpringCleaning", 0x5FA85A, Floor(0xA6D27A, 0x93C468, 5, mesh => Pave(mesh, default, 0, 1.25f, 14, 0xE9D9B8)),
        new("DustOfWinter", 2, new(1.5f, 0, 0.55f),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.75f, 0, 0), new(0.09f, 1.35f, 0.09f), Palette.Wood, 0.02f);
                mesh.Box(new(0, 1.28f, 0), new(1.7f, 0.08f, 0.08f), Palette.Wood, 0.02f);
                mesh.Box(new(0, 0.24f, 0.02f), new(1.2f, 1.1f, 0.08f), Scarlet, 0.03f);
                mesh.Box(new(0, 0.36f, 0.05f), new(0.94f, 0.86f, 0.04f), Yolk, 0.02f);
                mesh.Box(new(0, 0.46f, 0.07f), new(0.7f, 0.66f, 0.03f), 0x35406B, 0.02f);
            }, yaw: -14),
            Nun(new(0.2f, 0, 0.78f), 160, Motions.Hitting, InHand(mesh =>
            {
                Rod(mesh, -0.1f, 0.4f, 0.03f, Palette.LightWood);
                mesh.Put(new(0, 0, 0.6f), () => mesh.Lathe(Vector3.Zero, [(0.12f, -0.03f), (0.24f, 0), (0.12f, 0.03f)], Palette.LightWood, 12));
            }))),
        new("FourHabitsAndSock", 1, new(0, 0, -2.2f),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 1.7f, 0, 0), new(0.1f, 1.8f, 0.1f), Palette.Wood, 0.02f);
                mesh.Box(new(0, 1.68f, 0), new(3.4f, 0.025f, 0.025f), Ivory, 0.005f);
            }),
            Moving(2.6f, Swing(8, Vector3.UnitX), mesh =>
            {
                for (int i = 0; i < 4; i++)
                    mesh.Put(new(0.72f * i - 1.25f, -0.98f, 0), () =>
                        mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.2f, 0.5f), (0.24f, 0.8f), (0.1f, 0.96f)], i == 2 ? Rose : Palette.Navy, 10),
                            size: new(1, 1, 0.3f));
                mesh.Box(new(1.46f, -0.42f, 0), new(0.12f, 0.42f, 0.07f), Scarlet, 0.03f);
                mesh.Box(new(1.4f, -0.46f, 0), new(0.24f, 0.12f, 0.07f), Scarlet, 0.03f);
            }, new(0, 1.68f, 0))),
        new("OneMoreWindow", 3, new(-1.75f, 0, -0.9f),
            Thing(mesh =>
            {
                mesh.Box(new(0, 0, -0.2f), new(1.7f, 2.1f, 0.16f), Ivory, 0.04f);
                mesh.Box(new(0, 2.05f, -0.18f), new(1.84f, 0.14f, 0.3f), 0x5FA85A, 0.03f);
                mesh.Box(new(0, 0.9f, -0.1f), new(0.9f, 0.95f, 0.06f), Palette.LightWood, 0.02f);
                mesh.Box(new(0, 0.96f, -0.07f), new(0.76f, 0.82f, 0.05f), Palette.Pane, 0.02f);
                foreach (int side in (int[])[-1, 1])
                    mesh.Put(new(side * 0.17f + 0.3f, 0, 0.5f), () => mesh.Box(Vector3.Zero, new(0.06f, 1.5f, 0.06f), Palette.Wood, 0.01f), pitch: -18);
                for (int i = 0; i < 5; i++) mesh.Box(new(0.3f, 0.24f + 0.25f * i, 0.44f - 0.08f * i), new(0.36f, 0.045f, 0.06f), Palette.Wood, 0.01f);
            }, yaw: 16),
            Nun(new(0.34f, 0.62f, 0.4f), 190, Motions.Find("Talk3"))),
        new("Flood", 4, new(0.35f, 0, 1.95f),
            Thing(mesh =>
            {
                mesh.Put(new(-0.2f, 0.026f, 0.1f), () => mesh.Lathe(Vector3.Zero, [(0.8f, 0), (0, 0.01f)], 0x9FE0F2, 14), size: new(1.2f, 1, 0.8f));
                mesh.Put(new(0.55f, 0.16f, 0), () => mesh.Lathe(Vector3.Zero, [(0.15f, 0), (0.2f, 0.32f), (0.16f, 0.3f)], 0x59606E, 14), roll: 76);
            }),
            Nun(new(-0.4f, 0.03f, 0), 10, Motions.Skating),
            Moving(3, Bob(0.24f), mesh =>
            {
                foreach (var (x, y, z, size) in ((float, float, float, float)[])[(0.1f, 0.5f, 0.2f, 0.1f), (0.36f, 0.8f, 0, 0.14f), (0, 1, -0.1f, 0.08f),
                    (0.5f, 0.4f, 0.3f, 0.07f)])
                    mesh.Ball(new(x, y, z), size, 0xD5F3FB, 1, 10);
            })),
        new("Feathers", 2, new(-0.35f, 0, -0.25f),
            Nun(default, 10, Motions.Find("Work"),
                OnBody(mesh => mesh.Put(new(0, 0.62f, 0.46f), () => mesh.Ball(Vector3.Zero, 0.3f, Snow, 0.7f, 10), size: new(1.3f, 1, 0.7f)))),
            Moving(5, share => (new(0, -0.5f * share, 0), new(0, 90 * share, 0)), mesh =>
            {
                for (int i = 0; i < 16; i++)
                    mesh.Put(new(0.8f * MathF.Sin(i * 2.4f), 0.7f + 0.08f * i, 0.8f * MathF.Cos(i * 2.4f)), () =>
                        mesh.Ball(Vector3.Zero, 0.085f, Snow, 0.3f, 6), roll: 30 * i, size: new(1.4f, 1, 0.7f));
            }))
        {
            Drawn =
            [
                Nun(default, 10, Motions.Find("Work"),
                    OnBody(mesh => mesh.Put(new(0, 0.62f, 0.46f), () => mesh.Ball(Vector3.Zero, 0.3f, Snow, 0.7f, 10), size: new(1.3f, 1, 0.7f)))),
                Thing(mesh =>
                {
                    foreach (var (x, y, roll) in ((float, float, float)[])[(-0.6f, 0.95f, 30), (0.62f, 0.8f, -40), (-0.15f, 1.3f, -20), (0.4f, 1.25f, 50)])
                        mesh.Put(new(x, y, 0), () => mesh.Ball(Vector3.Zero, 0.15f, Snow, 0.5f, 8), roll: roll, size: new(1.4f, 1, 0.7f));
                }),
            ],
        },
        new("MovingOut", 5, new(-1.5f, 0, 1.6f),
            Moving(0.9f, Bob(0.05f), mesh =>
            {
                mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(1.6f));
                mesh.Box(new(0.52f, 0, 0.1f), new(0.4f, 0.34f, 0.2f), 0xB97C45, 0.04f);
                mesh.Box(new(0.52f, 0.33f, 0.1f), new(0.14f, 0.06f, 0.05f), Palette.Ink, 0.01f);
                foreach (float x in (float[])[0.42f, 0.62f]) mesh.Box(new(x, 0, 0.1f), new(0.05f, 0.35f, 0.215f), 0x6E4423, 0.01f);
                mesh.Put(new(-0.3f, 0.3f, -0.1f), () => mesh.Box(Vector3.Zero, new(0.04f, 0.7f, 0.04f), Palette.Wood, 0.01f), roll: 24);
                mesh.Ball(new(-0.6f, 0.95f, -0.1f), 0.2f, Scarlet, 0.9f, 9);
                foreach (var (x, y) in ((float, float)[])[(-0.68f, 1), (-0.52f, 0.9f), (-0.56f, 1.04f)]) mesh.Ball(new(x, y, 0.07f), 0.035f, Ivory, 1, 5);
            }, yaw: 30)),
        new("FirstCrocuses", 1, new(2.2f, 0, -0.95f),
            Thing(mesh =>
            {
                mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.56f, 0.1f), (0, 0.12f)], 0x96683F, 14), size: new(1, 1, 0.8f));
                for (int i = 0; i < 11; i++)
                {
                    var at = new Vector3(0.44f * MathF.Sin(i * 2.4f) * MathF.Sqrt(i / 11f), 0.1f, 0.34f * MathF.Cos(i * 2.4f) * MathF.Sqrt(i / 11f));
                    mesh.Lathe(at, [(0.02f, 0), (0.015f, 0.16f)], Palette.Green, 5);
                    mesh.Lathe(at + new Vector3(0, 0.15f, 0), [(0.03f, 0), (0.08f, 0.1f), (0.06f, 0.19f), (0, 0.12f)],
                        i % 3 == 0 ? Yolk : i % 3 == 1 ? Lilac : Snow, 7);
                }
            }),
            Moving(3, Round(0.42f, 0, 0.12f, 3), mesh =>
            {
                mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.08f, Yolk, 1, 8), size: new(1, 1, 1.4f));
                mesh.Lathe(new(0, -0.01f, 0), [(0.082f, 0), (0.082f, 0.02f)], Palette.Ink, 8);
                foreach (int side in (int[])[-1, 1])
                    mesh.Put(new(side * 0.07f, 0.09f, 0), () => mesh.Ball(Vector3.Zero, 0.08f, Snow, 0.25f, 7), roll: side * 30);
            }, new(0, 0.62f, 0))));
}
