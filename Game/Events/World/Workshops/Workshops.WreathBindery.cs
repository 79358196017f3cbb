namespace Game;

// They stand round the great crown of the harvest, which will never be quite finished.
public static partial class Workshops
{
    private const float Circle = 3;

    private static readonly Vector3 Crown = new(0.35f, 0, 0.1f);

    public static Workshop WreathBindery => field ??= new(107, "WreathBindery", Goods.Wreaths)
    {
        // Nobody stands between the crown and us.
        Places = [.. ((float[])[-24, 24, -50, 50, -76, 76, -102, 102]).Select(turn =>
        {
            float way = turn - 45, across = MathF.Sin(float.DegreesToRadians(way)), ahead = MathF.Cos(float.DegreesToRadians(way));
            return new WorkPlace(Crown + Circle * new Vector3(1.25f * across, 0, 0.98f * ahead), way + 180, "Binding", WreathStands);
        })],
        House = level => Room(level, Goods.Wreaths, GiantWreath,
        [
            new Scenery(HarvestCrowns[level - 1]) { At = Crown, Node = { Scale = 1.15f } },
            .. Hung(level),
            new Scenery(FlowerBuckets) { At = new(-5, 0, 2.6f), Yaw = 90 },
        ]),
        Stock = (new(3.9f, 0, -3), 4, 2, 5),
    };

    /// <summary>Cakes and lanterns hang from the lowest ring by turns.</summary>
    private static IEnumerable<Node> Hung(int level)
    {
        int count = 2 + 2 * ((level + 1) / 2), rings = 1 + level / 2;
        float wide = 1.15f * (0.42f + 0.26f * (rings - 1)) + 0.16f, high = 1.15f * (2 + 0.24f * level - 0.62f * rings) - 0.42f;
        for (int i = 0; i < count; i++)
        {
            var (z, x) = MathF.SinCos((i + 0.5f) * MathF.Tau / count);
            var goods = i % 2 == 0 ? Goods.Lanterns : Goods.Cakes;
            yield return new Scenery(goods.Piece) { At = Crown + new Vector3(wide * x, high, wide * z), Node = { Scale = 0.62f } };
        }
    }

    private static readonly Shape[] WreathStands = Workshop.ByLevel((mesh, level) =>
    {
        var wood = level switch { 1 => Palette.Wood, 2 => Palette.LightWood, 3 => 0xEBC79A, _ => Palette.Marble };
        mesh.Lathe(new(0, 0, Reach - 0.1f), [(0.3f, 0), (0.26f, 0.06f), (0.07f, 0.1f), (0.06f, 0.5f), (0.26f, 0.54f), (0.3f, 0.6f), (0, 0.61f)], wood, 12);
        if (level >= 4) mesh.Lathe(new(0, 0.54f, Reach - 0.1f), [(0.29f, 0), (0.32f, 0.03f), (0.3f, 0.06f)], Palette.Gold, 12);
        mesh.Put(new(0, 0.6f, Reach - 0.1f), () => Goods.Wreath(mesh, 0.2f + 0.025f * level, 0.075f + 0.008f * level, 12));
    });

    /// <summary>Wheat, fruit and ribbons on a pole, one ring more with almost every level.</summary>
    private static readonly Shape[] HarvestCrowns = Workshop.ByLevel((mesh, level) =>
    {
        Colour[] ribbons = [Palette.Red, Palette.Gold, 0x4F9BC2, Palette.Cloth, 0xE27C92, 0x5DA24F];
        float top = 2 + 0.24f * level;
        mesh.Lathe(Vector3.Zero, [(0.86f, 0), (0.8f, 0.16f), (0, 0.17f)], level >= 4 ? Palette.Marble : Palette.LightWood, 16);
        mesh.Lathe(new(0, 0.16f, 0), [(0.08f, 0), (0.07f, top), (0, top)], Palette.Wood, 8);
        for (int ring = 0; ring < 1 + level / 2; ring++)
            mesh.Put(new(0, top - 0.62f - 0.62f * ring, 0), () => Goods.Wreath(mesh, 0.42f + 0.26f * ring, 0.12f, 16 + 4 * ring));
        for (int i = 0; i < 4 + level; i++)
            mesh.Put(new(0, 0.3f, 0), () => mesh.Put(new(0, 0, 0.72f), () => mesh.Box(Vector3.Zero, new(0.1f, top - 0.28f, 0.02f), ribbons[i % 6], 0.005f),
                pitch: -17), yaw: 360f / (4 + level) * i);
        Props.Sheaf(mesh, new(0, top + 0.2f, 0));
        for (int i = 0; i < 2 + level; i++)
            mesh.Ball(new(0.6f * MathF.Cos(i * 1.1f), 0.26f, 0.6f * MathF.Sin(i * 1.1f)), 0.17f, i % 2 == 0 ? 0xEE8A35 : 0x9CBF55, 0.85f, 9);
    });

    private static readonly Shape FlowerBuckets = new(static mesh =>
    {
        Colour[] petals = [0xF7C948, 0xE88BA0, 0xE8663E, 0x9F7CC0, Palette.Cloth];
        for (int bucket = 0; bucket < 4; bucket++)
        {
            var at = new Vector3(bucket * 0.66f - 1, 0, bucket % 2 * 0.42f);
            mesh.Lathe(at, [(0.18f, 0), (0.25f, 0.34f), (0.2f, 0.34f), (0.18f, 0.28f), (0, 0.28f)], 0x9FC3CC, 10);
            mesh.Strew(at + new Vector3(0, 0.5f, 0), 0.24f, 9, 0.1f, petals[bucket], petals[bucket + 1]);
            mesh.Ball(at + new Vector3(0, 0.38f, 0), 0.2f, 0x7FA650, 0.7f, 8);
        }
    });

    private static readonly Shape GiantWreath = new(static mesh =>
    {
        mesh.Box(Vector3.Zero, new(1.2f, 0.16f, 0.8f), Palette.Marble, 0.05f);
        mesh.Put(new(0, 1.32f, -0.2f), () => Goods.Wreath(mesh, 0.95f, 0.3f, 20), pitch: 90);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.3f, 0.42f, 0.4f), () => mesh.Ball(Vector3.Zero, 0.32f, Palette.Red, 0.62f, 10), roll: side * 20, size: new(1.2f, 1, 0.6f));
            mesh.Put(new(side * 0.14f, -0.42f, 0.38f), () => mesh.Box(Vector3.Zero, new(0.24f, 0.8f, 0.06f), Palette.Red.Lighter(1.1f), 0.02f),
                roll: side * 14);
        }
        mesh.Ball(new(0, 0.42f, 0.52f), 0.17f, Palette.Red.Lighter(1.15f), 1, 9);
    });
}
