namespace Game;

/// <summary>
/// The event world: a fair that the nuns hold in the weeks of the harvest. In front the barns stand at the street, one for each kind of goods,
/// and behind them the houses in which they are made, the fairground, and the cottages with their gardens. Every cart has a lane of its own through the fields.
/// </summary>
public sealed partial class HarvestFair : Component
{
    private const float BarnLine = -8.3f, FirstRow = 2, SecondRow = 18.2f, Promenade = 9.9f, CottageLine = 34, BarnsApart = 7.1f, CottagesApart = 10.2f;

    /// <summary>In the order in which they are bought. Each makes goods of its own, which have a barn of their own.</summary>
    public static readonly (Workshop House, Vector3 At)[] Houses =
    [
        (Workshops.Orchard, new(-21.3f, 0, FirstRow)), (Workshops.BeeGarden, new(-7.1f, 0, FirstRow)), (Workshops.Chandlery, new(7.1f, 0, FirstRow)),
        (Workshops.CiderPress, new(21.3f, 0, FirstRow)), (Workshops.Bakery, new(8.2f, 0, SecondRow)), (Workshops.LanternMaker, new(22.6f, 0, SecondRow)),
        (Workshops.WreathBindery, new(-22.6f, 0, SecondRow)),
    ];

    public static readonly (Goods Goods, Vector3 At)[] Barns =
        [.. Goods.All.Select((goods, i) => (goods, new Vector3(BarnsApart * (i - (Goods.All.Length - 1) / 2f), 0, BarnLine)))];

    /// <summary>Every other one stands a little further back. Levels are saved under their numbers.</summary>
    public static readonly (int Id, Vector3 At)[] Cottages =
        [.. ((int[])[108, 109, 110, 111, 112, 113]).Select((id, i) => (id, new Vector3(CottagesApart * (i - 2.5f), 0, CottageLine + i % 2 * 1.9f)))];

    /// <summary>Where carts come from, and how far they drive off. The way out has the X of their loading place.</summary>
    public static readonly Vector3[] WayIn = [new(-78, 0, -16), new(-31, 0, -16)], WayOut = [new(0, 0, -19), new(0, 0, -74)];

    /// <summary>Where carts wait that no barn has room for, and where new nuns arrive.</summary>
    public static readonly Vector3 Waiting = new(-34, 0, -12.9f), Arrival = new(-37, 0, Promenade);

    /// <summary>Where a newcomer's first cart comes into sight.</summary>
    private static readonly Vector3 FirstCart = new(-41, 0, -16);

    public HarvestFair() => Children =
    [
        new CameraManager(),
        new ShotManager(),
        new GameSceneManager(),
        new EffectManager(),
        new PoolManager(),
        new EventDormitoryMgr { StarPos = Arrival },
        new Takings(),
        new EventWarehouseMgr
        {
            InPath = new(WayIn),
            WaitPos = Waiting,
            GuidancePos = FirstCart,
            OutPaths = new([.. Barns.Select(barn => WayOutOf(barn.Goods.Barn, barn.At + Storehouse.LoadingPlace))]),
        },
        .. Houses.Select(house => new EventBuild(house.House) { At = house.At }),
        .. Barns.Select(barn => new Storehouse(barn.Goods) { At = barn.At }),
        .. Cottages.Select((cottage, i) => new EventDormitory(cottage.Id, cottage: i)
        {
            At = cottage.At,
            Benches = BenchPlaces.Where((_, place) => place % Cottages.Length == i),
        }),
        new UnlockFxMgr
        {
            DataList =
            [
                .. Houses.Select(house => new UnlockingFx(house.House.Id) { At = house.At }),
                .. Cottages.Select(cottage => new UnlockingFx(cottage.Id) { At = cottage.At }),
            ],
        },
        new LotteryStall { At = new(-3, 0, 17.4f), Yaw = -20 },
        new EventIAPBuildMgr { Building = new HarvestWheel { At = new(-9.4f, 0, 21.2f), Yaw = 135 } },
        .. Grounds(),
        .. Fairground(),
        .. Decorations(),
        Theme.Now.Air(),
    ];

    private static LinePath WayOutOf(int barn, Vector3 loading) => new([loading, .. WayOut.Select(point => point with { X = loading.X })]) { id = barn };
}
