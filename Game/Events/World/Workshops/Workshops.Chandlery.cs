namespace Game;

// Vats of coloured wax, into which the candles are dipped until they are fat enough.
public static partial class Workshops
{
    private static readonly Colour[] Waxes = [0xFBE7B8, 0xF2A94A, 0xE0697A, 0xA978C4, 0x6FA8D6, 0x8CC06A];

    public static Workshop Chandlery => field ??= new(103, "Chandlery", Goods.Candles)
    {
        Places = [.. Rows(("Dipping", PropName.CandleRod, WaxVats[0])).Select((place, i) =>
            place with { Benches = WaxVats[i * 2 % Waxes.Length + i / 3 % 2] })],
        House = level => Room(level, Goods.Candles, GiantCandle,
        [
            .. Enumerable.Range(0, 4).Select(i => new Scenery(CandleLines[level - 1]) { At = new(2.85f * i - 4.28f, 0, Z - 0.34f) }.Node),
            new Scenery(WaxBlocks) { At = new(-4, 0, -3) },
        ]),
    };

    private static readonly Shape[][] WaxVats = [.. Waxes.Select(wax => Workshop.ByLevel((mesh, level) =>
    {
        Colour copper = level switch { 1 => 0x8B8A92, 2 => 0xB9755A, _ => Palette.Copper }, trim = level >= 4 ? Palette.Gold : Palette.Iron;
        foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 0.34f, 0, Reach), new(0.16f, 0.16f, 0.7f), level >= 4 ? Palette.Marble : 0xB08468, 0.03f);
        mesh.Box(new(0, 0, Reach + 0.02f), new(0.5f, 0.12f, 0.5f), Palette.Coal, 0.04f);
        mesh.Lathe(new(0, 0.15f, Reach), [(0.4f, 0), (0.56f, 0.1f), (0.58f, 0.42f), (0.64f, 0.46f), (0.56f, 0.48f), (0.54f, 0.38f)], copper, 18);
        mesh.Lathe(new(0, 0.53f, Reach), [(0.55f, 0), (0, 0.015f)], wax, 18);
        mesh.Lathe(new(0, 0.3f, Reach), [(0.575f, 0), (0.6f, 0.03f), (0.575f, 0.07f)], trim, 18);
        foreach (var (x, length) in ((float, float)[])[(-0.3f, 0.26f), (0.06f, 0.16f), (0.34f, 0.32f)]) // some went over the rim
            mesh.Put(new(x, 0.6f - length / 2, Reach + MathF.Sqrt(0.37f - x * x)), () => mesh.Ball(Vector3.Zero, 0.075f, wax, length / 0.15f, 8));
    }))];

    /// <summary>Pairs of candles hang over a pole to cool.</summary>
    private static readonly Shape[] CandleLines = Workshop.ByLevel((mesh, level) =>
    {
        mesh.Box(new(0, 2.1f, 0), new(2.3f, 0.07f, 0.07f), level >= 4 ? Palette.Gold : Palette.Wood, 0.02f);
        for (int i = 0; i < 3 + level; i++)
        {
            float x = (i + 0.5f) * 2.1f / (3 + level) - 1.05f;
            mesh.Lathe(new(x, 1.56f, -0.02f), [(0, 0), (0.07f, 0.05f), (0.055f, 0.44f), (0.01f, 0.5f), (0, 0.56f)], Waxes[(i + level) % Waxes.Length], 7);
        }
    });

    private static readonly Shape WaxBlocks = new(static mesh =>
    {
        for (int i = 0; i < 6; i++)
            mesh.Box(new(i % 3 * 0.62f - 0.6f + i / 5 * 0.3f, i / 5 * 0.34f, i / 3 % 2 * 0.52f), new(0.56f, 0.34f, 0.46f), Waxes[i], 0.05f);
    });

    private static readonly Shape GiantCandle = new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.98f, 0), (1.1f, 0.16f), (1.02f, 0.18f), (0.9f, 0.08f), (0, 0.08f)], Palette.Gold, 22);
        mesh.Put(new(1.12f, 0.2f, 0), () => mesh.Lathe(Vector3.Zero, [(0.2f, -0.06f), (0.27f, 0), (0.2f, 0.06f)], Palette.Gold, 12), pitch: 90);
        mesh.Lathe(new(0, 0.16f, 0), [(0.62f, 0), (0.58f, 0.3f), (0.56f, 2), (0.46f, 2.12f), (0.2f, 2.06f), (0, 2.04f)], 0xFBEFD0, 18);
        foreach (var (turn, length) in ((float, float)[])[(0.5f, 0.9f), (1.4f, 0.5f), (2.3f, 1.2f), (3.6f, 0.6f), (5.2f, 0.8f)])
            mesh.Put(new(0.56f * MathF.Cos(turn), 2.1f - length / 2, 0.56f * MathF.Sin(turn)), () =>
                mesh.Ball(Vector3.Zero, 0.13f, 0xFFF8E4, length / 0.26f, 8));
        for (int i = 0; i < 4; i++) mesh.Lathe(new(0, 0.5f + 0.36f * i, 0), [(0.57f, 0), (0.6f, 0.05f), (0.57f, 0.1f)], Goods.Candles.Colour, 18);
        mesh.Lathe(new(0, 2.1f, 0), [(0.05f, 0), (0.04f, 0.24f)], Palette.Ink, 6);
        mesh.Lathe(new(0, 2.26f, 0), [(0, 0), (0.26f, 0.18f), (0.28f, 0.36f), (0.13f, 0.72f), (0, 0.98f)], Palette.Flame, 14);
    });
}
