namespace Engine;

/// <summary>A line one can type in. A touch selects it, another one elsewhere deselects it.</summary>
public class TextInput : Image
{
    private const float Margin = 16, BlinkSeconds = 0.5f;

    private readonly Text shown;
    private readonly Image caret;
    private string words = "";
    private int at;

    public TextInput(Picture plate, Picture line, TextStyle style) : base(plate)
    {
        Children =
        [
            shown = new Text(Say, style) { Place = Place.Fill(Margin, 0, Margin, 0), Align = Align.Left },
            caret = new Image(line) { Place = Place.Left(0, 3, style.Size * 1.2f), IsGhost = true, ShownIf = () => IsSelected },
        ];
    }

    /// <summary>What has been typed. Longer words than allowed lose their end.</summary>
    public string Words
    {
        get => words;
        set
        {
            var cut = value.Length <= MaxLength ? value : value[..(char.IsHighSurrogate(value[MaxLength - 1]) ? MaxLength - 1 : MaxLength)];
            if (words == cut) return;
            words = cut;
            at = Math.Min(at, words.Length);
        }
    }

    /// <summary>Said while there is nothing in it.</summary>
    public Func<Phrase>? Hint { get; init; }

    /// <summary>Counted as a string counts its length.</summary>
    public int MaxLength { get; init; } = 100;

    public bool IsSelected => Stage.Screen.Focus == this;

    protected override void OnDisable()
    {
        if (IsSelected) Stage.Screen.Focus = null;
    }

    protected override void OnUpdate()
    {
        if (!IsSelected) return;
        Type(string.Concat(Stage.Input.Typed.Where(letter => !char.IsControl(letter))));
        if (Stage.Input.Edits(Key.Backspace) && at > 0) Cut(Before, at);
        if (Stage.Input.Edits(Key.Delete)) Cut(at, After);
        if (Stage.Input.Edits(Key.Left)) at = Before;
        if (Stage.Input.Edits(Key.Right)) at = After;
        if (Stage.Input.Edits(Key.Home)) at = 0;
        if (Stage.Input.Edits(Key.End)) at = words.Length;
        if (Stage.Input.Edits(Key.Enter)) Stage.Screen.Focus = null;
    }

    protected override void OnRead()
    {
        base.OnRead();
        if (!IsSelected) return;
        caret.Offset = new(Margin + shown.WidthOf(words.AsSpan(0, at)), 0);
        caret.Opacity = Stage.Clock.Real.Now % (2 * BlinkSeconds) < BlinkSeconds ? 1 : 0;
    }

    internal void Gain() => at = words.Length;

    // Some letters take two units, and the caret never stands between them.
    private int Before => Math.Max(at - (at > 1 && char.IsLowSurrogate(words[at - 1]) ? 2 : 1), 0);
    private int After => Math.Min(at + (at < words.Length && char.IsHighSurrogate(words[at]) ? 2 : 1), words.Length);

    private Phrase Say() => words.Length > 0 || IsSelected || Hint is null ? words : Hint();

    private void Type(string typed)
    {
        if (typed.Length == 0 || words.Length + typed.Length > MaxLength) return;
        int next = at + typed.Length;
        Words = words.Insert(at, typed);
        at = next;
    }

    private void Cut(int from, int to)
    {
        at = from;
        Words = words.Remove(from, to - from);
    }
}
