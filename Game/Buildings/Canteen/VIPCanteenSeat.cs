namespace Game;

/// <summary>The nobles' table on the terrace. It has no cook: the nun who leads a group fetches the food and serves it.</summary>
public sealed class VIPCanteenSeat : Component
{
    private const float TakeSeconds = 1.2f, TurnSeconds = 0.2f, Apart = 0.9f;

    private readonly VIPCanteenSeatUseData[] seatUseDatas;
    private readonly LinePath toServe;
    private readonly CQueue counterQueue;
    private readonly Node[] dropPoints;

    /// <summary>Nuns fetch the food at the head of <paramref name="takeQueue"/>.</summary>
    public VIPCanteenSeat(VIPCanteenSeatUseData[] places, LinePath toServe, CQueue takeQueue)
    {
        (seatUseDatas, this.toServe, counterQueue) = (places, toServe, takeQueue);
        Children = [.. places, .. places.Select(place => place.Way), toServe, takeQueue,
            .. dropPoints = [new Node { At = new(-2.9f, 0, -1.3f) }, new Node { At = new(-2.9f, 0, 1.3f) }]];
    }

    /// <summary>The foot of the steps.</summary>
    public Vector3 Foot => toServe.GetFirstPoint().Position;

    /// <summary>How many places are free.</summary>
    public int GetSurplusNumber() => seatUseDatas.Count(place => !place.IsUse);

    /// <summary>A group has come to the foot of the steps. Over when it is there again and has eaten.</summary>
    public async Routine Dine(Canteen canteen, Character nun)
    {
        var places = Reserve(nun);
        var seated = Wait.All(places.Select(place => Run(place.GoToSeat())).ToArray());
        await Serve(canteen, nun, places);
        await seated;
        await Eat(canteen, nun, places);
    }

    /// <summary>A group that has been sitting here since before the world opened.</summary>
    public async Routine AlreadyDine(Canteen canteen, Character nun)
    {
        var places = Reserve(nun);
        foreach (var place in places) place.InSeat();
        nun.Stand(Foot, -Vector3.UnitX);
        await Serve(canteen, nun, places);
        await Eat(canteen, nun, places);
    }

    /// <summary>How many steps before the end of the way a nun stops: of two, each has a place of her own.</summary>
    private int Back(VIPCanteenSeatUseData[] places) => Array.IndexOf(seatUseDatas, places[0]) < places.Length ? 0 : 1;

    private VIPCanteenSeatUseData[] Reserve(Character nun)
    {
        var places = seatUseDatas.Where(place => !place.IsUse).Take(nun.CList.Count).ToArray();
        for (int i = 0; i < places.Length; i++) places[i].Reserve(nun.CList[i]);
        return places;
    }

    private async Routine Serve(Canteen canteen, Character nun, VIPCanteenSeatUseData[] places)
    {
        nun.NunTakeLantern(false);
        await nun.NavMove(counterQueue.GetLastPos().Position);
        counterQueue.Enqueue(nun, path => nun.LineMove(path));
        await Until(() => counterQueue.IsArrive() && counterQueue.GetQueueLast() == nun.Node);
        await canteen.OutlastRats(nun);
        await nun.TurnTo(Vector3.UnitZ, TurnSeconds);
        nun.PlayAnimation("TakeSoup");
        nun.Carry(Load.Soup, nun.CList.Count);
        await Seconds(TakeSeconds);
        canteen.GetIncome(nun.CList.Count, nun.Position, CharacterType.VIP);
        counterQueue.Dequeue(nun);
        await nun.NavMove(Foot);
        await nun.LineMove(toServe.GetPath()[..^Back(places)]);
        nun.PutDown();
        nun.NunTakeLantern(true);
        nun.Node.Face(new(-1, 0, -1)); // towards the table, and so that one sees her
    }

    private async Routine Eat(Canteen canteen, Character nun, VIPCanteenSeatUseData[] places)
    {
        await Wait.All(places.Select((place, i) => Run(FinishMeal(place, canteen.EatTime, Foot - (i + 1) * Apart * Vector3.UnitZ))).ToArray());
        await nun.LineMove(toServe.GetReversePath()[Back(places)..]);
    }

    /// <summary>Over when he has come down the steps and waits for the others at his own spot.</summary>
    private async Routine FinishMeal(VIPCanteenSeatUseData place, float seconds, Vector3 waitAt)
    {
        var guest = place.Sitter!;
        await place.StartToEat(seconds);
        GameSceneManager.Instance.dropCtrl?.IsShowItem(dropPoints, BuildUnitId.Canteen, true);
        await guest.LineMove([.. place.Way.GetReversePath()[..^1], waitAt]);
    }
}
