using Engine;
using Game;

namespace Tests;

public sealed class FairTaskTests
{
    private readonly Saves saves = new();
    private DateTime now = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private static IReadOnlyList<Mission> Tasks => MissionManager.Instance.Current;

    [Fact]
    public void Tasks_bring_half_as_much_again_for_a_day_once_the_lesson_is_over()
    {
        var reward = new ResData(ResourcesType.SkillBook, 200);
        var stage = Open();
        NoviceGuidance.Instance.isFinishGuide = false;
        ActMissionRewardManager.Instance.Init();
        stage.Play(seconds: 1);
        Assert.Equal(new Currency(200), MissionManager.GetAmount(reward));
        NoviceGuidance.Instance.isFinishGuide = true;
        stage.Play(seconds: 1);
        Assert.Equal(new Currency(300), MissionManager.GetAmount(reward));

        Open(hoursLater: 23.9);
        ActMissionRewardManager.Instance.Init();
        Assert.Equal(new Currency(300), MissionManager.GetAmount(reward));

        stage = Open(hoursLater: 0.2);
        ActMissionRewardManager.Instance.Init();
        stage.Play(seconds: 1);
        Assert.Equal(new Currency(200), MissionManager.GetAmount(reward)); // and it does not begin again
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_fourth_task_comes_into_sight_when_only_its_reward_can_be_taken_and_the_next_follows()
    {
        var stage = Open();
        UIManager.Open<ActMissionPanel>();
        var first = Tasks.ToArray();
        Assert.Equal(Names(first[..3]), InSight());

        first[3].Reach(first[3].Target);
        Assert.Equal(Names(first[0], first[1], first[3]), InSight());

        MissionManager.Instance.GetNormalMissionReward(first[3].id);
        Assert.Equal(Names(first[..3]), InSight());
        first[0].Reach(first[0].Target);
        MissionManager.Instance.GetNormalMissionReward(first[0].id);
        Assert.Equal(Names(first[1], first[2], Tasks[2]), InSight());
        Assert.Empty(stage.Faults);

        string[] InSight()
        {
            stage.Play(seconds: 1);
            stage.Screen.Arrange();
            return [.. UIManager.Get<ActMissionPanel>().Node.FindAll<ListRow>()
                .Select(row => row.Node.FindAll<Text>().First(text => text.Words.Length > 0).Words)];
        }
    }

    [Fact]
    public void A_press_anywhere_on_a_task_leads_there_and_the_second_click_of_two_that_take_its_reward_leads_nowhere()
    {
        var visit = new FairVisit();
        UIManager.Open<ActMissionPanel>();
        visit.Stage.Play(seconds: 1);
        visit.Press(UIManager.Get<ActMissionPanel>().Node.Find<RewardTile>()!);
        Assert.False(UIManager.IsOpen<ActMissionPanel>());

        foreach (var panel in (PanelBase[])[UIManager.Get<ActMissionPanel>(), UIManager.Get<LotteryPanel_1001>()])
        {
            UIWindown.Instance.HideAllUI();
            UIManager.Instance.ShowUI(panel.Node.Name);
            Tasks[0].Reach(Tasks[0].Target);
            visit.Stage.Play(seconds: 1);
            visit.Press(panel.Node.FindAll<Widget>().First(widget => widget is ListRow or TaskItem));
            visit.Stage.Play(seconds: 0.3f);
            visit.Stage.Screen.Tap(visit.Stage.Input.Pointer);
            visit.Stage.Play(seconds: 0.5f);
            Assert.Same(panel, UIManager.Front);
        }

        UIWindown.Instance.HideAllUI();
        foreach (var task in Tasks.Take(2)) task.Reach(task.Target);
        visit.Stage.Play(seconds: 1);
        for (int click = 0; click < 3; click++) // also two rewards as quickly as one likes
        {
            visit.Press(visit.Stage.Screen.Node.Find<NextTask>()!);
            visit.Stage.Play(seconds: 0.2f);
        }
        Assert.Null(UIManager.Front);
        Assert.Equal(4, MissionManager.Instance.GetMissionFinishNumber(Worlds.Harvest));
        Assert.Empty(visit.Stage.Faults);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0)]
    public void Quick_presses_take_all_rewards_of_the_list_whether_the_hand_moves_on_or_stays(int next)
    {
        var visit = new FairVisit();
        var done = Tasks.Take(2).ToArray();
        foreach (var task in done) task.Reach(task.Target);
        UIManager.Open<ActMissionPanel>();
        visit.Stage.Play(seconds: 1);
        var places = UIManager.Front!.Node.FindAll<ListRow>().Select(static row => row.ScreenPoint).ToArray();
        foreach (int place in (int[])[0, next])
        {
            visit.Stage.Screen.Tap(places[place]);
            visit.Stage.Play(seconds: 0.4f);
        }
        Assert.All(done, static task => Assert.True(task.IsClaimed));
        Assert.IsType<ActMissionPanel>(UIManager.Front);
    }

    [Fact]
    public void A_task_about_goods_asks_for_what_is_made_in_some_minutes()
    {
        var stage = new FairVisit().Stage;
        House.Give(ResourcesType.Money, 1000);
        for (int i = 0; i < 2; i++) EventUpgradeMgr.Instance.UpgradeUnit(BuildUnitId.GetMainUnit(Workshops.Orchard.Id));
        Assert.True(EventUpgradeMgr.Instance.DispatchNuns(Workshops.Orchard.Id));
        while (Tasks.All(task => task.conditionType != MissionConditionType.GetActivityCurrency))
        {
            var next = Tasks[0];
            next.Reach(next.Target);
            MissionManager.Instance.GetNormalMissionReward(next.id);
        }
        Assert.Equal(new Currency(5 * 300), Tasks.First(task => task.conditionType == MissionConditionType.GetActivityCurrency).Target);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_purchase_that_finishes_a_task_says_so_in_the_sheet_where_it_is_made()
    {
        var stage = new FairVisit().Stage;
        var (fair, trees) = (EventUpgradeMgr.Instance, BuildUnitId.GetMainUnit(Workshops.Orchard.Id));
        House.Give(ResourcesType.Money, 10_000);
        fair.Open(Workshops.Orchard.Id);
        stage.Play(seconds: 1);
        var task = Tasks.First(task => task.DataId == trees);
        while (!task.IsReady) fair.UpgradeUnit(trees);
        stage.Play(seconds: 0.6f);
        Assert.Contains(UIManager.Get<EventUpgradePanel>().Node.FindAll<MissionTip>(), tip => tip.Mission == task && tip.IsSeen);
    }

    private static string[] Names(params Mission[] tasks) => [.. tasks.Select(task => Texts.Task(task).ToString())];

    private Stage Open(double hoursLater = 0)
    {
        now = now.AddHours(hoursLater);
        var stage = new Stage(new Clock(now), saves);
        stage.Root.Add(new GameManager { WorldId = 1001 });
        MissionManager.Instance.InitMissions(1001);
        return stage;
    }
}
