namespace Play;

public static partial class Gallery
{
    /// <summary>The handbook of somebody with good eyes.</summary>
    public static void Handbook(Stage stage) => ShowHandbook(stage, page: 0);

    /// <summary>The handbook, where the guests stand.</summary>
    public static void HandbookGuests(Stage stage) => ShowHandbook(stage, page: 1);

    /// <summary>Somebody has lost something, and a hand points at it.</summary>
    public static void LostInTheHouse(Stage stage)
    {
        BusyHouse(stage);
        foreach (var row in G.dc.gsd.starLevelRelationConfigs) row.ItemDropRatio = 1;
        var drops = GameSceneManager.Instance.dropCtrl!;
        drops.InitItemDrop();
        drops.Unlock();
        stage.Play(seconds: 60);
        MissionManager.CollectRelicsCamera();
        stage.Play(seconds: 2);
    }

    private static void ShowHandbook(Stage stage, int page)
    {
        BusyHouse(stage);
        foreach (int id in (int[])[1, 2, 3, 5, 7, 9, 10, 13, 17, 18, 19]) stage.News.Tell(new RelicPickedUp(id));
        CollectionManager.Instance.TakeReward(CollectionManager.Instance.Things);
        Open<CollectionPanel>(stage);
        UIManager.Get<CollectionPanel>().Node.Find<Tabs>()?.Open(page);
        stage.Play(seconds: 1);
    }
}
