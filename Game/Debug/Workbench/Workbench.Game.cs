namespace Game;

public static partial class Workbench
{
    private static Drawer Lessons => new("Lessons and tasks",
        new("End this lesson", static () => NoviceGuidance.Instance.GMSkipGuide()),
        new("End all lessons", static () => NoviceGuidance.Instance.GMSkipAllGuide()),
        new("Finish these tasks", static () => MissionManager.Instance.FinishCurMission()),
        new("Finish all tasks", static () => MissionManager.Instance.FinishAllMission()));

    private static Drawer Days => new("Days and hours",
        new("Next day", NextDay),
        new("Morning", static () => GameTimeCtrl.Instance.GMTimeChange(7)),
        new("Noon", static () => GameTimeCtrl.Instance.GMTimeChange(12)),
        new("Dusk", static () => GameTimeCtrl.Instance.GMTimeChange(17.7f)),
        new("Evening", static () => GameTimeCtrl.Instance.GMTimeChange(19)),
        new("Night", static () => GameTimeCtrl.Instance.GMTimeChange(23)),
        new("Hold the hour", "Let time pass", static () => GameTimeCtrl.Instance.StandsStill, static isStill => GameTimeCtrl.Instance.StandsStill = isStill));

    private static Drawer Worlds => new("Go to a world",
        GoTo("Snow", Game.Worlds.Snow), GoTo("Bright", Game.Worlds.Bright), GoTo("Ember", Game.Worlds.Ember), GoTo("To the fair", Game.Worlds.Harvest));

    private static Drawer People => new("People",
        new("A family", static () => Reception?.CreateOneFamily()) { IsPossible = IsReceptionThere },
        new("A noble carriage", static () => Nobles?.CreatVIPCarriage()) { IsPossible = AreNoblesComing },
        new("A nun", static () => CharacterManager.Instance.CreateWorkingNun(CharacterType.Nun)) { IsPossible = IsReceptionThere },
        new("A nun for nobles", static () => Nobles?.HireNun()) { IsPossible = AreNoblesComing });

    private static Drawer Levels => new("Buildings",
    [
        new(static () => Economy.GetMinLevel() is var level and < 99999 ? $"All {level}" : "All: Max", static () => Economy.GM_UpgradeAllBuildingLevel()),
        .. Economy.Raisable.Select(static site => new Command(site.Label, () =>
        {
            Economy.GM_UpgradeBuilding(site.Building);
            GameManager.Instance.ChangeUpdateCamera(site.Building);
        })),
        new("Raise by a tap", "Open by a tap", static () => GM.oneKeyUpgrade, RaiseByTap),
    ]);

    private static Drawer Album => new("Cards and directors",
        new("All cards", static () =>
        {
            foreach (var card in PuzzleMgr.Instance.Current.Cards) card.Find();
            PuzzleMgr.Instance.InitPanel();
        }),
        new("All directors", static () => DirectorManager.Instance.UnlockAllDirector()) { IsPossible = static () => IsAtHome });

    private static Command GoTo(string name, int world) =>
        new(name, () => GameManager.Instance.SwitchScene(world)) { IsPossible = () => Scenes.Exists(world) };

    // To raise buildings by taps one needs plenty of everything, and a free view of them.
    private static void RaiseByTap(bool isOn)
    {
        GM.oneKeyUpgrade = isOn;
        GameManager.Instance.mainUI?.AllPanelShow(!isOn);
        if (!IsAtHome) return; // there money counts for the milestones, and nothing needs it
        foreach (var (type, amount) in ((ResourcesType, string)[])[(ResourcesType.Money, "110/B"), (ResourcesType.Coin, "10/M"),
            (ResourcesType.Diamond, "10010/K")])
            Wallet.Add(type, new Currency(amount, "/"), "GM");
    }

    private static void NextDay()
    {
        BrixTime.GMNextDay();
        if (AdsManager.Instance.isUnlockInterstitial) AdsManager.Instance.SetInterstitialTimes();
    }

    private static Reception? Reception => BuildManager.Instance.GetBuild(BuildUnitId.Reception) as Reception;
    private static VIPDormitory? Nobles => BuildManager.Instance.GetBuild(BuildUnitId.VIPDormitory) as VIPDormitory;
    private static bool IsReceptionThere() => Reception is not null;
    private static bool AreNoblesComing() => Nobles is not null && GameManager.Economy.GetLevel(BuildUnitId.VIPDormitory) > 0;
}
