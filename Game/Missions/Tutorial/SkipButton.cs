namespace Game;

/// <summary>Spares those a lesson who have had it before. It lies over everything, also over who speaks and over the dark around what to press.</summary>
public sealed class SkipButton : Button
{
    public SkipButton(Action skip) : base(Skins.Sand)
    {
        Place = TopRight(18, 18, 190, 64);
        Clicked = skip;
        Children = [new Text(Texts.SkipLesson, Styles.Heading) { Place = Fill(14, 4, 14, 8), Align = Align.Centre }];
    }

    // The lesson brings its mask to the front in every frame.
    protected override void OnLateUpdate() => Node.ToFront();
}
