namespace Play;

public static partial class Gallery
{
    /// <summary>The shortest way to a coin at the harvest fair, when a cart drives off with the first apples.</summary>
    public static void Lane(Stage stage)
    {
        stage.Load(() =>
        {
            stage.Root.Add(new GameManager { WorldId = 1001, StartsWorld = true });
            Theme.Now.Apply(stage);
            stage.Root.Add(new GameTimeCtrl());
            return new HarvestLane();
        });
        stage.Play(seconds: 20);
        EventWarehouseMgr.Instance.warehouses[0].BtnClick();
        EventWarehouseMgr.Instance.BuyCar();
        for (int i = 0; i < 2; i++) EventUpgradeMgr.Instance.DispatchNuns(BuildUnitId.E_PlantingVineyard);
        CameraManager.Instance.Active = false;
        (stage.Camera.Target, stage.Camera.Size) = (new(-21, 0, -7), 14);
        stage.Play(seconds: 21.5f);
    }
}
