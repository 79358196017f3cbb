namespace Game;

/// <summary>What the player has of something, at the top of the screen. A press shows how to get more.</summary>
public sealed class Counter : Button
{
    public Counter(Picture icon, Func<Phrase> amount, Action? more = null) : base(Skins.Counter)
    {
        OwnSize = new(176, 50);
        Clicked = more;
        Children =
        [
            new Image(icon) { Place = Left(-18, 60, 60), IsGhost = true },
            new Text(amount, Styles.Counter) { Place = Fill(46, 0, more is null ? 22 : 40, 2), Align = Align.Centre },
            new Image(Icons.Plus) { Place = Right(5, 34, 34), Active = more is not null, IsGhost = true },
        ];
    }
}
