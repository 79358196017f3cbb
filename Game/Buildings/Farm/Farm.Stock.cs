namespace Game;

// Wheat comes in at one queue and goes out at the other.
public sealed partial class Farm
{
    /// <summary>What a brewer takes at a time.</summary>
    private const int Batch = 2;

    private const string Wheat = "wheat";

    private readonly List<FarmerState> QueueCList = [], TakeQueueCList = [];

    /// <summary>The wheat, once there is room for any.</summary>
    public Warehouse? warehouse { get; private set; }

    /// <summary>Somebody comes for wheat; what he does with it stands in his <see cref="FarmerState.SaveAction"/>. False while the farm is closed.</summary>
    public bool TakeWarehouse(FarmerState taker)
    {
        if (!unlock) return false;
        Run(LineUp(taker, TakeQueue, TakeQueueCList));
        return true;
    }

    /// <summary>The order is off: a courier who stands in line gives back what he has. False when none does.</summary>
    public bool OrderRejectJudge()
    {
        if (TakeQueueCList.Find(taker => taker.character.Type == CharacterType.OrderTransporter) is not { } courier) return false;
        warehouse?.AddNumber(courier.NowCapacity);
        courier.NowCapacity = 0;
        TakeQueue.Dequeue(courier.character);
        TakeQueueCList.Remove(courier);
        return true;
    }

    private void GoToWarehouse(FarmerState carrier) => Run(LineUp(carrier, warehouseQueue, QueueCList));

    private static async Routine LineUp(FarmerState worker, CQueue queue, List<FarmerState> line)
    {
        worker.state = SeatState.Going;
        worker.character.Clean();
        await worker.character.NavMove(queue.GetLastPos().Position);
        queue.Enqueue(worker.character, path => worker.character.LineMove(path));
        line.Add(worker);
    }

    /// <summary>
    /// The first of the carriers unloads as much as there is room for. While no brewing house needs wheat the rest goes to market:
    /// else the stock would be full for good, and nobody could reap any more.
    /// </summary>
    private void JudgeWarehouseQueueOver()
    {
        if (!warehouseQueue.IsArrive() || warehouse is null || QueueCList is not [var carrier, ..]) return;
        int number = BuildManager.Instance.IsUnlock(BuildUnitId.BrewingHouse) ? Math.Min(carrier.NowCapacity, warehouse.GetRemaining()) : carrier.NowCapacity;
        if (number == 0) return;
        warehouse.AddNumber(number);
        carrier.NowCapacity -= number;
        ShowLoad(carrier);
        if (carrier.NowCapacity > 0) return;
        warehouseQueue.Arrive();
        QueueCList.Remove(carrier);
        carrier.state = SeatState.Idle;
        carrier.GoHome();
    }

    /// <summary>The first of those who fetch wheat gets his, or shows what he waits for.</summary>
    private void JudgeTakeQueueOver()
    {
        if (!TakeQueue.IsArrive() || warehouse is null || TakeQueueCList is not [var taker, ..]) return;
        if (warehouse.NowCapacity == 0) taker.character.ShowEmoji(EmojiType.Wheat, NeedHide: false);
        else if (taker.character.Type == CharacterType.OrderTransporter ? Serve(taker) : warehouse.UseNumber(Batch)) Release(taker);
    }

    /// <summary>A courier takes what there is and stays until he has everything.</summary>
    private bool Serve(FarmerState courier)
    {
        int number = Math.Min(warehouse!.NowCapacity, courier.MaxCapacity - courier.NowCapacity);
        courier.NowCapacity += number;
        warehouse.UseNumber(number);
        if (!courier.IsMax()) PurchaseOrderMgr.Instance.TakeGoods(Wheat, number);
        return courier.IsMax();
    }

    private void Release(FarmerState taker)
    {
        TakeQueue.Arrive();
        taker.character.HideEmoji();
        taker.InvokeSaveAction();
        TakeQueueCList.Remove(taker);
    }

    private static void ShowLoad(FarmerState carrier)
    {
        int pieces = carrier.character.characterBody.Soup.Children.Count;
        carrier.character.Carry(Load.Wheat, (carrier.NowCapacity * pieces + carrier.MaxCapacity - 1) / carrier.MaxCapacity);
    }
}
