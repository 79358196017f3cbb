namespace Game;

/// <summary>
/// The podium, and below it all others. What the player has earned since the last answer of the server counts at once. His row stays at the foot of the list
/// while it is out of sight.
/// </summary>
public sealed class RankingPage : Widget
{
    private const int OnPodium = 3, RowsInSight = 5, Ahead = 3;
    private const float Gap = 10, Margin = 10, Head = 2;

    private readonly Widget ladder, foot;
    private RankRow[] rows = [];
    private Scroll? list;
    private PlayerRankMsg me = Ranking.Me;
    private int myPlace, places;

    public RankingPage() => Children =
    [
        new Counting { Place = Fill(), ShownIf = () => places == 0 && Ranking.IsCounting },
        new Widget
        {
            Place = Fill(),
            ShownIf = () => places == 0 && !Ranking.IsCounting,
            Children =
            [
                new Image(Icons.Leaderboard) { Place = Centre(0, 90, 150, 150), IsGrey = true, Opacity = 0.6f },
                new Text(Texts.NoRanking, Styles.Heading) { Place = Wide(120, margin: 30) with { Offset = new(0, -60) }, Wraps = true, Align = Align.Centre },
            ],
        },
        ladder = new Widget { Place = Fill() },
        foot = new Widget
        {
            Place = Foot(0, RankRow.Height),
            ShownIf = () => myPlace > OnPodium && !IsInSight(myPlace - OnPodium - 1),
        },
    ];

    private static EventLeaderboardManager Ranking => EventLeaderboardManager.Instance;

    protected override void OnUpdate()
    {
        me = Ranking.Me;
        var (others, wasPlace) = (Ranking.Others, myPlace);
        if (others.Count == 0) return;
        myPlace = 1 + others.Count(other => other.score > me.score);
        if (places != others.Count + 1)
        {
            places = others.Count + 1;
            ladder.Node.Clear();
            ladder.Node.Add(Lay());
        }
        if (myPlace == wasPlace) return;
        foot.Node.Clear();
        foot.Node.Add(new RankRow(myPlace, () => me));
    }

    // One that the lower edge cuts off is not: the foot lies just there.
    private bool IsInSight(int row)
    {
        float middle = Head + row * (RankRow.Height + Gap) + RankRow.Height / 2 - list!.Shift.Y;
        return middle >= 0 && middle + RankRow.Height / 2 <= list.Size.Y;
    }

    private PlayerRankMsg Find(int place) => place == myPlace ? me : Ranking.Others[place < myPlace ? place - 1 : place - 2];

    private Node[] Lay()
    {
        rows = [.. Enumerable.Range(OnPodium + 1, Math.Max(places - OnPodium, 0)).Select(place => new RankRow(place, () => Find(place)))];
        list = new Scroll(Column(Gap, padding: new(Margin, Head, Margin, RankRow.Height + Gap))) { Place = Fill(), Children = [.. rows] };
        int first = Math.Clamp(myPlace - OnPodium - Ahead, 0, Math.Max(rows.Length - RowsInSight, 0));
        list.Shift = new(0, first * (RankRow.Height + Gap)); // the race is where the player is
        return
        [
            new Podium(Math.Min(places, OnPodium), Find) { Place = new(Vector2.UnitY, Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, Podium.Height)) },
            new Widget
            {
                Place = Fill(-Margin, Podium.Height + 14, -Margin, 0),
                Children = [list, new ScrollBar(list, Skins.Thumb) { Place = Right(-6, 12, 500) }],
            },
        ];
    }
}

/// <summary>Says that the ranking is still on its way.</summary>
public sealed class Counting : Widget
{
    private readonly Image wheel;

    public Counting() => Children =
    [
        wheel = new Image(Icons.Reload) { Place = Centre(0, 40, 96, 96) },
        new Text(Texts.TakingsAreCounted, Styles.Heading) { Place = Wide(90, margin: 10) with { Offset = new(0, -60) }, Wraps = true, Align = Align.Centre },
    ];

    protected override void OnUpdate() => wheel.Angle -= 180 * Delta;
}
