namespace Game;

/// <summary>A year in the house: the chapters of the album, each a scene on a music box.</summary>
public static partial class Chapters
{
    private static readonly Colour
        Scarlet = 0xE2483C, Yolk = 0xFFC93C, Sky = 0x4CC3EE, Rose = 0xF59AC4, Lilac = 0xA98BD0, Leafy = 0x6FB45A, Ivory = 0xFFF6E2,
            Snow = 0xF6FAFE, Glow = new Colour(0xFF, 0xCF, 0x4A).Shining;

    public static IReadOnlyList<AlbumChapter> All => field ??= [SpringCleaning, SummerFair, Harvest, FirstSnow, CarolNight, GreatWedding];

    private static Shape Floor(Colour ground, Colour spots, int seed, Action<MeshBuilder>? more = null) => new(mesh =>
    {
        const float R = Diorama.Radius;
        mesh.Lathe(Vector3.Zero, [(R - 0.1f, -0.04f), (R - 0.16f, 0.02f), (0, 0.02f)], ground, 44);
        var random = new Random(seed);
        for (int i = 0; i < 22; i++)
        {
            float angle = random.NextSingle() * MathF.Tau, far = MathF.Sqrt(random.NextSingle()) * (R - 0.6f);
            mesh.Lathe(new(far * MathF.Cos(angle), 0.02f, far * MathF.Sin(angle)), [(0.14f + 0.2f * random.NextSingle(), 0), (0, 0.006f)], spots, 8);
        }
        more?.Invoke(mesh);
    });

    /// <summary>A flat ring of stones round a point.</summary>
    private static void Pave(MeshBuilder mesh, Vector3 middle, float inner, float outer, int stones, Colour colour)
    {
        for (int i = 0; i < stones; i++)
            mesh.Put(middle, () =>
                mesh.Lathe(new(0, 0.02f, 0), [(outer, 0), (outer - 0.02f, 0.025f), (inner, 0.025f)], colour.Lighter(i % 2 == 0 ? 1 : 0.95f), 2,
                    share: 0.94f / stones), yaw: 360f / stones * i);
    }

    private static Toy Thing(Action<MeshBuilder> build, Vector3 at = default, float yaw = 0) => new(at) { Shape = new(build), Yaw = yaw };

    private static Toy Moving(float seconds, Func<float, (Vector3, Vector3)> way, Action<MeshBuilder> build, Vector3 at = default, float yaw = 0) =>
        new(at) { Shape = new(build), Yaw = yaw, Seconds = seconds, Way = way };

    private static Toy Nun(Vector3 at, float yaw, Motion motion, params Limb[] own) => Who(at, yaw, CharacterType.Nun, 0, motion, own);

    private static Toy Who(Vector3 at, float yaw, CharacterType type, int turn, Motion motion, params Limb[] own) => new(at)
    {
        Yaw = yaw,
        Body = () => [.. Bodies.Find(type, turn, turn).Dress(Outfit.Everyday), .. own],
        Moves = motion,
    };

    /// <summary>Somebody in the coat that keeps warm in the snow.</summary>
    private static Toy Wrapped(Vector3 at, float yaw, int turn, Motion motion, params Limb[] own) => new(at)
    {
        Yaw = yaw,
        Body = () =>
        {
            var look = Bodies.Find(CharacterType.Civilian, turn, turn);
            return [.. Bodies.Dress(look.Bare ?? look.Head, look.Warm ?? look.Everyday), .. own];
        },
        Moves = motion,
    };

    private static Limb InHand(Action<MeshBuilder> build) => new(new Shape(build), Bodies.Hand, Bodies.RightArm);
    private static Limb OnBody(Action<MeshBuilder> build) => new(new Shape(build), default, Bodies.Trunk);
    private static Limb OnHead(Action<MeshBuilder> build) => new(new Shape(build), default, Bodies.Head);

    /// <summary>Round a middle, looking ahead, beginning at some part of the round.</summary>
    private static Func<float, (Vector3, Vector3)> Round(float radius, float begin, float hop = 0, float hops = 4) => share =>
    {
        float turn = (share + begin) * MathF.Tau;
        return (new(radius * MathF.Sin(turn), hop * MathF.Abs(MathF.Sin(hops * turn)), radius * MathF.Cos(turn)), new(0, 90 + 360 * (share + begin), 0));
    };

    private static Func<float, (Vector3, Vector3)> Swing(float degrees, Vector3 axis = default) =>
        share => (default, degrees * MathF.Sin(share * MathF.Tau) * (axis == default ? Vector3.UnitZ : axis));

    private static Func<float, (Vector3, Vector3)> Bob(float height) => share => (new(0, height * MathF.Sin(share * MathF.Tau), 0), default);

    private static void Rod(MeshBuilder mesh, float from, float to, float radius, Colour colour) =>
        mesh.Put(new(0, 0, from), () => mesh.Lathe(Vector3.Zero, [(0, 0), (radius, 0), (radius, to - from), (0, to - from)], colour, 8), pitch: 90);

    /// <summary>Small flags along a line that sags between two points.</summary>
    internal static void Bunting(MeshBuilder mesh, Vector3 from, Vector3 to, int flags, float sag)
    {
        Colour[] colours = [Scarlet, Yolk, Sky, Ivory, Leafy];
        float yaw = float.RadiansToDegrees(MathF.Atan2(-(to - from).Z, (to - from).X));
        for (int i = 0; i < flags; i++)
        {
            float t = (i + 0.5f) / flags;
            var at = Vector3.Lerp(from, to, t) - new Vector3(0, 4 * sag * t * (1 - t), 0);
            mesh.Put(at, () =>
            {
                mesh.Box(new(0, -0.015f, 0), new((to - from).Length() / flags + 0.02f, 0.03f, 0.03f), Palette.Wood, 0.005f);
                mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, [(0.13f, 0), (0, 0.26f)], colours[i % colours.Length], 4, smooth: false), roll: 180,
                    size: new(1, 1, 0.25f));
            }, yaw: yaw, roll: 0);
        }
    }

    private static void Sheaf(MeshBuilder mesh, Vector3 foot, float size) => mesh.Put(foot, () =>
    {
        for (int i = 0; i < 16; i++)
            mesh.Put(new(0, 0.4f, 0), () => mesh.Put(new(0, 0, 0.05f + 0.03f * (i % 3)), () =>
            {
                mesh.Box(new(0, -0.4f, -0.02f), new(0.05f, 0.76f, 0.04f), Palette.Straw.Lighter(i % 2 == 0 ? 1 : 0.9f), 0.01f);
                mesh.Ball(new(0, 0.44f, 0), 0.06f, 0xF2C14B, 1.9f, 6);
            }, pitch: 17), yaw: 22.5f * i);
        mesh.Lathe(new(0, 0.36f, 0), [(0.13f, 0), (0.16f, 0.04f), (0.13f, 0.1f)], Scarlet, 12);
    }, size: new(size));
}
