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
            var middle = area.Somewhere(random, Ground - 0.01f);
            float radius = 0.3f + 0.5f * random.NextSingle();
            for (int part = 0; part < 3; part++)
            {
                var aside = radius * new Vector3(random.NextSingle() - 0.5f, 0, random.NextSingle() - 0.5f);
                mesh.Lathe(middle + 1.6f * aside, [(radius * (1 - 0.2f * part), 0), (0, 0.02f)], patch, segments: 11);
            }
        }
    });

    /// <summary>Square stones with a kerb round them, except where <paramref name="goesOn"/> says that one walks on.</summary>
    public static Scenery Street(Area area, Colour stone, Colour kerb, Func<Vector3, bool> goesOn) => new(mesh =>
    {
        // The mortar reaches below the kerb, and below the stones of the next street, so that no ground shows between them.
        mesh.Box(area.Middle with { Y = Paving - 0.04f }, new(area.Width + KerbWidth, PavingHeight, area.Depth + KerbWidth), stone.Lighter(0.86f), 0.01f);
        for (int i = 0; i < (int)area.Width; i++)
            for (int j = 0; j < (int)area.Depth; j++)
                mesh.Tile(new(area.Left + i + 0.5f, Paving, area.Near + j + 0.5f), 0.95f, PavingHeight,
                    stone.Lighter(1.02f - (i * 7 + j * 11 + i * j) % 5 * 0.022f));
        foreach (int side in (int[])[-1, 1])
        {
            float x = area.Middle.X + side * (area.Width / 2 + 0.1f), z = area.Middle.Z + side * (area.Depth / 2 + 0.1f);
            foreach (var (from, to) in Stretches(area.Left, area.Right, at => !goesOn(new(at, 0, z))))
                mesh.Box(new((from + to) / 2, Paving, z), new(to - from, KerbHeight, KerbWidth), kerb, 0.03f);
            foreach (var (from, to) in Stretches(area.Near, area.Far, at => !goesOn(new(x, 0, at))))
                mesh.Box(new(x, Paving, (from + to) / 2), new(KerbWidth, KerbHeight, to - from), kerb, 0.03f);
        }
    });

    /// <summary>The longest parts of a line in which every point <paramref name="counts"/>.</summary>
    private static IEnumerable<(float From, float To)> Stretches(float start, float end, Func<float, bool> counts)
    {
        const float Step = 0.5f;
        float? begun = null;
        for (float at = start; at <= end; at += Step)
        {
            if (at < end && counts(at + Step / 2)) begun ??= at;
            else if (begun is { } from)
            {
                yield return (from, at);
                begun = null;
            }
        }
    }
}
