namespace Game;

// The room of each building level. Smiths work along the back wall and put what they have made into the racks from behind; soldiers take it from the front.
public sealed partial class Arsenal
{
    private const float Width = 10, Depth = 8, HearthLine = 3.4f, AnvilLine = 1.75f, RackLine = -0.45f, RackDistance = 2, CarpetLine = -1.75f, BesideHearth = 1.15f;

    /// <summary>One for each weapon, in the order of <see cref="Weapons.Names"/>.</summary>
    public static readonly Vector3[] AnvilPlaces = [.. Enumerable.Range(0, 4).Select(i => new Vector3(2.4f * i - 3.6f, 0, AnvilLine))];

    /// <summary>Where the two smiths of an anvil stand, and which way they look: one behind it, one at its horn. They strike in turn.</summary>
    public static readonly (Vector3 At, float Yaw)[] SmithPlaces = [(new(0.08f, 0, 0.62f), 180), (new(-0.92f, 0, -0.02f), 90)];

    /// <summary>To the right of the last one smiths and directors pass.</summary>
    public static readonly Vector3[] RackPlaces = [.. Enumerable.Range(0, 4).Select(i => new Vector3(RackDistance * i - 3.95f, 0, RackLine))];

    public static readonly Vector3 StonePlace = new(3.85f, 0, -3.05f);

    private static Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.ArsenalFloors[level - 1], Furniture.ArsenalWalls[level - 1], Palette.Ember),
            new Node("carpet") { At = new(-0.95f, 0, CarpetLine), Children = [new Scenery(Furniture.ShopCarpets[level - 1])] },
            .. AnvilPlaces.Select((_, i) => Forge(level, i)),
            new Scenery(Furniture.QuenchBarrel) { At = new(4.5f, 0, 0.2f) },
            .. level >= 2 ? [new Scenery(Furniture.ToolBoard) { At = new(0.04f - Width / 2, 0, 1.6f), Yaw = 90 }] : Array.Empty<Node>(),
            .. level >= 3 ? [new Scenery(Furniture.SwordInStone) { At = StonePlace }] : Array.Empty<Node>(),
            .. level >= 4 ? [new Scenery(Furniture.StrawKnight) { At = new(-4.2f, 0, -3.2f), Yaw = 110 }] : Array.Empty<Node>(),
            .. level >= 4 ? [Banner(-3.1f), Banner(-1.1f)] : Array.Empty<Node>(),
            .. Buildings.Crest(Furniture.HelmetCrest, level, Width, Depth),
        ],
    };

    /// <summary>Where a weapon is made and sold. It comes with the first smith who can make it.</summary>
    private static Seat Forge(int level, int weapon)
    {
        var at = AnvilPlaces[weapon];
        return new(new Node
        {
            Children =
            [
                new Scenery(Furniture.Hearths[level - 1]) { At = at with { Z = HearthLine } },
                new Scenery(Furniture.Anvils[level - 1]) { At = at },
                new Scenery(Furniture.IronPile) { At = new(at.X + BesideHearth, 0, HearthLine + 0.1f) },
                new Scenery(Furniture.WeaponRacks[level - 1]) { At = RackPlaces[weapon] },
                .. level >= 2 ? [new Smoke { At = new(at.X, 3.1f + 0.14f * level, HearthLine + 0.16f), Mood = 0.3f * weapon }] : Array.Empty<Node>(),
            ],
        }) { Furnishes = SmithOf(weapon) };
    }

    private static Node Banner(float z) => new Scenery(Furniture.ShieldBanner) { At = new(0.05f - Width / 2, 0, z), Yaw = 90 };
}
