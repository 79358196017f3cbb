namespace Play;

public static partial class Gallery
{
    /// <summary>The world in which every player begins, a minute after it has opened.</summary>
    public static void World(Stage stage)
    {
        stage.Load(() => Scenes.Open(LoadingManager.FirstWorld));
        stage.Play(seconds: 60);
    }

    /// <summary>The site of the farm, which needs more stars than a new player has.</summary>
    public static void Site(Stage stage)
    {
        stage.Camera.Size = 5;
        stage.Camera.Target = Vector3.UnitY;
        UpgradeManager.Instance.Init();
        stage.Root.Add([Garden.Lawn(), new BuildUnlockTips(BuildUnitId.Farm)]);
        stage.Play(seconds: 1);
    }
}
