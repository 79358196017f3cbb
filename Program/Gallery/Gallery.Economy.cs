namespace Play;

// Where things are bought and rewards are taken.
public static partial class Gallery
{
    /// <summary>The sheet of the canteen, a little way into the game.</summary>
    public static void Upgrades(Stage stage)
    {
        House(stage);
        for (int i = 0; i < 6; i++) UpgradeManager.Instance.Buy(UpgradeManager.Instance.UnitDic[BuildUnitId.CanteenCookIncome]);
        UIManager.Close<StarRewardPlane>();
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        stage.Play(seconds: 1);
    }

    /// <summary>One sees in green what the next level will bring.</summary>
    public static void NextPlace(Stage stage)
    {
        House(stage);
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        UpgradeManager.Instance.ChangeUnitId(BuildUnitId.CanteenSeatingNumber);
        stage.Play(seconds: 2);
    }

    /// <summary>A task has led the player to what he is to buy.</summary>
    public static void Task(Stage stage)
    {
        House(stage);
        GameManager.Instance.OpenUpgradeUIByTask(BuildUnitId.ChurchesIncome);
        stage.Play(seconds: 1);
    }

    /// <summary>A building could grow, but some coins are missing.</summary>
    public static void Exchange(Stage stage)
    {
        House(stage);
        UIManager.Get<ResourcesTips>().ShowTips(() => { }, Texts.CoinsAreMissing,
            [new ResourcesUsed(ResourcesType.Coin, new Currency(20))], "Coin");
        stage.Play(seconds: 1);
    }

    /// <summary>Somebody holds the button that makes the church earn more.</summary>
    public static void Spending(Stage stage)
    {
        World(stage);
        Wallet.Add(ResourcesType.Money, new Currency(2500), "Gallery");
        GameManager.Instance.OnClick(stage.Camera.Screen / 2);
        stage.Play(seconds: 2);
        stage.Screen.Press(stage.Root.Find<UpgradeSelectUnit>()!.Node.Find<PriceButton>()!.ScreenPoint);
        stage.Play(seconds: 1.2f);
    }

    /// <summary>The farm is for sale.</summary>
    public static void Building(Stage stage)
    {
        House(stage);
        Open<UnlockTip>(stage, tip => tip.BuildingId = BuildUnitId.Farm);
    }

    /// <summary>The farm is being built: the board over its site, and what a press on it tells.</summary>
    public static void Works(Stage stage)
    {
        House(stage);
        UpgradeManager.Instance.BuildingDic[BuildUnitId.Farm].CreateUnlockTips();
        stage.Play(seconds: 20);
    }

    /// <summary>Where the money of one visitor comes from.</summary>
    public static void Income(Stage stage)
    {
        House(stage);
        foreach (var unit in UpgradeManager.Instance.UnitDic.Values) unit.UpgradeToLevel(1);
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenCookIncome);
        stage.Play(seconds: 1);
        UIManager.Get<UpgradePanel>().Node.Find<RevenueItem>()!.ShowIncomeTips();
        stage.Play(seconds: 1);
    }

    /// <summary>A star level has been reached.</summary>
    public static void Stars(Stage stage)
    {
        House(stage);
        Wallet.Add(ResourcesType.StarEXP, new Currency(60), "Gallery");
        stage.Play(seconds: 2);
    }

    /// <summary>The player comes back after an hour and a half.</summary>
    public static void Return(Stage stage)
    {
        House(stage);
        Open<OfflinePanel>(stage, panel => panel.SecondsAway = 5400, seconds: 2);
    }

    private static void House(Stage stage)
    {
        World(stage);
        Wallet.Add(ResourcesType.Money, new Currency(2500), "Gallery");
        Wallet.Add(ResourcesType.Diamond, new Currency(30), "Gallery");
    }
}
