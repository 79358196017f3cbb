namespace Play;

public static partial class Gallery
{
    /// <summary>The third of seven gifts can be taken.</summary>
    public static void Week(Stage stage)
    {
        BusyHouse(stage);
        stage.Saves.Set("dailylogin_reward_gained_count", 2);
        for (int day = 1; day <= 2; day++) stage.Saves.Set($"dailylogin_reward_{day}", 1);
        UIManager.Open<DailyLogin>();
        stage.Play(seconds: 1);
    }
}
