namespace Play;

// Customers, from the door to the till.
public static partial class Gallery
{
    private static PurchaseOrderMgr Customers => PurchaseOrderMgr.Instance;

    /// <summary>Three have come, and one of them is somebody special.</summary>
    public static void Orders(Stage stage)
    {
        OpenTrade(stage);
        ShowOrders(stage);
        UIManager.Get<PurchaseOrderPanel>().Node.FindAll<Tile>().ElementAt(2).Clicked!();
        stage.Play(seconds: 0.1f);
    }

    /// <summary>Nobody is there.</summary>
    public static void OrdersToCome(Stage stage)
    {
        OpenTrade(stage);
        foreach (var order in Customers.GoodsList.ToArray()) Customers.Reject(order);
        ShowOrders(stage);
    }

    /// <summary>The courier has a part of what he came for.</summary>
    public static void OrderOnTheWay(Stage stage)
    {
        OpenTrade(stage);
        Customers.SelectFinish(Customers.GoodsList[2]);
        Customers.TakeGoods(Customers.NowGoodsOrder!.Need / 3);
        ShowOrders(stage);
    }

    /// <summary>The courier has landed before the farm and fetches the wheat.</summary>
    public static void Courier(Stage stage)
    {
        OpenTrade(stage);
        Customers.SelectFinish(Customers.GoodsList[2]);
        stage.Play(seconds: 2.8f);
        LookFromAfar(stage);
        Approach(stage, BuildManager.Instance.GetBuild(BuildUnitId.Farm)!, new(-2, 1, -6), 5);
    }

    private static void OpenTrade(Stage stage)
    {
        BuyEverything(stage);
        GM.KeepsPanelsAway = true; // today's offers want to be seen first
        UIWindown.Instance.HideAllUI();
        AbTest.Instance.ForceSetABValue(AbData.order, 2);
        Customers.Init();
        Customers.BaseData.VIP_PickWeight = 10_000;
        stage.Play(seconds: 20);
        Customers.SpeedUpWaitTime();
    }

    private static void ShowOrders(Stage stage)
    {
        Open<PurchaseOrderPanel>(stage);
    }
}
