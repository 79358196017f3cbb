namespace Game;

// The landmark of the arsenal, which one sees from afar.
public static partial class Furniture
{
    /// <summary>A knight's helmet as large as a room, with eyes in its visor.</summary>
    public static readonly Shape HelmetCrest = new(mesh =>
    {
        mesh.Box(new(0, -0.1f, 0), new(1.5f, 0.22f, 1.5f), Palette.Marble, 0.05f);
        mesh.Lathe(new(0, 0.1f, 0), [(0.74f, 0), (0.8f, 0.08f), (0.72f, 0.2f), (0.78f, 0.75f), (0.72f, 1.12f), (0.46f, 1.42f), (0, 1.52f)], Palette.Steel, 22);
        mesh.Lathe(new(0, 0.08f, 0), [(0.8f, 0), (0.84f, 0.08f), (0.78f, 0.17f)], Palette.Gold, 22);
        mesh.Lathe(new(0, 0.74f, 0), [(0.775f, 0), (0.8f, 0.02f), (0.8f, 0.28f), (0.75f, 0.3f)], Palette.Ink, 12, share: 0.36f);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Ball(new(side * 0.2f, 0.9f, 0.755f), 0.085f, Colour.White, 1.1f, 10);
            mesh.Ball(new(side * 0.18f, 0.89f, 0.82f), 0.045f, Palette.Ink, 1.1f, 8);
            for (int i = 0; i < 3; i++) mesh.Box(new(side * (0.16f + 0.13f * i), 0.3f, 0.72f - 0.08f * i), new(0.05f, 0.3f, 0.06f), Palette.Soot, 0.015f);
        }
        mesh.Box(new(0, 0.28f, 0.765f), new(0.08f, 0.46f, 0.08f), Palette.Gold, 0.02f);
        mesh.Lathe(new(0, 1.02f, 0), [(0.775f, 0), (0.81f, 0.05f), (0.76f, 0.1f)], Palette.Gold, 22);
        for (int i = 0; i < 8; i++)
        {
            float angle = 0.5f + 0.34f * i;
            mesh.Ball(new(0, 0.82f + 0.98f * MathF.Sin(angle), 0.9f * MathF.Cos(angle)), 0.25f, i % 2 == 0 ? Palette.Ember : Palette.Red, 1, 9);
        }
    });
}
