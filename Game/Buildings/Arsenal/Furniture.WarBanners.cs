namespace Game;

// Before the arsenal one sees from afar how much there is to be proud of.
public static partial class Furniture
{
    /// <summary>Standards in a row, one more with every step.</summary>
    public static readonly Shape[] WarBanners = [.. Enumerable.Range(1, 5).Select(WarBanner)];

    private static Shape WarBanner(int step) => new(mesh =>
    {
        Colour[] cloths = [Palette.Ember, Palette.Teal, Palette.Plum, Palette.Red, Palette.Ember];
        Colour stone = step >= 4 ? Palette.Marble : Palette.Stone, trim = step >= 3 ? Palette.Gold : Palette.LightWood;
        float width = 0.62f * step;
        mesh.Box(new(0, -0.1f, 0), new(width + 0.5f, 0.22f, 0.7f), stone, 0.04f);
        for (int i = 0; i < step; i++)
        {
            float x = 0.62f * i - (width - 0.62f) / 2, height = 2.1f + 0.16f * MathF.Min(i, step - 1 - i);
            mesh.Lathe(new(x, 0.1f, 0), [(0.05f, 0), (0.04f, height), (0, height)], Palette.Wood, 8);
            mesh.Ball(new(x, 0.14f + height, 0), 0.085f, trim, 1, 8);
            mesh.Box(new(x, height - 0.06f, -0.05f), new(0.52f, 0.05f, 0.05f), trim, 0.015f);
            mesh.Box(new(x, height - 1.02f, -0.06f), new(0.46f, 0.96f, 0.035f), cloths[i], 0.01f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(x + 0.15f * side, height - 1.2f, -0.06f), new(0.16f, 0.22f, 0.035f), cloths[i], 0.01f);
            mesh.Star(new(x, height - 0.5f, -0.09f), 0.15f, Palette.Sun);
        }
        if (step < 5) return;
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * (width / 2 + 0.05f), 0.3f, -0.1f), 0.2f, Palette.Gold, 1, 12);
    });
}
