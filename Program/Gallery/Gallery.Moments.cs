namespace Play;

public static partial class Gallery
{
    /// <summary>The other worlds, some minutes after the player has come to them.</summary>
    public static void SnowWorld(Stage stage) => Travel(stage, Worlds.Snow);

    /// <inheritdoc cref="SnowWorld"/>
    public static void EmberWorld(Stage stage) => Travel(stage, Worlds.Ember);

    private static void Travel(Stage stage, int world)
    {
        stage.Load(() => Scenes.Open(world));
        stage.Play(seconds: 150);
        if (!NoviceGuidance.Instance.isNoviceGuide) return;
        NoviceGuidance.Skip(world);
        stage.Load(() => Scenes.Open(world));
        stage.Play(seconds: 150);
    }

    /// <summary>A star level that opens something.</summary>
    public static void NewStar(Stage stage)
    {
        House(stage);
        while (StarLevelManager.Instance.GetStarLevel() < 5) Wallet.Add(ResourcesType.StarEXP, new Currency(25), "Gallery");
        stage.Play(seconds: 2);
    }

    /// <summary>A moment after a building has been enlarged.</summary>
    public static void Enlarged(Stage stage)
    {
        House(stage);
        CameraManager.Instance.SetCameraPos(BuildManager.Instance.GetBuild(BuildUnitId.Churches)!.Position + new Vector3(4, 0, -4));
        UpgradeManager.Instance.GM_UpgradeBuilding(BuildUnitId.Churches);
        stage.News.Tell(new BuildingEnlarged(BuildUnitId.Churches, 2, new Currency(10)));
        stage.Play(seconds: 0.75f);
    }
}
