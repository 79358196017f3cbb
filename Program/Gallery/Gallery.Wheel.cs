namespace Play;

public static partial class Gallery
{
    /// <summary>The wheel has come to rest, and its ladder gives more the more often it is turned.</summary>
    public static void Wheel(Stage stage)
    {
        ShowPass(stage, page: 0);
        stage.Screen.Node.Find<WheelPage>()!.Node.FindAll<PriceButton>().First().Clicked!();
        stage.Play(seconds: 8);
    }

    /// <summary>The pass of the season. The second track has been bought.</summary>
    public static void Pass(Stage stage) => ShowPass(stage, page: 1);

    /// <summary>What a track brings that costs money.</summary>
    public static void PassOffer(Stage stage)
    {
        ShowPass(stage, page: 1);
        stage.Screen.Node.FindAll<TrackHead>().Last().Clicked!();
        stage.Play(seconds: 1);
    }

    /// <summary>What fills it.</summary>
    public static void PassTasks(Stage stage) => ShowPass(stage, page: 2);

    private static void ShowPass(Stage stage, int page)
    {
        BusyHouse(stage);
        var (pass, wheel) = (BPMgr.Instance, RouletteManager.Instance);
        pass.OpenBattlePass();
        wheel.Init();
        wheel.RewardAddAccumulate(64);
        Wallet.Add(ResourcesType.NormalRoulette, new Currency(14), "Gallery");
        ShopManager.Instance.battlePassPremium.BuyComplete();
        pass.AddPassEx(730);
        for (int level = 1; level <= 4; level++) stage.Saves.Set($"battle_pass_free_{level}", 1);
        for (int i = 0; i < 5; i++) MissionManager.Instance.UpdateMissionProgress(MissionConditionType.UpgradeAny, 7);
        Open<RoulettePassPanel>(stage);
        UIManager.Get<RoulettePassPanel>().Node.Find<Tabs>()!.Open(page);
        stage.Play(seconds: 1);
    }
}
