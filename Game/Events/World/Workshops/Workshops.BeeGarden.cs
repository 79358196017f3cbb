namespace Game;

// A meadow full of flowers, and in front of every nun a hive that is fond of her.
public static partial class Workshops
{
    public static Workshop BeeGarden => field ??= new(102, "BeeGarden", Goods.Honey)
    {
        Places = Rows(("LiftingComb", PropName.Comb, Hives)),
        House = level =>
        [
            new Scenery(BeeMeadows[level - 1]),
            Landmark(GiantHive, level),
            .. Enumerable.Range(0, 1 + level).Select(i => new Bees { At = new(i * 5 % 11 - 5, 0.9f, i * 3 % 7 - 3), Mood = 0.37f * i }.Node),
        ],
    };

    private static readonly Shape[] BeeMeadows = Workshop.ByLevel((mesh, level) =>
    {
        Yard(mesh, level, Goods.Honey.Colour, 0x9DBB58, gate: 0);
        Colour[] petals = [0xF7C948, 0xF2EBDD, 0xE88BA0, 0x9F7CC0, 0xE8663E];
        var random = new Random(9);
        for (int i = 0; i < 30 + 22 * level; i++)
        {
            var at = new Vector3(random.NextSingle() * 11 - 5.5f, -0.1f, random.NextSingle() * 7 - 3.5f); // low enough to walk through
            if (MathF.Abs(at.X) < 0.8f && at.Z < 0.6f || at is { X: > 1.8f, Z: < -2.2f }) continue; // one walks here, and there the honey stands
            mesh.Flower(at, petals[i % petals.Length]);
        }
    });

    private static readonly Shape[] Hives = Workshop.ByLevel((mesh, level) =>
    {
        Colour straw = level >= 4 ? 0xFFD66B : 0xE9C06A, band = level switch { 1 => 0xCF9E4C, 2 => 0xF0A52E, 3 => Palette.Cloth, _ => 0xF0A52E };
        foreach (int side in (int[])[-1, 1])
            mesh.Box(new(side * 0.3f, -0.02f, Reach), new(0.1f, 0.24f, 0.5f), level >= 4 ? Palette.Marble : Palette.Wood, 0.02f);
        mesh.Box(new(0, 0.18f, Reach), new(1, 0.08f, 0.8f), level >= 4 ? Palette.Marble : Palette.LightWood, 0.02f);
        for (int i = 0; i < 5; i++)
            mesh.Lathe(new(0, 0.26f + 0.15f * i, Reach), [(0, 0), (0.42f - 0.045f * i, 0.01f), (0.455f - 0.06f * i, 0.075f), (0.4f - 0.065f * i, 0.15f),
                (0, 0.155f)], i % 2 == 0 ? straw : band, 14);
        mesh.Ball(new(0, 0.36f, Reach + 0.4f), 0.09f, 0x5A3A22, 0.9f, 8);
        if (level >= 3) mesh.Lathe(new(0, 0.98f, Reach), [(0.2f, 0), (0.07f, 0.1f), (0.08f, 0.16f), (0, 0.22f)], Palette.Gold, 9);
        if (level < 5) return;
        mesh.Strew(new(0, 0.27f, Reach), 0.5f, 16, 0.075f, Palette.Cloth, 0xE88BA0);
    });

    private static readonly Shape GiantHive = new(static mesh =>
    {
        for (int i = 0; i < 6; i++)
            mesh.Lathe(new(0, 0.36f * i, 0), [(0, 0), (1.08f - 0.05f * i * i * 0.62f, 0.02f), (1.16f - 0.05f * i * i * 0.68f, 0.18f),
                (1.04f - 0.05f * i * i * 0.78f, 0.36f), (0, 0.38f)],
                i % 2 == 0 ? 0xF0B440 : 0xFFD56A, 20);
        mesh.Lathe(new(0, 2.14f, 0), [(0.16f, 0), (0.1f, 0.12f), (0.14f, 0.22f), (0, 0.34f)], Palette.Gold, 10);
        mesh.Put(new(0, 0.42f, 1.06f), () => mesh.Ball(Vector3.Zero, 0.34f, 0x5A3A22, 1, 12), size: new(1, 1, 0.4f));
        foreach (var (x, length, size) in ((float, float, float)[])[(0.62f, 0.95f, 0.17f), (-0.55f, 0.6f, 0.14f), (0.16f, 0.35f, 0.12f)]) // it runs over
            mesh.Put(new(x, 1.5f - length / 2, MathF.Sqrt(1.12f - x * x)), () => mesh.Ball(Vector3.Zero, size, 0xF28F1E, length / (2 * size), 10));
    });
}
