namespace Play;

public static partial class Gallery
{
    /// <summary>The farm a minute after it has opened.</summary>
    public static void FirstFields(Stage stage) => Harvest(stage, level: 1, fields: 1, workers: 1, wheat: 1, scarecrow: 0);

    /// <summary>The farm half grown.</summary>
    public static void MoreFields(Stage stage) => Harvest(stage, level: 3, fields: 4, workers: 2, wheat: 5, scarecrow: 4);

    /// <summary>The farm with all there is to buy.</summary>
    public static void AllFields(Stage stage) => Harvest(stage, level: 5, fields: 7, workers: 4, wheat: 11, scarecrow: 10);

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
        while (StarLevelManager.Instance.curStarLevel < 4) GameManager.Instance.AddResource(ResourcesType.StarEXP, new Currency(10), "Gallery");
        StarLevelManager.Instance.Claim(1);
        UIManager.Instance.HideUI(UIName.StarRewardPlane);
        GameManager.Instance.AddResource(ResourcesType.Money, new Currency(6000), "Gallery");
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

    /// <summary>It opens.</summary>
    public static void FarmOpening(Stage stage)
    {
        FarmWorks(stage);
        stage.Play(seconds: 44.2f);
    }

    private static void Harvest(Stage stage, int level, int fields, int workers, int wheat, int scarecrow)
    {
        Open(stage, new Farm(), level, (BuildUnitId.FarmFarmlandNumber, fields), (BuildUnitId.FarmFarmersNumber, workers), (BuildUnitId.FarmTransportersNumber, workers),
            (BuildUnitId.FarmFarmlandIncome, 1), (BuildUnitId.FarmCropMaturityTime, 1), (BuildUnitId.FarmWarehouse, wheat), (BuildUnitId.FarmIncomeDecoration, scarecrow));
        stage.Play(seconds: 150);
    }
}
