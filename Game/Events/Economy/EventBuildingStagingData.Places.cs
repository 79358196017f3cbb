namespace Game;

// How many may live or work in a building. Its main unit makes room, and for the last places its director must have learnt enough.
public sealed partial class EventBuildingStagingData
{
    private readonly EventBuildSeatLimitData[] places;

    /// <summary>Beds, or places to work at, the locked ones among them.</summary>
    public int MaxPeopleNumber => GetPlaces(MainUnit.curlevel);

    /// <summary>For each place that is still locked the level that its director needs. They are the last places.</summary>
    public IReadOnlyList<int> LockPeopleLimit
    {
        get
        {
            var levels = new List<int>();
            foreach (var place in Reached(MainUnit.curlevel))
                if (place.Directorlevel > director?.CurLevel) levels.Add(place.Directorlevel);
            return levels;
        }
    }

    /// <summary>Where somebody can work, or sleep.</summary>
    public int OpenPeopleNumber => MaxPeopleNumber - LockPeopleLimit.Count;

    /// <summary>The level at which the director makes room for one more; 0 when no place waits for him.</summary>
    public int NextPlaceLevel => LockPeopleLimit.FirstOrDefault();

    /// <summary>Who leads it; nobody where nuns only live.</summary>
    public EventDirector? director { get; internal set; }

    /// <summary>Who works there, as panels show and change it.</summary>
    public Crew Crew => field ??= new(() => NowPeopleNumber, () => MaxPeopleNumber, () => LockPeopleLimit)
    {
        Most = places.Length > 0 ? places[^1].number : 0,
        Known = () => NewNumber,
        Free = () => EventDormitoryMgr.Instance.Unassigned,
        Send = () => EventUpgradeMgr.Instance.DispatchNuns(BuildingId),
        CallBack = () => EventUpgradeMgr.Instance.ResetNuns(BuildingId),
        IsIdle = place => BuildManager.Instance.GetBuild(BuildingId) is EventBuild house && house.IsIdle(place),
    };

    /// <summary>How many there are at a level of the main unit.</summary>
    internal int GetPlaces(int level) => IsDormitory ? (int)MainUnit.GetEffect(level).GetValueFloat() : Reached(level) is [.., var last] ? last.number : 0;

    private ReadOnlySpan<EventBuildSeatLimitData> Reached(int level)
    {
        int count = 0;
        while (count < places.Length && places[count].Unitlevel <= level) count++;
        return places.AsSpan(0, count);
    }
}
