namespace Game;

/// <summary>Smiths work along the back wall and put what they have made into the racks from behind; soldiers take it from the front.</summary>
public partial class Arsenal
{
    private const float Width = 10, Depth = 8, HearthLine = 3.4f, AnvilLine = 1.75f, RackLine = -0.45f, RackDistance = 2, CarpetLine = -1.75f;

    /// <summary>One for each weapon, in the order of <see cref="Weapons.Names"/>.</summary>
    public static readonly Vector3[] AnvilPlaces = [.. Enumerable.Range(0, 4).Select(i => new Vector3(2.4f * i - 3.6f, 0, AnvilLine))];

    /// <summary>Where the two smiths of an anvil stand, and which way they look: one behind it, one at its horn. They strike in turn.</summary>
    public static readonly (Vector3 At, float Yaw)[] SmithPlaces = [(new(0.08f, 0, 0.62f), 180), (new(-0.92f, 0, -0.02f), 90)];

    /// <summary>To the right of the last one smiths and directors pass.</summary>
    public static readonly Vector3[] RackPlaces = [.. Enumerable.Range(0, 4).Select(i => new Vector3(RackDistance * i - 3.95f, 0, RackLine))];

    public static readonly Vector3 StonePlace = new(3.85f, 0, -3.05f);

    public static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.ArsenalFloors[level - 1], Furniture.ArsenalWalls[level - 1], Palette.Ember),
            new Node("carpet") { At = new(-0.95f, 0, CarpetLine), Children = [new Scenery(Furniture.ShopCarpets[level - 1])] },
            .. AnvilPlaces.Select((at, i) => i < Forges(level)
                ? new Node
                {
                    Children =
                    [
                        new Scenery(Furniture.Hearths[level - 1]) { At = at with { Z = HearthLine } },
                        new Scenery(Furniture.Anvils[level - 1]) { At = at },
                        .. level >= 2 ? [new Smoke { At = new(at.X, 3.1f + 0.14f * level, HearthLine + 0.16f), Mood = 0.3f * i }] : Array.Empty<Node>(),
                        new Scenery(Furniture.IronPile) { At = new(at.X + 1.15f, 0, HearthLine + 0.1f) },
                    ],
                }
                : new Scenery(Furniture.CoveredForge) { At = at with { Z = HearthLine } }),
            .. RackPlaces.Take(Forges(level)).Select((at, i) => Rack(at, level, Weapons.Names[i], stock: 2 + level + i % 2)),
            new Scenery(Furniture.QuenchBarrel) { At = new(4.55f, 0, 1.2f) },
            .. level >= 2 ? [new Scenery(Furniture.ToolBoard) { At = new(0.04f - Width / 2, 0, 1.6f), Yaw = 90 }] : Array.Empty<Node>(),
            .. level >= 3 ? [new Scenery(Furniture.SwordInStone) { At = StonePlace }] : Array.Empty<Node>(),
            .. level >= 4 ? [new Scenery(Furniture.StrawKnight) { At = new(-4.2f, 0, -3.2f), Yaw = 110 }] : Array.Empty<Node>(),
            .. level >= 4 ? [Banner(-3.1f), Banner(-1.1f)] : Array.Empty<Node>(),
            .. Buildings.Crest(Furniture.HelmetCrest, level, Width, Depth),
        ],
    };

    /// <summary>How many weapons are made.</summary>
    public static int Forges(int level) => Math.Min(level + 1, 4);

    private static Node Rack(Vector3 at, int level, string weapon, int stock) => new()
    {
        At = at,
        Children = [new Scenery(Furniture.WeaponRacks[level - 1]), .. Enumerable.Range(0, Math.Min(stock, 8)).Select(i => Stored(weapon, level, i))],
    };

    private static Node Stored(string weapon, int level, int i)
    {
        var slot = new Scenery(Weapons.Find(weapon, (level + 1) / 2)!.Shape) { At = new(i % 4 * 0.43f - 0.645f, i < 4 ? 0.82f : 0.14f, -0.02f), Yaw = 180 };
        Weapons.Display(slot.Node, weapon);
        return slot;
    }

    private static Node Banner(float z) => new Scenery(Furniture.ShieldBanner) { At = new(0.05f - Width / 2, 0, z), Yaw = 90 };
}
