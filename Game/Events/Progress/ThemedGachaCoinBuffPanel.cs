namespace Game;

/// <summary>Says that the slot machine asks for less, and for how long.</summary>
public sealed class ThemedGachaCoinBuffPanel : PanelBase
{
    public ThemedGachaCoinBuffPanel() => Children =
    [
        new EventNotice(Texts.HenIsBroody, new Showcase(new LotteryHen(), 0.74f, 0.92f), Close)
        {
            About = Icons.ThemedGachaCoin,
            Gain = () => Texts.Percent($"−{EventProgressReward.Discount}"),
            Words = Texts.DrawsAreCheaper,
            Lasts = () => EventProgressReward.Instance.SecondsLeft,
            Agree = new GreenButton(Texts.ToTheEggs, Draw),
        },
    ];

    // It appears over the track as soon as its reward has been taken.
    public override PanelLayer Layer => PanelLayer.Popup;

    private static void Draw()
    {
        UIManager.Close<ThemedGachaCoinBuffPanel>();
        UIManager.Close<EventProgressRewardPanel>();
        LotteryMgr.Open();
    }
}
