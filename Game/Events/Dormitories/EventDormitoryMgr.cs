namespace Game;

/// <summary>Knows all nuns of an event and sends them where they are needed.</summary>
public sealed class EventDormitoryMgr : SingleInstance<EventDormitoryMgr>
{
    /// <summary>Where new nuns come from.</summary>
    public Vector3 StarPos { get; init; }

    private static IEnumerable<ActivityNuns> Nuns =>
        EventUpgradeMgr.Instance.BuildingDic.Keys.Select(BuildManager.Instance.GetBuild).OfType<EventDormitory>().SelectMany(dormitory => dormitory.Nuns);

    /// <summary>Sends the first who has nothing to do to a building. False when there is nobody, or no free place.</summary>
    public bool NunsWork(int building)
    {
        if (BuildManager.Instance.GetBuild(building) is not EventBuild place || place.GetWorkSeat() is not { } seat) return false;
        if (Nuns.FirstOrDefault(nun => nun.UnitSeat is null) is not { } free) return false;
        free.Assign(seat);
        return true;
    }

    /// <summary>Calls one of those who work in a building home. False when nobody does.</summary>
    public bool ResetNuns(int building)
    {
        if (Nuns.FirstOrDefault(nun => nun.UnitSeat?.Build?.unitId == building) is not { } busy) return false;
        busy.Assign(null);
        return true;
    }
}
