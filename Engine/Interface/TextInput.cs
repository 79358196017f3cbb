namespace Engine;

/// <summary>A line one can type in. A touch puts the caret there, another one elsewhere ends the typing.</summary>
public class TextInput : Image
{
    private const float Margin = 16, BlinkSeconds = 0.5f, Pale = 0.5f;

    private readonly Text shown;
    private readonly Image caret, mark;
    private string words = "";
    private int at, from; // the caret, and where the marked letters begin or end that reach up to it

    public TextInput(Picture plate, Picture line, TextStyle style) : base(plate)
    {
        Children =
        [
            mark = new Image(line) { Place = Place.Left(0, 0, style.Size * 1.2f), IsGhost = true, Opacity = 0.25f, ShownIf = () => IsSelected && at != from },
            shown = new Text(Say, style) { Place = Place.Fill(Margin, 0, Margin, 0), Align = Align.Left },
            caret = new Image(line) { Place = Place.Left(0, 3, style.Size * 1.2f), IsGhost = true, ShownIf = () => IsSelected },
        ];
        Pressed = () => GoTo(UnderPointer, selects: false);
        Dragged = _ => GoTo(UnderPointer, selects: true);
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
            (at, from) = (Math.Min(at, words.Length), Math.Min(from, words.Length));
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
        var input = Stage.Input;
        var typed = string.Concat(input.Typed.Where(letter => !char.IsControl(letter)));
        if (typed.Length > 0) Type(typed); // which some letters are with the keys of a command
        else if (input.Commands) Obey(input);
        bool selects = input.Selects, isMarked = at != from;
        if (input.Edits(Key.Backspace)) Cut(isMarked ? from : Before);
        if (input.Edits(Key.Delete)) Cut(isMarked ? from : After);
        if (input.Edits(Key.Left)) GoTo(isMarked && !selects ? Math.Min(at, from) : Before, selects);
        if (input.Edits(Key.Right)) GoTo(isMarked && !selects ? Math.Max(at, from) : After, selects);
        if (input.Edits(Key.Home)) GoTo(0, selects);
        if (input.Edits(Key.End)) GoTo(words.Length, selects);
        if (input.Edits(Key.Enter)) Stage.Screen.Focus = null;
    }

    protected override void OnRead()
    {
        base.OnRead();
        shown.Opacity = words.Length > 0 ? 1 : Pale;
        if (!IsSelected) return;
        float x = WidthTo(at), other = WidthTo(from);
        caret.Offset = new(Margin + x, 0);
        caret.Opacity = Stage.Clock.Real.Now % (2 * BlinkSeconds) < BlinkSeconds ? 1 : 0;
        mark.Place = mark.Place with { Offset = new(Margin + Math.Min(x, other), 0), Size = mark.Place.Size with { X = Math.Abs(x - other) } };
    }

    internal void Gain() => GoTo(words.Length, selects: false);

    // Some letters take two units, and the caret never stands between them.
    private int Before => Math.Max(at - (at > 1 && char.IsLowSurrogate(words[at - 1]) ? 2 : 1), 0);
    private int After => Math.Min(at + (at < words.Length && char.IsHighSurrogate(words[at]) ? 2 : 1), words.Length);

    private string Marked => words[Math.Min(at, from)..Math.Max(at, from)];

    private int UnderPointer
    {
        get
        {
            float x = Pointer.X - Margin;
            return Enumerable.Range(0, words.Length + 1).Where(i => i == words.Length || !char.IsLowSurrogate(words[i])).MinBy(i => Math.Abs(WidthTo(i) - x));
        }
    }

    private Phrase Say() => words.Length > 0 || Hint is null ? words : Hint();

    private float WidthTo(int letter) => shown.WidthOf(words.AsSpan(0, letter));

    private void GoTo(int letter, bool selects)
    {
        at = letter;
        if (!selects) from = at;
    }

    private void Obey(Input input)
    {
        if (input.Edits(Key.A)) (from, at) = (0, words.Length);
        if (at != from && (input.Edits(Key.C) || input.Edits(Key.X))) Stage.Device.Clipboard?.Write(Marked);
        if (input.Edits(Key.X)) Cut(from);
        if (!input.Edits(Key.V)) return;
        foreach (var letter in (Stage.Device.Clipboard?.Read() ?? "").EnumerateRunes()) // as many as there is room for
            if (!System.Text.Rune.IsControl(letter)) Type($"{letter}");
    }

    private void Type(string typed)
    {
        if (words.Length - Marked.Length + typed.Length > MaxLength) return;
        Cut(from);
        int next = at + typed.Length;
        Words = words.Insert(at, typed);
        GoTo(next, selects: false);
    }

    private void Cut(int to)
    {
        var (first, last) = (Math.Min(at, to), Math.Max(at, to));
        GoTo(first, selects: false);
        Words = words.Remove(first, last - first);
    }
}
