using Engine;
using Game;

namespace Tests;

public sealed class SideLessonTests
{
    private const int TasksToChest = 7, Longest = 90;

    private readonly Saves saves = new();
    private Run run = null!;

    private static MissionManager Missions => MissionManager.Instance;

    [Fact]
    public void The_first_chest_leads_to_the_first_director()
    {
        Enter(Worlds.Bright, star: 3);
        var upgrades = House.Upgrades; // what tasks ask for has been bought
        while (upgrades.BuildingDic.Values.Any(building => !building.IsFullyGrown)) upgrades.GM_UpgradeAllBuildingLevel();
        foreach (var unit in upgrades.UnitDic.Values) unit.UpgradeToLevel(unit.upgradeChargeData.GetMaxLevel());
        while (Missions.GetMilestoneProgress() < TasksToChest)
        {
            foreach (var task in Missions.Current.ToArray())
            {
                Missions.UpdateMissionProgress(task.conditionType, task.Target, task.DataId);
                Missions.GetNormalMissionReward(task.id);
            }
            if (Missions.CurMilestone is { IsReady: true, Reward.eType: not ResourcesType.FreeChest } gift) Missions.GetMilestoneMissionReward(gift.id, 1);
        }
        Assert.Equal(ResourcesType.FreeChest, Missions.CurMilestone!.Reward.eType);

        while (!UIManager.IsOpen<TaskProgress>()) Press();
        run.Stage.Input.Press(Key.Escape); // without having taken it
        Learn("StartChestGuide ");
        Assert.Contains(DirectorManager.Instance.GetShownDirectors(), director => director.level == 1);
        Assert.True(CameraManager.Instance.IsCameraFollowTarget()); // it shows him at work
        Assert.Equal(3, Analytics.Instance.Events.Count(report => report.Name == "guide_chest"));
        Assert.DoesNotContain(Analytics.Instance.Events, report => report.Name == "guide"); // that is the first lesson of a world
        Assert.Empty(run.Stage.Faults);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_press_just_when_a_line_goes_on_by_itself_reaches_only_what_the_lesson_shows(bool isShown)
    {
        Enter(Worlds.Bright, star: 3);
        run.Play(seconds: 5);
        var behind = run.Stage.Root.Find<MilestoneTag>()!;
        bool isSaid = false;
        NoviceGuidance.Instance.Teach(new Saved<bool>("knows_tasks", false), Teach);
        while (!isSaid) run.Frame();

        foreach (bool isOpen in (bool[])[isShown, true])
        {
            run.Press(behind.ScreenPoint);
            run.Play(seconds: 1);
            Assert.Equal(isOpen, UIManager.IsOpen<TaskProgress>());
        }

        async Routine Teach()
        {
            await NoviceGuidance.Instance.Say(3, G.dc.gsd.chestGuideTalls);
            isSaid = true;
            if (isShown) await NoviceGuidance.Instance.Lead(() => behind, UIManager.IsOpen<TaskProgress>);
        }
    }

    [Fact]
    public void A_line_that_comes_after_one_that_went_by_itself_is_said_at_once_for_whoever_presses()
    {
        Enter(Worlds.Bright, star: 3);
        run.Play(seconds: 5);
        bool isNext = false;
        NoviceGuidance.Instance.Teach(new Saved<bool>("knows_lines", false), Teach);
        while (!isNext) run.Frame();
        run.Play(seconds: 0.2f);

        var speech = run.Stage.Screen.Node.Find<Speech>()!;
        Assert.False(speech.IsSaid);
        run.Press(speech.ScreenPoint);
        run.Play(seconds: 0.1f);
        Assert.True(speech.IsSaid);

        async Routine Teach()
        {
            await NoviceGuidance.Instance.Say(2, G.dc.gsd.chestGuideTalls);
            isNext = true;
            await NoviceGuidance.Instance.Say(3, G.dc.gsd.chestGuideTalls);
        }
    }

    [Fact]
    public void In_the_snowy_world_a_new_star_shows_how_everything_pays_double()
    {
        Enter(Worlds.Snow, star: 13);
        run.Stage.News.Tell(new StarLevelReached(14));

        Learn("StartDoubleRewardGuide ");
        Assert.Equal(2, GameManager.Instance.GetIncomeMarkup());
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_player_who_has_put_off_one_world_is_told_of_the_next_all_the_same()
    {
        saves.Set($"ClickWorldTipGuide_{Worlds.Snow}", 1);
        Enter(Worlds.Bright, star: 22);

        Learn($"ClickWorldTipGuide_{Worlds.Ember}");
        Assert.Equal(Worlds.Ember, UIManager.Get<WorldTipPanel>().World.id);
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_player_who_can_go_to_the_fair_is_led_to_its_gate_when_it_opens()
    {
        Enter(Worlds.Bright, star: 6);
        saves.Set("StartChestGuide ", 1);
        FairWeek.Events.SetEventSceneData(code: 1, id: 1, Worlds.Harvest, run.Stage.Clock.Utc, comingSoon: 60, duration: 60, rewardEnd: 60, limitEnter: 60);

        Learn("EventWorldEvent");
        Assert.True(UIManager.IsOpen<EventSceneEnterPanel>());
        Assert.Empty(run.Stage.Faults);
    }

    private void Enter(int world, int star)
    {
        saves.Set(Keys.Star.Name, star);
        saves.Set(Keys.NowWorld.Name, world);
        saves.Set($"noviceGuidance_{world}", 1);
        run = new Run(saves);
        run.Enter();
        run.Play(seconds: 2);
    }

    private void Learn(string lesson)
    {
        double begun = run.Stage.Clock.Real.Now;
        while (!saves.Get(lesson, false) || NoviceGuidance.Instance.isNoviceGuide)
        {
            Assert.InRange(run.Stage.Clock.Real.Now - begun, 0, Longest);
            Press();
        }
    }

    /// <summary>The player presses what is shown to him, takes his gift, and closes what is open.</summary>
    private void Press()
    {
        run.Play(seconds: 1);
        if (run.Shown is { } place) run.Press(place);
        else if (UIManager.IsOpen<TaskProgress>() && Missions.CurMilestone is { IsReady: true } gift) Missions.GetMilestoneMissionReward(gift.id, 1);
        else if (UIWindown.Instance.HaveUI()) run.Stage.Input.Press(Key.Escape);
        else if (run.Stage.Screen.Node.FindAll<TalkWindow>().Any(talk => talk.Active)) run.Press(new(375, 700));
    }
}
