namespace Game;

/// <summary>Offers some minutes of what the event brings for a film.</summary>
public sealed class EventAdsASumOfResource : PanelBase
{
    private EventFilm? offer;

    public EventAdsASumOfResource() => Children =
    [
        new Card(() => Texts.EventSumTitle(Gives), Close)
        {
            Children =
            [
                new Image(Skins.Inside(Rarity.Rare))
                {
                    Place = Centre(0, 0, 360, 270),
                    Children =
                    [
                        new Image(Icons.Glory) { Place = Centre(0, 10, 330, 262), IsGhost = true, Opacity = 0.5f },
                        new Image(null) { Place = Centre(0, 22, 170, 170), Look = () => Icons.Of(Gives), IsGhost = true },
                        new Text(() => Texts.Gain(offer?.Reward ?? new()), Styles.Money) { Place = Bottom(10, 340), Align = Align.Centre },
                    ],
                },
                new Text(() => offer is null ? "" : Texts.EventSumExplained(offer), Styles.Plain)
                {
                    Place = Centre(0, 0, 540),
                    Align = Align.Centre,
                    Wraps = true,
                },
                new FilmButtons(() => offer?.Placement ?? "", label: null, Begin),
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    private ResourcesType Gives => offer?.Gives ?? ResourcesType.Money;

    public override void ShowPanel()
    {
        offer = EventFilms.Instance.Shown;
        base.ShowPanel();
    }

    /// <summary>Closing it means "not now": it comes again.</summary>
    public override void HidePanel()
    {
        EventFilms.Instance.Withdraw();
        base.HidePanel();
    }

    private void Begin(Func<string, Wait> pay)
    {
        if (offer is not { } wanted) return;
        pay(wanted.Placement).Then(() =>
        {
            wanted.Take();
            UIManager.Close<EventAdsASumOfResource>();
        });
    }
}
