namespace Game;

/// <summary>How a merge event is played, line by line. A press shows all lines at once.</summary>
public sealed class MergeRules : Card
{
    private const float Pause = 0.7f;

    private readonly Widget[] lines;

    public MergeRules(MergeSeason season, Action close) : base(season.Title, close)
    {
        Clicked = () =>
        {
            foreach (var line in lines!) line.ScaleTo(1, 0);
        };
        Children =
        [
            .. lines =
            [
                new ListRow(season.First.Icon, Texts.JoinLikes), new ListRow(season.Finds, Texts.JoinFinds), new ListRow(season.Last.Icon, Texts.TakeFinished),
                new ListRow(Icons.Of(ResourcesType.RareChest), season.Purpose),
            ],
            new GreenButton(season.ToStall, close, season.First.Icon) { OwnSize = new(330, 84), Place = Centre() },
        ];
    }

    protected override void OnEnable()
    {
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].Node.Scale = 0;
            lines[i].ScaleTo(1, 0.3f, Ease.OutBack, delay: Pause * i);
        }
    }
}
