namespace Game;

/// <summary>
/// The desk along the lower edge. The bell is in the middle, and beside it stand the four ways one always goes. What is only sometimes of use hangs on
/// the <see cref="KeyRack"/>.
/// </summary>
public sealed class Desk : Widget
{
    private readonly Image front;

    public Desk(Widget bell, params DeskThing[] things)
    {
        OwnSize = new(750, 184);
        bell.Place = Bottom(10, 150, 174);
        Children =
        [
            new Image(Skins.DeskShade) { Place = Foot(0, 340, -2000), IsGhost = true },
            front = new Image(Skins.DeskFront) { Place = Fill(-2000, 112, -2000, -14) },
            new Image(Skins.DeskTop) { Place = Fill(-2000, 90, -2000, 64) },
            .. things.Select((thing, i) =>
            {
                thing.Place = BottomLeft(6 + 147 * (i < things.Length / 2 ? i : i + 1), 0, 150, 176);
                return (Node)thing;
            }),
            bell,
        ];
    }

    /// <summary>What hangs before it, behind the names.</summary>
    public Widget Cloth { init => front.Node.Add(value); }
}

/// <summary>A thing that stands on the desk, with its name on the front below it.</summary>
public sealed class DeskThing : HudButton
{
    public DeskThing(string name, Picture icon, Func<Phrase> label, Action clicked) : base(name, icon, label, clicked) => Children =
    [
        new Button(null)
        {
            Place = Fill(),
            Clicked = Press,
            Children =
            [
                new Image(icon) { Place = Bottom(74, 92, 92), IsGhost = true },
                new Text(label, Styles.Badge) { Place = Bottom(25, 138) },
                new Badge(Waiting) { Place = TopRight(20, 8, 32, 32) },
            ],
        },
    ];

    // It always stands there: it is worth a word when something waits.
    public override bool IsNew => base.IsNew && Waiting() > 0;
}
