namespace Play;

public static partial class Gallery
{
    /// <summary>Something is broken in every building.</summary>
    public static void BrokenTown(Stage stage)
    {
        BuyEverything(stage);
        stage.Play(seconds: 3);
        foreach (var point in RepairCtrl.Instance.Points) point.Break();
        stage.Play(seconds: 20);
        LookFromAfar(stage);
    }

    /// <summary>A look at what is wrong in the canteen.</summary>
    public static void Repair(Stage stage)
    {
        BrokenTown(stage);
        UIWindown.Instance.Active = CameraManager.Instance.Active = true;
        GameManager.Instance.mainUI?.Active = true;
        UIWindown.Instance.HideAllUI(); // what greets the player
        RepairCtrl.Instance.Points.First(point => point.buildingType == BuildingType.Canteen).Tap();
        stage.Play(seconds: 1);
    }
}
