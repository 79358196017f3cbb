namespace Play;

public static partial class Gallery
{
    private static readonly (string Name, Icon Icon, int Done, int All, ResourcesType Reward, int Amount)[] Tasks =
    [
        ("Serve 60 plates of soup", Icons.Canteen, 60, 60, ResourcesType.Diamond, 10),
        ("Call 12 families", Icons.Bell, 9, 12, ResourcesType.Coin, 15),
        ("Raise the church by 5 levels", Icons.Churches, 3, 5, ResourcesType.Coin, 20),
        ("Harvest the fields 8 times", Icons.Farm, 2, 8, ResourcesType.Ticket, 1),
        ("Let 10 nuns sleep", Icons.Dormitory, 10, 10, ResourcesType.Coin, 10),
    ];

    /// <summary>The tasks of the day. A reward is its own button, and what is done counts for the track above.</summary>
    public static void Missions(Stage stage) => Over(stage,
        new Card(Say("Today's tasks"), Nothing)
        {
            Place = Place.Top(150, 700),
            SecondsLeft = () => 31_680,
            Children =
            [
                new RewardTrack(Icons.Medal, () => 65, [.. Enumerable.Range(1, 5).Select(i =>
                    new Milestone(20 * i, i == 5 ? new(ResourcesType.EpicChest, 1) : new(ResourcesType.Diamond, 5 * i), () => i < 3, Nothing))]),
                .. Tasks.Select((task, i) => new ListRow(task.Icon, Say(task.Name), new RewardTile(new ResData(task.Reward, task.Amount),
                    () => i == 4 ? RewardState.Taken : task.Done < task.All ? RewardState.Ahead : RewardState.Ready, Nothing) { OwnSize = new(82, 82) })
                {
                    Progress = (() => (float)task.Done / task.All, () => $"{task.Done} / {task.All}"),
                }),
            ],
        });

    /// <summary>A player who has done twenty tasks looks at what more of them bring.</summary>
    public static void Milestones(Stage stage)
    {
        FinishTasks(stage, 20);
        Open<TaskProgress>(stage);
    }

    /// <summary>Every task there is, as its card says it.</summary>
    public static void AllTasks(Stage stage)
    {
        var tasks = DataManager.ReadObject<MissionData>("GameData/mission_data").GetMissions(Worlds.First).DistinctBy(task => task.desc);
        stage.Screen.Node.Add(new Widget
        {
            Place = Place.Fill(4),
            Layout = Layout.Grid(columns: 3, gap: 6),
            Children = [.. tasks.Select(task => new TaskItem { Mission = task })],
        });
        stage.Play(seconds: 1);
    }

    /// <summary>The gift behind them is being opened.</summary>
    public static void MilestoneGift(Stage stage)
    {
        FinishTasks(stage, 14);
        Open<MilstoneRewardPanel>(stage, panel => panel.Milestone = MissionManager.Instance.CurMilestone, seconds: 2);
    }

    /// <summary>The mayor, after a hundred and twenty candles.</summary>
    public static void Mayor(Stage stage)
    {
        FinishTasks(stage, 3);
        stage.News.Tell(new CandlesLit(120));
        MunicipalManager.Instance.GetReward(1);
        MunicipalManager.Instance.GetReward(1);
        Open<MunicipalPanel>(stage, seconds: 3);
    }

    /// <summary>The tasks are about what can be bought, and here everything has been.</summary>
    private static void FinishTasks(Stage stage, int count)
    {
        BusyHouse(stage);
        var missions = MissionManager.Instance;
        while (missions.GetMilestoneProgress() < count)
        {
            foreach (var task in missions.Current.ToArray())
            {
                missions.UpdateMissionProgress(task.conditionType, task.Target, task.DataId);
                missions.GetNormalMissionReward(task.id);
            }
        }
        stage.Play(seconds: 3);
    }

    private static TaskItem Next(int done, Place place)
    {
        var task = new Mission
        {
            desc = "Mission_Tips",
            conditionType = MissionConditionType.CanteenTips,
            conditionValue = "40",
            Reward = new(ResourcesType.Coin, 15),
            icon = nameof(Icons.Churches),
        };
        task.Reach(new Currency(done));
        return new TaskItem { Mission = task, Place = place };
    }
}
