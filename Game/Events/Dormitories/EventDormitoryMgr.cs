namespace Game;

/// <summary>Knows all nuns of an event and sees to it that as many work everywhere as the player wants.</summary>
public sealed class EventDormitoryMgr : SingleInstance<EventDormitoryMgr>
{
    private bool isOpen;

    /// <summary>Where new nuns come from.</summary>
    public Vector3 StarPos { get; init; }

    /// <summary>How many nuns there are.</summary>
    public int NowNumber
    {
        get
        {
            int count = 0;
            foreach (int building in EventUpgradeMgr.Instance.BuildingDic.Keys)
                if (BuildManager.Instance.GetBuild(building) is EventDormitory dormitory) count += dormitory.Nuns.Count;
            return count;
        }
    }

    /// <summary>How many of them have no work.</summary>
    public int Unassigned
    {
        get
        {
            int free = NowNumber;
            foreach (var building in EventUpgradeMgr.Instance.BuildingDic.Values)
                if (!building.IsDormitory) free -= building.NowPeopleNumber;
            return Math.Max(0, free);
        }
    }

    private static IEnumerable<EventBuildingStagingData> Buildings => EventUpgradeMgr.Instance.BuildingDic.Values.Where(building => !building.IsDormitory);

    private static IEnumerable<ActivityNuns> Nuns =>
        EventUpgradeMgr.Instance.BuildingDic.Keys.Select(BuildManager.Instance.GetBuild).OfType<EventDormitory>().SelectMany(dormitory => dormitory.Nuns);

    /// <summary>Sends the nuns back to where they worked when the player left. A nun who comes home only later is sent as soon as she is there.</summary>
    public void BeginWork()
    {
        isOpen = true;
        SendMissing();
    }

    /// <summary>Sends somebody who has nothing to do to a building, rather one who is at home. False when there is nobody, or no free place.</summary>
    public bool NunsWork(int building)
    {
        if (PlaceOf(building)?.GetWorkSeat() is not { } seat) return false;
        if (Nuns.Where(nun => nun.UnitSeat is null).MinBy(nun => nun.IsOnWay) is not { } free) return false;
        free.Assign(seat);
        return true;
    }

    /// <summary>Calls the first of those who work in a building home. False when nobody does.</summary>
    public bool ResetNuns(int building)
    {
        if (PlaceOf(building)?.WorkSeat.FirstOrDefault(seat => seat.character is not null) is not { character: { } busy }) return false;
        busy.Assign(null);
        SendMissing();
        return true;
    }

    protected override void OnCreate()
    {
        Hear<NunJoined>(_ => SendMissing());
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.IdleNuns,
            () => Buildings.Any(house => house is { IsUnlock: true, Crew.CanGrow: true }) ? Unassigned : 0);
    }

    private void SendMissing()
    {
        if (!isOpen) return;
        foreach (var building in Buildings)
            for (int missing = building.NowPeopleNumber - (PlaceOf(building.BuildingId)?.WorkSeat.Count(seat => seat.character is not null)
                ?? 0); missing > 0; missing--)
                if (!NunsWork(building.BuildingId)) break;
    }

    private static EventBuild? PlaceOf(int building) => BuildManager.Instance.GetBuild(building) as EventBuild;
}
