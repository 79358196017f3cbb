namespace Game;

/// <summary>A merge event as a stall: guests wait below its roof, and on its counter small things become great ones.</summary>
public sealed class MergePage : Widget
{
    private const float Width = 714, ScallopSide = 61, FlightSeconds = 0.3f;

    private readonly MergeEvent game;
    private readonly Feast feast;
    private readonly Image counter;
    private int knownSupplies;

    public MergePage(MergeEvent game, Action showRewards, Action close)
    {
        this.game = game;
        feast = new Feast(game.Season, () => game.Delivered);
        counter = Delivered();
        Place = Fill();
        Children =
        [
            new Card(game.Season.Title, close)
            {
                Place = Centre(0, -30, Width),
                SecondsLeft = () => game.SecondsLeft,
                Children =
                [
                    new Button(Icons.Info)
                    {
                        Meaning = Texts.HowToPlay,
                        Floats = true,
                        Place = TopRight(226, 11, 44, 44),
                        Clicked = () => MergeWindow.Open(close => new MergeRules(game.Season, close)),
                    },
                    Stall(showRewards),
                    Board = new MergeBoard(game, Take),
                    Supplies(),
                    new Widget { Place = Wide(78), Layout = Shares(gap: 14), Children = [.. game.Packs.Select(Offer)] },
                ],
            },
        ];
    }

    public MergeBoard Board { get; }

    /// <summary>Lays one more on the board.</summary>
    public Button AddButton { get; private set; } = null!;

    protected override void OnEnable() => knownSupplies = game.Supplies;

    // A gift is noticed as soon as nothing lies over it.
    protected override void OnUpdate()
    {
        if (UIManager.IsOpen<MergeWindow>()) return;
        if (game.Supplies > knownSupplies + 1) AddButton.Sparkle(reach: 110);
        knownSupplies = game.Supplies;
    }

    private void Add()
    {
        if (game.Add()) Board.Receive(AddButton.ScreenPoint);
        else if (game.Supplies == 0) MergeWindow.Open(close => MergeOffers.Supplies(game, close));
        else
        {
            AudioManager.Instance.Refuse();
            ToastManager.Show(Texts.BoardIsFull());
        }
    }

    private void Take(MergeSquare square)
    {
        if (square.Piece is not { CanBeTaken: true } piece) return;
        if (MergeEvent.IsDelivery(piece))
        {
            game.Take(square);
            Deliver(square);
        }
        else MergeOffers.Give(game.RewardOf(piece), piece.Chain.AdsBonusNumber, times => game.Take(square, times));
    }

    // What lay on that square flies to the table, and the guests cheer.
    private void Deliver(MergeSquare square)
    {
        var flying = Node.Add(new Image(game.Season.Last.Icon) { Place = BottomLeft(0, 0, 96, 96) with { Pivot = new(0.5f) }, IsGhost = true });
        flying.Offset = FromScreen(Board.PointOf(square));
        flying.SlideTo(FromScreen(counter.ScreenPoint), FlightSeconds, Ease.Out).Then(() =>
        {
            flying.Destroy();
            counter.Tween(FlightSeconds, share => counter.Node.Scale = 1 + 0.25f * Ease.Bump(share));
            counter.Sparkle(reach: 90);
            feast.Serve();
        });
    }

    private Widget Stall(Action showRewards) => new()
    {
        Place = Wide(252),
        Children =
        [
            new Image(game.Season.Sky)
            {
                Place = Fill(-20, 20, -20, -34),
                Clips = true,
                Children = [new Showcase(feast, height: 1.2f, size: 1.09f) { Place = Fill() }],
            },
            new Widget
            {
                Place = Top(0),
                Layout = Row(gap: -2),
                Children = [.. Enumerable.Range(0, 12).Select(i => new Image(game.Season.Awning[i % 2]) { OwnSize = new(ScallopSide, ScallopSide) })],
            },
            counter,
            NextReward(showRewards),
        ],
    };

    private Image Delivered() => new(Skins.Counter)
    {
        Place = BottomLeft(26, -4, 132, 50),
        Children =
        [
            new Image(game.Season.Last.Icon) { Place = Left(-22, 72, 72), IsGhost = true },
            new Text(() => $"{game.Delivered}", Styles.Counter) { Place = Fill(48, 0, 14, 2), Align = Align.Centre },
        ],
    };

    private Button NextReward(Action showRewards)
    {
        var next = () => Array.Find(game.Road, reward => !reward.IsTaken) ?? game.Again;
        return new(Skins.Row)
        {
            Place = BottomRight(4, -8, 206, 64),
            Clicked = showRewards,
            Children =
            [
                new Image(null) { Place = Right(8, 56, 56), Look = () => Icons.Of(next().Parts[0].ResourcesType), IsGhost = true },
                new Image(Skins.Groove)
                {
                    Place = Left(14, 120, 26),
                    Children =
                    [
                        new Image(Skins.Progress) { Place = Fill(), Share = () => (float)game.Delivered / next().Need },
                        new Text(() => $"{game.Delivered} / {next().Need}", Styles.Badge) { Place = Fill(4, -6, 4, -6), Align = Align.Centre },
                    ],
                },
                new Badge(() => game.Waiting),
            ],
        };
    }

    // The mouse brings the next one along the bar.
    private Widget Supplies()
    {
        const float Way = 398, Runner = 92;

        return new()
        {
            Place = Wide(104),
            Children =
            [
                new Image(Skins.Groove)
                {
                    Place = BottomLeft(18, 14, Way + 24, 28),
                    Children =
                    [
                        new Image(Skins.Progress) { Place = Fill(), Share = () => game.WayOfNext },
                        new Text(() => game.IsFull ? Texts.LarderIsFull() : GameTimeManager.GetTimeWithMinute(game.SecondsToNext), Styles.Badge)
                        {
                            Place = Fill(0, -6, 0, -6),
                            Align = Align.Centre,
                        },
                    ],
                },
                new Carrier(game, Way) { Place = BottomLeft(0, 32, Runner, Runner), IsGhost = true },
                AddButton = new SupplyButton(Add, () => game.CanAdd)
                {
                    Place = Right(6, 186, 100),
                    Children =
                    [
                        new Image(game.Season.First.Icon) { Place = Left(14, 72, 72), IsGhost = true },
                        new Image(Icons.Plus) { Place = TopLeft(60, 10, 34, 34), IsGhost = true },
                        new Text(() => $"{game.Supplies}", Styles.Amount) { Place = TopRight(10, 14, 84, 40), Align = Align.Centre },
                        new Text(() => $"/ {game.Limit}", Styles.Badge) { Place = BottomRight(10, 18, 84, 28), Align = Align.Centre },
                    ],
                },
            ],
        };
    }

    private Button Offer(MergePack pack) => new(Skins.Sand)
    {
        Place = Wide(76),
        Clicked = () => MergeWindow.Open(close => MergeOffers.Packs(game, close)),
        Children =
        [
            new Image(game.Season.PictureOf(pack)) { Place = Left(12, 56, 56), IsGhost = true },
            new Text(() => Texts.Of(pack.Row.ProductTitle), Styles.CardName) { Place = Fill(76, 8, 12, 38), Align = Align.Left },
            new Text(() => Texts.EffectOf(pack.Row), Styles.Effect) { Place = Fill(76, 38, 12, 12), Align = Align.Left },
            new Image(Icons.Check) { Place = Right(10, 48, 48), IsGhost = true, ShownIf = () => pack.Product.isBuyComlete },
        ],
    };

    /// <summary>Held, it lays one after the other as long as there are any.</summary>
    private sealed class SupplyButton(Action add, Func<bool> canAdd) : HeldButton(Skins.Green)
    {
        protected override bool CanRepeat => canAdd();

        protected override void Repeat() => add();
    }

    /// <summary>Runs along the bar as it fills.</summary>
    private sealed class Carrier(MergeEvent game, float way) : Image(game.Season.Carrier)
    {
        protected override void OnRead() => Offset = Offset with { X = game.WayOfNext * (way - 46) };
    }
}
