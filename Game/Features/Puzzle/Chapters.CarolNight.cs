namespace Game;

// It is late, it is dark, and nobody hits the high note.
public static partial class Chapters
{
    public static AlbumChapter CarolNight =>
        field ??= new("CarolNight", 0x35406B, Floor(0x7C8CC0, 0x6F7FB4, 9, mesh => Pave(mesh, new(0, 0, 0.4f), 0, 1.5f, 12, 0xB9C2E4)),
        new("Choir", 5, new(0, 0, 0.3f),
        [
            Thing(mesh =>
            {
                mesh.Box(new(0, 0, -0.3f), new(2.3f, 0.3f, 0.6f), Palette.Violet, 0.04f);
                mesh.Box(new(0, 0, 0.25f), new(2.3f, 0.15f, 0.6f), Palette.Violet, 0.04f);
            }),
            .. Enumerable.Range(0, 5).Select(i =>
                Nun(new((i - 2) * 0.48f, i % 2 == 0 ? 0.3f : 0.15f, i % 2 == 0 ? -0.3f : 0.25f), 0, Motions.Singing, OnBody(mesh =>
            {
                mesh.Box(new(0, 0.54f, 0.42f), new(0.4f, 0.05f, 0.28f), Scarlet, 0.01f);
                mesh.Box(new(0, 0.57f, 0.42f), new(0.36f, 0.05f, 0.25f), Ivory, 0.01f);
            }))),
        ]),
        new("LateBell", 4, new(-1.8f, 0, -1),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.55f, 0, 0), new(0.16f, 2.2f, 0.2f), Palette.Wood, 0.03f);
                mesh.Box(new(0, 2.15f, 0), new(1.5f, 0.16f, 0.3f), Palette.Wood, 0.03f);
            }),
            Moving(2, Swing(22), mesh => mesh.Lathe(new(0, -0.75f, 0), [(0.42f, 0), (0.36f, 0.1f), (0.26f, 0.42f), (0.16f, 0.62f), (0, 0.66f)], Yolk, 16),
                new(0, 2.15f, 0)),
            Nun(new(0.1f, 0.35f, 0.4f), 0, Motions.Find("Terrified1")) with { Seconds = 2, Way = Bob(0.35f) }),
        new("StarForTree", 3, new(1.7f, 0, -1),
            Thing(mesh =>
            {
                mesh.Fir(Vector3.Zero, 1.4f, 0x2F7A58);
                mesh.FairyLights(1.4f);
            }),
            Moving(5, share => (default, new(0, 360 * share, 0)), mesh => mesh.Star(Vector3.Zero, 0.3f, Glow), new(0, 3.46f, 0))),
        new("OneCandleEach", 1, new(0, 0, -2.1f),
            Thing(mesh =>
            {
                for (int i = 0; i < 7; i++)
                {
                    float angle = MathF.PI * i / 6;
                    var at = new Vector3(1.2f * MathF.Cos(angle), 0.5f + 0.9f * MathF.Sin(angle), 0);
                    mesh.Lathe(at, [(0.12f, 0), (0.12f, 0.04f), (0.06f, 0.04f), (0.06f, 0.3f), (0, 0.3f)], Ivory, 9);
                    mesh.Ball(at + new Vector3(0, 0.38f, 0), 0.075f, Palette.Flame, 1.5f, 8);
                    mesh.Box(at with { Y = 0 }, new(0.05f, at.Y, 0.05f), Yolk, 0.01f);
                }
            }))
        {
            Drawn = [Thing(mesh =>
            {
                for (int i = 0; i < 3; i++)
                {
                    var at = new Vector3(0.55f * (i - 1), 0, i % 2 * 0.3f);
                    float high = i == 1 ? 0.85f : 0.6f;
                    mesh.Lathe(at, [(0.24f, 0), (0.26f, 0.1f), (0.15f, 0.1f), (0.15f, high), (0, high)], i == 1 ? Scarlet : Ivory, 12);
                    mesh.Ball(at + new Vector3(0, high + 0.2f, 0), 0.13f, Yolk, 1.5f, 10);
                }
            })],
        },
        new("SmallestGuest", 3, new(1.7f, 0, 1.25f),
            Thing(mesh =>
            {
                foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.7f, 0, -0.2f), new(0.1f, 1, 0.1f), Palette.Wood, 0.02f);
                foreach (int side in (int[])[-1, 1]) mesh.Put(new(side * 0.42f, 1.16f, -0.1f), () =>
                    mesh.Box(Vector3.Zero, new(1.05f, 0.08f, 0.9f), Palette.Straw, 0.03f), roll: side * -32);
                mesh.Box(new(0, 0, 0.1f), new(0.5f, 0.24f, 0.34f), Palette.LightWood, 0.03f);
                mesh.Ball(new(0, 0.24f, 0.1f), 0.2f, Palette.Straw, 0.5f, 9);
            }),
            Moving(2, Bob(0.02f), mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(0.8f)), new(0, 0.26f, 0.1f)),
            Moving(1.7f, Bob(0.03f), mesh => mesh.Put(Vector3.Zero, () => Pig(mesh, 0.5f)), new(0.46f, 0, 0.34f), -30)),
        new("NotBeforeMidnight", 2, new(-1.55f, 0, 1.35f),
            Thing(mesh =>
            {
                foreach (var (x, z, size, colour, band) in ((float, float, float, Colour, Colour)[])[(0, -0.1f, 0.62f, Scarlet, Yolk),
                    (0.55f, 0.1f, 0.4f, Palette.Mint, Ivory), (-0.52f, 0.08f, 0.46f, Lilac, Yolk)])
                {
                    mesh.Box(new(x, 0, z), new(size, size * 0.85f, size), colour, 0.03f);
                    mesh.Box(new(x, 0, z), new(0.12f, size * 0.86f, size + 0.02f), band, 0.01f);
                    mesh.Box(new(x, 0, z), new(size + 0.02f, size * 0.86f, 0.12f), band, 0.01f);
                    foreach (int side in (int[])[-1, 1]) mesh.Ball(new(x + side * 0.09f, size * 0.9f, z), 0.09f, band, 0.8f, 8);
                }
            }),
            Nun(new(0.1f, 0, -0.72f), 0, Motions.Find("Rapping"))));
}
