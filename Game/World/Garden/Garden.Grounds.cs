namespace Game;

// The ground of a whole world. Rectangles are given as least and greatest X, least and greatest Z.
public static partial class Garden
{
    private const float Ground = -0.12f, PavingHeight = 0.08f;

    /// <summary>An island of grass with darker patches and an edge of rock.</summary>
    public static Scenery Meadow(Vector4 edges, Colour grass, Colour patch, Colour rock) => new(mesh =>
    {
        var random = new Random(3);
        var (middle, size) = (new Vector3((edges.X + edges.Y) / 2, Ground, (edges.Z + edges.W) / 2), new Vector2(edges.Y - edges.X, edges.W - edges.Z));
        mesh.Box(middle with { Y = Ground - 1 }, new(size.X, 1, size.Y), grass, 0.3f);
        mesh.Box(middle with { Y = Ground - 5 }, new(size.X - 1, 4.2f, size.Y - 1), rock, 0.5f);
        for (int i = 0; i < size.X * size.Y / 14; i++)
        {
            var at = new Vector3(edges.X + 1 + random.NextSingle() * (size.X - 2), Ground - 0.01f, edges.Z + 1 + random.NextSingle() * (size.Y - 2));
            mesh.Tile(at, 0.5f + random.NextSingle(), 0.03f, patch);
        }
    });

    /// <summary>Square stones between two kerbs along the longer sides.</summary>
    public static Scenery Street(Vector4 edges, Colour stone, Colour kerb) => new(mesh =>
    {
        var (width, depth) = (edges.Y - edges.X, edges.W - edges.Z);
        for (int i = 0; i < (int)width; i++)
            for (int j = 0; j < (int)depth; j++)
                mesh.Tile(new(edges.X + i + 0.5f, Ground - 0.02f, edges.Z + j + 0.5f), 0.94f, PavingHeight, stone.Lighter(1 - (i * 7 + j * 5) % 3 * 0.018f));
        bool isWide = width > depth;
        foreach (int side in (int[])[-1, 1])
            mesh.Box(isWide ? new((edges.X + edges.Y) / 2, Ground - 0.02f, side < 0 ? edges.Z - 0.1f : edges.W + 0.1f) : new(side < 0 ? edges.X - 0.1f : edges.Y + 0.1f, Ground - 0.02f, (edges.Z + edges.W) / 2),
                isWide ? new(width, PavingHeight + 0.03f, 0.16f) : new(0.16f, PavingHeight + 0.03f, depth), kerb, 0.03f);
    });
}
