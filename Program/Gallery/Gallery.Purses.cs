namespace Play;

public static partial class Gallery
{
    /// <summary>A noble has come down from the sky with a full purse.</summary>
    public static void SkyVisitor(Stage stage) => Visit(stage, ADSTag.Ads_ASumOfMoney);

    /// <summary>An angel has come with coins.</summary>
    public static void AngelVisitor(Stage stage) => Visit(stage, ADSTag.Ads_ASumOfCoin);

    /// <summary>What he has brought.</summary>
    public static void FullPurse(Stage stage)
    {
        Visit(stage, ADSTag.Ads_ASumOfMoney);
        AdsCtrl.Instance.Open(ADSTag.Ads_ASumOfMoney);
        stage.Play(seconds: 2);
    }

    /// <summary>A coin flies past.</summary>
    public static void FlyingPurse(Stage stage)
    {
        BusyHouse(stage);
        var timer = AdsData.Instance.Find(ADSTag.Ads_FlySumOfCoin)!;
        timer.Show();
        GameManager.Instance.mainUI!.Node.Add(new FlyingCoin(timer));
        stage.Play(seconds: 6);
    }

    /// <summary>What can be found in the grass.</summary>
    public static void GrassPurses(Stage stage)
    {
        BusyHouse(stage);
        stage.Play(seconds: 300);
        CameraManager.Instance.Position = stage.Root.FindAll<GrassPurse>().First().Position with { Y = 0 };
        stage.Camera.Size = 9;
        stage.Play(seconds: 0.1f);
    }

    private static void Visit(Stage stage, ADSTag tag)
    {
        BusyHouse(stage);
        while (!AdsData.Instance.Find(tag)!.IsOnOffer) stage.Play(seconds: 1);
        CameraManager.Instance.Position = HomeWorld.Landing;
        stage.Play(seconds: 0.1f);
    }
}
