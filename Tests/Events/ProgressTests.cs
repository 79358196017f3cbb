using Engine;
using Game;

namespace Tests;

public sealed class ProgressTests
{
    private readonly Saves saves = new();
    private DateTime now = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private static EventProgressReward Track => EventProgressReward.Instance;
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);
    private static int DrawCost => LotteryMgr.Instance.Cost.GetValueInt();

    [Fact]
    public void Diamonds_and_tasks_lead_up_the_track_and_each_stop_pays_once()
    {
        var stage = Open();
        House.Give(ResourcesType.Diamond, 400);
        Wallet.Pay(ResourcesType.Diamond, new Currency(290), "Test");
        stage.News.Tell(new MissionRewarded(new Mission()));
        Assert.Equal((300, 4f), (Track.ProgressValue, Track.Height));

        var stop = Track.Stops[3]; // 10 diamonds
        foreach (var claimed in new[] { stop, stop, Track.Stops[4] }) Track.Reward(claimed);
        Assert.Equal(120, Diamonds);

        Track.AddProgress(1_000_000);
        Assert.Equal((Track.Stops[^1].Need, (float)Track.Stops.Count), (Track.ProgressValue, Track.Height));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Who_has_reached_the_last_stop_is_told_of_no_more_points()
    {
        var stage = Open();
        Track.AddProgress(Track.Stops[^1].Need - 4);
        foreach (bool isTold in (bool[])[true, false])
        {
            stage.News.Tell(new MissionRewarded(new Mission()));
            stage.Play(seconds: 0.5f);
            Assert.Equal(isTold ? ["+4"] : [], UIEffect.Instance.Node.FindAll<Text>().Where(text => text.Words.Length > 0).Select(text => text.Words));
            stage.Play(seconds: 10);
        }
    }

    [Fact]
    public void Cheaper_draws_last_longer_with_every_reward_also_while_the_game_is_closed()
    {
        Open();
        Track.AddDiscount(30);
        Assert.Equal(6, DrawCost);

        Open(minutesLater: 20);
        Assert.Equal((6, 10 * 60), (DrawCost, Track.SecondsLeft));
        Track.AddDiscount(30);
        Assert.Equal(40 * 60, Track.SecondsLeft);

        var stage = Open(minutesLater: 39.9);
        UIManager.Open<ThemedGachaCoinBuffPanel>(); // it says so for as long as it is true
        stage.Play(seconds: 8);
        Assert.Equal((10, 0, false), (DrawCost, Track.SecondsLeft, UIManager.IsOpen<ThemedGachaCoinBuffPanel>()));

        Open(minutesLater: -30); // somebody has put the clock back
        Assert.Equal((10, 0), (DrawCost, Track.SecondsLeft));
        Track.AddDiscount(30);
        Assert.Equal((6, 30 * 60), (DrawCost, Track.SecondsLeft));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void What_has_been_reached_and_not_taken_when_the_event_ends_can_be_had_at_home_once()
    {
        var stage = Open();
        Track.AddProgress(200);
        Track.Reward(Track.Stops[0]);

        _ = new House(saves);
        Assert.Equal(["SkillBook", "ThemedGachaCoinBuff"], EventProgressReward.TakeAll(1001).Select(reward => reward.type));
        Assert.Empty(EventProgressReward.TakeAll(1001));
        Assert.Empty(stage.Faults);
    }

    private Stage Open(double minutesLater = 0)
    {
        now = now.AddMinutes(minutesLater);
        var stage = new Stage(new Clock(now), saves);
        stage.Root.Add(new GameManager { WorldId = 1001 });
        LotteryMgr.Instance.Init();
        Track.Init();
        return stage;
    }
}
