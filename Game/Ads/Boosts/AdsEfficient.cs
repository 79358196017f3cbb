namespace Game;

/// <summary>Offers help for a film: quicker nuns or cooks, guests at once, candles for the mayor.</summary>
public sealed class AdsEfficient : PanelBase
{
    private const float Apart = 120;

    private readonly Widget picture;
    private ADSTag subject;
    private int amount;

    public AdsEfficient() => Children =
    [
        new Card(() => Texts.HelpTitle(subject), Close)
        {
            Children =
            [
                picture = new Image(Skins.Inside(Rarity.Rare)) { Place = Centre(0, 0, 460, 260) },
                new Text(() => Texts.HelpExplained(subject, amount), Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                new Text(() => Texts.HelpThanks(GameManager.Economy.GetIncome() * AdsCtrl.ThanksMinutes), Styles.Effect)
                {
                    Place = Centre(0, 0, 540),
                    Align = Align.Centre,
                },
                new FilmButtons(() => PlacementOf(subject), () => Texts.HelpGain(subject, amount), Begin),
            ],
        },
    ];

    /// <summary>What is offered. How many families or candles it is, is drawn anew.</summary>
    public ADSTag Subject
    {
        set
        {
            subject = value;
            var terms = GameManager.Instance.GetStarLevelConfig();
            int[] amounts = value == ADSTag.Ads_Civilians ? terms.ComeToXCar : value == ADSTag.Ads_Candle ? terms.CandleRewards : [0];
            amount = amounts[Stage.Current.Random.Next(amounts.Length)];
            Show(value);
        }
    }

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        base.ShowPanel();
        AdsData.Instance.Find(subject)?.IsHeld = true;
    }

    /// <summary>Closing it means "not now": it comes again.</summary>
    public override void HidePanel()
    {
        AdsData.Instance.Find(subject)?.Withdraw();
        base.HidePanel();
    }

    private static string PlacementOf(ADSTag tag) => tag switch
    {
        ADSTag.Ads_MoveSpeed => "Nuns_Speed_Up",
        ADSTag.Ads_Civilians or ADSTag.Ads_Hunger or ADSTag.Ads_Candle => $"{tag}",
        _ => "",
    };

    private void Begin(Func<string, Wait> pay)
    {
        var (tag, count) = (subject, amount);
        pay(PlacementOf(tag)).Then(() =>
        {
            AdsCtrl.Instance.Help(tag, count);
            UIManager.Close<AdsEfficient>();
        });
    }

    private void Show(ADSTag tag)
    {
        picture.Node.Clear();
        Widget[] shown = tag switch
        {
            ADSTag.Ads_MoveSpeed => Three(CharacterType.Nun, "Run"),
            ADSTag.Ads_Hunger => Three(CharacterType.CanteenCooker, "EmotionHappy"),
            ADSTag.Ads_Civilians => Three(CharacterType.Civilian, "HappyWalk"),
            _ => [new Image(Icons.Candle)],
        };
        for (int i = 0; i < shown.Length; i++) shown[i].Place = Centre(Apart * (i - (shown.Length - 1) / 2f), 4, 220, 244);
        foreach (var part in shown) picture.Node.Add(part);

        static Widget[] Three(CharacterType who, string motion) => [.. Enumerable.Range(0, 3).Select(turn => Showcase.Whole(who, turn, motion))];
    }
}
