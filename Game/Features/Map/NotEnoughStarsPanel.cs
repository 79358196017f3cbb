namespace Game;

/// <summary>More stars are to be had in another world: this leads there.</summary>
public sealed class NotEnoughStarsPanel : PanelBase
{
    public NotEnoughStarsPanel() => Children =
    [
        new Card(Texts.NotEnoughStars, Close)
        {
            Children =
            [
                new Text(Texts.StarsElsewhere, Styles.Heading) { Place = Centre(0, 0, 540, 110), Wraps = true, Align = Align.Centre },
                new Widget
                {
                    Layout = Row(gap: 24),
                    Children = [new LabelButton(Texts.Later, Close), new GreenButton(Texts.Travel, Travel)],
                },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    private static void Travel()
    {
        if (Worlds.FindMoreStars() is { } world) GameManager.Instance.SwitchScene(world.id);
    }
}
