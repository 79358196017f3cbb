namespace Play;

public static partial class Gallery
{
    /// <summary>The two buildings in the world, three minutes after it has opened.</summary>
    [Wide]
    public static void ChurchAndCanteen(Stage stage)
    {
        World(stage);
        CameraManager.Instance.MoveToLookatPointByTime(new(5, 0, 5), 1);
        stage.Play(seconds: 120);
    }

    /// <summary>The same when everything has been bought.</summary>
    [Wide]
    public static void GrownChurchAndCanteen(Stage stage)
    {
        SaveLevels(5, BuildUnitId.Reception, BuildUnitId.Churches, BuildUnitId.Canteen, BuildUnitId.Dormitory);
        ChurchAndCanteen(stage);
    }
}
