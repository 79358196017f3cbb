namespace Game;

/// <summary>Shows a full purse and what it takes to have it.</summary>
public abstract class PursePanel : PanelBase
{
    private static readonly Dictionary<ResourcesType, Picture> Pictures = ((ResourcesType[])[ResourcesType.Money, ResourcesType.Coin, ResourcesType.Diamond])
        .ToDictionary(type => type, type => (Picture)new Likeness(Purse.ShapeOf(type)) { Pitch = 26 });

    private Action<bool>? over;
    private Purse? purse;

    protected PursePanel() => Children =
    [
        new Card(() => purse is null ? "" : Texts.PurseTitle(purse.Type), Close)
        {
            Children =
            [
                new Image(Skins.Inside(Rarity.Epic))
                {
                    Place = Centre(0, 0, 360, 290),
                    Clicked = () =>
                    {
                        if (AbTest.IsBTest(AbData.VIPBonusClick)) Begin(AdsManager.PlayAd);
                    },
                    Children =
                    [
                        new Image(Icons.Glory) { Place = Centre(0, 10, 340, 280), IsGhost = true, Opacity = 0.5f },
                        new Image(null) { Place = Centre(0, 24, 210, 210), Look = () => purse is null ? null : Pictures[purse.Type], IsGhost = true },
                        new Text(() => purse is null ? "" : Texts.Gain(purse.Amount), Styles.Money) { Place = Bottom(10, 340), Align = Align.Centre },
                    ],
                },
                new Text(() => purse is null ? "" : Texts.PurseExplained(purse), Styles.Plain)
                {
                    Place = Centre(0, 0, 540),
                    Align = Align.Centre,
                    Wraps = true,
                },
                new FilmButtons(() => purse?.Placement ?? "", label: null, Begin),
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    /// <summary>What it shows, and who wants to know whether it was taken when the panel closes.</summary>
    public void Offer(Purse offered, Action<bool> over) => (purse, this.over) = (offered, over);

    public override void HidePanel()
    {
        Finish(isTaken: false);
        base.HidePanel();
    }

    private void Begin(Func<string, Wait> pay)
    {
        if (purse is not { } wanted) return;
        pay(wanted.Placement).Then(() =>
        {
            wanted.Give();
            if (purse != wanted) return; // it shows another by now
            Finish(isTaken: true);
            UIManager.Close(this);
        });
    }

    private void Finish(bool isTaken)
    {
        var asked = over;
        over = null;
        asked?.Invoke(isTaken);
    }
}

/// <summary>A purse that somebody has brought or that has flown past.</summary>
public sealed class Ads_ASumOfResource : PursePanel;

/// <summary>A purse that has been found in the grass.</summary>
public sealed class AdsSceneResourcePanel : PursePanel;
