namespace Play;

// The fair of the event world, at any time of the day and from anywhere: FairAfar, FairEveningBarns, FairNightWheel, and on its first day: FairBegins.
// Its houses alone, at a level: Orchard3.
public static partial class Gallery
{
    private static readonly int[] OpenPlaces = [2, 3, 5, 7, 8];

    private static readonly Dictionary<string, (Vector3 Place, float Size)> FairViews = new(StringComparer.OrdinalIgnoreCase)
    {
        [""] = (new(0, 0, 3), 17), ["Afar"] = (new(0, 0, 8), 31), ["Near"] = (new(-6, 0, 7), 11), ["Barns"] = (new(-5, 0, -9), 9),
        ["Houses"] = (new(9, 0, 7), 13), ["Wheel"] = (new(-7, 1.5f, 17), 9.5f), ["Cottages"] = (new(-9, 0, 31), 10),
    };

    /// <summary>What one finds on the first day: one house, one cottage, and a large present.</summary>
    [Wide]
    public static void FairBegins(Stage stage)
    {
        OpenFair(stage, hour: 9);
        LookAtFair(stage, new(0, 0, 8), size: 27);
        GameManager.Instance.mainUI!.Active = false;
    }

    /// <summary>Everything has been bought, 42 nuns are at work, and ten carts drive.</summary>
    [Wide]
    public static void FairFull(Stage stage)
    {
        FairBook.SaveAll();
        OpenFair(stage, hour: 9);
        LookAtFair(stage, new(0, 0, 8), size: 27);
    }

    /// <summary>The last house is being built, another one grows, and over the others stands what can be done there.</summary>
    public static void FairWorks(Stage stage)
    {
        FairBook.Save();
        OpenFair(stage, hour: 12);
        G.dc.AddItem(G.MONEY, new(900, "B"));
        foreach (var house in (Workshop[])[Workshops.LanternMaker, Workshops.WreathBindery]) EventUpgradeMgr.Instance.BuildingDic[house.Id].BuyLevel();
        LookAtFair(stage, new(2, 0, 9), size: 24);
        stage.Play(seconds: 30);
    }

    /// <summary>What is sold, as it stands in the barns and as it is drawn in panels, and the carts that take it away.</summary>
    [Wide]
    public static void FairGoods(Stage stage)
    {
        StartHarvest(stage, Daylight.Noon);
        stage.Root.Add([Garden.Lawn(), .. Goods.All.Select((goods, i) =>
            new HarvestCart { At = Across(2.85f * i - 8.3f, i % 2 * 2.9f - 2.6f), Yaw = 62, Load = goods }.Node)]);
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.Top(24, 1180, 150),
            Layout = Layout.Row(gap: 20),
            Children = [.. Goods.All.Select(goods =>
                new Image(Skins.Tile) { OwnSize = new(146, 146), Children = [new Image(goods.Icon) { Place = Place.Fill(14) }] })],
        });
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 1.6f, 0), 5.7f);
        stage.Play(seconds: 3);
    }

    private static Action<Stage>? FindFair(string name)
    {
        const string Fair = "Fair";
        string plain = name.TrimEnd('1', '2', '3', '4', '5');
        if (Array.Find(HarvestFair.Houses, house => plain.Equals(house.House.Name, StringComparison.OrdinalIgnoreCase)).House is { } house)
            return stage => WorkAtFair(stage, house, char.IsDigit(name[^1]) ? name[^1] - '0' : 3);
        if (!name.StartsWith(Fair, StringComparison.OrdinalIgnoreCase)) return null;
        var (hour, lateness) = Array.Find(Hours, hour => name[Fair.Length..].StartsWith(hour.Name, StringComparison.OrdinalIgnoreCase));
        return FairViews.TryGetValue(name[(Fair.Length + hour.Length)..], out var view) ? stage =>
        {
            HoldFair(stage, lateness, view.Place, view.Size);
            GameManager.Instance.mainUI!.Active = false;
        } : null;
    }

    private static void WorkAtFair(Stage stage, Workshop house, int level)
    {
        int open = OpenPlaces[level - 1];
        StartHarvest(stage, Daylight.Noon);
        var pile = house.Pile();
        pile.Fill = 0.2f * level;
        stage.Root.Add([Garden.Lawn(), house.Hall(level), house.Pace(level), pile]);
        stage.Root.Add([.. house.Places.Select((place, i) => i < open ? place.Bench(level) : place.Box())]);
        foreach (var place in house.Places[..open]) WorkThere(place, default);
        Supply(house, default, 0.2f * level);
        stage.Play(seconds: 3);
        (stage.Camera.Target, stage.Camera.Size) = (new(-0.6f, 2.4f, 0.4f), 7.8f);
    }

    private static void HoldFair(Stage stage, float lateness, Vector3 place, float size)
    {
        FairBook.Save();
        OpenFair(stage, lateness switch { Daylight.Noon => 12, < Daylight.Evening => 17.4f, Daylight.Evening => 18.3f, _ => 1 });
        LookAtFair(stage, place, size);
    }

    /// <summary>The fair as it goes on with what has been bought there.</summary>
    private static void OpenFair(Stage stage, float hour)
    {
        NoviceGuidance.Skip(Worlds.Harvest);
        stage.Saves.Set($"SceneNowDayTime_{Worlds.Harvest}", hour);
        stage.Load(() => Scenes.Open(Worlds.Harvest));
        stage.Play(seconds: 20);
    }

    private static void LookAtFair(Stage stage, Vector3 place, float size)
    {
        CameraManager.Instance.isLimit = false;
        CameraManager.Instance.SetCameraPos(place);
        CameraManager.Instance.SetCameraSizeOnValue(size);
        stage.Play(seconds: 1);
    }

    private static void StartHarvest(Stage stage, float lateness)
    {
        stage.Root.Add(new GameManager { WorldId = Worlds.Harvest });
        Themes.Harvest.Apply(stage, lateness);
    }

    private static void Supply(Workshop house, Vector3 at, float fill)
    {
        var needs = FairBook.Needs(Array.IndexOf(Goods.All, house.Makes));
        for (int i = 0; i < needs.Length; i++)
        {
            var pile = house.Supply(Goods.All[needs[i].House], i);
            pile.Fill = fill;
            Stage.Current.Root.Add(new Node { At = at, Children = [pile] });
        }
    }

    private static void WorkThere(WorkPlace place, Vector3 house)
    {
        var nun = FairNun(house + place.At, place.Yaw, place.Motion);
        if (place.Holds != PropName.None) nun.Bone(Bodies.RightArm).Add(new Model(Props.Find(place.Holds).Shape) { At = Bodies.Hand });
    }

    private static Figure FairNun(Vector3 at, float yaw, string motion)
    {
        var nun = new Figure(Motions.Idle) { Limbs = AtWork, At = at, Yaw = yaw };
        Stage.Current.Root.Add(nun);
        nun.Show(Motions.Find(motion), MathF.Abs(at.X * 0.37f + at.Z * 0.61f) % 1);
        return nun;
    }

    private static Limb[] AtWork => field ??= Bodies.Dress(Heads.Veiled(Palette.Navy, Palette.Cloth),
        Clothes.HarvestHabit(Palette.Navy, Palette.Gold, Palette.Red));
}
