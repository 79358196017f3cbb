namespace Game;

/// <summary>A white row of a list: a picture, a name and something at the right end to press. The whole row presses it too, unless it is a price.</summary>
public sealed class ListRow : Image
{
    private const float Margin = 18, Icon = 52, Height = 82, HeightOfTwo = 104;

    private readonly Widget? control;
    private readonly Text name;
    private readonly float left, right;

    public ListRow(Picture? icon, Func<Phrase> label, Widget? control = null) : base(Skins.Row)
    {
        this.control = control;
        Place = Wide(Height);
        left = icon is null ? Margin : 2 * Margin + Icon;
        right = control is null ? Margin : control.OwnSize.X + 2 * Margin;
        Children =
        [
            new Image(icon) { Place = Left(Margin, Icon, Icon) },
            name = new Text(label, Styles.Heading) { Place = Fill(left, 0, right, 2), Align = Align.Left, Wraps = true },
        ];
        if (control is null) return;
        control.Place = Right(14);
        if (control is not PriceButton) Clicked = control.Clicked;
        Node.Add(control);
    }

    public override object? Deed => control is null ? this : control.Deed;

    /// <summary>Said below the name.</summary>
    public Func<Phrase> Note
    {
        init => Second(new Text(value, Styles.Small) { Place = Fill(left, 51, right, 8), Align = Align.Left, Wraps = true });
    }

    /// <summary>How far it has come, below the name, with words on it.</summary>
    public (Func<float> Share, Func<Phrase> Words) Progress
    {
        init => Second(new ProgressBar(value.Share, value.Words) { Place = Fill(left, 62, right, 16) });
    }

    private void Second(Widget line)
    {
        Place = Wide(HeightOfTwo);
        name.Place = Fill(left, 8, right, 52);
        Node.Add(line);
    }
}
