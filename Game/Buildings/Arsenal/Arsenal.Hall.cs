namespace Game;

// The room of each building level. Smiths work along the back wall and put what they have made into the racks from behind; soldiers take it from the front.
public sealed partial class Arsenal
{
    private const float Depth = 8, HearthLine = 3.4f, AnvilLine = 1.75f, RackLine = -0.45f, AnvilDistance = 2.4f, RackDistance = 2, BesideHearth = 1.15f;

    /// <summary>Where the two smiths of an anvil stand, and which way they look: one behind it, one at its horn. They strike in turn.</summary>
    internal static readonly (Vector3 At, float Yaw)[] SmithPlaces = [(new(0.08f, 0, 0.62f), 180), (new(-0.92f, 0, -0.02f), 90)];

    private float Width => AnvilDistance * weapons + 0.4f;

    private Vector3 AnvilAt(int weapon) => new(AnvilDistance * (weapon - (weapons - 1) / 2f), 0, AnvilLine);

    /// <summary>Where the rack of a weapon stands. To the right of the last rack there is room to pass.</summary>
    private Vector3 RackAt(int weapon) => new(RackDistance * weapon + 1.05f - Width / 2, 0, RackLine);

    private Node Hall(int level) => new($"Level {level}")
    {
        Children =
        [
            Buildings.Room(Width, Depth, Furniture.ArsenalFloors[level - 1], Furniture.ArsenalWalls[level - 1], Palette.Ember),
            new Scenery(Furniture.ShopCarpet(level, RackDistance * weapons - 0.6f)) { At = new(RackDistance * weapons / 2 + 0.05f - Width / 2, 0, -1.75f) },
            .. Enumerable.Range(0, weapons).Select(weapon => Forge(level, weapon)),
            new Scenery(Furniture.QuenchBarrel) { At = new(Width / 2 - 0.5f, 0, 0.2f) },
            .. level >= 2 ? [new Scenery(Furniture.ToolBoard) { At = new(0.04f - Width / 2, 0, 1.6f), Yaw = 90 }] : Array.Empty<Node>(),
            .. level >= 3 ? [new SwordInStone { At = new(Width / 2 - 1.15f, 0, -3.05f) }] : Array.Empty<Node>(),
            .. level >= 4 ? [new StrawKnight { At = new(0.8f - Width / 2, 0, -3.2f), Yaw = 50 }] : Array.Empty<Node>(),
            .. level >= 4 ? [Banner(-3.1f), Banner(-1.1f)] : Array.Empty<Node>(),
            .. Buildings.Crest(Furniture.HelmetCrest, level, Width, Depth),
        ],
    };

    /// <summary>Where a weapon is made and sold. It comes with the first smith who can make it.</summary>
    private Seat Forge(int level, int weapon)
    {
        var at = AnvilAt(weapon);
        return new(new Node
        {
            Children =
            [
                new Scenery(Furniture.Hearths[level - 1]) { At = at with { Z = HearthLine } },
                new Scenery(Furniture.Anvils[level - 1]) { At = at },
                new Scenery(Furniture.IronPile) { At = new(at.X + BesideHearth, 0, HearthLine + 0.1f) },
                new Scenery(Furniture.WeaponRacks[level - 1]) { At = RackAt(weapon) },
                .. level >= 2 ? [new Smoke { At = new(at.X, 3.1f + 0.14f * level, HearthLine + 0.16f), Mood = 0.3f * weapon }] : Array.Empty<Node>(),
            ],
        }) { Furnishes = SmithOf(weapon) };
    }

    private Node Banner(float z) => new Scenery(Furniture.ShieldBanner) { At = new(0.05f - Width / 2, 0, z), Yaw = 90 };
}
