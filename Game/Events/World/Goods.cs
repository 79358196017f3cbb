namespace Game;

/// <summary>
/// One of the things that the fair makes, stores and sends to town. Its colour is that of its house and its barn and lies behind it in panels, so one
/// finds it again everywhere.
/// </summary>
public sealed class Goods(ResourcesType type, int barn, Colour colour, Shape piece)
{
    private static readonly Colour Syrup = 0xF2A62B, Wax = 0xFBEFD0, Leaves = 0x7FA650;

    public static readonly Goods
        Apples = new(ResourcesType.ActivityCoin1, 201, 0xCB4335, new(static mesh =>
        {
            mesh.Box(Vector3.Zero, new(0.7f, 0.09f, 0.56f), Palette.Wood, 0.02f);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Box(new(0, 0.06f, side * 0.26f), new(0.7f, 0.3f, 0.06f), Palette.LightWood, 0.02f);
                mesh.Box(new(side * 0.33f, 0.06f, 0), new(0.06f, 0.34f, 0.56f), Palette.LightWood.Lighter(1.1f), 0.02f);
            }
            for (int i = 0; i < 11; i++)
                mesh.Bud(new(i % 4 * 0.16f - 0.24f + i / 8 * 0.08f, 0.36f + i / 8 * 0.1f, i / 4 % 2 * 0.2f - 0.1f + i / 8 * 0.1f), 0.115f,
                    i % 5 == 3 ? 0xE8B33C : 0xD9453A);
        })) { Grows = (0x86A94E, 0xD9453A, 0.3f) },
        Honey = new(ResourcesType.ActivityCoin2, 202, 0xF0A52E, new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.22f, 0), (0.29f, 0.1f), (0.29f, 0.26f), (0.2f, 0.38f), (0.23f, 0.44f), (0.17f, 0.44f)], Syrup, 12);
            mesh.Lathe(new(0, 0.35f, 0), [(0.215f, 0), (0.235f, 0.02f), (0.215f, 0.05f)], Palette.Red, 10);
            mesh.Lathe(new(0, 0.42f, 0), [(0.18f, 0), (0, 0.01f)], 0xFFCB58, 10);
            mesh.Lathe(new(0, 0.09f, 0), [(0.295f, 0), (0.3f, 0.02f), (0.3f, 0.14f), (0.29f, 0.16f)], Palette.Cream, 12);
            mesh.Put(new(0.03f, 0.4f, 0), () => // the dipper
            {
                mesh.Lathe(Vector3.Zero, [(0.02f, 0), (0.02f, 0.24f)], Palette.Wood, 5);
                mesh.Lathe(new(0, 0.2f, 0), [(0, 0), (0.07f, 0.04f), (0.07f, 0.1f), (0, 0.14f)], Palette.Wood, 7);
            }, roll: -24);
        })) { Room = new(0.6f, 0.56f, 0.6f), Grows = (0x8FB056, 0xF7C948, 0.22f) },
        Candles = new(ResourcesType.ActivityCoin3, 203, 0x8E62A8, new(static mesh =>
        {
            Colour[] colours = [Wax, 0xE9A94A, 0xB56AA0, Wax, 0x8E62A8, 0xD86A5A];
            mesh.Box(Vector3.Zero, new(0.6f, 0.08f, 0.46f), Palette.Wood, 0.02f);
            for (int i = 0; i < 6; i++)
            {
                var foot = new Vector3(i % 3 * 0.18f - 0.18f, 0.08f, i / 3 * 0.18f - 0.09f);
                mesh.Lathe(foot, [(0.075f, 0), (0.07f, 0.4f), (0.03f, 0.43f), (0, 0.43f)], colours[i], 7);
                mesh.Lathe(foot + new Vector3(0, 0.42f, 0), [(0.012f, 0), (0, 0.06f)], Palette.Ink, 3);
            }
            mesh.Box(new(0, 0.24f, 0), new(0.55f, 0.06f, 0.37f), Palette.Gold, 0.02f);
        })) { Room = new(0.66f, 0.62f, 0.54f), Grows = (0x9B7FC0, 0xC3A6E0, 0.34f) },
        Cider = new(ResourcesType.ActivityCoin4, 204, 0x6C9A3B, new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.24f, 0), (0.31f, 0.3f), (0.24f, 0.6f), (0.19f, 0.6f), (0.19f, 0.56f), (0, 0.56f)], Palette.LightWood, 11);
            foreach (float height in (float[])[0.1f, 0.43f]) mesh.Lathe(new(0, height, 0), [(0.28f, 0), (0.31f, 0.03f), (0.285f, 0.09f)], 0x6C9A3B, 11);
            mesh.Bud(new(0, 0.3f, -0.31f), 0.07f, Palette.Red);
        })) { Room = new(0.64f, 0.6f, 0.64f), Grows = (0x9DB855, 0xC9DA6A, 0.3f) },
        Cakes = new(ResourcesType.ActivityCoin5, 205, 0xE27C92, new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.34f, 0), (0.35f, 0.04f), (0, 0.05f)], Palette.Cloth, 14);
            mesh.Lathe(new(0, 0.04f, 0), [(0.28f, 0), (0.28f, 0.16f)], 0xD99A58, 14);
            mesh.Lathe(new(0, 0.18f, 0), [(0.285f, 0), (0.3f, 0.05f), (0.28f, 0.14f), (0, 0.16f)], 0xF49BB0, 14);
            for (int i = 0; i < 6; i++) mesh.Bud(new(0.2f * MathF.Cos(i * 1.047f), 0.36f, 0.2f * MathF.Sin(i * 1.047f)), 0.06f, Colour.White);
            mesh.Bud(new(0, 0.4f, 0), 0.085f, Palette.Red);
        })) { Room = new(0.74f, 0.46f, 0.74f), Grows = (0xEDC552, 0xFFE08A, 0.5f) },
        Lanterns = new(ResourcesType.ActivityCoin6, 206, 0x3F83B5, new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0.22f, 0), (0.24f, 0.07f), (0.2f, 0.1f)], 0x3F83B5, 6, smooth: false);
            mesh.Lathe(new(0, 0.09f, 0), [(0.17f, 0), (0.2f, 0.16f), (0.17f, 0.33f)], Palette.LampGlass, 6, smooth: false);
            for (int i = 0; i < 6; i++)
                mesh.Put(Vector3.Zero, () => mesh.Block(new(0.195f, 0.09f, 0), new(0.03f, 0.33f, 0.03f), 0x2F6791), yaw: 60 * i);
            mesh.Lathe(new(0, 0.42f, 0), [(0.25f, 0), (0.09f, 0.13f), (0.07f, 0.17f), (0, 0.18f)], 0x3F83B5, 6, smooth: false);
            mesh.Box(new(0, 0.58f, 0), new(0.12f, 0.05f, 0.04f), Palette.Gold, 0.02f);
        })) { Room = new(0.56f, 0.66f, 0.56f), Grows = (0x7FA650, 0xEE8A35, 0.12f) },
        Wreaths = new(ResourcesType.ActivityCoin7, 207, 0x3E9A84, new(static mesh => Wreath(mesh, 0.27f, 0.1f, 14)))
            { Room = new(0.78f, 0.2f, 0.78f), Grows = (0x7FA650, 0xF2A0B4, 0.26f) };

    /// <summary>In the order of the houses that make them.</summary>
    public static Goods[] All => field ??= [.. HarvestFair.Houses.Select(house => house.House.Makes)];

    public static Goods Of(ResourcesType type) => Array.Find(All, goods => goods.Type == type) ?? throw new KeyNotFoundException($"{type} are no goods.");

    /// <summary>The resource that the wallet and the tables know it as.</summary>
    public ResourcesType Type { get; } = type;

    /// <summary>The number of the barn that stores and sells it.</summary>
    public int Barn { get; } = barn;

    public Colour Colour { get; } = colour;

    /// <summary>As much of it as one nun carries.</summary>
    public Shape Piece { get; } = piece;

    public Picture Icon => Icons.Of(Type);
    public string Name => Texts.NameOf(Type);

    /// <summary>What it stands on in panels.</summary>
    public Skin Plate => field ??= new(Colour.Lerp(Colour, Colour.White, 0.72f), Colour.Lerp(Colour, Colour.White, 0.42f), Colour.Lighter(0.78f), 20);

    /// <summary>The room that a piece takes among others.</summary>
    public Vector3 Room { get; init; } = new(0.78f, 0.5f, 0.64f);

    /// <summary>What stands on the field before there is a house: its colour, what ripens on it, and how high it is.</summary>
    public required (Colour Crop, Colour Fruit, float Height) Grows { get; init; }

    /// <summary>Leaves, ears of wheat and fruit in a ring that lies flat.</summary>
    public static void Wreath(MeshBuilder mesh, float radius, float thickness, int segments)
    {
        var profile = new (float, float)[6];
        for (int i = 0; i < profile.Length; i++)
            profile[i] = (radius + thickness * MathF.Cos(i * MathF.Tau / 5), thickness + thickness * MathF.Sin(i * MathF.Tau / 5));
        mesh.Lathe(Vector3.Zero, profile, Leaves, segments, smooth: false);
        for (int i = 0; i < segments; i++)
        {
            float angle = (i + 0.5f) * MathF.Tau / segments, far = radius + 0.35f * thickness * (i % 3 - 1);
            mesh.Bud(new(far * MathF.Cos(angle), 1.7f * thickness, far * MathF.Sin(angle)), (0.5f + i % 2 * 0.12f) * thickness,
                (i % 4) switch { 0 => Palette.Red, 1 => 0xF3D27A, 2 => 0x9CBF55, _ => 0xEE8A35 });
        }
    }
}
