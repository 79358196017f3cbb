namespace Game;

/// <summary>
/// The desk along the lower edge. The bell is in the middle, and beside it stand the four ways one always goes. What is only sometimes of use hangs on
/// the <see cref="KeyRack"/>.
/// </summary>
public sealed class Desk : Widget
{
    public Desk(Widget bell, params DeskThing[] things)
    {
        OwnSize = new(750, 184);
        bell.Place = Bottom(10, 150, 174);
        Children =
        [
            new Image(Skins.DeskShade) { Place = Foot(0, 340, -2000), IsGhost = true },
            new Image(Skins.DeskFront) { Place = Fill(-12, 112, -12, -14) },
            new Image(Skins.DeskTop) { Place = Fill(-18, 90, -18, 64) },
            .. things.Select((thing, i) =>
            {
                thing.Place = BottomLeft(6 + 147 * (i < things.Length / 2 ? i : i + 1), 0, 150, 176);
                return (Node)thing;
            }),
            bell,
        ];
    }
}

/// <summary>A thing that stands on the desk, with its name on the front below it.</summary>
public sealed class DeskThing : Button
{
    public DeskThing(Picture icon, Func<Phrase> name, Action clicked) : base(null)
    {
        Clicked = clicked;
        Children = [new Image(icon) { Place = Bottom(74, 92, 92), IsGhost = true }, new Text(name, Styles.Badge) { Place = Bottom(25, 138) }];
    }

    /// <summary>How many things wait there.</summary>
    public Func<int> Waiting { init => Children = [new Badge(value) { Place = TopRight(20, 8, 32, 32) }]; }
}
