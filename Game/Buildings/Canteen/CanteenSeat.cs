namespace Game;

/// <summary>A table with places for a family. Its first member brings the food, then all eat together.</summary>
public sealed class CanteenSeat : Component
{
    private const float HandOverSeconds = 1.2f, TurnSeconds = 0.2f, GatherSeconds = 1, FirstBite = 0.5f;

    private readonly CanteenSeatUseData[] seatUseDatas;
    private readonly Node[] dropPoints;
    private Canteen canteen = null!;

    /// <summary>Two places on either side, which look at the table.</summary>
    public CanteenSeat() => Children =
    [
        .. seatUseDatas = [.. Enumerable.Range(0, 4).Select(i => new CanteenSeatUseData(i % 2 == 0 ? -0.4f : 0.4f, i < 2 ? -1 : 1))],
        .. dropPoints = [new Node { At = new(1.3f, 0, -0.4f) }, new Node { At = new(1.3f, 0, 0.4f) }],
    ];

    /// <summary>Puts it into service.</summary>
    public void Init(Canteen owner)
    {
        canteen = owner;
        foreach (var place in seatUseDatas) place.Init();
    }

    /// <summary>How many places are free.</summary>
    public int GetSurplusNumber() => seatUseDatas.Count(place => !place.IsUse);

    /// <summary>Reserves the first free place.</summary>
    public void SetUser(Character character) => Array.Find(seatUseDatas, place => !place.IsUse)?.Reserve(character);

    /// <summary>The place of somebody.</summary>
    public CanteenSeatUseData? GetSeat(Character character) => Array.Find(seatUseDatas, place => place.Sitter == character);

    /// <summary>Somebody sits down and waits for the food.</summary>
    public async Routine ArrangeCharacterSeat(Character character)
    {
        if (GetSeat(character) is { } place) await place.GoToSeat();
    }

    /// <summary>The first of a group fetches the food for all.</summary>
    public async Routine ArrangeCharacterSeat(CanteenCookSeat counter, Character lead)
    {
        int bowls = lead.CList.Count + 1;
        try
        {
            await lead.NavMove(counter.TakePos.Position);
            lead.IsFinishEat = true;
            _ = lead.TurnTo(counter.TakePos.Forward, TurnSeconds);
            if (canteen.InRatTime) canteen.Startle(lead);
            await counter.StartCook(bowls);
        }
        finally
        {
            counter.Release();
        }
        if (!lead.Exists()) return;
        lead.PlayAnimation("TakeSoup");
        lead.Carry(Load.Soup, bowls);
        canteen.GetIncome(bowls, counter.EndPos.Position, lead.Type);
        await Seconds(HandOverSeconds);
        await TakeFoodFinish(lead);
    }

    /// <summary>A family has been sitting here since before the world opened.</summary>
    public void InitArrangeCharacterSeat(Character lead)
    {
        foreach (var member in lead.GetClistIncludeMyself())
        {
            SetUser(member);
            GetSeat(member)!.SitDown();
        }
        Delay(FirstBite, () => Run(Eat(lead)));
    }

    private async Routine TakeFoodFinish(Character lead)
    {
        if (GetSeat(lead) is not { } place) return;
        await place.GoToSeat();
        lead.PutDown();
        await Eat(lead);
    }

    private async Routine Eat(Character lead)
    {
        await Wait.All(lead.GetClistIncludeMyself().Select(GetSeat).OfType<CanteenSeatUseData>().Select(place => Run(place.StartToEat(canteen))));
        GameSceneManager.Instance.dropCtrl?.IsShowItem(dropPoints, BuildUnitId.Canteen, false);
        await Seconds(GatherSeconds);
        await canteen.GoToOutPos(lead);
    }
}
