namespace Game;

/// <summary>Flies in for an order, fetches the wheat at the farm and flies off with it. What the courier has been given stands in the order.</summary>
public sealed class Courier : Component
{
    private const float FlightSeconds = 2, Reach = 42, Height = 15;

    private static readonly Vector3 Landing = new(-3.6f, 0, -7.1f), Ahead = Vector3.UnitX;

    private readonly Farm farm;
    private readonly CourierPlane plane;
    private readonly Figure pilot;
    private readonly Node standPoint;
    private FarmerState? worker;
    private Wait? visit;

    public Courier(Farm farm)
    {
        this.farm = farm;
        plane = new CourierPlane { Active = false };
        pilot = new Figure(Motions.Find("Sit")) { Limbs = Bodies.Find(CharacterType.OrderTransporter, turn: 0, family: 0).Dress(Outfit.Everyday) };
        plane.SeatPos.Add(pilot);
        Children = [plane, standPoint = new Node { At = new(-1.1f, 0, -7.3f) }];
    }

    /// <summary>An order has been accepted.</summary>
    public void Come(PO_OrderData order) => Begin(Arrive(order));

    /// <summary>A courier was here when the game ended. He goes on with his order.</summary>
    public void GoOn(PO_OrderData order) => Begin(Fetch(order));

    /// <summary>The order is off: he gives back what he has, wherever he is, and leaves.</summary>
    public void GiveUp()
    {
        if (worker is { } courier && !farm.OrderRejectJudge()) farm.GiveBack(courier);
        Begin(Leave());
    }

    private void Begin(Routine next)
    {
        visit?.Stop();
        visit = Run(next);
    }

    private async Routine Arrive(PO_OrderData order)
    {
        StepIn();
        await plane.Tween(FlightSeconds, share => Place(-(1 - share) * (1 - share)), Ease.Linear);
        await Fetch(order);
    }

    private async Routine Fetch(PO_OrderData order)
    {
        var courier = StepOut(order);
        if (!courier.IsMax())
        {
            await Until(() => farm.unlock);
            var served = new Wait(this);
            courier.SaveAction = served.Complete;
            farm.TakeWarehouse(courier);
            await served;
        }
        await courier.character.NavMove(standPoint.Position);
        PurchaseOrderMgr.Instance.TakeFinish();
        await Leave();
    }

    private async Routine Leave()
    {
        StepIn();
        await plane.Tween(FlightSeconds, share => Place(share * share), Ease.Linear);
        plane.Active = false;
    }

    private FarmerState StepOut(PO_OrderData order)
    {
        Place(0);
        (plane.Active, pilot.Active) = (true, false);
        worker = FarmerState.Hire(CharacterType.OrderTransporter, standPoint, order.Need);
        worker.NowCapacity = order.Have;
        Farm.ShowLoad(worker);
        return worker;
    }

    private void StepIn()
    {
        plane.IsLoaded = worker is { NowCapacity: > 0 };
        worker?.character.DisPlayCharacter();
        worker = null;
        (plane.Active, pilot.Active) = (true, true);
    }

    // From -1, far behind and high above, by way of 0, on the ground, to 1, far ahead.
    private void Place(float way)
    {
        plane.At = Landing + Reach * way * Ahead + Height * way * way * Vector3.UnitY;
        plane.Node.Turn = Turns.Towards(Reach * Ahead + 2 * Height * way * Vector3.UnitY);
    }
}
