namespace Play;

// The home screen and the panels of the fair, on its second day.
public static partial class Gallery
{
    /// <summary>One glance: what there is, how long it lasts, who works, what comes next.</summary>
    public static void EventHome(Stage stage) => ShowEventHome(stage, MadeUp.Day);

    /// <summary>The nuns sleep, and a task is done.</summary>
    public static void EventNight(Stage stage) => ShowEventHome(stage, MadeUp.Day with { Hour = () => 2.2f });

    /// <summary>A wide window has room for the rack.</summary>
    [Wide]
    public static void EventHomeWide(Stage stage) => ShowEventHome(stage, MadeUp.Day);

    /// <summary>The fair as one sees it at home.</summary>
    public static void EventEntry(Stage stage) => OverHouse(stage, () => new EntrySheet(MadeUp.Notice, Nothing));

    /// <summary>The fair has not begun yet.</summary>
    public static void EventSoon(Stage stage) => OverHouse(stage, () => new EntrySheet(MadeUp.Notice with
    {
        HasBegun = () => false,
        SecondsLeft = () => 2710,
        Earned = () => new(),
        Milestones = [.. MadeUp.Milestones.Select(milestone => milestone with { State = () => RewardState.Ahead })],
    }, Nothing));

    /// <summary>The fair is over, and this is what it has brought.</summary>
    public static void EventEnd(Stage stage) => OverHouse(stage, () => new ClosingSheet(MadeUp.Result, Nothing));

    /// <summary>The ranking is still on its way.</summary>
    public static void EventEndCounting(Stage stage) =>
        OverHouse(stage, () => new ClosingSheet(MadeUp.Result with { Rank = () => 0, SecondsToRank = () => 17 }, Nothing));

    /// <summary>The ranking of a fair that is over has not come.</summary>
    public static void EventEndUnknown(Stage stage) =>
        OverHouse(stage, () => new ClosingSheet(MadeUp.Result with { Rank = () => 0, HasFailed = () => true }, Nothing));

    /// <summary>The fair closes while one is there.</summary>
    public static void EventLeaving(Stage stage) => OverFair(stage, () => new LeavingSheet(() => 7, Nothing));

    /// <summary>Two hours without the player.</summary>
    public static void EventAway(Stage stage) => OverFair(stage, () => new AwaySheet(MadeUp.Return, Nothing));

    private static void ShowEventHome(Stage stage, FairDay day)
    {
        EnterFair(stage, day.IsNight ? Daylight.Night : Daylight.Noon);
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.SkillBtn, () => 1);
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.LotteryBtn, () => 2);
        ShowHome(UIManager.Get<EventMainPanel>());
        stage.Play(seconds: 2);
    }

    private static void OverFair(Stage stage, Func<Widget> sheet)
    {
        EnterFair(stage, Daylight.Noon);
        stage.Screen.Node.Add([new Image(Skins.Shade) { Place = Place.Fill(-4) }, sheet()]);
        stage.Play(seconds: 2);
    }

    private static void OverHouse(Stage stage, Func<Widget> sheet)
    {
        Over(stage);
        stage.Screen.Node.Add(sheet());
        stage.Play(seconds: 2);
    }

    /// <summary>The fair at work, and somebody there who can pay for most of it.</summary>
    private static void EnterFair(Stage stage, float lateness)
    {
        HoldFair(stage, lateness, new(-3, 0, 0), size: 17);
        (ResourcesType, Currency)[] purse =
        [
            (ResourcesType.Money, new(24.6f, "B")), (ResourcesType.Diamond, new(1240)), (ResourcesType.ActivityDirectorExp, new(12_400)),
            (ResourcesType.SkillBook, new(14)),
        ];
        foreach (var (item, amount) in purse) G.dc.AddItem($"{item}", amount);
    }
}
