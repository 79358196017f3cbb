namespace Game;

/// <summary>The star level, and below it how far it is to the next one. A click shows or hides the numbers.</summary>
public sealed class StarBadge : Button
{
    private const float FillSeconds = 0.25f, GrowSeconds = 0.5f;

    private readonly Image star;
    private readonly Text numbers;
    private float progress, target;
    private int need;
    private Wait? fill;

    public StarBadge() : base(Skins.StarPlate)
    {
        OwnSize = new(104, 104);
        Clicked = ToggleNumbers;
        Meaning = Texts.StarTip;
        Children =
        [
            star = new Image(Icons.Star)
            {
                Place = Centre(0, 6, 80, 80),
                Children = [new Text(() => $"{Stars.GetStarLevel()}", Styles.StarLevel) { Place = Centre(0, -2) }],
            },
            new Image(Skins.StarGroove)
            {
                Place = Bottom(-6, 92, 20),
                Children =
                [
                    new Image(Skins.StarFill) { Place = Fill(), Share = () => progress },
                    numbers = new Text(() => $"{MathF.Round(progress * need)}/{need}", Styles.Badge) { Place = Bottom(-24) },
                ],
            },
        ];
    }

    private static StarLevelManager Stars => StarLevelManager.Instance;

    /// <summary>Stars have been gained.</summary>
    public void Grow()
    {
        star.Node.Scale = 1;
        star.ScaleTo(1.1f, GrowSeconds, Ease.Bump);
    }

    public void ToggleNumbers() => numbers.Active = !numbers.Active;

    protected override void OnStart()
    {
        progress = target = Stars.GetSceneProgress();
        need = Stars.GetCurMaxExp().GetValueInt();
    }

    protected override void OnUpdate()
    {
        need = Stars.GetCurMaxExp().GetValueInt(); // the next level may begin with the same share
        if (Stars.GetSceneProgress() == target) return;
        float start = progress;
        target = Stars.GetSceneProgress();
        fill?.Stop();
        fill = this.Tween(FillSeconds, t => progress = float.Lerp(start, target, t));
        numbers.LightUp(1.2f);
    }
}
