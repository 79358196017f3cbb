namespace Game;

/// <summary>A building of an event in which nuns make something, each at a place of her own.</summary>
public sealed class EventBuild : BuildSceneBase
{
    public EventBuild(int id, params EventUnitSeat[] seats) : base(id)
    {
        WorkSeat = seats;
        foreach (var seat in seats) seat.Build = this;
        Children = [new BuildUnit(BuildUnitId.GetMainUnit(id)) { Places = new Seat(seats) }];
    }

    /// <summary>In the order in which they open.</summary>
    public IReadOnlyList<EventUnitSeat> WorkSeat { get; }

    public EventBuildingStagingData Data => EventUpgradeMgr.Instance.BuildingDic[unitId];

    public override IReadOnlyList<LayoutNeed> Needs => [new Points(WorkSeat, Data.MaxPeopleNumber)];

    /// <summary>The first open place at which nobody works.</summary>
    public EventUnitSeat? GetWorkSeat() => WorkSeat.Take(units[0].InService).FirstOrDefault(seat => seat.character is null);
}
