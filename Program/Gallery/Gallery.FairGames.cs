namespace Play;

// What the harvest fair gives besides.
public static partial class Gallery
{
    /// <summary>The goat is on its way to the fifth cloud.</summary>
    public static void BalloonTrack(Stage stage) => ShowBalloon(stage, 385);

    /// <summary>The balloon has not set off yet.</summary>
    public static void BalloonOnGround(Stage stage) => ShowBalloon(stage, 0);

    /// <summary>There is nothing above it but the moon.</summary>
    public static void BalloonAtMoon(Stage stage) => ShowBalloon(stage, 1500);

    /// <summary>The balloon has just reached a cloud.</summary>
    public static void BalloonArrives(Stage stage)
    {
        ShowBalloon(stage, 250);
        EventProgressReward.Instance.AddProgress(70);
        stage.Play(seconds: 0.45f);
    }

    /// <summary>Draws are cheaper for half an hour.</summary>
    public static void CheaperDraws(Stage stage)
    {
        ShowBalloon(stage, 0);
        EventProgressReward.Instance.AddDiscount(30);
        stage.Play(seconds: 1);
    }

    /// <summary>Tasks bring more on the first day.</summary>
    public static void BetterTasks(Stage stage) => ShowTasks<ActMissionRewardPanel>(stage);

    /// <summary>What there is to do. One task is done.</summary>
    public static void EventTasks(Stage stage) => ShowTasks<ActMissionPanel>(stage);

    private static void ShowTasks<T>(Stage stage) where T : PanelBase
    {
        EnterFair(stage, Daylight.Noon);
        new SavedTime(ActivitySave.ActMissionReward_EndTime).Utc = stage.Clock.Utc.AddHours(20);
        MissionManager.Instance.Current[1].Reach(MissionManager.Instance.Current[1].Target);
        Open<T>(stage, seconds: 2);
    }

    private static void ShowBalloon(Stage stage, int points)
    {
        EnterFair(stage, Daylight.Noon);
        stage.Saves.Set("EPR_ProgressValue", points);
        stage.Saves.Set("EPR_RewardClaim_0", 1);
        stage.Saves.Set("EPR_RewardClaim_1", 1);
        Open<EventProgressRewardPanel>(stage, seconds: 3);
    }
}
