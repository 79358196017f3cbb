namespace Play;

public static partial class Gallery
{
    /// <summary>The third of seven gifts can be taken.</summary>
    public static void Week(Stage stage)
    {
        BusyHouse(stage);
        stage.Saves.Set("dailylogin_reward_gained_count", 2);
        for (int day = 1; day <= 2; day++) stage.Saves.Set($"dailylogin_reward_{day}", 1);
        Open<DailyLogin>(stage);
    }

    /// <summary>The fifth of thirty days, for those who have them.</summary>
    public static void ThirtyDays(Stage stage)
    {
        BusyHouse(stage);
        stage.Saves.Set(G.ACTUAL_LOGIN_DAY, 5);
        for (int day = 1; day <= 3; day++) stage.Saves.Set($"day_reward_get_{day}_Normal", 1);
        Open<DailyLoginPanel>(stage);
    }
}
