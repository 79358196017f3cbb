namespace Game;

/// <summary>How a building makes what it makes, without a word: what goes in, how long it takes, what comes out, and what its director learns.</summary>
public sealed class RecipeLine : Widget
{
    private const float Side = 76;

    public RecipeLine(EventBuildingStagingData building, Func<int> nuns)
    {
        Layout = Row(gap: 9);
        Children =
        [
            .. building.Needs.Select(need => new GoodsTile(need.Goods, Side, () => $"{Batch() * need.Share:k}")
            {
                Children = [new Image(Icons.Warning) { Place = TopRight(-12, -12, 36, 36), ShownIf = () => IsShort(need.Goods, need.Share) }],
            }),
            .. building.Needs.Take(1).Select(_ => Arrow()),
            new Widget
            {
                OwnSize = new(64, Side),
                Children =
                [
                    new Image(Icons.Clock) { Place = Top(2, 50, 50) },
                    new Text(() => Texts.Seconds(building.GetCreateTime()), Styles.Badge) { Place = Foot(-2, 26, -8), Align = Align.Centre },
                ],
            },
            Arrow(),
            new GoodsTile(building.Goods, side: 88, () => $"{Batch():k}"),
            new Tile(Icons.ActivityDirectorExp, () => $"{building.GetDirectorExp() * nuns():k}") { OwnSize = new(54, 54), IsGhost = true },
        ];

        Currency Batch() => building.GetCreateNumber() * nuns();
        bool IsShort(Goods goods, float share) => G.dc.GetItems($"{goods.Type}") < building.GetCreateNumber() * share;
    }

    private static Image Arrow() => new(Icons.Arrow) { OwnSize = new(24, 24) };
}
