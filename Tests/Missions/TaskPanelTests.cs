using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class TaskPanelTests
{
    private readonly Run run;

    public TaskPanelTests()
    {
        var saves = new Saves();
        saves.Set("2_mission_finish_save", "11020120");
        foreach (var (slot, task) in new[] { 10060120, 1921, 21 }.Index()) saves.Set($"2_Mission_{slot}", $"{task}|0"); // one of each kind
        run = new Run(saves);
        run.Enter();
        run.Play(seconds: 1);
    }

    private static TaskPanel Tasks => GameManager.Instance.mainUI!.tasksPanel!;

    [Fact]
    public void A_press_on_a_task_leads_to_what_has_to_be_done_for_it()
    {
        Press(MissionConditionType.UpgradeUnit);
        Assert.Equal(BuildUnitId.Reception, UpgradeManager.Instance.SelectBuildingId);
        UIManager.Close<UpgradePanel>();
        run.Play(seconds: 1);

        Press(MissionConditionType.UnlockBuild);
        Assert.Equal(BuildUnitId.Farm, UIManager.Get<UnlockTip>().BuildingId);
        UIManager.Close<UnlockTip>();
        run.Play(seconds: 1);

        Press(MissionConditionType.CanteenTips); // there is nothing in the box yet
        var message = UIManager.Get<TaskMessage>();
        var reason = message.Node.FindAll<Text>().Single(text => text.Words == Texts.WhyTaskWaits(message.Mission).ToString());
        Assert.True(UIManager.IsOpen<TaskMessage>() && reason.IsSeen);
        var canteen = run.Stage.Root.Find<Canteen>()!;
        canteen.OfflineAddCrossNumber(canteen.MaxLimit);
        run.Stage.Screen.Arrange();
        Assert.False(reason.IsSeen); // he could have a look now
        UIManager.Close<TaskMessage>();
        run.Play(seconds: 1);

        Press(MissionConditionType.CanteenTips);
        Assert.False(UIManager.IsOpen<TaskMessage>());
        Assert.InRange(Vector3.Distance(CameraManager.Instance.Position, canteen.MoneyModel.Position with { Y = 0 }), 0, 2);
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_finished_task_is_paid_by_a_press_and_the_next_one_takes_its_place()
    {
        House.Give(ResourcesType.Money, 1000);
        House.Upgrades.Buy(House.Upgrades.UnitDic[BuildUnitId.ReceptionLimit]);
        var card = Tasks.Find(mission => mission.IsReady)!;
        var (done, place) = (card.Mission!, card.ScreenPoint);

        var (eye, way) = run.Stage.Camera.Ray(place);
        CameraManager.Instance.SetCameraPos(CameraManager.Instance.Position + run.Stage.Root.Find<Canteen>()!.Position - eye + way * eye.Y / way.Y);
        run.Press(place);
        run.Press(place); // a second click is not for the house behind it
        Assert.Null(UIManager.Front);
        run.Stage.Screen.Tap(card.ScreenPoint); // it is on its way to the right already
        run.Play(seconds: 1);

        Assert.Equal((true, done.Reward.value), (done.IsClaimed, G.dc.GetItemInt(G.COIN)));
        Assert.NotEqual(done, card.Mission);
        Assert.Equal(MissionManager.Instance.Current, Tasks.Node.FindAll<TaskItem>().OrderBy(item => item.ScreenPoint.X).Select(item => item.Mission));
        Assert.Empty(run.Stage.Faults);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Quick_presses_take_all_finished_tasks_whether_the_hand_moves_on_or_stays(bool movesOn)
    {
        var done = MissionManager.Instance.Current.ToArray();
        foreach (var task in done) task.Reach(task.Target);
        var places = done.Select(task => Tasks.Find(mission => mission == task)!.ScreenPoint).ToArray();
        foreach (var place in places)
        {
            run.Stage.Screen.Tap(movesOn ? place : places[0]);
            run.Play(seconds: 0.3f);
        }
        Assert.All(done, static task => Assert.True(task.IsClaimed));
        Assert.Null(UIManager.Front);
    }

    [Fact]
    public void A_task_to_enlarge_a_building_points_at_what_the_building_waits_for_and_at_last_at_the_building()
    {
        const int Palace = BuildUnitId.VIPDormitory;
        House.Upgrades.BuildingDic[Palace].FinishUnlock();
        while (House.Upgrades.BuildingDic[Palace].Missing is var (unit, level))
        {
            GameManager.Instance.OpenUpgradeUIByTask(Palace);
            Assert.Equal((UnitOrBuildType.Unit, unit.UnitId), (UIManager.Get<UpgradePanel>().TaskGuide, UIManager.Get<UpgradePanel>().UnitId));
            unit.UpgradeToLevel(level);
        }

        House.MakeReady(Palace);
        House.Give(ResourcesType.Money, 100_000); // for rooms, which the building does not need
        foreach (int coins in (int[])[0, 100])
        {
            House.Give(ResourcesType.Coin, coins);
            GameManager.Instance.OpenUpgradeUIByTask(Palace);
            Assert.Equal(UnitOrBuildType.Build, UIManager.Get<UpgradePanel>().TaskGuide);
        }
    }

    private void Press(MissionConditionType type)
    {
        run.Stage.Screen.Tap(Tasks.Find(mission => mission.conditionType == type)!.ScreenPoint);
        run.Play(seconds: 1);
    }
}
