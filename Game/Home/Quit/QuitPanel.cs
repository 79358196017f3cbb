namespace Game;

/// <summary>Asks whether to leave: from a home world the game, from an event world back home.</summary>
public sealed class QuitPanel : PanelBase
{
    public QuitPanel() => Children =
    [
        new Image(Skins.Shade) { Place = Fill(-2000), Clicked = No }, // over all of the window also while the panel grows
        new Card(Texts.Tips, No)
        {
            Children =
            [
                new Text(() => GameManager.Kind.LeaveQuestion, Styles.Heading)
                {
                    Place = Centre(0, 0, 540, 90),
                    Wraps = true,
                    Align = Align.Centre,
                },
                new Widget
                {
                    Layout = Row(gap: 24),
                    Children = [new LabelButton(Texts.Yes, Yes), new GreenButton(Texts.No, No)],
                },
            ],
        },
    ];

    // Its own shade lies over the HUD too.
    public override bool DimsWorld => false;

    private static void No() => UIManager.Close<QuitPanel>();
    private static void Yes() => GameManager.Kind.Leave();
}
