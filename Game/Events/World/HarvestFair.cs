namespace Game;

/// <summary>
/// The event world: a fair that the nuns hold in the weeks of the harvest. In front seven barns stand at the street, one for each kind of goods,
/// and behind them the houses in which they are made, the fairground, and the cottages with their gardens. Every cart has a lane of its own through the fields.
/// </summary>
public sealed partial class HarvestFair : Component
{
    private const float BarnLine = -8.3f, FirstRow = 2, SecondRow = 18.2f, Promenade = 9.9f, CottageLine = 34, BarnsApart = 7.1f, CottagesApart = 10.2f;

    /// <summary>Each kind of goods has its house and its barn.</summary>
    public static readonly (Workshop House, Vector3 At)[] Houses =
    [
        (Workshops.Orchard, new(-21.3f, 0, FirstRow)), (Workshops.BeeGarden, new(-7.1f, 0, FirstRow)), (Workshops.Chandlery, new(7.1f, 0, FirstRow)),
        (Workshops.CiderPress, new(21.3f, 0, FirstRow)), (Workshops.Bakery, new(8.2f, 0, SecondRow)), (Workshops.LanternMaker, new(22.6f, 0, SecondRow)),
        (Workshops.WreathBindery, new(-22.6f, 0, SecondRow)),
    ];

    public static readonly (Goods Goods, Vector3 At)[] Barns = [.. Goods.All.Select((goods, i) => (goods, new Vector3(BarnsApart * (i - 3), 0, BarnLine)))];

    /// <summary>Every other one stands a little further back.</summary>
    public static readonly Vector3[] Cottages = [.. Enumerable.Range(0, 6).Select(i => new Vector3(CottagesApart * (i - 2.5f), 0, CottageLine + i % 2 * 1.9f))];

    /// <summary>Where carts come from, and how far they drive off. The way out has the X of their loading place.</summary>
    public static readonly Vector3[] WayIn = [new(-78, 0, -16), new(-31, 0, -16)], WayOut = [new(0, 0, -19), new(0, 0, -74)];

    /// <summary>Where carts wait that no barn has room for, and where new nuns arrive.</summary>
    public static readonly Vector3 Waiting = new(-34, 0, -12.9f), Arrival = new(-37, 0, Promenade);

    /// <summary>With so many houses and cottages at that level, and places in each house. Where the others will be one sees what is to come.</summary>
    /// <param name="dormitories">So many cottages are left to the nuns who live there.</param>
    public HarvestFair(int level = Workshop.Levels, int houses = 7, int cottages = 6, int places = 8, int dormitories = 0)
    {
        Storehouses = [.. Barns.Select(barn => new Storehouse(barn.Goods) { At = barn.At })];
        Piles = [.. Houses.Select(house => house.House.Pile())];
        Children =
        [
            .. Grounds(),
            .. Houses.Select((_, i) => i < houses ? House(i, level, places) : Site(i)),
            .. Storehouses,
            .. Cottages.Select((at, i) => new Node
                { At = at, Children = i < cottages ? [Cottage.Hall(i, sleepers: 8), CottageGarden.Of(i)] : [FairSites.Hay()] }).Skip(dormitories),
            Lottery = new LotteryStall { At = new(-3, 0, 17.4f), Yaw = -20 },
            Wheel = new HarvestWheel { At = new(-9.4f, 0, 21.2f), Yaw = 135 },
            .. Fairground(),
            .. Decorations(),
            Theme.Now.Air(),
        ];
    }

    /// <summary>In the order of <see cref="Goods.All"/>.</summary>
    public Storehouse[] Storehouses { get; }

    /// <summary>What has been made, in the order of <see cref="Houses"/>.</summary>
    public GoodsPile[] Piles { get; }

    public LotteryStall Lottery { get; }
    public HarvestWheel Wheel { get; }

    private Node House(int number, int level, int places)
    {
        var (house, at) = Houses[number];
        var benches = house.Places.Select((place, i) => i < places ? place.Bench(level) : place.Box());
        return new() { At = at, Children = [house.Hall(level), house.Pace(level), .. benches, Piles[number]] };
    }

    private static Node Site(int number) => new() { At = Houses[number].At, Children = [FairSites.House(Houses[number].House.Makes)] };
}
