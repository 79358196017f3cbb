namespace Play;

public static partial class Gallery
{
    /// <summary>A star level that opens something.</summary>
    public static void NewStar(Stage stage)
    {
        Enter(stage);
        stage.Play(seconds: 8);
        while (StarLevelManager.Instance.curStarLevel < 5) GameManager.Instance.AddResource(ResourcesType.StarEXP, new Currency(25), "Gallery");
        stage.Play(seconds: 2);
    }

    /// <summary>A moment after a building has been enlarged.</summary>
    public static void Enlarged(Stage stage)
    {
        Enter(stage);
        stage.Play(seconds: 8);
        CameraManager.Instance.SetCameraPos(BuildManager.Instance.GetBuild(BuildUnitId.Churches)!.Position + new Vector3(4, 0, -4));
        UpgradeManager.Instance.GM_UpgradeBuilding(BuildUnitId.Churches);
        stage.News.Tell(new BuildingEnlarged(BuildUnitId.Churches, 2, new Currency(10)));
        stage.Play(seconds: 0.75f);
    }
}
