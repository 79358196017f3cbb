namespace Game;

/// <summary>Asks whether golden tokens are to stand in for those that are missing.</summary>
public sealed class JokerQuestion : Card
{
    public JokerQuestion(Action agree, Action close) : base(Texts.TokensMissing, close)
    {
        Place = Centre(0, 20, 620);
        Children =
        [
            new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 20),
                Children = [Amount(Icons.OmnipotentGachaCoin), new Image(Icons.Next) { OwnSize = new(60, 60) }, Amount(Icons.ThemedGachaCoin)],
            },
            new Text(Texts.GoldenTokensStandIn, Styles.Speech) { Place = Wide(margin: 16), Align = Align.Centre, Wraps = true },
            new ListRow(null, Texts.NotAgainToday, new Switch(LotteryMgr.NoReminder)),
            new GreenButton(Texts.Yes, agree),
        ];
    }

    private static Widget Amount(Icon token) => new()
    {
        OwnSize = new(130, 150),
        Children =
        [
            new Image(token) { Place = Top(0, 110, 110) },
            new Text(() => $"{LotteryMgr.Instance.Missing:K}", Styles.Amount) { Place = Bottom(0, 130), Align = Align.Centre },
        ],
    };
}
