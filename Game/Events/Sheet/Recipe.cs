namespace Game;

/// <summary>What goes into a batch.</summary>
public sealed record Ingredient(Goods Goods, Func<Phrase> Amount)
{
    /// <summary>There is too little of it, so the nuns wait.</summary>
    public Func<bool> IsShort { get; init; } = static () => false;
}

/// <summary>How a house makes what it makes.</summary>
public sealed record Recipe(Goods Makes, Func<Phrase> Amount, Func<Phrase> Seconds, params Ingredient[] Needs);

/// <summary>A recipe without a word: what goes in, how long it takes, what comes out.</summary>
public sealed class RecipeLine : Widget
{
    private const float Side = 76;

    public RecipeLine(Recipe recipe)
    {
        Layout = Row(gap: 12);
        Children =
        [
            .. recipe.Needs.Select(need => new GoodsTile(need.Goods, Side, need.Amount)
            {
                Children = [new Image(Icons.Warning) { Place = TopRight(-12, -12, 36, 36), ShownIf = need.IsShort }],
            }),
            .. recipe.Needs.Take(1).Select(_ => Arrow()),
            new Widget
            {
                OwnSize = new(64, Side),
                Children =
                [
                    new Image(Icons.Clock) { Place = Top(2, 50, 50) },
                    new Text(recipe.Seconds, Styles.Badge) { Place = Foot(-2, 26, -8), Align = Align.Centre },
                ],
            },
            Arrow(),
            new GoodsTile(recipe.Makes, side: 88, recipe.Amount),
        ];
    }

    private static Image Arrow() => new(Icons.Arrow) { OwnSize = new(28, 28) };
}
