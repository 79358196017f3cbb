namespace Game;

/// <summary>The slot machine of the harvest fair. It turns on when somebody closes it, and pays all the same.</summary>
public sealed class LotteryPanel_1001 : PanelBase
{
    private const float MachineHeight = 428;

    private readonly LotteryMachine machine;
    private readonly Widget controls;
    private Widget? dialog, win;

    public LotteryPanel_1001() => Children =
    [
        new Card(Texts.LotteryTitle, Close)
        {
            Place = Centre(0, 10, 714),
            Children =
            [
                new Widget
                {
                    Place = Wide(MachineHeight),
                    Children =
                    [
                        machine = new LotteryMachine([.. Lottery.Symbols.Select(symbol => Icons.OfSymbol(symbol)!)], Pull) { Place = Fill() },
                        new Counter(Icons.ThemedGachaCoin, () => $"{LotteryMgr.Tokens:k}") { Place = TopLeft(22, 22, 150, 48) },
                        new Counter(Icons.OmnipotentGachaCoin, () => $"{LotteryMgr.Jokers:k}") { Place = TopRight(66, 22, 150, 48) },
                    ],
                },
                new Button(Skins.Row)
                {
                    Place = Wide(112),
                    Clicked = () => Show(new LotteryPrizes(Lottery.Prizes, CloseDialog)),
                    Layout = Row(gap: 10, padding: new(20, 6, 20, 10)),
                    Children = [.. BestPrizes(most: 6), new Image(Icons.Unknown) { OwnSize = new(52, 92) }],
                },
                controls = new Widget
                {
                    Place = Centre(),
                    Layout = Column(gap: 14),
                    Children =
                    [
                        new Widget { Place = Centre(), Layout = Row(gap: 12), Children = [.. Lottery.Stakes.Select(StakeButton)] },
                        new PriceButton(Price.Of(ResourcesType.ThemedGachaCoin, () => Lottery.Cost) with { CanPay = () => Lottery.CanPay, Repeats = false },
                            Pull)
                        {
                            OwnSize = new(330, 100),
                            Label = () => Texts.Draw(Lottery.Stake),
                            Children = [Ribbon.Less(() => Lottery.Discount)],
                        },
                    ],
                },
                new FinishedTask { Floats = true, Place = Bottom(-122) },
            ],
        },
    ];

    private static LotteryMgr Lottery => LotteryMgr.Instance;

    private bool IsTurning
    {
        get;
        set => field = controls.IsGrey = controls.IsLocked = value;
    }

    public override void HidePanel()
    {
        CloseDialog();
        win?.Destroy();
        base.HidePanel();
    }

    public override void OnBack()
    {
        if (dialog.Exists()) CloseDialog();
        else base.OnBack();
    }

    /// <summary>Draws, or says first what that takes.</summary>
    private void Pull()
    {
        if (IsTurning) return;
        if (!Lottery.CanPay) Show(new TokensShort(CloseDialog));
        else if (Lottery.Missing > new Currency() && !LotteryMgr.NoReminder.Value) Show(new JokerQuestion(Agree, CloseDialog));
        else TurnDiscs();
    }

    private void Agree()
    {
        CloseDialog();
        TurnDiscs();
    }

    private void TurnDiscs()
    {
        if (Lottery.Draw() is not { } draw) return;
        IsTurning = true;
        AudioManager.Instance.PlayTheClip("Lottery1001");
        machine.Spin(draw.Symbols.Select(symbol => IndexOf(symbol)).ToArray()).Then(() => Pay(draw));
    }

    private void Pay(LotteryDraw draw)
    {
        IsTurning = false;
        bool isSeen = UIManager.IsOpen<LotteryPanel_1001>();
        Lottery.GivePrize(isSeen ? RewardEffect.None : RewardEffect.Text);
        if (!isSeen) return;
        machine.Cheer();
        win = UIEffect.Instance.Node.Add(new LotteryWin(draw.Prize)); // the fair may be over by now, and says so over all panels
    }

    /// <summary>Where a symbol is on the discs. One that is nowhere stops anywhere.</summary>
    private int IndexOf(string symbol)
    {
        int[] places = [.. Lottery.Symbols.Index().Where(place => place.Item == symbol).Select(place => place.Index)];
        return places.Length > 0 ? places[Stage.Random.Next(places.Length)] : Stage.Random.Next(Lottery.Symbols.Length);
    }

    private void Show(Card card)
    {
        CloseDialog();
        dialog = Node.Add(new Widget { Place = Fill(), Children = [new Image(Skins.Shade) { Place = Fill(-4), Clicked = CloseDialog }, card] });
    }

    private void CloseDialog() => dialog?.Destroy();

    /// <summary>The best of every kind.</summary>
    private static IEnumerable<Widget> BestPrizes(int most) => Lottery.Prizes.Select(line => line.Prize).GroupBy(prize => prize.eType).Take(most)
        .Select(kind => kind.MaxBy(prize => prize.GetCurrency())!).Select(prize => new Widget
        {
            OwnSize = new(84, 92),
            Children =
            [
                new BrixImage(prize) { Place = Top(2, 66, 66) },
                new Text(() => Texts.Amount(prize.eType, prize.GetCurrency()), Styles.Button) { Place = Bottom(0, 84), Align = Align.Centre },
            ],
        });

    private static Button StakeButton(int stake) => new(Skins.Sand)
    {
        OwnSize = new(104, 68),
        Look = () => Lottery.Stake == stake ? Skins.Gold : Skins.Sand,
        Clicked = () => Lottery.Stake = stake,
        Children = [new Text(() => $"x{stake}", Styles.Amount) { Place = Centre(0, 2, 90), Align = Align.Centre }],
    };
}
