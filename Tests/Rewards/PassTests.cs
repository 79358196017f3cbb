using Engine;
using Game;

namespace Tests;

public sealed class PassTests
{
    private readonly House house = new();

    public PassTests()
    {
        RouletteManager.Instance.Init();
        Pass.OpenBattlePass();
        house.Stage.Play(seconds: 2);
    }

    private static BPMgr Pass => BPMgr.Instance;
    private static RouletteManager Tasks => RouletteManager.Instance;

    [Theory]
    [InlineData(99, 1, 99)]
    [InlineData(100, 2, 0)]
    [InlineData(230, 3, 30)]
    [InlineData(1_000_000, 40, 300)]
    [InlineData(-5, 1, 0)]
    public void Experience_climbs_as_many_levels_as_it_can_and_the_last_one_stays_full(int experience, int level, int rest)
    {
        Pass.AddPassEx(experience);
        Assert.Equal((level, rest), (Pass.UnlockLevel, Pass.CurEx));
        Pass.OpenBattlePass(); // the next day
        Assert.Equal((level, rest), (Pass.UnlockLevel, Pass.CurEx));
    }

    [Fact]
    public void A_gift_is_given_once_and_only_to_who_has_reached_and_bought_it()
    {
        var (first, later) = (Pass.Levels[0], Pass.Levels[5]);
        foreach (var gift in first.Gifts.Concat(later.Gifts)) Pass.Take(gift);
        foreach (var gift in first.Gifts.Concat(later.Gifts)) Pass.Take(gift);
        Assert.Equal([RewardState.Taken, RewardState.Locked, RewardState.Locked], first.Gifts.Select(Pass.StateOf));
        Assert.Equal(first.Gifts[0].Reward.value, Tasks.Chips);
        Assert.Equal((0, RewardState.Ahead), (Pass.Waiting, Pass.StateOf(later.Gifts[0])));

        ShopManager.Instance.battlePassPremium.Deliver();
        Assert.Equal(1, Pass.Waiting);
        Pass.Take(first.Gifts[1]);
        Assert.Equal(first.Gifts[1].Reward.value, G.dc.GetItemInt(G.DIAMOND));

        Pass.AddPassEx(1_000_000);
        foreach (var level in Pass.Levels) Pass.Take(level.Gifts[0]);
        Assert.All(Pass.Levels, static level => Assert.True(level.Gifts[0].IsTaken)); // no film comes first
    }

    [Fact]
    public void A_level_can_be_bought_for_what_is_missing_but_neither_the_last_one_nor_after_the_end()
    {
        House.Give(ResourcesType.Diamond, 1000);
        Pass.AddPassEx(30);
        Assert.Equal(21, Pass.GetSkipCost());
        Pass.UseDiamondNext();
        Assert.Equal((2, 979), (Pass.UnlockLevel, G.dc.GetItemInt(G.DIAMOND)));

        for (int day = 0; day < 42; day++) BrixTime.GMNextDay();
        house.Stage.Play(seconds: 2);
        Pass.UseDiamondNext();
        Pass.AddPassEx(500);
        Assert.Equal((false, 2, 979, 2), (Pass.IsOpenPass, Pass.UnlockLevel, G.dc.GetItemInt(G.DIAMOND), Pass.Waiting)); // what was reached can still be taken
        Assert.Equal(2, ShopManager.Instance.battlePassPremium.Worth.Count()); // and no more is for sale
        Pass.OpenBattlePass();
        Assert.False(Pass.IsOpenPass);
    }

    [Fact]
    public void Who_buys_a_track_sees_the_first_gift_that_it_brings_him()
    {
        Pass.AddPassEx(2000);
        foreach (var level in Pass.Levels) Pass.Take(level.Gifts[0]);
        house.Stage.Screen.Node.Add(new PassPage());
        house.Stage.Play(seconds: 0.1f);
        Assert.False(IsFirstSeen());
        ShopManager.Instance.battlePassPremium.Deliver();
        house.Stage.Play(seconds: 0.1f);
        Assert.True(IsFirstSeen());

        bool IsFirstSeen() => house.Stage.Screen.Node.FindAll<Scroll>().Single().Shift.Y == 0;
    }

    [Fact]
    public void A_clock_that_was_wrong_for_a_while_ends_neither_the_pass_nor_its_weeks()
    {
        var task = Tasks.WeeklyTasks.First(task => task.Row == 1);
        foreach (var (daysAhead, isOpen, isNewWeek) in ((int, bool, bool)[])
        [
            (100, false, false), (30, true, true), (0, true, false), (7, true, true), (-60, true, false), (13, true, false),
            (14, true, true), (-60, true, false), (15, true, false), (28, true, true),
        ])
        {
            Do(MissionConditionType.UpgradeAny, 1);
            house.Stage.Saves.Set("gm_offset_days", daysAhead);
            house.Stage.Play(seconds: 2);
            Assert.Equal((daysAhead, isOpen, isNewWeek), (daysAhead, Pass.IsOpenPass, task.Mission.Reached == new Currency()));
        }
    }

    [Fact]
    public void All_that_a_day_asks_for_is_noticed_and_the_next_day_asks_anew()
    {
        MissionManager.Instance.InitMissions(Worlds.First);
        var news = house.Stage.News;
        news.Tell(new UnitRaised(BuildUnitId.ReceptionIncome, 2));
        news.Tell(new TipBoxEmptied());
        news.Tell(new RelicPickedUp(1));
        news.Tell(new AdRewarded("Test", "ShowAds"));
        news.Tell(new WheelTurned(1));
        Assert.DoesNotContain(Tasks.DailyTasks, task => task.Mission.Reached == new Currency());

        house.Stage.Saves.Set("gm_offset_days", 1);
        house.Stage.Play(seconds: 2);
        Assert.Single(Tasks.DailyTasks, task => task.Mission.Reached != new Currency()); // he has come
    }

    [Fact]
    public void Tasks_remember_how_far_they_have_come_and_begin_anew_when_that_was_damaged()
    {
        Do(MissionConditionType.UpgradeAny, 5);
        Do(MissionConditionType.CollectRelics, 3);
        house.Stage.Saves.Set("NormalRouletteDailyTask3", "what?");
        house.Open(later: 60);

        Assert.Equal([5, 0, 3], new[] { 1, 2, 3 }.Select(task => Tasks.DailyTasks[task].Mission.Reached.GetValueInt()));
        Assert.True(Tasks.DailyTasks[3].Mission.IsReady);
    }

    [Fact]
    public void Perfect_play_fills_the_pass_in_time_and_so_does_who_leaves_a_quarter_of_it()
    {
        int day = Tasks.DailyTasks.Sum(task => task.Experience), week = Tasks.WeeklyTasks.Sum(task => task.Experience);
        int all = Pass.Levels[..^1].Sum(level => level.Need);
        Assert.InRange((42 * day + 6 * week) * 0.75f, all, 1.5f * all);
    }

    [Fact]
    public void Its_tabs_stay_where_they_are_whatever_page_is_open()
    {
        UIManager.Open<RoulettePassPanel>();
        house.Stage.Play(seconds: 1);
        var tabs = UIManager.Get<RoulettePassPanel>().Node.Find<Tabs>()!;
        Assert.Single(Enumerable.Range(0, 3).Select(HeightOfTabs).Distinct());

        float HeightOfTabs(int page)
        {
            tabs.Open(page);
            house.Stage.Screen.Arrange();
            return MathF.Round(tabs.Node.Find<TabBar>()!.ScreenPoint.Y);
        }
    }

    [Theory]
    [InlineData(MissionConditionType.UpgradeAny, typeof(UpgradePanel))]
    [InlineData(MissionConditionType.PlayAds, typeof(AdsDouble))]
    public void A_task_leads_to_where_it_can_be_done(MissionConditionType type, Type panel)
    {
        MissionManager.GoTo(Tasks.DailyTasks.First(task => task.Mission.conditionType == type).Mission);
        Assert.IsType(panel, UIManager.Front);
    }

    [Fact]
    public void A_full_pass_calls_nobody_to_its_tasks()
    {
        Do(MissionConditionType.UpgradeAny, 100);
        Assert.NotEqual(0, Tasks.WaitingTasks);
        Pass.AddPassEx(1_000_000);
        Assert.Equal(0, Tasks.WaitingTasks);
    }

    private static void Do(MissionConditionType type, int number) => Stage.Current.News.Tell(new DeedDone(type, new Currency(number), -999));
}
