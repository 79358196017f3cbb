namespace Game;

// The ground of a whole world.
public static partial class Garden
{
    private const float Ground = -0.12f, Paving = Ground - 0.02f, PavingHeight = 0.08f, KerbHeight = 0.11f, KerbWidth = 0.16f;

    /// <summary>An island of grass with darker patches and an edge of rock.</summary>
    public static Scenery Meadow(Area area, Colour grass, Colour patch, Colour rock) => new(mesh =>
    {
        var random = new Random(3);
        mesh.Box(area.Middle with { Y = Ground - 1 }, new(area.Width, 1, area.Depth), grass, 0.3f);
        mesh.Box(area.Middle with { Y = Ground - 5 }, new(area.Width - 1, 4.2f, area.Depth - 1), rock, 0.5f);
        for (int i = 0; i < area.Width * area.Depth / 14; i++)
        {
            var at = new Vector3(area.Left + 1 + random.NextSingle() * (area.Width - 2), Ground - 0.01f, area.Near + 1 + random.NextSingle() * (area.Depth - 2));
            mesh.Tile(at, 0.5f + random.NextSingle(), 0.03f, patch);
        }
    });

    /// <summary>Square stones between two kerbs along the longer sides.</summary>
    public static Scenery Street(Area area, Colour stone, Colour kerb) => new(mesh =>
    {
        for (int i = 0; i < (int)area.Width; i++)
            for (int j = 0; j < (int)area.Depth; j++)
                mesh.Tile(new(area.Left + i + 0.5f, Paving, area.Near + j + 0.5f), 0.94f, PavingHeight, stone.Lighter(1 - (i * 7 + j * 5) % 3 * 0.018f));
        bool isWide = area.Width > area.Depth;
        foreach (float side in (float[])[-0.5f, 0.5f])
        {
            var aside = side * (isWide ? new Vector3(0, 0, area.Depth + 0.2f) : new Vector3(area.Width + 0.2f, 0, 0));
            mesh.Box(area.Middle with { Y = Paving } + aside, isWide ? new(area.Width, KerbHeight, KerbWidth) : new(KerbWidth, KerbHeight, area.Depth), kerb, 0.03f);
        }
    });
}
