namespace Game;

/// <summary>The way to the next reward, and all of them hanging from strings like the flags of the fair.</summary>
public sealed class MilestonePage : Widget
{
    private const int Columns = 4;
    private const float RowHeight = 178, Gap = 8, ListHeight = 760;

    public MilestonePage(MilestoneWay way, FairMilestone[] milestones)
    {
        ResData Next() => milestones.First(static milestone => milestone.IsNext()).Reward;
        int next = Array.FindIndex(milestones, milestone => milestone.State() != RewardState.Taken);
        var list = new Scroll(Column(Gap, padding: new(0, 6, 0, 10)))
        {
            Children = [.. milestones.Chunk(Columns).Select(Line)],
            Shift = new(0, Math.Max(next / Columns - 1, 0) * (RowHeight + Gap)),
        };
        Layout = Column(gap: 12);
        Children =
        [
            new ListRow(Icons.MoneyPile, Texts.EarnedAtTheFair,
                new Tile(() => Icons.Of(Next().eType), () => Texts.Amount(Next().eType, Next().GetCurrency()), Styles.Amount)
            {
                OwnSize = new(82, 82),
                IsGhost = true,
            })
            {
                Progress = (way.Share, way.Say),
            },
            new ListWindow(list, ListHeight),
        ];
    }

    // A short last line keeps its milestones below the others.
    private static Widget Line(FairMilestone[] milestones) => new()
    {
        Place = Wide(RowHeight),
        Children =
        [
            new Image(Skins.Twine) { Place = new(new(0, 1), new(1, 1), new(0.5f, 1), new(0, -12), new(0, 6)) },
            new Widget
            {
                Place = Fill(),
                Layout = Shares(),
                Children = [.. Enumerable.Range(0, Columns).Select(i => i < milestones.Length ? new HungMilestone(milestones[i]) : new Widget())],
            },
        ],
    };
}
