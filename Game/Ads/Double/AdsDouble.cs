namespace Game;

/// <summary>Where one sister works there are two: a film doubles what the house earns. The first time is a present, and begins when the panel opens.</summary>
public sealed class AdsDouble : PanelBase
{
    private const float Minute = 60;

    public AdsDouble() => Children =
    [
        new Card(Texts.DoubleTitle, Close)
        {
            Place = Centre(0, 0, 650),
            Children =
            [
                new Text(() => Texts.DoubleExplained(DoubleIncome.Once / Minute), Styles.Plain)
                {
                    Place = Centre(0, 0, 560, 66),
                    Align = Align.Centre,
                    Wraps = true,
                },
                new Widget
                {
                    Place = Wide(300),
                    Children =
                    [
                        new Crew(Rarity.Common, count: 1) { Place = Left(0, 220, 296) },
                        new Image(Icons.Next) { Place = Centre(-42, 10, 76, 76) },
                        new Crew(Rarity.Epic, count: 2) { Place = Right(0, 290, 296) },
                    ],
                },
                new ProgressBar(() => State.Boost.SecondsLeft / DoubleIncome.Most, () => Texts.DoubleLeft(State.Boost.SecondsLeft, DoubleIncome.Most))
                {
                    Place = Wide(38),
                },
                new FilmRow(),
                new FilmButtons(() => "Ads_Double", () => Texts.MoreMinutes(DoubleIncome.Once / Minute), pay => State.Begin(pay))
                {
                    IsOfUse = () => !State.IsLongEnough,
                },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    private static DoubleIncome State => DoubleIncome.Instance;

    public override void ShowPanel()
    {
        base.ShowPanel();
        if (DoubleIncome.IsGift) State.Begin();
    }

    /// <summary>Sisters at work, and what the house earns with so many.</summary>
    private sealed class Crew : Image
    {
        private const float Apart = 120;

        public Crew(Rarity rarity, int count) : base(Skins.Inside(rarity)) => Children =
        [
            .. Enumerable.Range(0, count).Select(i =>
            {
                var sister = Showcase.Whole(CharacterType.Nun, motion: "EmotionHappy");
                sister.Place = Centre(Apart * (i - (count - 1) / 2f), 4, 200, 262);
                return sister;
            }),
            new Text(() => Texts.PerMinute(Usual * count), Styles.Price with { Outline = Palette.Ink }) { Place = Bottom(12, 260), Align = Align.Centre },
        ];

        private static Currency Usual => GameManager.Instance.GetIncome() * (AdsCtrl.Instance.IsADSDouble ? 0.5f : 1);
    }

    /// <summary>Films watched so far, and the diamonds that a full row pays.</summary>
    private sealed class FilmRow : Widget
    {
        public FilmRow()
        {
            Place = Centre();
            Layout = Row(gap: 18);
            Children =
            [
                .. Enumerable.Range(0, DoubleIncome.Row).Select(i => new Image(Icons.Ad)
                {
                    OwnSize = new(56, 56),
                    Look = () => i < State.Watched ? Icons.WatchedFilm : Icons.FilmAhead,
                }),
                new RewardTile(DoubleIncome.Bonus, () => State.HasBonus ? RewardState.Ready : RewardState.Ahead, State.TakeBonus)
                {
                    OwnSize = new(92, 92),
                    Children = [new TimeTag(() => State.HasBonus ? 0 : State.BonusRests) { Floats = true, Place = Bottom(-12, 116, 30) }],
                },
            ];
        }
    }
}
