namespace Play;

public static partial class Gallery
{
    /// <summary>The shop of a player who has come far, from its first shelf.</summary>
    public static void Shop(Stage stage) => ShowShop(stage, ProductType.None);

    public static void ShopChests(Stage stage) => ShowShop(stage, ProductType.Chest);
    public static void ShopDiamonds(Stage stage) => ShowShop(stage, ProductType.Diamond);
    public static void ShopTime(Stage stage) => ShowShop(stage, ProductType.TimeMachine);

    /// <summary>What is in a chest, before one pays for it.</summary>
    public static void ShopChest(Stage stage)
    {
        ShowShop(stage, ProductType.Chest);
        Open<ChestOpenWindow>(stage, window => window.Product = ShopManager.Instance.lstChest[^1]);
    }

    public static void ShopCards(Stage stage)
    {
        ShowShop(stage, ProductType.PuzzleBage);
        Open<PuzzleOpenWindow>(stage, window => window.Product = ShopManager.Instance.lstPuzzle[0]);
    }

    public static void ShopDirector(Stage stage)
    {
        ShowShop(stage, ProductType.Manager);
        Open<ShopDirectorDetail>(stage, window => window.Product = ShopManager.Instance.lstManager[2]);
    }

    /// <summary>The store asks for money and takes none.</summary>
    public static void Checkout(Stage stage)
    {
        ShowShop(stage, ProductType.Diamond);
        ShopManager.Instance.lstDiamond[1].BuyItem();
        stage.Play(seconds: 2);
    }

    /// <summary>What is in a track of the pass, and how long the pig has been fed.</summary>
    public static void CheckoutPass(Stage stage) => CheckOut(stage, static shop => shop.battlePassDeluxe);

    /// <inheritdoc cref="CheckoutPass"/>
    public static void CheckoutChips(Stage stage) => CheckOut(stage, static shop => shop.RouletteTicket);

    /// <inheritdoc cref="CheckoutPass"/>
    public static void CheckoutPig(Stage stage) => CheckOut(stage, static shop => shop.piggyBank);

    /// <inheritdoc cref="CheckoutPass"/>
    public static void CheckoutDirector(Stage stage) => CheckOut(stage, static shop => shop.lstManager[3]);

    private static void CheckOut(Stage stage, Func<ShopManager, ProductBase> choose)
    {
        BusyHouse(stage);
        choose(ShopManager.Instance).BuyItem();
        stage.Play(seconds: 2);
    }

    /// <summary>The bags that come and go.</summary>
    public static void Packs(Stage stage)
    {
        BusyHouse(stage);
        Open<AllPackPanel>(stage);
    }

    /// <summary>The tenth day of a card. One present has been forgotten.</summary>
    public static void MonthlyCard(Stage stage)
    {
        BusyHouse(stage);
        var card = ShopManager.Instance.monthlyCard;
        card.Deliver();
        for (int day = 1; day < 10; day++)
        {
            if (day != 6) card.GetCurRewards();
            BrixTime.GMNextDay();
        }
        Open<MonthlyCardPanel>(stage, seconds: 2);
    }

    /// <summary>Somebody has too few diamonds for what he wants.</summary>
    public static void TooFew(Stage stage)
    {
        BusyHouse(stage);
        Wallet.SayNotEnough(new ResourcesData(ResourcesType.Diamond, new Currency(1500)));
        stage.Play(seconds: 2);
    }

    private static void ShowShop(Stage stage, ProductType page)
    {
        BusyHouse(stage);
        MainUI.OpenShop(page);
        stage.Play(seconds: 2);
    }
}
