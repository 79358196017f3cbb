namespace Game;

/// <summary>How long something is still there, or until it is there again. It hides itself when the time is over.</summary>
public sealed class TimeTag : Image
{
    public TimeTag(Func<float> secondsLeft) : base(Skins.TimeTag)
    {
        OwnSize = new(134, 34);
        IsGhost = true;
        ShownIf = () => secondsLeft() > 0;
        Children =
        [
            new Image(Icons.Clock) { Place = Left(-6, 38, 38) },
            new Text(() => Texts.TimeLeft(secondsLeft()), Styles.Time) { Place = Fill(34, 0, 10, 1), Align = Align.Centre },
        ];
    }
}
