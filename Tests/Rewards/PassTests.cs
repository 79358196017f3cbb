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
        Pass.OpenBattlePass();
        Assert.False(Pass.IsOpenPass);
    }

    [Fact]
    public void Tasks_are_paid_once_and_come_back_every_day_and_every_week()
    {
        var login = Tasks.DailyTasks[0];
        Assert.True(login.Mission.IsReady);
        for (int i = 0; i < 2; i++) Tasks.TakeReward(login);
        Assert.Equal(login.Experience, Pass.CurEx);

        var steps = Tasks.WeeklyTasks.Where(task => task.Row == 1).ToArray();
        Do(MissionConditionType.UpgradeAny, steps[1].Mission.Target.GetValueInt());
        Assert.Equal((true, false), (Tasks.IsNow(steps[0]), Tasks.IsNow(steps[1])));
        Tasks.TakeReward(steps[0]);
        Assert.Equal((true, true, false), (Tasks.IsNow(steps[1]), steps[1].Mission.IsReady, steps[2].Mission.IsReady));

        Wait(days: 1);
        Assert.Equal((true, true), (login.Mission.IsReady, steps[0].Mission.IsClaimed));
        Wait(days: 6);
        Assert.Equal((true, 0), (steps[0].Mission.IsOpen, steps[2].Mission.Reached.GetValueInt()));
        Wait(days: 40);
        Tasks.TakeReward(login);
        Assert.Equal(0, Tasks.WaitingTasks);
        Assert.Empty(house.Stage.Faults);

        void Wait(int days)
        {
            for (int day = 0; day < days; day++) BrixTime.GMNextDay();
            house.Stage.Play(seconds: 2);
        }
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

    private static void Do(MissionConditionType type, int number) => Stage.Current.News.Tell(new DeedDone(type, new Currency(number), -999));
}
