namespace Game;

/// <summary>Where families and noble guests play until a bell ends the round: on cloud swings, a seesaw, a cloud that throws one up again, and swans.</summary>
public sealed partial class Park : ShowHouse
{
    /// <summary>Who leads the groups that have been let in.</summary>
    private readonly List<Character> civilians = [], nobles = [];

    public override bool IsOpenAir => true;
    public override Clip Song => Music.Fair;

    private int MaxCivilianNumber => GetUnit(BuildUnitId.ParkCivilianSeatNumber)!.InService;
    private int MaxVIPNumber => GetUnit(BuildUnitId.ParkVIPSeatNumber)!.InService;
    private int NowCivilianNumber => civilians.Sum(leader => leader.CList.Count + 1);
    private int NowVIPNumber => nobles.Sum(nun => nun.CList.Count);

    protected override bool HasVisitors => civilians.Count + nobles.Count > 0;

    // Only as many may wait as find room in the next round.
    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        if (id == BuildUnitId.ParkCivilianSeatNumber) CivilianQueues.SetMaxCount(MaxCivilianNumber);
    }

    public override void BuildUpGrade(int buildLevel)
    {
        base.BuildUpGrade(buildLevel);
        foreach (var place in onCloud)
        {
            place.IsSoft = buildLevel > 1;
            place.At = place.At with { Y = place.IsSoft ? OnCloud : OnSand };
        }
    }

    protected override bool CanGoOn(Character leader) => leader.Type == CharacterType.VIPNun
        ? NowVIPNumber + leader.CList.Count <= MaxVIPNumber
        : NowCivilianNumber + leader.CList.Count + 1 <= MaxCivilianNumber;

    protected override void IntoSeat(Character leader)
    {
        if (leader.Type == CharacterType.VIPNun) StandAside(leader);
        LetIn(leader);
    }

    private void LetIn(Character leader)
    {
        if (leader.Type == CharacterType.VIPNun)
        {
            nobles.Add(leader);
            Ride(leader.CList);
        }
        else
        {
            civilians.Add(leader);
            Play(leader.GetClistIncludeMyself());
        }
    }

    protected override void EndShow()
    {
        AudioManager.Instance.RoundOver(Position);
        foreach (var visit in visits.Values.ToArray()) visit.Stop();
        visits.Clear();
        foreach (var seat in Seats)
        {
            seat.ClearCivilianList();
            if (seat.IsExpecting && Seats.Count(other => other.character == seat.character) == 1) visits[seat.character!] = Run(Settle(seat));
        }
        foreach (var leader in civilians) Pay(leader.GetClistIncludeMyself(), CharacterType.Civilian);
        foreach (var nun in nobles) Pay(nun.CList, CharacterType.VIP);
        civilianExit.Leave([.. civilians], GetUp);
        vipExit.Leave([.. nobles], GetUp);
        civilians.Clear();
        nobles.Clear();
    }

    /// <summary>The next round begins when everybody has gone.</summary>
    protected override async Routine TidyUp() => await Until(() => civilianExit.IsEmpty && vipExit.IsEmpty);

    /// <summary>Lets those who came together pay together, so that one can read how much it is.</summary>
    private void Pay(List<Character> group, CharacterType type)
    {
        if (group is not [var first, ..]) return;
        Earn(UpgradeManager.Instance.GetIncome(BuildUnitId.ParkCivilianIncome, false, type) * group.Count, first.Position, "ParkIncome");
        foreach (var _ in group) GameSceneManager.Instance.dropCtrl?.IsShowItem(dropPlaces, BuildUnitId.Park, isExclusiveToNoble: type == CharacterType.VIP);
    }

    private async Routine GetUp(Character visitor)
    {
        if (visits.Remove(visitor, out var visit)) visit.Stop();
        foreach (var seat in Seats.Where(seat => seat.character == visitor).ToArray()) await seat.GetOff(); // the next one may be booked already
    }
}
