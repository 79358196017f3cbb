namespace Game;

// How a group gets from the line to its table. One group at a time passes the tip box.
public sealed partial class Canteen
{
    private const float ToTheBox = 0.3f, ToTheTap = 0.2f, PutDownSeconds = 0.5f, StepAside = 0.1f, PourSeconds = 0.5f, PastTheBox = 1.2f;

    private readonly List<CanteenSeat> tables = [];
    private readonly List<CanteenCookSeat> stations = [];

    /// <summary>A group is passing the box.</summary>
    public bool WaitPutDownCross { get; private set; }

    private void OpenTable(Node place)
    {
        tables.Add(place.Find<CanteenSeat>()!);
        tables[^1].Init(this);
    }

    private void OpenStation(Node place)
    {
        stations.Add(place.Find<CanteenCookSeat>()!);
        stations[^1].Init(this);
    }

    private void SeatNextGroup()
    {
        if (WaitPutDownCross || InRatTime || !CivilianQueues.IsArrive()) return;
        var lead = CivilianQueues.GetQueueLast()!.Find<Character>()!;
        if (stations.Find(station => !station.IsUse) is not { } station || FindTable(lead.CList.Count + 1) is not { } table) return;
        station.Reserve(lead);
        Run(CivilianOut(lead.GetClistIncludeMyself(), table, station));
    }

    /// <summary>Single guests fill up tables; a family takes the first that has room for all.</summary>
    private CanteenSeat? FindTable(int count) => count == 1
        ? tables.Where(table => table.GetSurplusNumber() > 0).MinBy(table => table.GetSurplusNumber())
        : tables.Find(table => table.GetSurplusNumber() >= count);

    private async Routine CivilianOut(List<Character> group, CanteenSeat table, CanteenCookSeat station)
    {
        WaitPutDownCross = true;
        try
        {
            for (int i = 0; i < group.Count; i++)
            {
                var member = group[i];
                table.SetUser(member);
                CivilianQueues.Dequeue(member);
                _ = Run(GoToTable(member, taps[i], table, i == 0 ? station : null));
                await Seconds(ToTheBox + PutDownSeconds + StepAside); // all walk as fast: when the next one comes to the box, this one has left it
            }
        }
        finally
        {
            WaitPutDownCross = false;
        }
    }

    private async Routine PutDownCross(Character member)
    {
        await member.LineMove(boxPoint.Position);
        member.IsOnPrayer = false;
        await member.TurnTo(-Vector3.UnitX, ToTheBox);
        member.PlayAnimation("PutDownCross");
        await Seconds(PutDownSeconds);
        member.cProp.HideProp(PropName.Cross);
        AddCrossNumber();
    }

    /// <summary>Leads a guest to his place, by way of the beer where there is some. The one for whom a cook is waiting fetches the food for all.</summary>
    private async Routine GoToTable(Character member, Node tap, CanteenSeat table, CanteenCookSeat? station)
    {
        await PutDownCross(member);
        if (supply.Beers > 0) await PourBeer(member, tap);
        if (station is null) await table.ArrangeCharacterSeat(member);
        else await table.ArrangeCharacterSeat(station, member);
    }

    /// <summary>Pays for the meals of a group; guests have a beer with it as long as there is some.</summary>
    internal void GetIncome(int count, Vector3 place, CharacterType characterType)
    {
        var pay = UpgradeManager.Instance.GetBuildIncome(BuildUnitId.CanteenCookIncome, characterType) * count;
        if (characterType == CharacterType.VIP)
        {
            int beers = Math.Min(supply.Beers, count);
            pay += UpgradeManager.Instance.GetBuildIncome(BuildUnitId.CanteenWineIncome, characterType) * beers;
            supply.Pour(beers);
        }
        Earn(pay, place, "CanteenIncome");
    }
}
