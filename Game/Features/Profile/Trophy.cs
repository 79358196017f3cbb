namespace Game;

/// <summary>A small statue for players who have come far in an event. It is cast from something one knows from there, in one metal from head to foot.</summary>
/// <param name="Rank">The last place that still earns it.</param>
/// <param name="Dark">Where little light falls.</param>
public sealed record Trophy(int Rank, Colour Dark, Colour Light, Func<Node> Model)
{
    private const float Base = 0.3f;

    /// <summary>The best last, as they stand on the wall.</summary>
    public static readonly Trophy[] Fair =
    [
        new(50, 0x9C4A2E, 0xF7A884, () => new Model(new Shape(mesh => MergeItems.Gourd(mesh, Vector3.Zero, 1)))) { Size = 1.16f },
        new(20, 0x7A4A26, 0xE3B078, () => new Model(new Shape(mesh => mesh.Put(Vector3.Zero, mesh.Duck, yaw: 30)))) { Size = 1.4f },
        new(10, 0x8A4320, 0xF5B27A, () => new Model(new Shape(Chapters.Balloon))),
        new(3, 0x66788E, 0xF1F6FA, () => new Model(LotteryHen.Body)),
        new(1, 0xB06A12, 0xFFE98A, Winner) { Size = 2.2f, Sunk = 0.13f },
    ];

    /// <summary>What a place in the ranking earns, if anything.</summary>
    public static Trophy? For(int place) => Fair.LastOrDefault(trophy => place <= trophy.Rank);

    /// <summary>How high it stands on its foot, and which share of it is hidden in there: of the winner one sees what matters.</summary>
    public float Size { get; init; } = 1.7f;

    public float Sunk { get; init; }

    public Shape Shape => field ??= Cast();
    public Picture Icon => field ??= new Likeness(() => Still.Of(Shape)) { Yaw = 10, Pitch = 10 };

    private static Node Winner() => new()
    {
        Children =
        [
            new Figure(Motions.Find("Terrified1")) { Limbs = Bodies.Find(CharacterType.Nun, 0, 0).Dress(Outfit.Everyday) },
            new Model(new Shape(mesh => mesh.Star(new(0, 2.04f, 0.08f), 0.42f, Colour.White))),
        ],
    };

    private Shape Cast()
    {
        var thing = Still.Of(Model()); // people have to be dressed at once, shapes can be built at any time
        return new(mesh => Pour(mesh, thing));
    }

    private void Pour(MeshBuilder mesh, Still thing)
    {
        var (low, high) = thing.Measure();
        float tall = high.Y - low.Y, foot = low.Y + Sunk * tall, size = Size / MathF.Max((1 - Sunk) * tall, MathF.Max(high.X - low.X, high.Z - low.Z));
        var fit = Matrix4x4.CreateTranslation(-(low.X + high.X) / 2, -foot, -(low.Z + high.Z) / 2)
            * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(0, Base, 0);
        foreach (var (shape, place) in thing.Parts)
        {
            var from = shape.Mesh;
            for (int i = 0; i < from.Positions.Count; i++)
            {
                var at = Vector3.Transform(from.Positions[i], place * fit);
                mesh.Positions.Add(at with { Y = MathF.Max(at.Y, 0.5f * Base) });
                mesh.Normals.Add(Vector3.Normalize(Vector3.TransformNormal(from.Normals[i], place * fit)));
                mesh.Colours.Add(Colour.Lerp(Dark, Light, from.Colours[i].Grey.R / 255f) with { A = 255 });
            }
        }
        mesh.Lathe(Vector3.Zero, [(0.72f, 0), (0.74f, 0.08f), (0.66f, 0.12f), (0.62f, 0.24f), (0.68f, Base), (0, Base)], 0x7A5240, 24);
        mesh.Lathe(new(0, 0.12f, 0), [(0.67f, 0), (0.64f, 0.12f)], Colour.Lerp(Dark, Light, 0.6f), 24);
    }
}
