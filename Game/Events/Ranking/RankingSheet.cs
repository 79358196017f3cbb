namespace Game;

/// <summary>Who has earned the most, and what everybody gets for what he has earned himself.</summary>
public sealed class RankingSheet : Widget
{
    private const float Height = 876;

    private readonly Tabs tabs;

    /// <param name="players">From the first to the last. Without any they are still being counted.</param>
    public RankingSheet(RankedPlayer[] players, MilestoneWay way, FairMilestone[] milestones, Func<float> secondsLeft, Action close)
    {
        Widget ranking = players.Length > 0 ? new RankingPage(players) : new Counting();
        ranking.Place = Wide(Height);
        tabs = new Tabs(
            new(Texts.Ranking, ranking) { Icon = Icons.Leaderboard },
            new(Texts.Milestones, new MilestonePage(way, milestones) { Place = Wide(Height) }) { Icon = Icons.Trophy, Waiting = way.Waiting });
        Place = Fill();
        Children =
        [
            new Card(() => tabs.Current == 0 ? Texts.Ranking() : Texts.Milestones(), close)
            {
                Place = Centre(0, -20, 714),
                SecondsLeft = secondsLeft,
                Children = [tabs],
            },
        ];
    }

    /// <summary>Shows the milestones first.</summary>
    public void OpenMilestones() => tabs.Open(1);
}

/// <summary>The podium, and below it all others. The row of the one who looks stays at the foot of the list while it is out of sight.</summary>
public sealed class RankingPage : Widget
{
    private const int OnPodium = 3;
    private const float Gap = 10, Margin = 10;

    public RankingPage(RankedPlayer[] players)
    {
        var others = players.Skip(OnPodium).ToArray();
        RankRow[] rows = [.. others.Select(player => new RankRow(player))];
        int me = Array.FindIndex(others, player => player.IsMe);
        var list = new Scroll(Column(Gap, padding: new(Margin, 2, Margin, me < 0 ? Gap : RankRow.Height + Gap))) { Place = Fill(), Children = [.. rows] };
        Children =
        [
            new Podium(players) { Place = new(Vector2.UnitY, Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, Podium.Height)) },
            new Widget
            {
                Place = Fill(-Margin, Podium.Height + 14, -Margin, 0),
                Children =
                [
                    list,
                    new ScrollBar(list, Skins.Thumb) { Place = Right(-6, 12, 500) },
                    .. others.Where(player => player.IsMe).Select(mine => new RankRow(mine)
                    {
                        Place = Foot(0, RankRow.Height, Margin),
                        ShownIf = () => !rows[me].IsSeen,
                    }),
                ],
            },
        ];
    }
}

/// <summary>The ranking is on its way.</summary>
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
