namespace Game;

/// <summary>All who lead a building of an event, each in front of the colour of his goods.</summary>
public sealed class EventDirectorPanel : FreshPanel
{
    private const int InRow = 4;

    protected override Widget Lay() => new Card(Texts.Directors, Close)
    {
        Place = Centre(0, -20, 714),
        Children =
        [
            new HintRow(Texts.TheyLearnByWorking, Icons.ActivityDirectorExp, () => $"{G.dc.GetItems(nameof(ResourcesType.ActivityDirectorExp)):k}"),
            .. EventDirectorMgr.Instance.directors.Chunk(InRow).Select(row => new Widget
            {
                Place = Centre(),
                Layout = Row(gap: 12, padding: new(0, 24, 0, 0)),
                Children = [.. row.Select(director => new DirectorCard(director.View, director.Show))],
            }),
        ],
    };
}
