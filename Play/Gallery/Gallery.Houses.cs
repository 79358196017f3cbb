namespace Play;

// The buildings that are still to come, each on its site, at any level and full of people: Arsenal3, LiveHouse5, SnowPark2.
public static partial class Gallery
{
    private const float FirstPuffs = 3.2f;

    /// <summary>A building, who is in it, and where the camera sees all of it.</summary>
    private sealed record Plan(Func<int, Node> Hall, Action<Node, int> Fill, Vector3 Look, float Size);

    /// <summary>Whoever runs the building one day. Until then it keeps the weather out.</summary>
    private sealed class Walls(BuildingType type) : BuildSceneBase((int)type)
    {
        public override bool IsOpenAir => type == BuildingType.Park;
    }

    private static readonly Dictionary<BuildingType, Plan> Plans = new()
    {
        [BuildingType.Library] = new(Library.Hall, FillLibrary, new(-1.6f, 1, 2.2f), 8.8f),
    };

    /// <summary>All of them, when everything else has been bought too.</summary>
    [Wide]
    public static void Town(Stage stage) => Complete(stage, Themes.Bright, Daylight.Noon);

    /// <summary>The same from near enough to see what people do.</summary>
    [Wide]
    public static void EastQuarter(Stage stage)
    {
        Town(stage);
        (stage.Camera.Target, stage.Camera.Size) = (new(31, 0, -1), 17);
    }

    [Wide]
    public static void GuestQuarter(Stage stage)
    {
        Town(stage);
        (stage.Camera.Target, stage.Camera.Size) = (new(-9.5f, 0, 32), 25.5f);
    }

    [Wide]
    public static void GuestNight(Stage stage)
    {
        GuestQuarter(stage);
        Darken(stage);
    }

    private static void Complete(Stage stage, Theme theme, float lateness)
    {
        BuyEverything(stage, theme, lateness);
        foreach (var type in Plans.Keys) Build(stage, type, level: 5);
        stage.Play(seconds: 60);
        LookFromAfar(stage);
    }

    private static Action<Stage>? FindHouse(string name, Theme? theme = null) =>
        Enum.TryParse<BuildingType>(name.TrimEnd('1', '2', '3', '4', '5'), ignoreCase: true, out var type) && Plans.ContainsKey(type)
            ? stage => Show(stage, type, char.IsDigit(name[^1]) ? name[^1] - '0' : 3, theme)
            : null;

    private static Node Show(Stage stage, BuildingType type, int level, Theme? theme = null)
    {
        Enter(stage, theme);
        stage.Play(seconds: 2);
        var hall = Build(stage, type, level);
        foreach (var tower in stage.Drawables.Scenery.Where(thing => Vector3.Distance(thing.Position, new(-13.1f, 0, 17.7f)) < 0.5f).ToArray())
            tower.Active = false; // the one of the church would stand in front
        stage.Play(FirstPuffs);
        LookFromAfar(stage);
        Approach(stage, hall, Plans[type].Look, Plans[type].Size);
        return hall;
    }

    /// <summary>Puts a building where its site was, with everybody in it.</summary>
    private static Node Build(Stage stage, BuildingType type, int level)
    {
        var site = stage.Root.FindAll<FutureSite>().First(site => site.Building == type);
        site.Active = false;
        foreach (var (id, guest) in Notables.Guests.Index()) CharacterManager.Instance.AddNewVIPCustomer(guest, id + 1);
        var hall = Plans[type].Hall(level);
        hall.At = site.Position;
        stage.Root.Add(new Walls(type) { Children = [hall] });
        Plans[type].Fill(hall, level);
        return hall;
    }

    private static void Approach(Stage stage, Node hall, Vector3 look, float size) => (stage.Camera.Target, stage.Camera.Size) = (hall.Position + look, size);
}
