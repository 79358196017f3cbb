using Engine;
using Game;

namespace Tests;

public sealed class WheelTests
{
    private readonly House house = new();

    private static RouletteManager Wheel => RouletteManager.Instance;

    [Fact]
    public void What_is_told_as_a_chance_is_the_chance()
    {
        const int Draws = 1_000_000;
        var wheel = Wheel.Wheel;
        for (int turn = 0; turn < 25; turn++) wheel.Turn(house.Stage.Random); // so that some are rested and others have just come
        var came = new Dictionary<WheelPane, int>();
        for (int i = 0; i < Draws; i++)
        {
            var pane = wheel.Draw(house.Stage.Random);
            came[pane] = came.GetValueOrDefault(pane) + 1;
        }
        Assert.Equal(1, wheel.Panes.Sum(wheel.ChanceOf), precision: 4);
        foreach (var pane in wheel.Panes) Assert.Equal(wheel.ChanceOf(pane), (float)came.GetValueOrDefault(pane) / Draws, tolerance: 0.003f);
    }

    [Fact]
    public void A_pane_sits_out_at_the_beginning_and_after_it_has_come_and_grows_while_it_is_missed()
    {
        var wheel = new FortuneWheel(new()
        {
            Rewards = [new() { RewardType = ResourcesType.Coin, RewardWeight = 1 },
                new() { RewardType = ResourcesType.EpicChest, BanRound = 2, MissAddWeight = 100_000_000 }],
        });
        string turns = string.Concat(Enumerable.Range(0, 9).Select(_ => wheel.Turn(house.Stage.Random).Id));
        Assert.Equal("112112112", turns);
    }

    [Fact]
    public void One_turn_a_day_is_free_and_the_others_cost_what_they_multiply()
    {
        Assert.NotNull(Wheel.TurnFree());
        Wheel.GivePrize();
        Assert.Null(Wheel.TurnFree());
        Assert.Null(Wheel.Turn(10));
        int before = Wheel.Points;

        House.Give(ResourcesType.NormalRoulette, 10 - Wheel.Chips);
        Assert.NotNull(Wheel.Turn(10));
        Assert.Equal((0, before), (Wheel.Chips, Wheel.Points));
        Wheel.GivePrize();
        Wheel.GivePrize();
        Assert.InRange(Wheel.Points, before + 10, before + 60); // points can be won too

        BrixTime.GMNextDay();
        Assert.NotNull(Wheel.TurnFree());
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Whoever_presses_again_while_the_wheel_turns_pays_for_one_turn()
    {
        Wheel.TurnFree();
        Wheel.GivePrize();
        House.Give(ResourcesType.NormalRoulette, 10);
        var page = new WheelPage();
        house.Stage.Screen.Node.Add(page);
        house.Stage.Screen.Arrange();
        var turn = page.Node.FindAll<PriceButton>().First(button => button.IsSeen).Clicked!;
        int before = Wheel.Chips;

        turn();
        turn();
        Assert.Equal(before - 1, Wheel.Chips);
        Assert.Empty(house.Stage.Faults);
    }

    [Theory]
    [InlineData("3,Diamond,20/1", 60, 3)]
    [InlineData("nonsense", 0, 0)]
    [InlineData("3,Nothing,20/1", 0, 0)]
    public void A_player_who_leaves_while_the_wheel_turns_finds_his_prize_when_he_comes_back(string saved, int diamonds, int points)
    {
        house.Stage.Saves.Set("RouletteSaveReward", saved);
        MissionManager.Instance.InitMissions(1);
        BPMgr.Instance.OpenBattlePass();
        Wheel.Init();
        Assert.Equal((diamonds, points, ""), (G.dc.GetItemInt(G.DIAMOND), Wheel.Points, house.Stage.Saves.Get("RouletteSaveReward", "")));
        Assert.Equal(points, Wheel.WeeklyTasks.First(task => task.Mission.conditionType == MissionConditionType.UseRouletteTicket)
            .Mission.Reached.GetValueInt());
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void The_ladder_pays_every_step_once_and_points_count_before_the_wheel_was_ever_seen()
    {
        Rewards.Give(ResourcesType.RoulettePoint, new Currency(29), "Test");
        foreach (var step in Wheel.Ladder.Concat(Wheel.Ladder)) Wheel.Take(step);
        Assert.Equal((50, 0), (G.dc.GetItemInt(G.COIN), G.dc.GetItemInt(G.DIAMOND)));
    }

    [Fact]
    public void The_great_prize_is_a_director_who_comes_in_person_and_works_at_once()
    {
        var step = Wheel.Ladder.Single(step => step.Rewards[0].ResourcesType == ResourcesType.RouletteDirector);
        Wheel.RewardAddAccumulate(step.Need);
        Wheel.Take(step);

        Assert.True(DirectorManager.Instance.GetDiretor(DirectorIds.Felicitas)!.IsUnlock());
        Assert.True(UIManager.IsWaiting<ChestPanel>()); // she is revealed as soon as nothing else is
    }
}
