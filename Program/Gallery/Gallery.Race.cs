namespace Play;

// The race of the harvest fair.
public static partial class Gallery
{
    /// <summary>All who take part, on what they could find.</summary>
    [Wide]
    public static void Racers(Stage stage)
    {
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 0.5f, 0), 2.7f);
        stage.Root.Add(Garden.Lawn());
        foreach (var (i, mount) in Mounts.All.Index())
            stage.Root.Add(new Racer(mount, i) { At = Across(i % 3 * 1.9f - 1.9f, 0.75f - 1.75f * (i / 3)), Yaw = 118, Speed = 0.5f });
        stage.Play(seconds: 1);
    }

    /// <summary>Behind the line.</summary>
    public static void RaceStart(Stage stage) => ShowRace(stage, RacePart.Start);

    /// <summary>An hour later.</summary>
    public static void RaceRunning(Stage stage) => ShowRace(stage, RacePart.Track);

    /// <summary>The player has come second.</summary>
    public static void RaceEnd(Stage stage) => ShowRace(stage, RacePart.End);

    private static void ShowRace(Stage stage, RacePart page)
    {
        EnterFair(stage, Daylight.Noon);
        var races = IncentiveRaffleActivity.Instance;
        stage.Saves.Set("IncentiveRaffleActivityCount", 0);
        races.MainUITagUnlockOpenActivity();
        if (page != RacePart.Start)
        {
            races.AddUserPoints(29);
            races.Race!.Read("Kasimir,1,37,0,Frau Holle,2,2,0,Onkel Tom,3,22,0,Mia_2015,4,8,0,Walburga,5,5,0,");
        }
        stage.Play(seconds: 1);
        UIWindown.Instance.HideAllUI(); // the news that it has begun
        Open<IncentiveRaffleActivityPanel>(stage, panel => panel.Page = page, seconds: 3);
    }
}
