namespace Game;

/// <summary>Offers for diamonds what is missing for a purchase, and then lets the purchase go on. Some of the coins can be had for ads.</summary>
public sealed class ResourcesTips : PanelBase
{
    private const string CoinFilm = "Resources_Tips_Coin";

    private List<ResourcesUsed> needed = [];
    private Func<Phrase> message = () => "";
    private Action? purchase;
    private string reason = "";
    private int onceCoin, adNumber;

    public ResourcesTips() => Children =
    [
        new Card(Texts.Tips, Close)
        {
            Children =
            [
                new Text(() => message(), Styles.Plain) { Place = Centre(0, 0, 520), Wraps = true, Align = Align.Centre },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 18),
                    Children = [Slot(ResourcesType.Coin), Slot(ResourcesType.RareCard), Slot(ResourcesType.EpicCard)],
                },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 16, padding: new(0, 10, 0, 0)),
                    Children =
                    [
                        new AdButton(() => Texts.CoinsForAnAd(onceCoin), WatchAd)
                        {
                            ShownIf = IsForFilms,
                            Placement = CoinFilm,
                        },
                        new PriceButton(ResourcesType.Diamond, Price, Exchange),
                    ],
                },
                new Text(() => Texts.FilmsLeft(adNumber), Styles.Small) { Place = Centre(), ShownIf = IsForFilms },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <summary>The price of one.</summary>
    public static int DiamondsFor(ResourcesType type) => type switch
    {
        ResourcesType.Coin => G.dc.gd.diamondsValue.coin,
        ResourcesType.RareCard => G.dc.gd.diamondsValue.rareCard,
        ResourcesType.EpicCard => G.dc.gd.diamondsValue.epicCard,
        _ => throw new ArgumentException($"Diamonds do not buy {type}."),
    };

    /// <summary>
    /// Opens it for what is missing. <paramref name="usedCallback"/> tries the purchase again; <paramref name="kind"/> says of what kind it is.
    /// </summary>
    public void ShowTips(Action usedCallback, Func<Phrase> tips, List<ResourcesUsed> needUsed, string kind)
    {
        (purchase, message, needed, reason) = (usedCallback, tips, needUsed, kind);
        var coins = GameManager.Instance.GetStarLevelConfig().OneSumCoins;
        onceCoin = coins[Stage.Random.Next(coins.Length)];
        adNumber = (Missing(ResourcesType.Coin).GetValueInt() + onceCoin - 1) / onceCoin;
        UIManager.Open<ResourcesTips>();
    }

    public override void HidePanel()
    {
        base.HidePanel();
        if (reason.Length > 0) Tell(new ExchangeAnswered(reason, IsTaken: false)); // films may have given all that was missing
        (needed, reason) = ([], "");
    }

    private bool IsForFilms() => adNumber > 0 && AdsManager.HasReward;

    private Tile Slot(ResourcesType type) =>
        new(Icons.Of(type), () => Texts.Amount(type, Missing(type))) { OwnSize = new(140, 140), ShownIf = () => Missing(type) > new Currency(0) };
    private Currency Missing(ResourcesType type) => needed.Find(need => need.resourceType == type)?.currency ?? new Currency(0);
    private Currency Price() => needed.Aggregate(new Currency(0), (sum, need) => sum + need.currency * DiamondsFor(need.resourceType));

    private void Exchange()
    {
        if (needed.Count == 0) return;
        var (bought, next) = (needed, purchase);
        bool isPaid = Wallet.PayOrSay(new ResourcesData(ResourcesType.Diamond, Price()), "exchangeDiamond_Use");
        if (isPaid)
        {
            foreach (var need in bought) Give(need);
            Tell(new ExchangeAnswered(reason, IsTaken: true));
            (needed, reason) = ([], "");
        }
        UIManager.Close<ResourcesTips>();
        if (isPaid) next?.Invoke();
    }

    private static void Give(ResourcesUsed need)
    {
        var channel = $"exchange_{need.resourceType}";
        if (need.resourceType == ResourcesType.Coin) Wallet.Add(ResourcesType.Coin, need.currency, channel);
        else DirectorManager.Instance.AddDirectorCards(need.cardId, need.currency.GetValueInt());
    }

    /// <summary>What an ad has given is no longer missing, and neither asked for nor given again.</summary>
    private void WatchAd() => AdsManager.PlayAd(CoinFilm).Then(() =>
    {
        int left = Math.Max(Missing(ResourcesType.Coin).GetValueInt() - onceCoin, 0);
        Rewards.Give(ResourcesType.Coin, new Currency(onceCoin), CoinFilm);
        adNumber--;
        needed.RemoveAll(need => need.resourceType == ResourcesType.Coin);
        if (left > 0) needed.Add(new ResourcesUsed(ResourcesType.Coin, new Currency(left)));
        if (needed.Count == 0) UIManager.Close<ResourcesTips>();
    });
}
