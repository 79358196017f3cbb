namespace Game;

/// <summary>Ground on which something will stand. Until then it is a ripe field, and what waits in its middle tells what will be made there.</summary>
public static class FairSites
{
    private static readonly Dictionary<Goods, Shape> Fields = Goods.All.ToDictionary(goods => goods, goods => Field(goods.Grows));

    private static readonly Shape
        Pallet = new(static mesh =>
        {
            mesh.Lathe(new(0, -0.12f, 0), [(1.8f, 0), (1.7f, 0.06f), (0, 0.07f)], 0xD9B787, 18);
            for (int i = 0; i < 5; i++)
                mesh.Box(new(0.36f * i - 0.72f, 0.06f, 0), new(0.32f, 0.08f, 1.7f), Palette.LightWood.Lighter(i % 2 == 0 ? 1.08f : 1), 0.02f);
            foreach (int side in (int[])[-1, 0, 1]) mesh.Box(new(0, -0.08f, side * 0.7f), new(1.76f, 0.14f, 0.16f), Palette.Wood, 0.02f);
        }),
        Meadow = new(static mesh =>
        {
            // Hay that has been cut for the beds.
            float x = Cottage.Width / 2, z = Cottage.Depth / 2;
            mesh.Box(new(0, -0.16f, 0), new(2 * x, 0.08f, 2 * z), 0xC9C870, 0.04f);
            for (int i = 0; i < 6; i++) mesh.Box(new(0, -0.1f, i * 0.86f - 2.15f), new(2 * x - 0.8f, 0.1f, 0.3f), 0xE3CB6C, 0.04f);
            foreach (var (at, depth, turn) in ((float, float, float)[])[(-2.4f, 0.7f, 15), (0.4f, -0.8f, 70), (2.7f, 0.9f, 40)])
                mesh.Put(new(at, 0.52f, depth), () =>
                {
                    mesh.Lathe(new(0, -0.6f, 0), [(0, 0), (0.62f, 0), (0.62f, 1.2f), (0, 1.2f)], 0xEBC45E, 16);
                    foreach (float end in (float[])[-0.605f, 0.605f]) mesh.Lathe(new(0, end, 0), [(0.4f, -0.005f), (0.36f, 0.005f)], 0xC99A3E, 14);
                }, yaw: turn, pitch: 90);
        });

    public static Scenery House(Goods goods) => new(Fields[goods])
    {
        Children = [new Scenery(Pallet), new Scenery(goods.Piece) { At = new(0, 0.14f, 0), Yaw = 150, Node = { Scale = 2.3f } }],
    };

    public static Scenery Hay() => new(Meadow);

    private static Shape Field((Colour Crop, Colour Fruit, float Height) grows) => new(mesh =>
    {
        var (crop, fruit, height) = grows;
        const float X = Workshop.Width / 2, Z = Workshop.Depth / 2, Row = 0.92f;
        mesh.Box(new(0, -0.17f, 0), new(2 * X + 0.3f, 0.09f, 2 * Z + 0.3f), Colour.Lerp(crop, Palette.Soil, 0.4f), 0.04f);
        for (int i = 0; i < 8; i++)
        {
            float z = (i - 3.5f) * Row, clear = MathF.Abs(z) < 2 ? MathF.Sqrt(4 - z * z) + 0.2f : 0;
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(side * (clear + X - 0.2f) / 2, -0.1f, z), new(X - 0.2f - clear, height, 0.62f), crop.Lighter(i % 2 == 0 ? 1 : 1.07f), 0.12f);
                for (float x = clear + 0.5f + i % 2 * 0.35f; x < X - 0.4f; x += 0.9f)
                    mesh.Bud(new(side * x, height - 0.03f, z + 0.1f * MathF.Sin(7 * x)), height < 0.2f ? 0.27f : 0.17f,
                        fruit.Lighter(1 + 0.08f * MathF.Sin(5 * x + z)));
            }
        }
    });
}
