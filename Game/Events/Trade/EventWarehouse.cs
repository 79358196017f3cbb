namespace Game;

/// <summary>Sells one kind of goods in an event. A cart takes so much along as the level of the warehouse allows, and pays for it at once.</summary>
public sealed class EventWarehouse
{
    private const int FullLoads = 4;

    private readonly EventWarehouseUpgradeData row;
    private readonly Ladder<EventSellUpgradeData> ladder;
    private readonly Saved<bool> sells;
    private readonly Currency price;

    public EventWarehouse(EventWarehouseUpgradeData row)
    {
        this.row = row;
        price = new(row.Price, "/");
        sells = new($"Active_{type}_Sell", false);
        ladder = new($"Active_{type}_Level", row.Datas, level => level.Cost)
        {
            Discount = nameof(SkillType.UpgradeCost),
            Raised = level =>
            {
                if (level == 1) IsSell = true;
                Stage.Current.News.Tell(new WarehouseRaised(Id, level));
            },
        };
    }

    public int Id => row.WarehouseId;

    /// <summary>What it sells.</summary>
    public ResourcesType type => G.dc.gsd.activityData.GetActivityCoin(row.SellStr);

    public int curlevel => ladder.Level;
    public bool IsUnlock => curlevel > 0;

    /// <summary>The player has not switched it off.</summary>
    public bool IsSell { get => sells.Value; set => sells.Value = value; }

    /// <summary>A cart is being served or on its way. There is room for one.</summary>
    public bool IsWork { get; internal set; }

    /// <summary>A cart stands before it.</summary>
    public bool IsServed { get; internal set; }

    /// <summary>How far the cart is loaded, over its loading place.</summary>
    internal Bar? Bar { get; set; }

    public bool IsFree => IsUnlock && IsSell && !IsWork;
    public bool HasGoods => Wallet.Holds(type, 1);
    public bool FillsACart => Wallet.Holds(new(type, NowVehicleLoad));

    /// <summary>What everything that it holds would bring.</summary>
    public Currency Worth => Price * G.dc.GetItems($"{type}");

    /// <summary>How full it looks, from 0 to 1: more waits than some carts can take along.</summary>
    public float Fill => MathF.Min(1, Currency.GetRatio(G.dc.GetItems(type.ToString()), NowVehicleLoad, accuracy: 2) / FullLoads);

    /// <summary>How much a cart takes along.</summary>
    public Currency NowVehicleLoad => LoadOf(ladder.Row);

    /// <summary>What one piece is sold for.</summary>
    public Currency Price => EventAttributeMgr.Instance.GetValue(row.SellStr, price);

    /// <summary>What a full cart brings.</summary>
    public Currency UIPrice => Price * NowVehicleLoad;

    /// <summary>What the next level costs, and what a cart takes along and brings then.</summary>
    public ResourcesData Cost => ladder.Price;

    public Currency NextVehicleLoad => ladder.Next is { } next ? LoadOf(next) : NowVehicleLoad;
    public Currency UINextPrice => Price * NextVehicleLoad;

    public bool IsMax => ladder.IsComplete;

    /// <summary>Buys the warehouse, or its next level.</summary>
    public bool BtnClick() => ladder.Buy(IsUnlock ? "ActivityWarehouseUpgrade" : "ActivityWarehouseUnlock");

    /// <summary>Sells what fits on a cart, or what there is of it.</summary>
    internal void Sell(Vector3 place)
    {
        var (stock, load) = (G.dc.GetItems($"{type}"), NowVehicleLoad);
        var sold = stock < load ? stock : load;
        if (Wallet.Pay(type, sold, "ActivityBuild")) GameManager.Instance.ActivityBuildAddMoney(Price * sold, place, "ActivitySell");
    }

    private static Currency LoadOf(EventSellUpgradeData level) =>
        EventAttributeMgr.Instance.GetValue(nameof(SkillType.VehicleLoad), level.Load);
}
