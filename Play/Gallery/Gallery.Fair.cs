namespace Play;

// The fair of the event world, at any time of the day and from anywhere: FairAfar, FairEveningBarns, FairNightWheel, and on its first day: FairBegins.
// Its houses alone, at a level: Orchard3.
public static partial class Gallery
{
    /// <summary>What is made of what.</summary>
    private static readonly Dictionary<Goods, Goods[]> Recipes = new()
    {
        [Goods.Cider] = [Goods.Apples], [Goods.Cakes] = [Goods.Honey], [Goods.Lanterns] = [Goods.Candles], [Goods.Wreaths] = [Goods.Cakes, Goods.Lanterns],
    };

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
        StartHarvest(stage, Daylight.Noon);
        Staff(stage.Root.Add(new HarvestFair(level: 1, houses: 1, cottages: 1, places: 2)), house: 0, nuns: 2, stock: 0.2f);
        stage.Root.Add(new HarvestCart { At = HarvestFair.Barns[0].At + Storehouse.LoadingPlace, Yaw = 90, Load = Goods.Apples });
        Live(cottage: 0, isNight: false);
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 0, 8), 27);
        stage.Play(seconds: 5);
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
        if (Workshops.All.FirstOrDefault(house => name.TrimEnd('1', '2', '3', '4', '5').Equals(house.Name, StringComparison.OrdinalIgnoreCase)) is { } house)
            return stage => WorkAtFair(stage, house, char.IsDigit(name[^1]) ? name[^1] - '0' : 3);
        if (!name.StartsWith(Fair, StringComparison.OrdinalIgnoreCase)) return null;
        var (hour, lateness) = Array.Find(Hours, hour => name[Fair.Length..].StartsWith(hour.Name, StringComparison.OrdinalIgnoreCase));
        return FairViews.TryGetValue(name[(Fair.Length + hour.Length)..], out var view) ? stage => HoldFair(stage, lateness, view.Place, view.Size) : null;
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

    private static void HoldFair(Stage stage, float lateness, Vector3 place, float size, int houses = 7)
    {
        StartHarvest(stage, lateness);
        bool isNight = lateness > Daylight.Evening;
        var fair = stage.Root.Add(new HarvestFair(houses: houses));
        fair.Wheel.IsUnlocked = true;
        foreach (var seat in fair.Wheel.Seats.Where((_, i) => i % 3 != 1))
            seat.Add(new Figure(Motions.Find("Talk3")) { Limbs = Asleep, At = new(0, -1.3f, 0), Node = { Scale = 0.66f } });
        for (int i = 0; i < houses; i++) Staff(fair, i, nuns: isNight ? 0 : 8, stock: 0.4f + i * 3 % 7 * 0.1f);
        for (int i = 0; i < HarvestFair.Cottages.Length; i++) Live(i, isNight);
        if (!isNight) DriveAndCarry(stage);
        (stage.Camera.Target, stage.Camera.Size) = (place, size);
        stage.Play(seconds: 5);
    }

    /// <summary>A house with so many at work, and its barn, which is open.</summary>
    private static void Staff(HarvestFair fair, int house, int nuns, float stock)
    {
        var (workshop, at) = HarvestFair.Houses[house];
        foreach (var place in workshop.Places[..nuns]) WorkThere(place, at);
        Supply(workshop, at, 1.4f - stock);
        fair.Piles[house].Fill = stock;
        fair.Storehouses[house].Pile.Fill = stock;
        fair.Storehouses[house].IsOpen = true;
    }

    private static void StartHarvest(Stage stage, float lateness)
    {
        stage.Root.Add(new GameManager { WorldId = 1001 });
        Themes.Harvest.Apply(stage, lateness);
    }

    private static void DriveAndCarry(Stage stage)
    {
        for (int i = 0; i < HarvestFair.Barns.Length; i++)
        {
            var (goods, at) = HarvestFair.Barns[i];
            if (i % 3 != 2) stage.Root.Add(new HarvestCart { At = at + Storehouse.LoadingPlace, Yaw = 90, Load = i % 2 == 0 ? goods : null });
            if (i % 2 == 1) stage.Root.Add(new HarvestCart { At = new(at.X, 0, -24 - 6 * (i % 4)), Yaw = 180, Load = goods });
            Carry(new(HarvestFair.Houses[i].At.X + 2.2f * (i % 3) - 3, 0, i < 4 ? -3.6f - 0.3f * (i % 2) : 10.4f), i % 2 == 0 ? 90 : 250,
                HarvestFair.Houses[i].House.Makes);
        }
        stage.Root.Add([new HarvestCart { At = HarvestFair.WayIn[1] + new Vector3(3, 0, 0), Yaw = 90 },
            new HarvestCart { At = HarvestFair.Waiting, Yaw = 90 }]);
        for (int i = 0; i < HarvestFair.BenchPlaces.Length; i += i % 3 + 1) FairNun(HarvestFair.BenchPlaces[i].At, HarvestFair.BenchPlaces[i].Yaw, "Sit");
        FairNun(new(-3.4f, 0, 15.3f), 10, "Talk3");
        FairNun(new(-10.6f, 0, 17), 130, "EmotionHappy");

        static void Carry(Vector3 at, float yaw, Goods goods) =>
            FairNun(at, yaw, "TakeWalk").Bone(Bodies.Trunk).Add(new Model(goods.Piece) { At = new(0, 0.42f, 0.48f), Node = { Scale = 0.8f } });
    }

    /// <summary>By day they are in the garden, by night in their beds.</summary>
    private static void Live(int cottage, bool isNight)
    {
        var home = HarvestFair.Cottages[cottage];
        if (isNight)
            for (int i = 0; i < Cottage.SleepingPlaces.Length; i++)
            {
                FairNun(home + Cottage.SleepingPlaces[i].Lying, 180, "Sleep", Asleep);
                Stage.Current.Root.Add(new Node { At = home, Children = [Cottage.Cover(cottage, i)] });
            }
        else
            for (int i = cottage % 2; i < CottageGarden.Places.Length; i += 2)
            {
                var (at, yaw) = CottageGarden.Places[i];
                FairNun(home + at, yaw, ((i + cottage) % 4) switch { 0 => "Talk1", 1 => "Talk3", 2 => "Idle", _ => "EmotionHappy" });
            }
    }

    private static void Supply(Workshop house, Vector3 at, float fill)
    {
        if (!Recipes.TryGetValue(house.Makes, out var needs)) return;
        for (int i = 0; i < needs.Length; i++)
        {
            var pile = house.Supply(needs[i], i);
            pile.Fill = fill;
            Stage.Current.Root.Add(new Node { At = at, Children = [pile] });
        }
    }

    private static void WorkThere(WorkPlace place, Vector3 house)
    {
        var nun = FairNun(house + place.At, place.Yaw, place.Motion);
        if (place.Holds != PropName.None) nun.Bone(Bodies.RightArm).Add(new Model(Props.Find(place.Holds).Shape) { At = Bodies.Hand });
    }

    private static Figure FairNun(Vector3 at, float yaw, string motion, Limb[]? habit = null)
    {
        var nun = new Figure(Motions.Idle) { Limbs = habit ?? AtWork, At = at, Yaw = yaw };
        Stage.Current.Root.Add(nun);
        nun.Show(Motions.Find(motion), MathF.Abs(at.X * 0.37f + at.Z * 0.61f) % 1);
        return nun;
    }

    private static Limb[] AtWork => field ??= Bodies.Dress(Heads.Veiled(Palette.Navy, Palette.Cloth),
        Clothes.HarvestHabit(Palette.Navy, Palette.Gold, Palette.Red));
    private static Limb[] Asleep => field ??= Bodies.Dress(Heads.Veiled(Palette.Navy, Palette.Cloth), Clothes.Habit(Palette.Navy, Palette.Gold));
}
