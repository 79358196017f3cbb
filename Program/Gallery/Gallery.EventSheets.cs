namespace Play;

// What one buys at the fair, on its second day.
public static partial class Gallery
{
    /// <summary>A house with a nun who has nothing to do.</summary>
    public static void EventHouse(Stage stage) => TapAtFair(stage, Workshops.Bakery.Id);

    /// <summary>Another one can grow.</summary>
    public static void EventHouseGrows(Stage stage) => TapAtFair(stage, Workshops.LanternMaker.Id);

    /// <summary>A house for sale.</summary>
    public static void EventSite(Stage stage) => TapAtFair(stage, Workshops.WreathBindery.Id);

    /// <summary>A house of the fair, while it is being built.</summary>
    public static void EventWorks(Stage stage)
    {
        TapAtFair(stage, Workshops.WreathBindery.Id);
        G.dc.AddItem(G.MONEY, new Currency(1, "T"));
        EventUpgradeMgr.Instance.BuildingDic[Workshops.WreathBindery.Id].BuyLevel();
        stage.Play(seconds: 412);
    }

    /// <summary>Where the nuns sleep.</summary>
    public static void EventCottage(Stage stage) => TapAtFair(stage, HarvestFair.Cottages[1].Id);

    /// <summary>The barns, and the carts that call there.</summary>
    public static void EventBarns(Stage stage) => TapAtFair(stage, Goods.Apples.Barn);

    /// <summary>Who works where.</summary>
    public static void EventManagePanel(Stage stage) => OpenAtFair<EventManagePanel>(stage);

    /// <summary>What runs out, and what piles up.</summary>
    public static void EventStatisticsPanel(Stage stage) => OpenAtFair<EventStatisticsPanel>(stage);

    public static void EventDirectors(Stage stage) => OpenAtFair<EventDirectorPanel>(stage);

    /// <summary>One of them can learn something.</summary>
    public static void EventDirector(Stage stage) =>
        OpenAtFair<EventDirectorUpgardePanel>(stage, panel => panel.Director = EventDirectorMgr.Instance.directors[4]);

    public static void EventSkills(Stage stage) => OpenAtFair<SkillPanel>(stage);

    private static void TapAtFair(Stage stage, int building)
    {
        ShowEventHome(stage, MadeUp.Day);
        CameraManager.Instance.Active = true;
        GameManager.Economy.Open(building);
        stage.Play(seconds: 2);
    }

    /// <summary>A panel over the fair at noon of its second day.</summary>
    private static void OpenAtFair<T>(Stage stage, Action<T>? give = null) where T : PanelBase
    {
        ShowEventHome(stage, MadeUp.Day);
        Open(stage, give, seconds: 2);
    }
}
