namespace Game;

/// <summary>Asks for stars. The first tap, wherever it is, picks all five; others can still be picked.</summary>
public sealed class EvaluatePanel : PanelBase
{
    private const int Most = 5;
    private const float Side = 92, AppearSeconds = 0.22f;

    private readonly Widget hint, buttons;
    private int stars;

    public EvaluatePanel() => Children =
    [
        new Card(Texts.RatingTitle)
        {
            Children =
            [
                Sister(),
                new Text(Texts.RatingQuestion, Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                new Widget
                {
                    Place = Centre(),
                    Layout = Row(gap: 10),
                    Children = [.. Enumerable.Range(1, Most).Select(star => new Button(Icons.EmptyStar)
                    {
                        OwnSize = new(Side, Side),
                        Look = () => star <= stars ? Icons.Star : Icons.EmptyStar,
                        Clicked = () => Pick(star),
                    })],
                },
                new Widget
                {
                    Place = Centre(0, 0, 540, 80),
                    Children =
                    [
                        hint = new Image(Icons.Hand) { Place = Centre(0, 0, 80, 80), IsGhost = true },
                        buttons = new Widget
                        {
                            Place = Centre(),
                            Layout = Row(gap: 16),
                            Children = [new LabelButton(Texts.NotNow, Refuse) { OwnSize = new(220, 76) }, new GreenButton(Texts.GiveStars, Confirm)],
                        },
                    ],
                },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;
    public override bool HasReason => !RatingPrompt.IsAnswered;

    public override void ShowPanel()
    {
        base.ShowPanel();
        Pick(0);
    }

    public override void OnBack() => Refuse();

    protected override void OnUpdate()
    {
        if (stars == 0 && Stage.Input.WasPressed) Pick(Most);
    }

    private static Showcase Sister()
    {
        var sister = Showcase.Whole(CharacterType.Nun, motion: "Talk3");
        sister.Place = Centre(0, 0, 230, 230);
        return sister;
    }

    private void Pick(int count)
    {
        stars = count;
        hint.Active = count == 0;
        if (buttons.Active == count > 0) return;
        buttons.Active = count > 0;
        Stage.Screen.Surprise(); // they come to where somebody may just be pressing
        buttons.Node.Scale = 0.01f;
        buttons.ScaleTo(1, AppearSeconds, Ease.OutBack);
    }

    private static void Refuse()
    {
        RatingPrompt.Skip(GameManager.Instance.WorldId);
        UIManager.Close<EvaluatePanel>();
    }

    private void Confirm()
    {
        RatingPrompt.Confirm(stars);
        UIManager.Close<EvaluatePanel>();
    }
}
