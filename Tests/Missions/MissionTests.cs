using Engine;
using Game;

namespace Tests;

public sealed class MissionTests
{
    private const int AtOnce = 3;

    private Errands errands = new();

    private static MissionManager Missions => Errands.Missions;
    private static int[] Current => [.. Missions.Current.Select(mission => mission.id)];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void There_are_always_three_tasks_that_can_be_done_until_none_is_left_and_milestones_on_the_way(int world)
    {
        errands = new Errands(world);
        int done = 0, milestones = 0;
        UIManager.Open<TaskProgress>();
        Node[] signs = [errands.Stage.Screen.Node.Add(new MilestoneTag()).Node, UIManager.Get<TaskProgress>().Node];
        for (; Missions.Current.Count > 0; done++)
        {
            Assert.True(Missions.Current.Count == AtOnce || Missions.GetUnclaimedMissionCount() < AtOnce);
            Assert.DoesNotContain(Missions.Current, task => task.PreconditionId > 0 && !Missions.IsRewardMission(task.PreconditionId)); // it comes too early
            var mission = Missions.Current.FirstOrDefault(mission => mission.IsReady) ?? Missions.Current[0];
            errands.Do(mission);
            Assert.True(mission.IsReady, $"task {mission.id} is not done");
            Assert.True(Missions.GetNormalMissionReward(mission.id));
            while (Missions.IsHasMilestoneCompleted() && Missions.GetMilestoneMissionReward(Missions.CurMilestone!.id, 1)) milestones++;
            errands.Stage.Screen.Arrange();
            Assert.All(signs, sign => Assert.Equal(Missions.Current.Count == 0, SaysThatAllIsDone(sign)));
        }

        Assert.True(done > 40, $"only {done} tasks");
        Assert.Equal(done / 7, milestones);
        errands.Restart();
        Assert.Equal((0, milestones), (Missions.Current.Count, Missions.Milestones.Count(milestone => milestone.IsClaimed))); // nothing is paid twice
        Assert.Empty(errands.Stage.Faults);

        static bool SaysThatAllIsDone(Node sign) => sign.FindAll<Text>().Any(text => text.IsSeen && text.Words == Texts.AllTasksDone().ToString());
    }

    [Fact]
    public void Nobody_is_sent_for_stars_to_a_world_in_which_all_is_done()
    {
        errands = new Errands(Worlds.Ember);
        Keys.Star.Value = 22;
        foreach (int world in (int[])[Worlds.Snow, Worlds.Bright, Worlds.Ember]) Worlds.NoteEntry(world);
        foreach (int world in (int[])[Worlds.Snow, Worlds.Bright])
        {
            Assert.Equal(world, Worlds.FindMoreStars()?.id);
            foreach (var task in DataManager.ReadObject<MissionData>("GameData/mission_data").GetMissions(world)) ClaimedMissions.Add(world, task.id);
        }
        Assert.Null(Worlds.FindMoreStars());
    }

    [Fact]
    public void A_restart_forgets_no_progress_and_pays_nothing_twice()
    {
        int tips = FindTips().id;
        Finish(tips);
        FindTips();
        errands.Stage.News.Tell(new TipBoxEmptied());
        Finish(Current[0]); // the others move up
        var (before, coins) = (Current, Errands.Coins);

        errands.Restart();

        Assert.Equal(before, Current);
        Assert.Equal("1 / 3", FindTips().GetProgressText().ToString());
        Assert.False(Missions.GetNormalMissionReward(tips));
        Assert.Equal(coins, Errands.Coins);

        errands.Stage.News.Tell(new TipBoxEmptied());
        errands.Restart();
        Assert.Equal("2 / 3", FindTips().GetProgressText().ToString());
        Assert.Empty(errands.Stage.Faults);
    }

    [Fact]
    public void A_milestone_is_paid_before_it_is_admired()
    {
        var house = new House();
        var table = DataManager.ReadObject<MissionData>("GameData/mission_data");
        house.Stage.Saves.Set("1_mission_finish_save", string.Join(',', table.GetMissions(1).Take(20).Select(task => task.id)));
        Missions.InitMissions(1);
        int diamonds = Missions.CurMilestone!.Reward.value;
        House.Give(ResourcesType.Ticket, 1);
        UIManager.Open<TaskProgress>();
        UIManager.Get<TaskProgress>().Node.Find<AdButton>()!.Clicked!();
        Assert.Equal((2 * diamonds, 0, true), (G.dc.GetItemInt(G.DIAMOND), G.dc.GetItemInt("Ticket"), UIManager.IsWaiting<MilstoneRewardPanel>()));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Who_hurries_to_open_a_milestone_sees_what_was_in_it()
    {
        var stage = new Stage();
        UIManager.Open<MilstoneRewardPanel>();
        stage.Input.Move(stage.Screen.Size / 2);
        foreach (var (pause, isOpen) in ((float, bool)[])[(0.6f, true), (0.2f, true), (0.6f, false)])
        {
            stage.Play(pause);
            stage.Screen.Tap(stage.Input.Pointer);
            Assert.Equal(isOpen, UIManager.IsOpen<MilstoneRewardPanel>());
        }
    }

    [Fact]
    public void Damaged_progress_is_told_and_begins_anew()
    {
        int tips = FindTips().id;
        PlayerPrefsDictionary.SetString("2_Mission_0", $"{tips}|many");
        PlayerPrefsDictionary.SetString("2_mission_finish_save", "none,10060120");

        errands.Restart();

        Assert.Equal("0 / 1", Missions.GetMission(tips)!.GetProgressText().ToString());
        Assert.True(Missions.GetMission(10060120)!.IsClaimed);
        Assert.Equal(AtOnce, Missions.Current.Count);
        Assert.Empty(errands.Stage.Faults);
    }

    [Fact]
    public void A_purchase_made_while_the_last_ones_tip_slides_out_is_told_too()
    {
        var tips = errands.Stage.Screen.Node.Add(new MissionTips());
        foreach (float pause in (float[])[2.2f, 1])
        {
            errands.Stage.News.Tell(new MissionAdvanced(Missions.Current[0]));
            errands.Stage.Play(pause);
        }
        Assert.Equal(0, tips.Node.Find<MissionTip>()!.Node.Find<Image>()!.Offset.X);
    }

    [Fact]
    public void A_tip_stays_until_one_has_seen_it_for_long_enough()
    {
        bool isAway = true;
        var tips = errands.Stage.Screen.Node.Add(new MissionTips { ShownIf = () => !isAway });
        errands.Stage.Screen.Arrange();
        errands.Stage.News.Tell(new MissionAdvanced(Missions.Current[0]));
        errands.Stage.Play(seconds: 3);
        foreach (bool comesBack in (bool[])[true, false, true])
        {
            Assert.Equal(Missions.Current[0], tips.Node.Find<MissionTip>()!.Mission);
            isAway = !comesBack;
            errands.Stage.Screen.Arrange();
            errands.Stage.Play(seconds: 1.5f);
        }
        Assert.Null(tips.Node.Find<MissionTip>()!.Mission);
    }

    /// <summary>The task about the tip box, which is not among the first.</summary>
    private Mission FindTips()
    {
        while (true)
        {
            if (Missions.Current.SingleOrDefault(mission => mission.conditionType == MissionConditionType.CanteenTips) is { } tips) return tips;
            Finish(Current[0]);
        }
    }

    private void Finish(int id)
    {
        errands.Do(Missions.GetMission(id)!);
        Assert.True(Missions.GetNormalMissionReward(id));
    }
}
