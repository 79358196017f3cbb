namespace Play;

public static partial class Gallery
{
    /// <summary>The world in which every player begins, a minute after it has opened.</summary>
    public static void World(Stage stage)
    {
        OpenWorld(stage);
        stage.Play(seconds: 60);
    }

    private static void OpenWorld(Stage stage)
    {
        NoviceGuidance.Skip(Worlds.First);
        stage.Load(() => Scenes.Open(Worlds.First));
    }

    /// <summary>The site of the farm, which needs more stars than a new player has.</summary>
    public static void Site(Stage stage)
    {
        stage.Camera.Size = 5;
        stage.Camera.Target = Vector3.UnitY;
        UpgradeManager.Instance.Init();
        stage.Root.Add([Garden.Lawn(), new BuildUnlockTips(BuildUnitId.Farm)]);
        stage.Play(seconds: 1);
    }

    /// <summary>All of it, as a new player finds it.</summary>
    [Wide]
    public static void Overview(Stage stage)
    {
        OpenWorld(stage);
        stage.Play(seconds: 90);
        LookFromAfar(stage);
    }

    /// <summary>All of it, when everything has been bought.</summary>
    [Wide]
    public static void Grown(Stage stage)
    {
        BuyEverything(stage);
        stage.Play(seconds: 120);
        LookFromAfar(stage);
    }

    /// <summary>Any home world with everything in it.</summary>
    public static void Grow(Stage stage, int world)
    {
        SkipBeginnings(world);
        stage.Load(() => Scenes.Open(world));
        BuyAll(stage);
    }

    private static void BuyEverything(Stage stage, Theme? theme = null, float lateness = Daylight.Noon)
    {
        SkipBeginnings(Worlds.First);
        Enter(stage, theme, lateness);
        BuyAll(stage);
        GameTimeCtrl.Instance.StandsStill = true;
        Theme.Now.Daylight.Shine(stage.Drawables.Light, lateness);
    }

    /// <summary>Somebody comes who has played for long: soldiers, too, call only on those who are known.</summary>
    private static void SkipBeginnings(int world)
    {
        NoviceGuidance.Skip(world);
        RatingPrompt.Skip(world);
        foreach (int place in (int[])[Worlds.Snow, Worlds.Bright, Worlds.Ember]) Keys.KnowsWorld(place).Value = true;
        Keys.Star.Value = G.dc.gd.starLevels[^1].Level;
    }

    private static void BuyAll(Stage stage)
    {
        stage.Play(seconds: 5);
        var upgrades = UpgradeManager.Instance;
        while (upgrades.BuildingDic.Values.Any(building => !building.IsFullyGrown)) upgrades.GM_UpgradeAllBuildingLevel();
        foreach (var unit in upgrades.UnitDic.Values) unit.UpgradeToLevel(unit.upgradeChargeData.GetMaxLevel());
    }

    /// <summary>Opens the house in the look of a world, or else of the first one.</summary>
    private static void Enter(Stage stage, Theme? theme = null, float lateness = Daylight.Noon) => stage.Load(() =>
    {
        theme ??= Themes.Bright;
        stage.Root.Add(new GameManager { StartsWorld = true, Theme = theme });
        theme.Apply(stage, lateness);
        return new HomeWorld();
    });

    private static void LookFromAfar(Stage stage)
    {
        UIWindown.Instance.Active = Fanfare.Instance.Active = CameraManager.Instance.Active = false;
        GameManager.Instance.mainUI?.Active = false;
        (stage.Camera.Target, stage.Camera.Size) = (new(-2, 0, 1), 44);
    }
}
