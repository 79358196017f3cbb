namespace Game;

/// <summary>Somebody stands behind a bubble, and his words appear letter by letter.</summary>
public sealed class Speech : Image
{
    private const float LettersPerSecond = 20;

    private readonly Text words;
    private float shown;

    public Speech(Showcase speaker, Func<Phrase> name, Func<Phrase> words) : base(null)
    {
        (OwnSize, IsGhost) = (new(710, 420), true);
        speaker.Place = TopLeft(16, 0, 250, 250);
        Children =
        [
            speaker,
            new Image(Skins.SpeechBubble)
            {
                Place = Fill(0, 206, 0, 0),
                Children =
                [
                    new Image(Skins.Tag)
                    {
                        Place = TopLeft(24, -26, 250, 54),
                        Children = [new Text(name, Styles.Button) { Place = Fill(16, 0, 16, 5), Align = Align.Centre }],
                    },
                    this.words = new Text(words, Styles.Speech) { Place = Fill(32, 44, 78, 28), Align = Align.Left, Wraps = true },
                    new Image(Icons.Next) { Place = BottomRight(18, 20, 46, 46), ShownIf = () => IsSaid },
                ],
            },
        ];
    }

    /// <summary>All words are there.</summary>
    public bool IsSaid { get; private set; }

    /// <summary>Says it from the beginning.</summary>
    public void Begin() => (shown, words.Shown, IsSaid) = (0, 0, false);

    /// <summary>Says the rest at once.</summary>
    public void Finish() => shown = float.MaxValue;

    protected override void OnUpdate()
    {
        if (IsSaid) return;
        Canvas?.Arrange(); // only then it is known how many letters there are
        shown += LettersPerSecond * Delta;
        while (words.IsSpace((int)shown)) shown++; // they take no time
        IsSaid = shown >= words.Count;
        words.Shown = IsSaid ? int.MaxValue : (int)shown;
    }
}
