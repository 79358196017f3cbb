namespace Game;

/// <summary>
/// Where it sticks: what is made, used and sold of everything in a minute, and whether its barn fills or empties. The stocks move; the rest is as it was when
/// the panel opened.
/// </summary>
public sealed class EventStatisticsPanel : FreshPanel
{
    protected override Widget Lay()
    {
        var learnt = FairIncome.GetExperience();
        return new Card(Texts.Statistics, Close)
        {
            Place = Centre(0, -20, 714),
            Children =
            [
                new Widget
                {
                    Place = Wide(80),
                    Layout = Shares(gap: 14),
                    Children = [Earned(Icons.Money, static () => Takings.Instance.AMinute), Earned(Icons.ActivityDirectorExp, () => learnt)],
                },
                new Widget
                {
                    Place = Wide(56),
                    Children =
                    [
                        new Text(Texts.AMinute, Styles.Small) { Place = BottomLeft(8, -2, 80, 24), Align = Align.Centre },
                        Head(0, Icons.Hammer, Texts.Made),
                        Head(1, Icons.Gear, Texts.Used),
                        Head(2, Icons.Cart, Texts.Sold),
                    ],
                },
                .. FairIncome.GetFlows().Select(flow => new FlowRow(Goods.Of(flow.Type), flow.IsUnlock, flow.Made, flow.Used, flow.Sold)),
            ],
        };
    }

    private static Image Earned(Picture icon, Func<Currency> amount) => new(Skins.Row)
    {
        Place = Fill(),
        Children = [new Image(icon) { Place = Left(16, 54, 54) },
            new Text(() => Texts.EachMinute(amount()), Styles.Heading) { Place = Fill(84, 0, 12, 2), Align = Align.Left }],
    };

    private static Widget Head(int column, Picture icon, Func<Phrase> name) => new()
    {
        Place = TopLeft(FlowRow.ColumnAt(column), 0, FlowRow.ColumnWidth, 56),
        Children = [new Image(icon) { Place = Top(0, 34, 34) }, new Text(name, Styles.Small) { Place = Foot(-2, 24), Align = Align.Centre }],
    };
}
