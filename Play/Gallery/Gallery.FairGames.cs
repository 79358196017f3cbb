namespace Play;

// What the harvest fair gives besides.
public static partial class Gallery
{
    /// <summary>The goat is on its way to the fifth cloud.</summary>
    public static void BalloonTrack(Stage stage) => ShowBalloon(stage, 385);

    /// <summary>It has not set off yet.</summary>
    public static void BalloonOnGround(Stage stage) => ShowBalloon(stage, 0);

    /// <summary>There is nothing above it but the moon.</summary>
    public static void BalloonAtMoon(Stage stage) => ShowBalloon(stage, 1500);

    /// <summary>Draws are cheaper for half an hour.</summary>
    public static void CheaperDraws(Stage stage) => Over(stage, new EventNotice(Say("Berta is broody"), new Showcase(new LotteryHen(), 0.74f, 0.92f), Nothing)
    {
        About = Icons.ThemedGachaCoin,
        Gain = () => "-40 %",
        Words = Say("Golden eggs cost less for as long as she is in the mood."),
        Lasts = () => 1740,
        Agree = new GreenButton(Say("To the eggs!"), Nothing),
    });

    /// <summary>Tasks bring more on the first day.</summary>
    public static void BetterTasks(Stage stage) =>
        Over(stage, new EventNotice(Say("All hands needed"), Showcase.Whole(CharacterType.Farmer, motion: "Talk3"), Nothing)
    {
        About = Icons.Gift,
        Gain = () => "+50 %",
        Words = Say("On the first day every task of the fair brings half as much again."),
        Lasts = () => 74_000,
        Agree = new GreenButton(Say("Show me the tasks"), Nothing),
    });

    /// <summary>It has just reached a cloud.</summary>
    public static void BalloonArrives(Stage stage)
    {
        int points = 250;
        ShowBalloon(stage, () => points);
        points = 320;
        stage.Play(seconds: 0.45f);
    }

    private static void ShowBalloon(Stage stage, int points) => ShowBalloon(stage, () => points);

    private static void ShowBalloon(Stage stage, Func<int> points)
    {
        var road = FairBook.Read<EventProgressRewardData>("EventProgressData");
        Over(stage, new ProgressPage(new ProgressRoad(Say("The goat goes up"))
        {
            Points = points,
            Stops = [.. road.rewardDatas.Select(row =>
                new ProgressStop(row.value, [.. row.resData.Select(reward => new ResData(reward))], () => row.value < Math.Min(points(), 300), Nothing))],
            Sources =
            [
                (Icons.Trophy, Say($"A task: {road.completedMissionAddValue} points")),
                (Icons.Diamond, Say($"A diamond spent: {road.costDiamondAddValue} point")),
            ],
        }, Nothing));
    }
}
