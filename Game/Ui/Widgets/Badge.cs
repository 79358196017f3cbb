namespace Game;

/// <summary>A small red plate at the corner of something, with how many things wait there. It hides itself where there are none.</summary>
public sealed class Badge : Image
{
    /// <summary>Counts what waits for that tag.</summary>
    public Badge(RedDotTag tag) : this(() => RedDotMgr.Instance.Waiting(tag)) { }

    public Badge(Func<int> count) : base(Skins.Badge)
    {
        Place = TopRight(-10, -10, 32, 32);
        Floats = true;
        IsGhost = true;
        ShownIf = () => count() > 0;
        Children = [new Text(() => $"{count()}", Styles.Mark) { Place = Centre(0, 1, 24) }];
    }
}
