namespace Game;

// The stage, which looks towards -Z. Bells are its loudspeakers.
public static partial class Furniture
{
    public const float StageWidth = 8.4f, StageDepth = 2.4f, StageHeight = 0.5f, DrumRiser = 0.3f;

    private const int LiveHouseLevels = 5;

    public static readonly Shape[]
        Stages = [.. Enumerable.Range(1, LiveHouseLevels).Select(StageOf)],
        BellTowers = [.. Enumerable.Range(1, LiveHouseLevels).Select(BellsOf)],
        DanceFloors = [.. Enumerable.Range(1, LiveHouseLevels).Select(DanceFloorOf)];

    /// <summary>The drummer sits behind them: casks for drums and haloes for cymbals.</summary>
    public static readonly Shape Drums = new(mesh =>
    {
        mesh.Box(new(0, -DrumRiser, 0.3f), new(2.3f, DrumRiser, 1.3f), Palette.Gold, 0.04f);
        mesh.Box(new(0, -DrumRiser, 0.3f), new(2.2f, DrumRiser + 0.01f, 1.2f), Palette.Midnight, 0.02f);
        mesh.Put(new(0, 0.38f, -0.1f), () =>
        {
            mesh.Lathe(Vector3.Zero, [(0.34f, -0.25f), (0.38f, 0), (0.34f, 0.25f)], Palette.Wood, 16);
            mesh.Lathe(new(0, 0.2f, 0), [(0.355f, 0), (0.36f, 0.06f)], Palette.Gold, 16);
            mesh.Lathe(new(0, 0.25f, 0), [(0.34f, 0), (0, 0.02f)], Palette.Cloth, 16);
        }, pitch: -90);
        mesh.Star(new(0, 0.38f, -0.38f), 0.24f, Palette.Velvet);
        foreach (int side in (int[])[-1, 1])
        {
            Cask(new(side * 0.52f, 0.1f, 0.08f), 0.2f, 0.46f);
            mesh.Lathe(new(side * 0.82f, 0, -0.14f), [(0.14f, 0), (0.02f, 0.04f), (0.02f, 0.9f)], Palette.Iron, 6);
            mesh.Put(new(side * 0.82f, 0.92f, -0.14f), () => mesh.Lathe(Vector3.Zero, [(0.18f, 0), (0.27f, 0.03f), (0.18f, 0.06f)], 0xFFE07A, 16),
                roll: side * 14, pitch: -8);
        }
        Cask(new(0.2f, 0.68f, -0.06f), 0.15f, 0.2f);
        Cask(new(-0.2f, 0.68f, -0.06f), 0.15f, 0.2f);

        void Cask(Vector3 foot, float radius, float height)
        {
            mesh.Lathe(foot, [(0.86f * radius, 0), (radius, height / 2), (0.9f * radius, height)], Palette.Velvet, 12);
            mesh.Lathe(foot + new Vector3(0, height - 0.05f, 0), [(0.95f * radius, 0), (0.95f * radius, 0.05f), (0, 0.06f)], Palette.Cloth, 12);
        }
    });

    /// <summary>An organ with pipes spread like wings; one plays it with the back to the wall.</summary>
    public static readonly Shape[] StageOrgans = [.. Enumerable.Range(0, 10).Select(step => new Shape(mesh =>
    {
        Colour wood = step >= 6 ? 0xFBF5E6 : 0x6A4C93, pipe = step >= 3 ? Palette.Gold : 0xD5DBE4;
        mesh.Box(Vector3.Zero, new(1.3f, 0.66f, 0.4f), wood, 0.04f);
        mesh.Box(new(0, 0.66f, 0.06f), new(1.36f, 0.07f, 0.5f), Palette.Gold, 0.02f);
        mesh.Box(new(0, 0.73f, 0.14f), new(1.16f, 0.03f, 0.26f), Colour.White, 0.01f);
        for (int i = 0; i < 8; i++) mesh.Box(new(i * 0.14f - 0.49f, 0.75f, 0.17f), new(0.05f, 0.03f, 0.14f), Palette.Ink, 0.005f);
        for (int i = 0; i < 3 + step / 2; i++)
            foreach (int side in (int[])[-1, 1])
                mesh.Put(new(side * (0.62f + 0.13f * i), 0.1f, -0.05f), () =>
                {
                    float height = 1.5f - 0.14f * i;
                    mesh.Lathe(Vector3.Zero, [(0.03f, 0), (0.075f, 0.12f), (0.075f, height), (0.05f, height)], pipe, 9);
                }, roll: side * -(2 + 4 * i));
        mesh.Star(new(0, 0.36f, -0.22f), 0.2f, Palette.Gold);
    }))];

    private static Shape StageOf(int level) => new(mesh =>
    {
        const float Front = -StageDepth / 2, Back = StageDepth / 2, Side = StageWidth / 2;
        Colour floor = level switch { 1 => Palette.LightWood, 2 => 0xB5764A, 3 or 4 => 0x7B6BC4, _ => 0xFBF0DA },
            trim = level >= 3 ? Palette.Gold : Palette.Wood;
        mesh.Box(Vector3.Zero, new(StageWidth, StageHeight - 0.04f, StageDepth), trim, 0.03f);
        for (int i = 0; i < 12; i++) // boards
            mesh.Box(new((i + 0.5f) * StageWidth / 12 - Side, 0.1f, 0), new(StageWidth / 12 - 0.03f, StageHeight - 0.1f, StageDepth - 0.1f),
                floor.Lighter(i % 2 == 0 ? 1 : 0.95f), 0.02f);
        for (int i = 0; i < 4 + 3 * level; i++)
            mesh.Ball(new((i + 0.5f) * StageWidth / (4 + 3 * level) - Side, 0.2f, Front - 0.03f), 0.075f, Palette.LampGlass, 1, 8);
        if (level == 1)
        {
            for (int i = 0; i < 14; i++) // a line with little flags
            {
                float x = (i + 0.5f) * StageWidth / 14 - Side, sag = 0.5f * (1 - x * x / (Side * Side));
                mesh.Box(new(x, 2.3f - sag, Back - 0.1f), new(0.36f, 0.3f, 0.04f),
                    (i % 3) switch { 0 => Palette.Velvet, 1 => Palette.Gold, _ => Palette.Cloth }, 0.05f);
            }
            return;
        }
        mesh.Curtain(new(0, 2.5f, Back - 0.1f), StageWidth - 0.5f, 2.2f, level >= 4 ? Palette.Midnight : Palette.Midnight.Lighter(1.25f));
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Curtain(new(side * (Side - 0.42f), 2.5f, Back - 0.25f), 0.9f, 2.2f, Palette.Velvet);
            mesh.Box(new(side * (Side - 0.42f), 1.1f, Back - 0.28f), new(0.98f, 0.1f, 0.26f), Palette.Gold, 0.03f);
        }
        for (int i = 0; i < 11; i++)
            mesh.Put(new((i + 0.5f) * StageWidth / 11 - Side, 2.62f, Back - 0.3f),
                () => mesh.Ball(Vector3.Zero, 0.42f, i % 2 == 0 ? Palette.Velvet : Palette.Velvet.Lighter(1.15f), 0.75f, 10),
                size: new(1, 1, 0.35f));
        if (level >= 3) Arch(mesh, level, Back - 0.12f);
        if (level >= 4) // fog of the best sort
            for (int i = 0; i < 15; i++)
                mesh.Ball(new(i * 0.62f - 4.34f, 0.05f + i * 5 % 3 * 0.03f, Front - 0.16f), 0.3f + i * 7 % 4 * 0.05f, Colour.White, 0.6f, 10);
    });

    /// <summary>Where the star is over the stage, from level 3 on.</summary>
    public static Vector3 StageStar(int level) => new(0, 2.85f + Rise(level), StageDepth / 2 - 0.26f);

    public static float StageStarSize(int level) => 0.75f + 0.25f * (level - 3);

    private static float Rise(int level) => 1.1f + 0.35f * (level - 3);

    /// <summary>A golden rainbow of bulbs that ends in a star, to be seen from everywhere.</summary>
    private static void Arch(MeshBuilder mesh, int level, float z)
    {
        const int Parts = 26;
        const float Wide = StageWidth / 2 - 0.1f;
        float rise = Rise(level);
        for (int ring = 0; ring < level - 2; ring++)
            for (int i = 0; i <= Parts; i++)
            {
                float angle = MathF.PI * i / Parts, grow = 1 - 0.09f * ring;
                var at = new Vector3(Wide * grow * MathF.Cos(angle), 2.55f + rise * grow * MathF.Sin(angle), z);
                mesh.Ball(at, 0.2f, (ring + level) % 3 == 0 ? Palette.Gold : ring % 2 == 0 ? Palette.Velvet : Palette.Midnight.Lighter(1.3f), 1, 8);
                if (i % 2 == 0) mesh.Ball(at - new Vector3(0, 0, 0.17f), 0.1f, Palette.Spotlight, 1, 7);
            }
        mesh.Star(StageStar(level), StageStarSize(level), Palette.Starlight);
    }

    /// <summary>One bell over the other, their mouths towards the listeners.</summary>
    private static Shape BellsOf(int level) => new(mesh =>
    {
        int bells = (level + 1) / 2;
        for (int i = 0; i < bells; i++)
        {
            float size = 1 - 0.14f * i, foot = i * 0.92f - 0.06f * i * i;
            var middle = new Vector3(0, foot + 0.46f * size, 0);
            mesh.Box(new(0, foot, 0.06f), new(0.94f * size, 0.92f * size, 0.56f * size), level >= 4 ? Palette.Midnight : Palette.Wood, 0.05f);
            mesh.Put(middle, () =>
            {
                mesh.Lathe(Vector3.Zero, [(0.2f, 0.18f), (0.26f, 0.3f), (0.42f, 0.44f), (0.4f, 0.46f)], Palette.Gold, 18);
                mesh.Lathe(Vector3.Zero, [(0.4f, 0.46f), (0.24f, 0.3f), (0, 0.28f)], 0x8A5A1E, 18);
                mesh.Ball(new(0, 0.4f, 0), 0.1f, Palette.Gold, 1, 8);
            }, pitch: -90, size: new(size));
        }
        if (level >= 5) mesh.Ball(new(0, 2.42f, 0.02f), 0.2f, Palette.LampGlass, 1, 12);
    });

    private static Shape DanceFloorOf(int level) => new(mesh =>
    {
        Colour[] lights = [Palette.Neon, Palette.Spotlight, new Colour(0x8F, 0xD8, 0xF5).Shining, new Colour(0xB9, 0x9A, 0xF2).Shining];
        for (int i = 0; i < 4 + level; i++)
            for (int j = 0; j < 2; j++)
                mesh.Tile(new((i - (3 + level) / 2f) * 0.72f, 0, (j - 0.5f) * 0.72f), 0.66f, 0.035f,
                    level < 3 ? lights[(i + j) % 2].Lighter(0.94f) : lights[(i + 2 * j) % 4]);
    });
}
