namespace Game;

// The bride is a duchess, the groom a soldier, and three sisters want the flowers.
public static partial class Chapters
{
    public static AlbumChapter GreatWedding => field ??= new("GreatWedding", 0xE0839F, Floor(0xB4D98C, 0xA3CC7A, 11, mesh =>
        {
            for (int i = 0; i < 7; i++) mesh.Box(new(0, 0.01f, 3 - 0.62f * i), new(0.9f, 0.03f, 0.6f), i % 2 == 0 ? 0xF7C6D2 : 0xFBDDE4, 0.01f);
        }),
        new("Yes", 5, new(0, 0, -0.7f),
            Who(new(-0.3f, 0, 0), 14, CharacterType.VIP, 0, Motions.Find("Talk3"),
                OnHead(mesh => mesh.Lathe(new(0, -0.2f, -0.12f), [(0.42f, 0), (0.4f, 0.4f), (0.3f, 0.8f), (0, 0.92f)], Snow, 12, share: 0.999f))),
            Who(new(0.34f, 0, 0), -14, CharacterType.Soldier, 1, Motions.Find("EmotionHappy"))),
        new("GateOfRoses", 4, new(0, 0, -1.35f),
            Thing(mesh =>
            {
                for (int i = 0; i <= 22; i++)
                {
                    float angle = MathF.PI * (i - 3) / 16;
                    var at = i < 3 ? new Vector3(1, 0.3f * i + 0.2f, 0) : i > 19 ? new(-1, 0.3f * (22 - i) + 0.2f, 0) : new Vector3(MathF.Cos(angle),
                        1.05f + 0.95f * MathF.Sin(angle), 0);
                    mesh.Ball(at, 0.2f, i % 2 == 0 ? Palette.Green : Leafy, 1, 8);
                    mesh.Ball(at + new Vector3(0.05f, 0.06f, 0.16f), 0.1f, i % 3 == 0 ? Snow : i % 3 == 1 ? Rose : Scarlet, 1, 7);
                }
            })),
        new("FourFloorsOfCake", 4, new(1.8f, 0, -0.55f),
            Thing(mesh =>
            {
                mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.5f, 0.4f), (0.66f, 0.42f), (0.66f, 0.48f), (0, 0.48f)], Ivory, 18);
                for (int i = 0; i < 4; i++)
                {
                    float wide = 0.54f - 0.12f * i, foot = 0.48f + 0.34f * i;
                    mesh.Lathe(new(0, foot, 0), [(wide, 0), (wide, 0.28f), (wide - 0.05f, 0.33f), (0, 0.34f)], i % 2 == 0 ? Rose : Snow, 18);
                    for (int k = 0; k < 10 - 2 * i; k++) mesh.Put(new(0, foot + 0.31f, 0), () =>
                        mesh.Ball(new(0, 0, wide - 0.02f), 0.055f, i % 2 == 0 ? Snow : Scarlet, 1, 6), yaw: 360f / (10 - 2 * i) * k);
                }
            }),
            Moving(1.4f, Bob(0.03f), mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(0.8f)), new(0, 1.84f, 0))),
        new("JustMarried", 3, new(-1.9f, 0, -0.75f),
            Moving(1.6f, Bob(0.03f), mesh =>
            {
                mesh.Put(new(0, 0.6f, 0), () => mesh.Ball(Vector3.Zero, 0.48f, Snow, 0.85f, 14), size: new(1.25f, 1, 0.86f));
                mesh.Box(new(0, 0.62f, 0.32f), new(0.42f, 0.3f, 0.16f), Sky, 0.04f);
                mesh.Lathe(new(0, 0.98f, 0), [(0.16f, 0), (0.2f, 0.1f), (0, 0.08f)], Yolk, 8);
                foreach (int x in (int[])[-1, 1])
                    foreach (int z in (int[])[-1, 1])
                        mesh.Put(new(x * 0.42f, 0.25f, z * 0.36f), () =>
                        {
                            mesh.Lathe(new(0, -0.04f, 0), [(0, 0), (0.26f, 0), (0.26f, 0.08f), (0, 0.08f)], Yolk, 16);
                            mesh.Lathe(new(0, -0.05f, 0), [(0, 0), (0.19f, 0), (0.19f, 0.1f), (0.06f, 0.1f), (0, 0.13f)], Snow, 16);
                        }, pitch: 90);
                for (int i = 0; i < 4; i++) mesh.Lathe(new(-0.8f - 0.12f * i, 0, 0.2f - 0.16f * i), [(0.06f, 0), (0.06f, 0.13f), (0, 0.13f)], 0xC3CDD8,
                    8); // tins
            }, yaw: 24)),
        new("TwelveWhiteDoves", 2, new(-0.95f, 0, -2.25f),
        [
            Thing(mesh => mesh.Lathe(Vector3.Zero, [(0.3f, 0), (0.38f, 0.3f), (0.32f, 0.28f)], 0xC98B52, 12)),
            .. Enumerable.Range(0, 4).Select(i => Moving(4.5f, Round(0.55f, i / 4f, 0.2f, 1), mesh =>
            {
                mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.1f, Snow, 0.8f, 8), size: new(1, 1, 1.5f));
                mesh.Ball(new(0, 0.07f, 0.15f), 0.06f, Snow, 1, 7);
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.14f, 0.06f, 0), () =>
                    mesh.Box(Vector3.Zero, new(0.26f, 0.03f, 0.16f), Snow, 0.012f), roll: side * 28);
            }, new(0, 1.1f + 0.35f * i, 0))),
        ])
        {
            Drawn = [Thing(mesh =>
            {
                mesh.Put(Vector3.Zero, () => mesh.Ball(Vector3.Zero, 0.42f, Snow, 0.8f, 14), size: new(0.8f, 1, 1.35f));
                mesh.Ball(new(0, 0.36f, 0.5f), 0.24f, Snow, 1, 12);
                mesh.Ball(new(0.12f, 0.4f, 0.7f), 0.04f, Palette.Ink, 1, 6);
                mesh.Put(new(0, 0.32f, 0.7f), () => mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0, 0.2f)], Yolk, 8), pitch: 90);
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.5f, 0.4f, -0.1f), () =>
                    mesh.Ball(Vector3.Zero, 0.5f, Snow.Lighter(0.94f), 1, 12), roll: side * 45, size: new(1, 0.16f, 0.55f));
                mesh.Box(new(0, 0.02f, -0.7f), new(0.36f, 0.07f, 0.4f), Snow.Lighter(0.94f), 0.03f);
            }, yaw: 50)],
        },
        new("LastWaltz", 3, new(1.5f, 0, 1.15f),
            Who(default, 0, CharacterType.Winemaker, 0, Motions.Find("LH_Idle"), OnBody(Tuba)),
            Who(new(-0.62f, 0, 0.12f), 10, CharacterType.Farmer, 0, Motions.Beating, OnBody(SideDrum))),
        new("Catch", 4, new(-1.35f, 0, 1.3f),
            Nun(new(-0.55f, 0, 0), 20, Motions.Reaching),
            Nun(new(0, 0, 0.3f), 0, Motions.Reaching) with { Size = 0.9f },
            Nun(new(0.55f, 0, 0), -20, Motions.Reaching),
            Moving(1.8f, share => (new(0, 0.3f * MathF.Sin(share * MathF.Tau), 0), new(0, 0, 360 * share)), mesh =>
            {
                mesh.Lathe(new(0, -0.24f, 0), [(0, 0), (0.14f, 0.22f)], Palette.Green, 8);
                for (int i = 0; i < 7; i++)
                    mesh.Ball(new(0.12f * MathF.Sin(i * 1.05f), 0.04f + 0.03f * (i % 2), 0.12f * MathF.Cos(i * 1.05f)), 0.085f, i % 2 == 0 ? Rose : Scarlet,
                        1, 7);
            }, new(0.05f, 1.5f, 0.5f))),
        new("EverybodyEats", 1, new(0.15f, 0, 2.2f),
            Thing(mesh =>
            {
                mesh.Box(new(0, 0.36f, 0), new(1.5f, 0.07f, 0.55f), Snow, 0.02f);
                mesh.Box(new(0, 0.14f, 0), new(1.46f, 0.24f, 0.5f), 0xF7E3EA, 0.03f);
                for (int i = 0; i < 5; i++) mesh.Ball(new(0.28f * i - 0.56f, 0.47f, 0.02f * (i % 2)), 0.1f, i % 2 == 0 ? 0xC9803A : Scarlet, 0.8f, 8);
            })),
        new("Rockets", 2, new(1, 0, -2.25f),
            Thing(mesh =>
            {
                for (int i = 0; i < 3; i++) mesh.Put(new(0.22f * i - 0.22f, 0, 0), () =>
                    mesh.Lathe(Vector3.Zero, [(0.07f, 0), (0.07f, 0.42f), (0.1f, 0.42f), (0, 0.62f)], i == 1 ? Yolk : Scarlet, 8), roll: 10 * (1 - i));
            }),
            Moving(2.2f, share => (new(0, 0.2f * share, 0), new(0, 40 * share, 0)), mesh =>
            {
                for (int i = 0; i < 26; i++)
                {
                    float up = 1 - 2 * (i + 0.5f) / 26, flat = MathF.Sqrt(1 - up * up);
                    var way = new Vector3(flat * MathF.Sin(i * 2.4f), up, flat * MathF.Cos(i * 2.4f));
                    mesh.Ball(0.62f * way, 0.06f, i % 3 == 0 ? Glow : i % 3 == 1 ? 0xFF7FA5 : Sky, 1, 6);
                    mesh.Ball(0.42f * way, 0.035f, Glow, 1, 5);
                }
            }, new(0, 2.35f, 0)))
        {
            Drawn =
            [
                Thing(mesh => mesh.Put(Vector3.Zero, () =>
                {
                    mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.2f, 0.6f), (0.3f, 0.6f), (0, 1)], Scarlet, 12);
                    mesh.Lathe(new(0, 0.2f, 0), [(0.22f, 0), (0.22f, 0.14f)], Yolk, 12);
                    mesh.Box(new(0, -0.7f, 0), new(0.09f, 0.7f, 0.09f), Palette.LightWood, 0.01f);
                }, roll: 24)),
                Thing(mesh =>
                {
                    for (int i = 0; i < 8; i++)
                        mesh.Ball(0.42f * new Vector3(MathF.Sin(i * 0.785f), MathF.Cos(i * 0.785f), 0), 0.13f, i % 2 == 0 ? Yolk : Sky, 1, 8);
                    mesh.Ball(Vector3.Zero, 0.16f, 0xFF7FA5, 1, 8);
                }, new(0.62f, 0.9f, 0)),
            ],
        });
}
