using Engine;
using Game;

namespace Tests;

public sealed class RewardTests
{
    private readonly Stage stage = new();

    [Theory]
    [InlineData(ResourcesType.Diamond, "Diamond 3")]
    [InlineData(ResourcesType.RareChest, "RareChest 3")]
    [InlineData(ResourcesType.TimeMachine2, "")] // pays what the house earns, and here it earns nothing
    [InlineData(ResourcesType.PuzzleBag3, "")] // opened at once
    [InlineData(ResourcesType.RoulettePoint, "")]
    [InlineData(ResourcesType.MaxSceneMoney, "Money_3 3")] // goes to the highest world reached
    public void Every_reward_goes_to_whom_it_belongs(ResourcesType reward, string held)
    {
        stage.Saves.Set("MaxWord", 3);
        Rewards.Give(reward, new Currency(3), "Test");

        var items = new[] { "Diamond", "RareChest", "TimeMachine2", "PuzzleBag3", "RoulettePoint" }.Select(item => (item, G.dc.GetItemInt(item)))
            .Concat([("Money_2", G.dc.GetItemInt(G.MONEY, 2)), ("Money_3", G.dc.GetItemInt(G.MONEY, 3))]);
        Assert.Equal(held, string.Join(", ", items.Where(item => item.Item2 > 0).Select(item => $"{item.Item1} {item.Item2}")));
    }

    [Fact]
    public void A_player_with_too_little_spends_nothing_and_nobody_hears_of_it()
    {
        var listener = stage.Root.Add(new Listener());
        Wallet.Add(ResourcesType.Coin, new Currency(10), "Test");

        Assert.False(Wallet.Pay(ResourcesType.Coin, new Currency(11), "Test"));
        Assert.True(Wallet.Pay(ResourcesType.Coin, new Currency(4), "Test"));
        Assert.Equal(["+10", "-4"], listener.Heard);
        Assert.Equal(6, G.dc.GetItemInt(G.COIN));
    }

    [Fact]
    public void The_world_ticks_from_its_second_step_on()
    {
        var listener = stage.Root.Add(new Listener());
        stage.Play(seconds: 0.05f);
        Assert.Equal(["half", "fifth", "second"], listener.Heard);

        stage.Play(seconds: 10);
        Assert.Equal((11, 21, 51), (listener.Heard.Count(tick => tick == "second"), listener.Heard.Count(tick => tick == "half"),
            listener.Heard.Count(tick => tick == "fifth")));
    }

    private sealed class Listener : Component
    {
        public List<string> Heard { get; } = [];

        protected override void OnCreate()
        {
            Hear<ResourceGained>(gain => Heard.Add($"+{gain.Amount}"));
            Hear<ResourceSpent>(cost => Heard.Add($"-{cost.Amount}"));
            Listen(GameManager.perSecondUpdataAction, () => Heard.Add("second"));
            Listen(GameManager.halfSecondUpdataAction, () => Heard.Add("half"));
            Listen(GameManager.halfhalfSecondUpdataAction, () => Heard.Add("fifth"));
        }
    }
}
