namespace Play;

// The road to the first building a player buys. The farm itself is a building like any other: Farm1.
public static partial class Gallery
{
    /// <summary>Where the farm is going to be.</summary>
    public static void FutureFarm(Stage stage)
    {
        stage.Camera.Size = 10;
        stage.Root.Add(Garden.Lawn());
        UpgradeManager.Instance.Init();
        stage.Root.Add(new Farm());
        BuildManager.Instance.BuildAllInit();
        stage.Play(seconds: 1);
    }

    /// <summary>A player who has enough stars and money taps the sign of the farm.</summary>
    public static void FarmOffer(Stage stage)
    {
        World(stage);
        while (StarLevelManager.Instance.GetStarLevel() < 4) Wallet.Add(ResourcesType.StarEXP, new Currency(10), "Gallery");
        StarLevelManager.Instance.Claim(1);
        stage.Play(seconds: 1); // until the star is shown
        UIManager.Close<StarRewardPlane>();
        Wallet.Add(ResourcesType.Money, new Currency(6000), "Gallery");
        CameraManager.Instance.MoveToLookatPointByTime(BuildManager.Instance.GetBuild(BuildUnitId.Farm)!.Position, 0.5f);
        stage.Play(seconds: 2);
        GameManager.Instance.OnClick(stage.Camera.ToScreen(BuildManager.Instance.GetBuild(BuildUnitId.Farm)!.Position + Vector3.UnitY));
        stage.Play(seconds: 1);
    }

    /// <summary>Then he pays, and it is being built.</summary>
    public static void FarmWorks(Stage stage)
    {
        FarmOffer(stage);
        UpgradeManager.Instance.BuildingDic[BuildUnitId.Farm].BuyUnlock();
        stage.Play(seconds: 15);
    }

    /// <summary>The farm opens.</summary>
    public static void FarmOpening(Stage stage)
    {
        FarmWorks(stage);
        stage.Play(seconds: 6);
    }
}
