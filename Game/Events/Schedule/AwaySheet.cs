namespace Game;

/// <summary>What the fair has made while nobody looked.</summary>
/// <param name="Seconds">How long that was.</param>
/// <param name="Longest">How many seconds of it are paid at most.</param>
public sealed record FairReturn(float Seconds, float Longest, Currency Money, Currency Experience, params (Goods Goods, Currency Amount)[] Goods);

/// <summary>Greets a player who comes back to the fair with all it has made without him.</summary>
public sealed class AwaySheet : Widget
{
    private const float FillSeconds = 1;

    private readonly FairReturn back;
    private float shown;

    public AwaySheet(FairReturn back, Action take)
    {
        this.back = back;
        var farmer = Showcase.Whole(CharacterType.Farmer, motion: "Talk3");
        farmer.Place = Left(12, 170, 200);
        Place = Fill();
        Children =
        [
            new Card(Texts.WelcomeBack, take)
            {
                Place = Centre(0, 0, 660),
                Children =
                [
                    new Widget
                    {
                        Place = Wide(200),
                        Children =
                        [
                            farmer,
                            new Text(Texts.FairWentOn, Styles.Heading) { Place = Fill(190, 12, 0, 118), Wraps = true, Align = Align.Centre },
                            new Image(Icons.Money) { Place = BottomLeft(196, 14, 92, 92) },
                            new Text(() => $"+{back.Money:k}", Styles.Reward) { Place = BottomRight(0, 14, 300, 92), Align = Align.Centre },
                        ],
                    },
                    new Widget
                    {
                        Place = Centre(),
                        Layout = Grid(columns: 5, gap: 14, padding: new(0, 4, 0, 8)),
                        Children =
                        [
                            new Tile(Icons.ActivityDirectorExp, () => $"{back.Experience:k}", Styles.Amount) { IsGhost = true },
                            .. back.Goods.Select(part => new GoodsTile(part.Goods, side: 98, () => $"{part.Amount:k}")),
                        ],
                    },
                    new ProgressBar(() => shown, () => Texts.AwayFor((int)back.Seconds)) { Place = Wide(38) },
                    new Text(() => Texts.AwayAtMost((int)back.Longest), Styles.Small) { Place = Wide(26), Align = Align.Centre },
                    new Text(Texts.FairEarnsLess, Styles.Small) { Place = Wide(26), Align = Align.Centre },
                    new GreenButton(Texts.Collect, take) { Place = Centre(0, 0, 300, 88) },
                ],
            },
        ];
    }

    protected override void OnEnable() => this.Tween(FillSeconds, share => shown = share * MathF.Min(back.Seconds / back.Longest, 1));
}
