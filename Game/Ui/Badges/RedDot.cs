namespace Game;

/// <summary>The badge that tells of something waiting. It asks nobody by itself: <see cref="RedDotMgr"/> does when it is told to.</summary>
public sealed class RedDot : Image
{
    private readonly RedDotTag redDotTag;

    public RedDot(RedDotTag redDotTag) : base(Skins.Badge)
    {
        this.redDotTag = redDotTag;
        OwnSize = new(32, 32);
        Floats = true;
        IsGhost = true;
        Opacity = 0;
        Children = [new Text("!", Styles.Mark) { Place = Centre(0, 1) }];
    }

    public bool RedDotIsOpen() => Opacity > 0 && Node.IsLive;

    public void UpdateStatus(bool status)
    {
        if (status == Opacity > 0) return;
        Opacity = status ? 1 : 0;
        Node.Scale = 0.4f;
        this.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    protected override void OnEnable() => RedDotMgr.Instance.AddRedDot(redDotTag, this);
}
