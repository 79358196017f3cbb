using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class WidgetTests
{
    private readonly Stage stage = new();
    private int pressed;

    [Theory]
    [InlineData(RewardState.Ahead, 0)]
    [InlineData(RewardState.Ready, 1)]
    [InlineData(RewardState.Taken, 0)]
    [InlineData(RewardState.Locked, 0)]
    public void Only_a_reward_that_is_ready_can_be_taken(RewardState state, int taken)
    {
        Tap(new RewardTile(new ResData(ResourcesType.Coin, 5), () => state, () => pressed++));
        Assert.Equal(taken, pressed);
    }

    [Fact]
    public void A_button_that_cools_down_tells_the_time_and_takes_no_press()
    {
        float left = 90;
        var button = Tap(new PriceButton(Price.Free(), () => pressed++) { Cooling = () => left });
        Assert.Equal((0, "00:01:30"), (pressed, button.Node.Find<Text>()!.Words));

        left = 0;
        Tap(button);
        Assert.Equal((1, "Free"), (pressed, button.Node.Find<Text>()!.Words));
    }

    [Fact]
    public void Holding_a_button_buys_again_until_the_finger_slides_off_and_never_for_real_money_or_ads()
    {
        G.dc.AddItem(G.MONEY, new Currency(1000));
        Assert.True(Hold(Price.Of(ResourcesType.Money, () => new Currency(1))) > 3);
        Assert.Equal((1, 1), (Hold(Price.Store(() => "4,99 €")), Hold(Price.Ad(() => true))));

        int Hold(Price price)
        {
            pressed = 0;
            var button = stage.Screen.Node.Add(new PriceButton(price, () => pressed++));
            stage.Screen.Press(button.ScreenPoint);
            stage.Play(seconds: 2);
            int bought = pressed;
            stage.Screen.Move(button.ScreenPoint + new Vector2(0, 200));
            stage.Play(seconds: 2);
            Assert.Equal(bought, pressed);
            stage.Screen.Release(button.ScreenPoint);
            button.Destroy();
            stage.Play(seconds: 1);
            return pressed;
        }
    }

    [Fact]
    public void Whoever_presses_the_same_price_on_and_on_is_told_once_that_he_can_hold_it()
    {
        G.dc.AddItem(G.MONEY, new Currency(1000));
        var button = new PriceButton(Price.Of(ResourcesType.Money, () => new Currency(1)), () => { });
        foreach (var (presses, pause, isTold) in ((int, float, bool)[])[(20, 2, false), (10, 0.8f, true), (10, 0.2f, false)])
        {
            for (int i = 0; i < presses; i++)
            {
                Tap(button);
                stage.Play(pause);
            }
            stage.Play(seconds: 1);
            Assert.Equal(isTold, Toast.Instance.Node.FindAll<Text>().Any(text => text.IsSeen && text.Words == Texts.HoldToBuyOn().ToString()));
            stage.Play(seconds: 10);
        }
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(5, 0.25f)]
    [InlineData(10, 0.5f)]
    [InlineData(55, 0.75f)]
    [InlineData(900, 1)]
    public void The_bar_of_a_track_reaches_each_reward_when_it_can_be_taken(float points, float share)
    {
        var track = new RewardTrack(Icons.Star, () => points, Milestone(10), Milestone(100));
        Assert.Equal(share, track.Share, 0.001f);

        static Milestone Milestone(float need) => new(need, new ResData(ResourcesType.Coin, 5), () => false, () => { });
    }

    private T Tap<T>(T widget) where T : Widget
    {
        if (widget.Node.Parent is null) stage.Screen.Node.Add(widget);
        stage.Screen.Tap(widget.ScreenPoint);
        return widget;
    }
}
