namespace Game;

/// <summary>A white row of a list: a picture, a name and something at the right end to press. The whole row presses it too.</summary>
public sealed class ListRow : Image
{
    private const float Margin = 18, Icon = 52;

    public ListRow(Picture? icon, Func<Phrase> label, Widget? control = null) : base(Skins.Row)
    {
        Place = Wide(82);
        float left = icon is null ? Margin : 2 * Margin + Icon, right = control is null ? Margin : control.OwnSize.X + 2 * Margin;
        Children =
        [
            new Image(icon) { Place = Left(Margin, Icon, Icon) },
            new Text(label, Styles.Heading) { Place = Fill(left, 0, right, 2), Align = Align.Left, Wraps = true },
        ];
        if (control is null) return;
        control.Place = Right(14);
        Clicked = control.Clicked;
        Node.Add(control);
    }
}
