namespace Game;

/// <summary>Something the player has to know before going on. It lies over everything until it is closed.</summary>
public sealed class Notice : Image
{
    private readonly Action? closed;

    public Notice(Func<Phrase> words, Action? closed = null) : base(Skins.Shade)
    {
        this.closed = closed;
        Node.Survives = true;
        Place = Fill(-4);
        Children =
        [
            new Card(Texts.NoticeTitle)
            {
                Children =
                [
                    new Text(words, Styles.Heading) { Place = Wide(), Wraps = true },
                    new GreenButton(Texts.NoticeClose, Close) { OwnSize = new(220, 80) },
                ],
            },
        ];
    }

    /// <summary>The player has read it.</summary>
    public void Close()
    {
        Destroy();
        closed?.Invoke();
    }

    // The first loading screen puts itself in front, and so does this.
    protected override void OnLateUpdate() => Node.ToFront();
}
