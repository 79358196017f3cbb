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
    public static void RaceStart(Stage stage) => Over(stage, new RaceStartPage(
        FairRace() with { Entrants = [.. FairRace().Entrants.Select(entrant => entrant with { Place = () => 0, Points = () => 0 })] },
            Say("Every draw is a step ahead. Who draws the most within two hours wins."), Say("I am in!"), Nothing, Nothing));

    /// <summary>An hour later.</summary>
    public static void RaceRunning(Stage stage) => Over(stage, new RacePage(FairRace(), Say("A draw, a point"), Say("Draw"), Nothing, Nothing));

    /// <summary>The player has come second.</summary>
    public static void RaceEnd(Stage stage) => Over(stage, new RaceEndPage(FairRace(), Say("Second place!"), Say("Take it all"), Nothing));

    private static Race FairRace()
    {
        var prizes = FairBook.Read<IncentiveRaffleData>("IncentiveRaffleData").multipleData[0];
        return new(Say("The great fair race"),
        [
            Entrant("You", 29, 2), Entrant("Kasimir", 37, 1), Entrant("Frau Holle", 2, 6), Entrant("Onkel Tom", 22, 3), Entrant("Mia_2015", 8, 4),
            Entrant("Vorne_00123", 5, 5),
        ])
        {
            SecondsLeft = () => 2725,
            Rewards = [.. ((ResourcesData[][])[prizes.ResData_1st, prizes.ResData_2st, prizes.ResData_3st, prizes.ResData_4_6st])
                .Select(place => place.Select(reward => new ResData(reward)).ToArray())],
        };
    }

    private static Entrant Entrant(string name, int points, int place) => new(Say(name), () => points, () => place);
}
