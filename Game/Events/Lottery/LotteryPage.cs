namespace Game;

/// <summary>The slot machine, what it costs, and what there is to win.</summary>
public sealed class LotteryPage : Widget
{
    public LotteryPage(LotteryGame game, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(game.Title, close)
            {
                Place = Centre(0, -30, 714),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(428),
                        Children =
                        [
                            Machine = new LotteryMachine(game) { Place = Fill() },
                            new Counter(Icons.ThemedGachaCoin, () => $"{game.Coins():K}") { Place = TopLeft(22, 22, 150, 48) },
                            new Counter(Icons.OmnipotentGachaCoin, () => $"{game.Jokers():K}") { Place = TopRight(66, 22, 150, 48) },
                        ],
                    },
                    Overview(game),
                    new Widget { Place = Centre(), Layout = Row(gap: 12), Children = [.. game.Stakes.Select(stake => StakeButton(game, stake))] },
                    new PriceButton(Price.Of(ResourcesType.ThemedGachaCoin, game.Cost) with { Repeats = false }, game.Draw)
                    {
                        OwnSize = new(330, 100),
                        Label = game.DrawWords,
                        Children = [.. game.Discount > 0 ? [Ribbon.Less(game.Discount)] : (Node[])[]],
                    },
                ],
            },
        ];
    }

    public LotteryMachine Machine { get; }

    /// <summary>The best of every kind. A press shows how everything is won.</summary>
    private static Button Overview(LotteryGame game) => new(Skins.Row)
    {
        Place = Wide(112),
        Clicked = game.ShowPrizes,
        Layout = Row(gap: 10, padding: new(20, 6, 20, 10)),
        Children =
        [
            .. game.Prizes.GroupBy(prize => prize.Reward.eType).Take(6).Select(kind => Best(kind.MaxBy(prize => prize.Reward.GetCurrency())!.Reward)),
            new Image(Icons.Unknown) { OwnSize = new(52, 92) },
        ],
    };

    private static Widget Best(ResData prize) => new()
    {
        OwnSize = new(84, 92),
        Children =
        [
            new Image(Icons.Of(prize.eType)) { Place = Top(2, 66, 66), IsGhost = true },
            new Text(() => Texts.Amount(prize.eType, prize.GetCurrency()), Styles.Button) { Place = Bottom(0, 84), Align = Align.Centre },
        ],
    };

    private static Button StakeButton(LotteryGame game, int stake) => new(Skins.Sand)
    {
        OwnSize = new(104, 68),
        Look = () => game.Stake() == stake ? Skins.Gold : Skins.Sand,
        Clicked = () => game.Choose(stake),
        Children = [new Text(() => $"x{stake}", Styles.Amount) { Place = Centre(0, 2, 90), Align = Align.Centre }],
    };
}
