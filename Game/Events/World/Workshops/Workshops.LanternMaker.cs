namespace Game;

// By day one hears the little hammers. By night one sees it from the next village.
public static partial class Workshops
{
    private static readonly Colour[] Lights = [new Colour(0xFF, 0xCF, 0x6A).Shining, new Colour(0xFF, 0x9A, 0x5A).Shining, new Colour(0xF7, 0x9A, 0xC0).Shining,
        new Colour(0x8F, 0xD8, 0xF0).Shining, new Colour(0xB6, 0xE0, 0x7A).Shining];

    public static Workshop LanternMaker => field ??= new(106, "LanternMaker", Goods.Lanterns)
    {
        Places = Rows(("Hammering", PropName.Hammer, LanternBenches)),
        House = level => Room(level, Goods.Lanterns, GiantLantern,
        [
            .. Enumerable.Range(0, 4).Select(i => new Scenery(PaperLanterns[level - 1]) { At = new(2.85f * i - 4.28f, 0, Z - 0.5f) }.Node),
            new Scenery(GlassCrates) { At = new(-5.3f, 0, -0.9f), Yaw = 90 },
        ]),
    };

    private static readonly Shape[] LanternBenches = Workshop.ByLevel((mesh, level) =>
    {
        Table(mesh, level, Goods.Lanterns.Colour);
        mesh.Put(new(-0.12f, TableHeight, Reach + 0.04f), () => Lantern(mesh, Lights[0], level >= 4 ? Palette.Gold : Goods.Lanterns.Colour),
            size: new(0.34f + 0.03f * level));
        mesh.Box(new(0.58f, TableHeight, Reach - 0.06f), new(0.34f, 0.08f, 0.26f), Palette.Steel, 0.02f);
        mesh.Box(new(0.52f, TableHeight + 0.08f, Reach), new(0.2f, 0.05f, 0.2f), Lights[(level + 1) % Lights.Length], 0.01f);
        mesh.Box(new(-0.68f, TableHeight, Reach + 0.1f), new(0.24f, 0.14f, 0.3f), Palette.Wood, 0.02f);
    });

    /// <summary>Round ones on a line, one more for each level.</summary>
    private static readonly Shape[] PaperLanterns = Workshop.ByLevel((mesh, level) =>
    {
        mesh.Box(new(0, 2.3f, 0), new(2.85f, 0.03f, 0.03f), Palette.Ink, 0.01f);
        int count = 1 + (level + 1) / 2;
        for (int i = 0; i < count; i++)
        {
            float x = (i + 0.5f) * 2.85f / count - 1.42f, size = 0.25f + 0.02f * level;
            var paper = Lights[(i + level) % Lights.Length];
            mesh.Ball(new(x, 1.92f, 0), size, paper, 0.92f, 12);
            mesh.Lathe(new(x, 1.92f + 0.84f * size, 0), [(0.34f * size, 0), (0.34f * size, 0.05f), (0, 0.06f)], Goods.Lanterns.Colour, 8);
            mesh.Lathe(new(x, 1.86f - 0.9f * size, 0), [(0.3f * size, 0), (0.3f * size, 0.05f)], Goods.Lanterns.Colour, 8);
            mesh.Box(new(x, 1.68f - 0.9f * size, 0), new(0.05f, 0.2f, 0.05f), Palette.Red, 0.01f);
        }
    });

    private static readonly Shape GlassCrates = new(static mesh =>
    {
        foreach (int i in (int[])[0, 1, 2])
        {
            mesh.Box(new(i * 0.86f - 0.86f, 0, i % 2 * 0.2f), new(0.74f, 0.36f, 0.6f), Palette.LightWood, 0.04f);
            for (int pane = 0; pane < 4; pane++)
                mesh.Box(new(i * 0.86f - 1.12f + 0.17f * pane, 0.3f, i % 2 * 0.2f), new(0.05f, 0.26f, 0.42f),
                    Lights[(i + pane) % Lights.Length] with { A = 255 }, 0.01f);
        }
    });

    private static readonly Shape GiantLantern = new(static mesh =>
        mesh.Put(Vector3.Zero, () => Lantern(mesh, Lights[0], Goods.Lanterns.Colour), size: new(1.55f)));

    /// <summary>Six panes in a frame, 1.9 high with its ring.</summary>
    private static void Lantern(MeshBuilder mesh, Colour light, Colour metal)
    {
        mesh.Lathe(Vector3.Zero, [(0.62f, 0), (0.68f, 0.12f), (0.58f, 0.18f), (0, 0.18f)], metal, 6, smooth: false);
        mesh.Lathe(new(0, 0.18f, 0), [(0.53f, 0), (0.53f, 1)], light, 6, smooth: false);
        for (int i = 0; i < 6; i++)
            mesh.Put(Vector3.Zero, () => mesh.Box(new(0.55f, 0.16f, 0), new(0.09f, 1.04f, 0.09f), metal, 0.02f), yaw: 60 * i);
        mesh.Lathe(new(0, 1.16f, 0), [(0.68f, 0), (0.62f, 0.1f), (0.24f, 0.56f), (0.16f, 0.58f), (0.13f, 0.7f), (0, 0.72f)], metal, 6, smooth: false);
        mesh.Put(new(0, 2.02f, 0), () => mesh.Lathe(Vector3.Zero, [(0.13f, -0.04f), (0.18f, 0), (0.13f, 0.04f)], Palette.Gold, 12), pitch: 90);
    }
}
