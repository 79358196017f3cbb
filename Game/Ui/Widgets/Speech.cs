namespace Game;

/// <summary>
/// Somebody speaks to the player: he stands behind the bubble, and his words appear letter by letter. A press shows them all, the next one goes on.
/// </summary>
public sealed class Speech : Image
{
    private const float LettersPerSecond = 45;

    private readonly Text words;
    private float shown;

    public Speech(Showcase speaker, Func<Phrase> name, Func<Phrase> words, Action next) : base(null)
    {
        OwnSize = new(710, 420);
        speaker.Place = TopLeft(16, 0, 250, 250);
        Clicked = () =>
        {
            if (shown < this.words!.Count) shown = this.words.Count;
            else next();
        };
        Children =
        [
            speaker,
            new Image(Skins.SpeechBubble)
            {
                Place = Fill(0, 206, 0, 0),
                IsGhost = true,
                Children =
                [
                    new Image(Skins.Tag)
                    {
                        Place = TopLeft(24, -26, 250, 54),
                        Children = [new Text(name, Styles.Button) { Place = Fill(16, 0, 16, 5), Align = Align.Centre }],
                    },
                    this.words = new Text(words, Styles.Speech) { Place = Fill(32, 44, 78, 28), Align = Align.Left, Wraps = true },
                    new Image(Icons.Next) { Place = BottomRight(18, 20, 46, 46), ShownIf = () => shown >= this.words!.Count },
                ],
            },
        ];
    }

    protected override void OnEnable() => shown = 0;

    protected override void OnUpdate() => words.Shown = (int)(shown += LettersPerSecond * Delta);
}
