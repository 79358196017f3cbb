namespace Game;

/// <summary>A building of an event in which nuns make something, each at a place of her own.</summary>
public sealed partial class EventBuild : BuildSceneBase
{
    private const int LastLevel = 8;

    /// <summary>How many pieces of the pacemaker belong to each look of the tools.</summary>
    private static readonly int[] PaceMakers = [1, 2, 3, 5];

    private static readonly Vector3 OverSheet = new(7, 0, -7);

    private readonly Workshop house;

    public EventBuild(Workshop house) : base(house.Id)
    {
        this.house = house;
        int makes = BuildUnitId.GetMainUnit(house.Id);
        WorkSeat = [.. house.Places.Select(place => new EventUnitSeat(this, place))];
        models = Steps(Enumerable.Range(1, LastLevel), level => new Node
        {
            Children = [house.Hall(LookOf(level)), new Seat([.. house.Places.Select(place => place.Bench(BenchOf(level)))]) { Furnishes = makes }],
        });
        Ground = FairSites.House(house.Makes);
        Children =
        [
            new BuildUnit(makes)
            {
                Places = new Seat(WorkSeat),
                Covered = new Seat([.. house.Places.Select(place => place.Box())]),
                Children = [made = house.Pile(), new StallNotice(this) { At = new(0, 4, 0) }],
            },
            new BuildUnit(BuildUnitId.GetTimeUnit(house.Id)) { evolveModels = Steps(PaceMakers, house.Pace) },
            new BuildingTag(house.Id, size: new(Workshop.Width, Buildings.WallHeight, Workshop.Depth))
                { cameraList = [new(1, orthoSize: 15, Offset: OverSheet)] },
        ];
    }

    /// <summary>The places to work at, in the order in which they open.</summary>
    public IReadOnlyList<EventUnitSeat> WorkSeat { get; }

    public EventBuildingStagingData Data => EventUpgradeMgr.Instance.BuildingDic[unitId];

    public override IReadOnlyList<LayoutNeed> Needs => [new OpenGround(WorkSeat.Take(units[0].InService).Select(seat => seat.Approach))];

    public override void Init()
    {
        base.Init();
        supplies = [.. Data.Needs.Select((need, i) => units[0].Node.Add(house.Supply(need.Goods, i)))];
        Every(LookSeconds, LookAround);
    }

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        int look = EventUpgradeMgr.Instance.UnitDic[id].IconIndex + 1;
        if (GetUnit(id)?.level != look) UnitEvolve(id, look);
    }

    /// <summary>The first open place at which nobody works.</summary>
    public EventUnitSeat? GetWorkSeat() => WorkSeat.Take(units[0].InService).FirstOrDefault(seat => seat.character is null);

    /// <summary>Whether the nun with that place in the row has nothing to work with.</summary>
    public bool IsIdle(int nun) => WorkSeat.Where(seat => seat.character is not null).ElementAtOrDefault(nun) is { IsShort: true };

    // With every level something looks richer: the house and what one works at take turns.
    private static int LookOf(int level) => 1 + level / 2;
    private static int BenchOf(int level) => level == LastLevel ? Workshop.Levels : (level + 1) / 2;
}
