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

    /// <summary>For how many seconds the last race could go on before its event was over.</summary>
    private static readonly Saved<int> length = new("IRA_Length", int.MaxValue);

    private static readonly SavedTime start = new("IncentiveRaffleActivity");

    private static string PointsKey => $"IRAUserPoint_{opened.Value}";

    /// <summary>Seconds since the last race began, on the clock of the server, on which it began.</summary>
    private static int Elapsed => start.Utc is { } utc ? (int)Math.Clamp((ServerTime.Instance.NowUtc - utc).TotalSeconds, 0, int.MaxValue) : int.MaxValue;

    /// <summary>The event of a world is over: what the player's place in its last race brings, if he has not taken it.</summary>
    public static ResData[] Owed(int world)
    {
        if (opened.Value == 0 || isClaimed.Value) return [];
        var chance = new Random(opened.Value); // the same whenever somebody asks
        var race = MakeRace(ReadTable(world));
        race.Begin(chance);
        race.Read(others.Value);
        race.Finish(length.Value, chance);
        return race.Prize;
    }

    /// <summary>What is <see cref="Owed"/> counts as taken from now on.</summary>
    public static ResData[] TakeAll(int world)
    {
        var prize = Owed(world);
        isClaimed.Value = true;
        return prize;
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
