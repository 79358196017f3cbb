namespace Game;

/// <summary>
/// Gives something for a film. It says how the player would pay: by watching, with a ticket, or not at all. While there is no film it is grey.
/// </summary>
public sealed class AdButton : Button
{
    private readonly Image icon;
    private readonly Text words;

    public AdButton(Func<Phrase> label, Action clicked) : base(Skins.Blue)
    {
        OwnSize = new(230, 76);
        Clicked = clicked;
        Children =
        [
            icon = new Image(Icons.Ad) { Place = Left(18, 48, 48), IsGhost = true },
            words = new Text(label, Styles.OnBlue) { Place = Fill(74, 6, 18, 11), Align = Align.Centre, Wraps = true },
        ];
    }

    /// <summary>What it is for, in reports.</summary>
    public required string Placement { private get; init; }

    /// <summary>Whether the player has what it costs beside the film.</summary>
    public Func<bool> CanPay { private get; init; } = static () => true;

    /// <summary>Two quick clicks mean one film, or one ticket.</summary>
    public override object? Deed => null;

    protected override void OnEnable() => Run(Offer());

    protected override void OnRead()
    {
        bool isFree = ShopManager.Instance.IsNoAds(), hasTicket = AdsManager.HasTicket;
        (Picture, icon.Picture, words.Style) = isFree ? (Skins.Gold, Icons.Gift, Styles.OnGold)
            : hasTicket ? (Skins.Green, Icons.Ticket, Styles.OnGreen)
            : AdsManager.isCanPlayAd ? (Skins.Blue, Icons.Ad, Styles.OnBlue)
            : (Skins.Grey, Icons.Ad, Styles.Button);
        if (!CanPay()) (Picture, words.Style) = (Skins.Grey, Styles.Button);
    }

    // With a ticket it asks for no film.
    private async Routine Offer()
    {
        await Until(() => IsToBeSeen);
        if (!AdsManager.HasTicket) Tell(new AdOffered(Placement));
    }
}
