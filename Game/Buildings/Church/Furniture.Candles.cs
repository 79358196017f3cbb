namespace Game;

// Where families light a candle when they have prayed.
public static partial class Furniture
{
    public static readonly Shape
        Candlestick = new(mesh =>
        {
            mesh.Lathe(new(0, 0, 0.6f), [(0.24f, 0), (0.06f, 0.1f), (0.06f, 0.75f), (0, 0.75f)], Palette.Gold, 10);
            for (int tier = 0; tier < 3; tier++) mesh.Box(new(0, 0.75f + tier * 0.16f, 0.45f + tier * 0.16f), new(1.05f, 0.08f, 0.14f), Palette.Gold, 0.02f);
        }),
        Candle = new(mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.045f, 0), (0.045f, 0.16f), (0, 0.16f)], Palette.Cloth, 8);
            mesh.Ball(new(0, 0.22f, 0), 0.05f, Palette.Flame, 1.6f, 8);
        });
}
