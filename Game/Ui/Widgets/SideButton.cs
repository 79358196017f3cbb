namespace Game;

/// <summary>A round-cornered button over the world with its name below. Badges are put among its children.</summary>
public sealed class SideButton : Button
{
    private readonly Text name;

    public SideButton(Picture icon, Func<Phrase> label, Action clicked) : base(Skins.Side)
    {
        OwnSize = new(84, 84);
        Clicked = clicked;
        Children = [new Image(icon) { Place = Centre(0, 2, 60, 60), IsGhost = true }, name = new Text(label, Styles.Badge) { Place = Bottom(-19, 112) }];
    }

    /// <summary>How long its name can be before it gets smaller.</summary>
    public float NameWidth { init => name.Place = Bottom(-19, value); }

    // Its name can be pressed too.
    protected override bool Covers(Vector2 point) => MathF.Abs(point.X - Size.X / 2) <= 56 && point.Y >= -22 && point.Y <= Size.Y;
}
