namespace Game;

/// <summary>
/// Where nuns live in an event: a cottage, and the garden in which they pass the time. As long as there is a free bed another one comes every few seconds.
/// </summary>
public sealed class EventDormitory : BuildSceneBase
{
    private const int ShortestWait = 5, LongestWait = 9;

    private readonly List<ActivityNuns> nuns = [];
    private readonly EventBed[] beds;
    private readonly List<QueueSeat> spots, benches = [];

    /// <param name="cottage">Which of the cottages it is. Each has its colours and its pastime.</param>
    public EventDormitory(int id, int cottage) : base(id)
    {
        beds = [.. Enumerable.Range(0, Cottage.Beds).Select(bed => new EventBed(cottage, bed))];
        spots = [.. CottageGarden.Places.Select(place => new QueueSeat(new Node { At = place.At, Yaw = place.Yaw }))];
        Ground = FairSites.Hay();
        Children =
        [
            new BuildUnit(BuildUnitId.GetMainUnit(id))
            {
                Places = new Seat(beds.SelectMany(bed => bed.Places)),
                Children = [Cottage.Hall(cottage), CottageGarden.Of(cottage), .. beds, .. spots.Select(spot => spot.seat)],
            },
            new BuildingTag(id, size: new(Cottage.Width, Buildings.WallHeight, Cottage.Depth)),
        ];
    }

    /// <summary>Where else they like to sit when they have nothing to do, wherever that is.</summary>
    public IEnumerable<(Vector3 At, float Yaw)> Benches
    {
        init
        {
            benches.AddRange(value.Select(place => new QueueSeat(new Node { At = place.At - At, Yaw = place.Yaw })));
            Node.Add(benches.Select(bench => bench.seat));
            spots.AddRange(benches);
        }
    }

    /// <summary>The nuns who live here, in the order of their beds.</summary>
    public IReadOnlyList<ActivityNuns> Nuns => nuns;

    public override IReadOnlyList<LayoutNeed> Needs =>
    [
        new Points(spots, Data.GetPlaces(Data.MainUnit.LastLevel) + 1),
        new OpenGround(spots.Select(spot => spot.seat.Position)),
        new OpenGround(beds.SelectMany(bed => bed.Places).Select(place => place.Beside)),
    ];

    private EventBuildingStagingData Data => EventUpgradeMgr.Instance.BuildingDic[unitId];

    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        for (int i = 0; i < beds.Length; i++)
        {
            int sleepers = Math.Clamp(Data.MaxPeopleNumber - 2 * i, 0, 2);
            if (sleepers == beds[i].Sleepers) continue;
            beds[i].Sleepers = sleepers;
            LevelUpFx(beds[i].Look);
        }
    }

    /// <summary>A place in the garden where nobody is, and nobody is going. None when all are taken.</summary>
    internal QueueSeat? FindSpot() => spots.Where(spot => spot.user is null).ToArray() is { Length: > 0 } free ? free[Stage.Random.Next(free.Length)] : null;

    internal bool IsBench(QueueSeat spot) => benches.Contains(spot);

    protected override void OnStart() => Run(Fill());

    private async Routine Fill()
    {
        await Until(() => unlock && EventUpgradeMgr.Instance.IsInitUnit);
        while (nuns.Count < Data.NowPeopleNumber) Welcome(null);
        while (true)
        {
            await Seconds(Stage.Random.Next(ShortestWait, LongestWait + 1));
            await Until(() => nuns.Count < Data.MaxPeopleNumber);
            Welcome(EventDormitoryMgr.Instance.StarPos);
            Data.NowPeopleNumber = nuns.Count; // also while she is still on her way: she has set out
        }
    }

    /// <summary>Lets one more nun live here, who comes from somewhere or has always been here.</summary>
    private void Welcome(Vector3? from)
    {
        var bed = beds[nuns.Count / 2].Places[nuns.Count % 2];
        nuns.Add(CharacterManager.Instance.Node.Add(new ActivityNuns(this, bed) { IsNew = from is not null, At = from ?? bed.Beside }));
        Tell(new NunJoined(EventDormitoryMgr.Instance.NowNumber));
    }
}
