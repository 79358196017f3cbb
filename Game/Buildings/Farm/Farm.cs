namespace Game;

/// <summary>
/// Farmers sow and water its fields, carriers reap what is ripe, which pays, and bring the wheat to the stock,
/// where the brewing house and couriers fetch it.
/// </summary>
public sealed partial class Farm : BuildSceneBase
{
    private const float LookForWork = 1, ServeEvery = 0.2f;
    internal const int SheavesPerField = 2;

    private readonly List<FarmlandSeat> farmlandSeats = [];
    private readonly List<FarmerState> farmers = [], transporters = [];

    /// <summary>After sowing or watering a farmer goes on to the next field, or home.</summary>
    internal void CharacterFinishWork(Character c)
    {
        if (farmers.Find(farmer => farmer.character == c) is not { } farmer) return;
        c.PlayAnimationNow("Idle");
        if (!TrySend(farmer, GetOneFarmlandSeat())) farmer.GoHome();
    }

    /// <summary>After reaping a farmer goes on to the next ripe field while there is room in his arms.</summary>
    internal void ReapingFinishWork(Character c)
    {
        if (transporters.Find(carrier => carrier.character == c) is not { } carrier) return;
        c.PlayAnimationNow("Idle");
        carrier.NowCapacity += SheavesPerField;
        warehouse.Expect(SheavesPerField);
        ShowLoad(carrier);
        if (carrier.IsMax() || !TrySend(carrier, GetOneMatureFarmlandSeat())) GoToWarehouse(carrier);
    }

    protected override void OnStart()
    {
        Every(LookForWork, () =>
        {
            if (!unlock) return;
            SendIdleCarriers();
            SendFarmers();
            foreach (var worker in farmers.Concat(transporters)) worker.PassTime();
        });
        Every(ServeEvery, () =>
        {
            if (!unlock) return;
            ServeTakeQueue();
            ServeStoreQueue();
        });
    }

    private void SendFarmers()
    {
        foreach (var farmer in farmers)
            if (farmer.state == SeatState.Idle && !TrySend(farmer, GetOneFarmlandSeat())) break;
    }

    private void SendIdleCarriers()
    {
        foreach (var carrier in transporters)
            if (carrier.state == SeatState.Idle && !carrier.IsMax() && !TrySend(carrier, GetOneMatureFarmlandSeat())) break;
    }

    /// <summary>A field for a farmer: one to sow, else one to water.</summary>
    private FarmlandSeat? GetOneFarmlandSeat() => GetFree(FarmlandSeatState.Idle) ?? GetFree(FarmlandSeatState.Seeding);

    private FarmlandSeat? GetOneMatureFarmlandSeat() => GetFree(FarmlandSeatState.Mature);
    private FarmlandSeat? GetFree(FarmlandSeatState state) => farmlandSeats.Find(field => field.State == state && field.WorkCharacter is null);

    private static bool TrySend(FarmerState worker, FarmlandSeat? field)
    {
        if (field is null) return false;
        worker.state = SeatState.Going;
        field.CharacterGoToWork(worker.character);
        return true;
    }
}
