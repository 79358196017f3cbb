namespace Game;

/// <summary>The monthly card: a month of small presents, each behind its own day.</summary>
public sealed class MonthlyCardPanel : PanelBase
{
    private const int DaysInRow = 6;

    public MonthlyCardPanel()
    {
        var card = ShopManager.Instance.monthlyCard;
        Children =
        [
            new Card(card.Name, Close)
            {
                SecondsLeft = () => card.SecondsLeft,
                Children =
                [
                    new Text(() => Texts.CardPays(card.baseData.reward.value, card.Daily[0].value), Styles.Plain)
                    {
                        Place = Centre(0, 0, 520),
                        Align = Align.Centre,
                        Wraps = true,
                    },
                    new Widget
                    {
                        Place = Centre(),
                        Layout = Grid(DaysInRow, gap: 8),
                        Children = [.. Enumerable.Range(1, ProductMonthlyCard.Days)
                            .Select(day => new RewardTile(card.Daily[0], () => card.StateOf(day), card.GetCurRewards) { OwnSize = new(78, 78) })],
                    },
                    new Text(() => Texts.CardTotal(card.totalRewardCount), Styles.Small)
                    {
                        Place = Centre(0, 0, 520),
                        Align = Align.Centre,
                        ShownIf = () => !card.isBuyComlete,
                    },
                    new PriceButton(card.Payment.Price, card.BuyItem) { Place = Centre(0, 0, 260, 92), ShownIf = () => !card.isBuyComlete },
                    new RewardButton(Texts.TakeReward, card.GetCurRewards) { Place = Centre(0, 0, 260, 84), ShownIf = () => card.isTodayHasRewards },
                    new Text(() => Texts.NextIn(GameTimeManager.GetToNextDayDistanceTime()), Styles.Plain)
                    {
                        Place = Centre(),
                        ShownIf = () => card.DaysLeft > 0 && !card.isTodayHasRewards,
                    },
                ],
            },
        ];
    }

    public override int Turn => 4;
    public override bool HasReason => !ShopManager.Instance.monthlyCard.isBuyComlete;
}
