namespace Play;

// How the fair looks from home, and how it ends.
public static partial class Gallery
{
    /// <summary>The fair is announced, and one star is missing.</summary>
    public static void FairSoon(Stage stage) => ShowFromHome(stage, beginsIn: 40, star: 5);

    /// <summary>The fair is on, and somebody has not been there yet.</summary>
    public static void FairOpen(Stage stage) => ShowFromHome(stage, beginsIn: -600, star: 6);

    /// <summary>There is a reason to go there again.</summary>
    public static void FairCalls(Stage stage)
    {
        ShowFromHome(stage, beginsIn: -600, star: 6);
        EventSceneEnterManager.Instance.curEventSceneData!.IsEntered = true;
        G.dc.AddItem(nameof(ResourcesType.ThemedGachaCoin), new Currency(20));
        stage.Play(seconds: 1);
    }

    /// <summary>Nobody came for what it had brought.</summary>
    public static void FairGifts(Stage stage)
    {
        Panel(stage, nameof(MainPanel));
        Open<EventGiftsPanel>(stage, panel => panel.Gifts =
            [new(ResourcesType.Diamond, 45), new(ResourcesType.Ticket, 3), new(ResourcesType.OmnipotentGachaCoin, 30), new(ResourcesType.RareChest, 1)]);
    }

    private static void ShowFromHome(Stage stage, int beginsIn, int star)
    {
        const int Day = 24 * 60;
        Keys.Star.Value = star;
        Panel(stage, nameof(MainPanel));
        EventSceneEnterManager.Instance.SetEventSceneData(code: 1, id: 1, Worlds.Harvest, stage.Clock.Utc.AddMinutes(beginsIn), comingSoon: 60, 3 * Day, Day,
            3 * Day);
        stage.Play(seconds: 1);
    }
}
