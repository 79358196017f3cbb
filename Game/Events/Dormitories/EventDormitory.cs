namespace Game;

/// <summary>Where nuns live in an event. As long as there is a free bed another one comes every few seconds.</summary>
public sealed class EventDormitory : BuildSceneBase
{
    private const int ShortestWait = 5, LongestWait = 9;

    private readonly List<ActivityNuns> nuns = [];

    public EventDormitory(int id, params Node[] beds) : base(id)
    {
        Beds = beds;
        Children = [new BuildUnit(BuildUnitId.GetMainUnit(id)) { Places = new Seat(beds) }];
    }

    /// <summary>One for each nun, in the order in which they open.</summary>
    public IReadOnlyList<Node> Beds { get; }

    /// <summary>Where they stroll to when they have nothing to do.</summary>
    public required Node[] Spots
    {
        get;
        init
        {
            field = value;
            Node.Add(value);
        }
    }

    /// <summary>Those who live here, in the order of their beds.</summary>
    public IReadOnlyList<ActivityNuns> Nuns => nuns;

    public override IReadOnlyList<LayoutNeed> Needs => [new Points(Beds, Data.MaxPeopleNumber)];

    private EventBuildingStagingData Data => EventUpgradeMgr.Instance.BuildingDic[unitId];

    /// <summary>One of the places for a stroll.</summary>
    internal Vector3? FindSpot() => Spots.Length == 0 ? null : Spots[Stage.Random.Next(Spots.Length)].Position;

    protected override void OnStart() => Run(Fill());

    private async Routine Fill()
    {
        await Until(() => unlock);
        while (nuns.Count < Data.NowPeopleNumber) Welcome(Position);
        while (true)
        {
            await Seconds(Stage.Random.Next(ShortestWait, LongestWait + 1));
            await Until(() => nuns.Count < Data.MaxPeopleNumber);
            Welcome(EventDormitoryMgr.Instance.StarPos);
            Data.NowPeopleNumber = nuns.Count; // also when she is still on her way: she has set out
        }
    }

    private void Welcome(Vector3 from) => nuns.Add(CharacterManager.Instance.Node.Add(new ActivityNuns(this, Beds[nuns.Count]) { At = from }));
}
