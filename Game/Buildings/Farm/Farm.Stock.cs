namespace Game;

// Wheat comes in at one queue and goes out at the other.
public sealed partial class Farm
{
    /// <summary>What a brewer takes at a time.</summary>
    private const int Batch = 2;

    internal const string Wheat = "wheat";

    private readonly WorkerLine storing, taking;

    /// <summary>What the house earns by a sheaf.</summary>
    public static Currency SheafPay =>
        UpgradeManager.Instance.GetIncome(BuildUnitId.FarmFarmlandIncome, false, CharacterType.None) * (1f / SheavesPerField);

    /// <summary>The farm of this house, if it has one.</summary>
    public static Farm? Here => BuildManager.Instance.GetBuild(BuildUnitId.Farm) as Farm;

    public Warehouse warehouse { get; } = new();

    /// <summary>Somebody comes for wheat; what he does with it stands in his <see cref="FarmerState.SaveAction"/>. False while the farm is closed.</summary>
    public bool TakeWarehouse(FarmerState taker)
    {
        if (!unlock) return false;
        taker.state = SeatState.Going;
        Run(taking.Join(taker));
        return true;
    }

    /// <summary>The order is off: a courier who stands in line gives back what he has. False when none does.</summary>
    public bool OrderRejectJudge()
    {
        if (taking.Find(CharacterType.OrderTransporter) is not { } courier) return false;
        GiveBack(courier);
        taking.Leave(courier);
        return true;
    }

    /// <summary>Puts back what somebody has taken. It may have been at another farm: where this one is still to be built, the wheat waits for it.</summary>
    internal void GiveBack(FarmerState taker)
    {
        if (warehouse.MaxCapacity == 0) warehouse.InitWarehouse(Wheat, 0);
        warehouse.TakeBack(taker.NowCapacity);
        taker.NowCapacity = 0;
    }

    private void GoToWarehouse(FarmerState carrier)
    {
        carrier.state = SeatState.Going;
        Run(storing.Join(carrier));
    }

    /// <summary>The first of the carriers unloads as much as there is room for.</summary>
    private void ServeStoreQueue()
    {
        if (storing.First is not { } carrier) return;
        Market.Relieve(warehouse, SheafPay);
        int number = Math.Min(carrier.NowCapacity, warehouse.GetRemaining());
        warehouse.Receive(number);
        carrier.NowCapacity -= number;
        ShowLoad(carrier);
        if (carrier.NowCapacity > 0) return;
        storing.Leave(carrier);
        carrier.GoHome();
    }

    /// <summary>The first of those who fetch wheat gets his, or shows what he waits for.</summary>
    private void ServeTakeQueue()
    {
        if (taking.First is not { } taker) return;
        if (warehouse.NowCapacity == 0) taker.character.ShowEmoji(EmojiType.Wheat, isBrief: false);
        else if (taker.character.Type == CharacterType.OrderTransporter ? Serve(taker) : warehouse.UseNumber(Batch)) Release(taker);
    }

    /// <summary>A courier takes what there is and stays until he has everything.</summary>
    private bool Serve(FarmerState courier)
    {
        int number = Math.Min(warehouse.NowCapacity, courier.MaxCapacity - courier.NowCapacity);
        courier.NowCapacity += number;
        warehouse.UseNumber(number);
        PurchaseOrderMgr.Instance.TakeGoods(number); // in the same moment: what has left the stock is on record in the order
        ShowLoad(courier);
        return courier.IsMax();
    }

    private void Release(FarmerState taker)
    {
        taking.Leave(taker);
        taker.character.HideEmoji();
        taker.InvokeSaveAction();
    }

    internal static void ShowLoad(FarmerState carrier)
    {
        int pieces = carrier.character.characterBody.Burden.Children.Count;
        carrier.character.Carry(Load.Wheat, (carrier.NowCapacity * pieces + carrier.MaxCapacity - 1) / carrier.MaxCapacity);
    }
}
