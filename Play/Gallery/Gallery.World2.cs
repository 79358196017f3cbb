namespace Play;

// All of the bright world at once.
public static partial class Gallery
{
    /// <summary>As a new player finds it.</summary>
    [Wide]
    public static void Overview(Stage stage)
    {
        stage.Load(() => Scenes.Open(LoadingManager.FirstWorld));
        stage.Play(seconds: 90);
        LookFromAfar(stage);
    }

    /// <summary>When everything has been bought.</summary>
    [Wide]
    public static void Grown(Stage stage)
    {
        stage.Load(() => Scenes.Open(LoadingManager.FirstWorld));
        stage.Play(seconds: 5);
        var upgrades = UpgradeManager.Instance;
        while (upgrades.BuildingDic.Values.Any(building => !building.m_IsBuildingMaxLevel)) upgrades.GM_UpgradeAllBuildingLevel();
        foreach (var unit in upgrades.UnitDic.Values) unit.UpgradeToLevel(unit.upgradeChargeData.GetMaxLevel());
        stage.Play(seconds: 120);
        LookFromAfar(stage);
    }

    private static void LookFromAfar(Stage stage)
    {
        CameraManager.Instance.Active = false;
        GameManager.Instance.mainUI?.Active = false;
        (stage.Camera.Target, stage.Camera.Size) = (new(-2, 0, 1), 44);
    }
}
