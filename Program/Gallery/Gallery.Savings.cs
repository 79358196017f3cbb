namespace Play;

public static partial class Gallery
{
    /// <summary>A pig that is full. The hammer has been bought.</summary>
    public static void Piggy(Stage stage)
    {
        BusyHouse(stage);
        stage.Saves.Set("PiggyBankLevel", 4);
        stage.Saves.Set("PiggyBankValuemain", 900f);
        stage.Saves.Set("PiggyBankExtraLevel2", 1);
        ShopManager.Instance.piggyBank.BuyComplete();
        Open<PiggyBankPanel>(stage, seconds: 2);
    }

    /// <summary>The savings of somebody who has not paid in.</summary>
    public static void Savings(Stage stage)
    {
        BusyHouse(stage);
        GrowthFundManager.Instance.Init();
        for (int row = 1; row <= 8; row++) stage.Saves.Set($"growth_fund_free_{row}", 1);
        Open<GrowthFundPanel>(stage, seconds: 8); // until all that has been reached is open
    }
}
