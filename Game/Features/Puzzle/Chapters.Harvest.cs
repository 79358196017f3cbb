namespace Game;

// There is more of everything than anybody can carry.
public static partial class Chapters
{
    public static AlbumChapter Harvest => field ??= new("Harvest", 0xC9782E, Floor(0xE3C267, 0xD6B152, 6),
        new("AsleepOnHay", 3, new(1.45f, 0, -1.1f),
            Thing(mesh =>
            {
                mesh.Box(new(0, 0.34f, 0), new(1.7f, 0.1f, 0.95f), Palette.Wood, 0.02f);
                foreach (int z in (int[])[-1, 1])
                {
                    mesh.Box(new(0, 0.42f, z * 0.46f), new(1.7f, 0.22f, 0.06f), Palette.LightWood, 0.02f);
                    foreach (int x in (int[])[-1, 1])
                        mesh.Put(new(x * 0.52f, 0.28f, z * 0.54f), () =>
                            mesh.Lathe(new(0, -0.04f, 0), [(0, 0), (0.28f, 0), (0.28f, 0.08f), (0.06f, 0.08f), (0, 0.12f)], 0x8C4B32, 16), pitch: 90);
                }
                mesh.Put(new(0, 0.52f, 0), () => mesh.Ball(Vector3.Zero, 0.72f, Palette.Straw, 0.75f, 12), size: new(1.1f, 1, 0.66f));
            }, yaw: 14),
            Nun(new(0, 0.62f, 0.1f), 90, Motions.Find("Sleep"))),
        new("HouseOfItsOwn", 4, new(-1.55f, 0, -1),
            Moving(3, Bob(0.02f), mesh =>
            {
                for (int i = 0; i < 10; i++)
                    mesh.Put(new(0, 0.74f, 0), () =>
                        mesh.Put(new(0, 0, 0.46f), () => mesh.Ball(Vector3.Zero, 0.5f, i % 2 == 0 ? 0xF0892E : 0xE67A22, 1.5f, 10), size: new(0.8f, 1, 1)),
                            yaw: 36 * i);
                mesh.Lathe(new(0, 1.3f, 0), [(0.14f, 0), (0.09f, 0.3f), (0.12f, 0.4f), (0, 0.4f)], Palette.Green, 8);
                mesh.Box(new(0, 0, 1), new(0.42f, 0.66f, 0.16f), 0x8C4B32, 0.05f);
                mesh.Ball(new(-0.12f, 0.32f, 1.1f), 0.04f, Yolk, 1, 6);
                foreach (int side in (int[])[-1, 1])
                    mesh.Put(Vector3.Zero, () => mesh.Box(new(0, 0.74f, 0.96f), new(0.24f, 0.24f, 0.06f), Window, 0.03f), yaw: side * 34);
            }, yaw: 10)),
        new("NobodyIsAfraid", 2, new(0, 0, -2.15f),
        [
            Thing(mesh =>
            {
                mesh.Box(Vector3.Zero, new(0.09f, 1.5f, 0.09f), Palette.Wood, 0.02f);
                mesh.Box(new(0, 1.16f, 0), new(1.5f, 0.08f, 0.08f), Palette.Wood, 0.02f);
                mesh.Lathe(new(0, 0.5f, 0), [(0.42f, 0), (0.28f, 0.5f), (0.14f, 0.78f)], Palette.Navy, 12);
                mesh.Ball(new(0, 1.58f, 0.02f), 0.28f, 0xE9C98A, 0.95f, 12);
                mesh.Lathe(new(0, 1.48f, -0.08f), [(0.32f, 0), (0.34f, 0.2f), (0.2f, 0.4f), (0, 0.44f)], Palette.Navy, 14);
                foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.1f, 1.6f, 0.28f), 0.04f, Palette.Ink, 1, 6);
            }),
            .. Enumerable.Range(0, 3).Select(i => Moving(1.6f + 0.3f * i, Bob(0.04f), mesh =>
            {
                mesh.Ball(new(0, 0.12f, 0), 0.13f, 0x3A3440, 0.9f, 9);
                mesh.Ball(new(0, 0.27f, 0.07f), 0.09f, 0x3A3440, 1, 9);
                mesh.Box(new(0, 0.24f, 0.17f), new(0.04f, 0.04f, 0.1f), Yolk, 0.01f);
                foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.05f, 0.3f, 0.14f), 0.02f, Colour.White, 1, 5);
            }, i == 2 ? new(0, 1.9f, -0.05f) : new(i == 0 ? -0.6f : 0.55f, 1.24f, 0))),
        ]),
        new("NewtonsTree", 2, new(2.1f, 0, 0.85f),
            Thing(mesh =>
            {
                mesh.Lathe(Vector3.Zero, [(0.2f, 0), (0.12f, 0.9f)], Palette.Wood, 8);
                foreach (var (x, y, z, r) in ((float, float, float, float)[])[(0, 1.5f, 0, 0.68f), (0.42f, 1.25f, 0.1f, 0.42f),
                    (-0.42f, 1.22f, 0, 0.44f)]) mesh.Ball(new(x, y, z), r, 0x6FB45A, 0.9f, 10);
                for (int i = 0; i < 12; i++) mesh.Ball(new(0.66f * MathF.Sin(i * 2.4f), 1.2f + 0.06f * i, 0.62f * MathF.Cos(i * 2.4f)), 0.09f, Scarlet, 1, 7);
            }),
            Moving(1.8f, share => (new(0, -0.85f * MathF.Min(1, 2 * share * 2 * share), 0), default), mesh => mesh.Ball(Vector3.Zero, 0.09f, Scarlet, 1, 7),
                new(-0.5f, 1.85f, 0.55f)),
            Who(new(-0.5f, 0, 0.55f), 10, CharacterType.Farmer, 0, Motions.Find("Terrified2"))),
        new("NewWine", 4, new(0, 0, 0.35f),
            Thing(mesh =>
            {
                for (int i = 0; i < 14; i++)
                    mesh.Put(Vector3.Zero, () =>
                        mesh.Lathe(Vector3.Zero, [(0.66f, 0), (0.76f, 0.46f), (0.66f, 0.46f)], i % 2 == 0 ? Palette.LightWood : 0xB97C45, 2, share: 1 / 14f),
                            yaw: 360f / 14 * i);
                mesh.Lathe(new(0, 0.12f, 0), [(0.7f, 0), (0.72f, 0.07f)], 0x59606E, 22);
                mesh.Lathe(new(0, 0.34f, 0), [(0.7f, 0), (0, 0.03f)], 0x7B3F8C, 18);
            }),
            Nun(new(-0.25f, 0.3f, 0), -20, Motions.Treading),
            Nun(new(0.27f, 0.3f, 0.05f), 20, Motions.Treading) with { Size = 0.94f }),
        new("LastSheaf", 1, new(-1.9f, 0, 1.15f),
            Thing(mesh =>
            {
                foreach (var (x, z, size) in ((float, float, float)[])[(0, 0, 1.15f), (0.5f, -0.25f, 1), (-0.5f, -0.2f, 1.05f)])
                    Sheaf(mesh, new(x, 0, z), size);
            }),
            Moving(1.2f, Bob(0.04f), mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(1.3f)), new(0.2f, 0.05f, 0.5f))),
        new("HarvestCrown", 5, new(0.5f, 0, 2.15f),
            Thing(mesh => mesh.Box(Vector3.Zero, new(0.08f, 1.25f, 0.08f), Ivory, 0.02f)),
            Moving(7, share => (default, new(0, 360 * share, 0)), mesh =>
            {
                for (int i = 0; i < 14; i++)
                    mesh.Put(Vector3.Zero, () => mesh.Ball(new(0, 0, 0.46f), 0.12f, i % 3 == 0 ? Scarlet : Palette.Straw, 1, 7), yaw: 360f / 14 * i);
                for (int i = 0; i < 4; i++)
                    for (int k = 1; k < 6; k++)
                        mesh.Put(Vector3.Zero, () =>
                            mesh.Ball(new(0, 0.5f * MathF.Sin(k * 0.28f), 0.46f * MathF.Cos(k * 0.28f)), 0.085f, Palette.Straw, 1, 6), yaw: 90 * i);
                mesh.Ball(new(0, 0.56f, 0), 0.12f, Scarlet, 1, 8);
                for (int i = 0; i < 6; i++) mesh.Put(Vector3.Zero, () =>
                    mesh.Box(new(0, -0.5f, 0.5f), new(0.07f, 0.46f, 0.02f), i % 2 == 0 ? Scarlet : Sky, 0.005f), yaw: 60 * i);
            }, new(0, 1.2f, 0))));
}
