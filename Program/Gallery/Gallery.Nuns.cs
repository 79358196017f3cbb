namespace Play;

// The nuns and the carts of the fair at work.
public static partial class Gallery
{
    /// <summary>More carts than can be loaded: some wait in line, one for honey.</summary>
    public static void FairStreet(Stage stage)
    {
        const int Carts = 9, Open = 3;
        FairBook.Save();
        PlayerPrefsDictionary.SetInt(ActivitySave.Active_Car, Carts);
        foreach (var goods in Goods.All[Open..]) PlayerPrefsDictionary.SetInt($"Active_{goods.Type}_Sell", 0);
        OpenFair(stage, hour: 9);
        stage.Play(seconds: 30);
        LookAtFair(stage, new(-24, 0, -14), size: 14);
    }

    /// <summary>The day of the nuns on a large clock.</summary>
    public static void EventDay(Stage stage) => OpenAtFair<EventTimePanel>(stage);

    /// <summary>Somebody is shown round who has been to a fair before.</summary>
    public static void FairLesson(Stage stage)
    {
        stage.Saves.Set($"event_number{Worlds.Harvest}", 1);
        stage.Load(() => Scenes.Open(Worlds.Harvest));
        stage.Play(seconds: 5);
    }

    /// <summary>What stands on the fairground once it has been bought.</summary>
    public static void FairRide(Stage stage)
    {
        StartHarvest(stage, Daylight.Noon);
        stage.Root.Add([Garden.Lawn(), new HarvestWheel { Yaw = 135, IsUnlocked = true }]);
        stage.Play(seconds: 3);
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 4, 0), 8.5f);
    }
}
