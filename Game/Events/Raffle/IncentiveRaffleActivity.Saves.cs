namespace Game;

// What is known of the races when the game is opened again.
public sealed partial class IncentiveRaffleActivity
{
    /// <summary>What the log calls the rewards.</summary>
    public const string Channel = "IncentiveRaffleActivityRanking";

    private static readonly Saved<int> world = new("IncentiveRaffleActivityWorld", 0), opened = new("IncentiveRaffleActivityCount", 0);
    private static readonly Saved<bool> isClaimed = new("IRAclaimReward", false);
    private static readonly Saved<string> others = new("IncentiveRaffleActivityRobotNameAndId", ""), order = new("IRA_RobotIndex", "");

    /// <summary>How many races the log knows of, and one.</summary>
    private static readonly Saved<int> reported = new("IncentiveRaffleCount", 1);

    private static readonly SavedTime start = new("IncentiveRaffleActivity");

    private static string PointsKey => $"IRAUserPoint_{opened.Value}";

    /// <summary>Seconds since the last race began, on the clock of the server, on which it began.</summary>
    private static int Elapsed => start.Utc is { } utc ? (int)Math.Clamp((ServerTime.Instance.NowUtc - utc).TotalSeconds, 0, int.MaxValue) : int.MaxValue;

    /// <summary>
    /// The event of a world is over: what the player's place in its last race brings, if he has not taken it. It counts as taken from now on.
    /// </summary>
    public static ResData[] TakeAll(int world)
    {
        if (opened.Value == 0 || isClaimed.Value) return [];
        isClaimed.Value = true;
        var race = MakeRace(ReadTable(world));
        race.Begin(Stage.Current.Random);
        race.Read(others.Value);
        race.Finish(Stage.Current.Random);
        return race.Prize;
    }

    private static IncentiveRaffleData ReadTable(int world) => DataManager.ReadObject<IncentiveRaffleData>($"ActivityData/{world}/IncentiveRaffleData");

    private static Race MakeRace(IncentiveRaffleData table)
    {
        var run = table.multipleData[Math.Clamp(opened.Value, 1, table.multipleData.Length) - 1];
        var profile = UserInfoManager.Instance;
        return new(run, table.activityTime, order.Value, new(profile.UserName, profile.UserIconId), RobotManager.GetIncentiveRaffleActivityRobot())
        {
            Player = { Points = PlayerPrefsDictionary.GetInt(PointsKey, 0) },
        };
    }
}
