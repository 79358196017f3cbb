namespace Play;

// The HUD of a house that has everything. Every question has its place: above, what do I have; below, what can I do now; on the desk, where do I always
// go; on the right, what ends soon. All else hangs on the key rack, and comes forward on the left only while something waits there.
public static partial class Gallery
{
    private static readonly (string Name, Icon Icon, int Waiting)[] Keys =
    [
        ("Daily gift", Icons.Calendar, 1), ("Pass", Icons.BattlePass, 3), ("Chests", Icons.RareChest, 2), ("Map", Icons.Map, 0),
        ("Puzzle", Icons.Puzzle, 0), ("Orders", Icons.Crate, 0), ("Town hall", Icons.Decree, 0), ("Wheel", Icons.NormalRoulette, 0),
        ("Piggy bank", Icons.Piggy, 0), ("Savings", Icons.Sprout, 0), ("Harvest", Icons.EventScene, 0), ("Friends", Icons.Friends, 0),
        ("Honours", Icons.Trophy, 0), ("Month card", Icons.Card, 0), ("Ranking", Icons.Leaderboard, 0), ("Settings", Icons.Gear, 0),
    ];

    public static void BusyHouse(Stage stage) => ShowHouse(stage, Ending(), Side(Place.TopLeft(24, 176), [.. Keys.Where(key => key.Waiting > 0)
        .Select(key => new SideButton(key.Icon, Say(key.Name), Nothing) { Children = [new Badge(() => key.Waiting)] })]));

    /// <summary>The keys have been taken out.</summary>
    public static void HouseKeys(Stage stage) => ShowHouse(stage, Rack(columns: 4, Place.Bottom(318)));

    /// <summary>A wide window has room for the rack.</summary>
    [Wide]
    public static void WideHouse(Stage stage) => ShowHouse(stage, Ending(), Rack(columns: 2, Place.TopLeft(16, 150)));

    private static void ShowHouse(Stage stage, params Widget[] sides)
    {
        BuyEverything(stage);
        while (StarLevelManager.Instance.curStarLevel < 24) GameManager.Instance.AddResource(ResourcesType.StarEXP, new Currency(25), "Gallery");
        StarLevelManager.Instance.Claim(1);
        UIManager.Instance.HideUI(UIName.StarRewardPlane);
        stage.Play(seconds: 70);
        GameManager.Instance.mainUI?.Active = false;
        stage.Screen.Node.Add(
        [
            new Desk(new BellButton(Say("Call"), Nothing), Thing(Icons.Shop, "Shop", 1), Thing(Icons.Director, "Directors", 2), Thing(Icons.Album, "Album"),
                Thing(Icons.Key, "Keys")) { Place = Place.Bottom(0) },
            Next(0.7f, Place.Bottom(204)),
            new StarBadge { Place = Place.TopLeft(14, 14) },
            new Widget
            {
                Place = Place.TopLeft(152, 26),
                Layout = Layout.Row(gap: 38),
                Children =
                [
                    new Counter(Icons.Money, () => "4.71M", Nothing),
                    new Counter(Icons.Diamond, () => "1240", Nothing) { OwnSize = new(156, 50) },
                    new Counter(Icons.Coin, () => "386", Nothing) { OwnSize = new(146, 50) },
                ],
            },
            new Text(() => "+18.06K/min", Styles.Income) { Place = Place.TopLeft(180, 78) },
            .. sides,
        ]);
        stage.Play(seconds: 0.4f);
    }

    private static Widget Ending() => Side(Place.TopRight(24, 176), Offer(Icons.Double, 1725), Offer(Icons.PuzzleBag3, 9240, Ribbon.Less(50)));

    private static KeyRack Rack(int columns, Place place) =>
        new(columns, [.. Keys.Select(key => new HungKey(key.Icon, Say(key.Name), () => key.Waiting, Nothing))]) { Place = place };

    private static Widget Side(Place place, params Widget[] buttons) => new() { Place = place, Layout = Layout.Column(gap: 48), Children = [.. buttons] };
    private static DeskThing Thing(Icon icon, string name, int waiting = 0) => new(icon, Say(name), Nothing) { Waiting = () => waiting };

    private static SideButton Offer(Icon icon, float seconds, params Node[] marks) => new(icon, Say(""), Nothing)
    {
        Children = [new TimeTag(() => seconds) { Place = Place.Bottom(-22, 112, 30) }, .. marks],
    };
}
