namespace Game;

// Four trees, and two nuns under each of them.
public static partial class Workshops
{
    private const float UnderTree = 1.42f;

    private static readonly (int Tree, int Side)[] UnderTrees = [(0, -1), (1, -1), (2, 1), (3, 1), (0, 1), (1, 1), (2, -1), (3, -1)];

    private static readonly Vector3[] Trees = [new(-3.9f, 0, 1.9f), new(1.2f, 0, 2.1f), new(-1.6f, 0, -1.8f), new(4.1f, 0, -1.2f)];

    public static Workshop Orchard => field ??= new(101, "Orchard", Goods.Apples)
    {
        Places = [.. UnderTrees.Select(place => new WorkPlace(
            Trees[place.Tree] + place.Side * UnderTree * 0.7071f * new Vector3(1, 0, 1), place.Side < 0 ? 45 : 225, "Picking", AppleBaskets))],
        House = level =>
        [
            new Scenery(Orchards[level - 1]),
            .. Trees.Select((at, i) => new Scenery(FruitTrees[level - 1]) { At = at, Yaw = 70 * i }.Node),
            Landmark(GiantApple, level),
        ],
        Stock = (new(-4.5f, 0, -3), 3, 2, 3),
        Door = new(1.4f, 0, -Workshop.Depth / 2 - 0.8f),
    };

    private static readonly Shape[] AppleBaskets = Workshop.ByLevel((mesh, level) =>
    {
        // Beside her, not under the tree.
        var at = new Vector3(0.62f, 0, 0.12f);
        mesh.Lathe(at, [(0.2f, 0), (0.3f, 0.34f), (0.25f, 0.34f), (0.23f, 0.24f)], level >= 4 ? 0xF0D9A8 : Palette.LightWood, 11);
        mesh.Lathe(at + new Vector3(0, 0.2f, 0), [(0.275f, 0), (0.3f, 0.06f), (0.29f, 0.1f)],
            level switch { 1 => Palette.Wood, < 4 => Goods.Apples.Colour, _ => Palette.Gold }, 11);
        mesh.Strew(at + new Vector3(0, 0.36f, 0), 0.2f, 3 + level, 0.1f, 0xD9453A, 0xD9453A, 0xE8B33C);
    });

    private static readonly Shape[] FruitTrees = Workshop.ByLevel((mesh, level) =>
    {
        float size = 0.86f + 0.06f * level;
        mesh.Lathe(Vector3.Zero, [(0.26f, 0), (0.15f, 0.4f), (0.13f, 1.6f)], Palette.Wood, 9);
        if (level >= 3)
            mesh.Lathe(new(0, 0.5f, 0), [(0.16f, 0), (0.19f, 0.04f), (0.19f, 0.14f), (0.16f, 0.18f)], level >= 5 ? Palette.Gold : Goods.Apples.Colour, 9);
        var random = new Random(6);
        foreach (var (middle, radius) in ((Vector3, float)[])[(new(0, 2.25f, 0), 0.95f), (new(0.66f, 2, 0.3f), 0.66f), (new(-0.62f, 2.02f, -0.25f), 0.7f),
            (new(0.1f, 2.86f, -0.1f), 0.62f), (new(-0.1f, 1.98f, 0.66f), 0.56f), (new(0.15f, 1.95f, -0.68f), 0.58f)])
        {
            var at = middle with { Y = 1.2f + (middle.Y - 1.2f) * size };
            mesh.Ball(at, size * radius, middle.Y > 2.2f ? 0x9CBF55 : 0x82AB4B, 0.88f, 10);
            for (int i = 0; i < 2 + 2 * level; i++)
            {
                float turn = random.NextSingle() * MathF.Tau, rise = random.NextSingle() * 1.3f - 0.4f;
                mesh.Bud(at + 0.98f * size * radius * new Vector3(MathF.Cos(turn) * MathF.Cos(rise), 0.86f * MathF.Sin(rise),
                    MathF.Sin(turn) * MathF.Cos(rise)),
                    0.115f, i % 6 == 5 ? 0xF0C04A : 0xD9453A, segments: 7);
            }
        }
    });

    private static readonly Shape[] Orchards = Workshop.ByLevel((mesh, level) => Yard(mesh, level, Goods.Apples.Colour, 0xA9BC5C, gate: 1.4f));

    private static readonly Shape GiantApple = new(static mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.2f, 0.14f), (0.62f, 0.02f), (1.12f, 0.5f), (1.2f, 1.05f), (0.98f, 1.62f), (0.55f, 1.86f), (0.12f, 1.7f), (0, 1.66f)],
            0xD9453A, 22);
        mesh.Put(new(0.02f, 1.66f, 0), () => mesh.Lathe(Vector3.Zero, [(0.09f, 0), (0.07f, 0.4f), (0.1f, 0.62f), (0, 0.63f)], Palette.Wood, 8), roll: -12);
        mesh.Put(new(0.42f, 2.1f, 0.02f), () => mesh.Ball(Vector3.Zero, 0.4f, 0x7FA650, 0.22f, 12), roll: 24, size: new(1.15f, 1, 0.6f));
        mesh.Put(new(-0.52f, 1.25f, 0.88f), () => mesh.Ball(Vector3.Zero, 0.2f, 0xF7A68E, 0.9f, 10), yaw: -30, size: new(0.8f, 1.5f, 0.35f));
        // Somebody has moved in.
        mesh.Put(new(0.62f, 0.9f, 0.94f), () =>
        {
            mesh.Ball(Vector3.Zero, 0.2f, 0x7A2A22, 1, 10);
            for (int i = 0; i < 4; i++) mesh.Ball(new(0.04f * i, 0.02f + 0.1f * i, 0.14f + 0.09f * i), 0.15f, i % 2 == 0 ? 0xA8CF5E : 0x97BF4E, 0.95f, 9);
            mesh.Ball(new(0.16f, 0.46f, 0.5f), 0.2f, 0xA8CF5E, 0.95f, 10);
            foreach (int side in (int[])[-1, 1]) mesh.Ball(new(0.16f + side * 0.08f, 0.52f, 0.67f), 0.036f, Palette.Ink, 1.2f, 6);
        });
    });

    /// <summary>Ground under the open sky, with a hedge behind and a fence before it. The post in the corner carries the landmark.</summary>
    private static void Yard(MeshBuilder mesh, int level, Colour accent, Colour ground, float gate)
    {
        var random = new Random(3);
        Colour rail = level switch { 1 => Palette.LightWood, 2 => 0xE6C79A, _ => Palette.Cloth }, knob = level >= 4 ? Palette.Gold : accent;
        mesh.Box(new(0, -0.16f, 0), new(Workshop.Width + 0.5f, 0.12f, Workshop.Depth + 0.5f), Palette.Rim, 0.05f);
        mesh.Box(new(0, -0.1f, 0), new(Workshop.Width, 0.1f, Workshop.Depth), ground, 0.03f);
        for (int i = 0; i < 26; i++)
            mesh.Tile(new(random.NextSingle() * 11 - 5.5f, -0.015f, random.NextSingle() * 7 - 3.5f), 0.3f + 0.6f * random.NextSingle(), 0.02f,
                ground.Lighter(i % 2 == 0 ? 0.94f : 1.06f));
        for (int i = 0; i < 7; i++) // a path of stones
            mesh.Lathe(new(gate + 0.22f * MathF.Sin(i * 2), 0, i * 0.72f - 3.6f), [(0.34f, 0), (0.3f, 0.03f), (0, 0.035f)], 0xEBD9B4, 8);
        for (float x = -X; x <= X + 0.1f; x += 1) Hedge(new(x, 0, Z + 0.05f), new(1.1f, 0.7f));
        for (float z = -Z; z < Z; z += 1) Hedge(new(-X - 0.05f, 0, z), new(0.7f, 1.1f));
        for (float x = -X; x <= X + 0.01f; x += 0.5f) if (MathF.Abs(x - gate) > 0.8f) Picket(new(x, -0.06f, -Z - 0.08f));
        for (float z = 0.5f - Z; z <= Z; z += 0.5f) Picket(new(X + 0.08f, -0.06f, z));
        mesh.Box(new(X + 0.08f, 0.26f, 0), new(0.05f, 0.08f, Workshop.Depth), rail, 0.02f);
        mesh.Box(new((gate - 0.9f - X) / 2, 0.26f, -Z - 0.08f), new(X + gate - 0.9f, 0.08f, 0.05f), rail, 0.02f);
        mesh.Box(new((gate + 0.9f + X) / 2, 0.26f, -Z - 0.08f), new(X - gate - 0.9f, 0.08f, 0.05f), rail, 0.02f);
        mesh.Box(new(-X - 0.05f, -0.1f, Z + 0.05f), new(0.9f, Buildings.WallHeight + 0.1f, 0.9f), Walls[level - 1], 0.06f);
        mesh.Box(new(-X - 0.05f, Buildings.WallHeight - 0.18f, Z + 0.05f), new(1.1f, 0.2f, 1.1f), accent, 0.05f);

        void Hedge(Vector3 at, Vector2 size)
        {
            mesh.Box(at + new Vector3(0, -0.1f, 0), new(size.X, 0.95f + 0.05f * level, size.Y), 0x7FA650, 0.1f);
            if (level >= 2)
                foreach (int side in (int[])[-1, 1])
                    mesh.Bud(at + new Vector3(side * 0.26f, 0.8f + 0.06f * level, -0.16f * side), 0.1f, side > 0 ? knob : Palette.Cloth);
        }

        void Picket(Vector3 at) => mesh.Lathe(at, [(0.09f, 0), (0.09f, 0.5f), (0, 0.62f)],
            ((int)MathF.Round(2 * (at.X + at.Z)) & 1) == 0 ? rail : level >= 3 ? knob : rail.Lighter(0.9f), 4, smooth: false);
    }
}
