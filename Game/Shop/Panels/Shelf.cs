namespace Game;

/// <summary>What the shop has of one kind. The shelf is there as long as something stands on it.</summary>
public sealed class Shelf : Widget
{
    private const float Gap = 24, CardGap = 14, CardHeight = 250;
    private const int CardsInRow = 3;

    /// <param name="goods">What is for sale, each with the row that shows it.</param>
    public Shelf(ProductType type, params (ProductBase Product, Widget Row)[] goods)
        : this(type, () => Array.Exists(goods, part => part.Product.IsShowUI()), goods.Select(part => part.Row)) { }

    /// <summary>Cards side by side, all of them equally broad. Fewer than have room stand in the middle.</summary>
    public Shelf(ProductType type, params ProductCard[] cards)
        : this(type, () => Array.Exists(cards, card => card.Product.IsShowUI()), cards.Chunk(CardsInRow).Select(SideBySide)) { }

    private Shelf(ProductType type, Func<bool> isFilled, IEnumerable<Widget> rows)
    {
        Type = type;
        Place = Wide();
        Layout = Column(gap: Gap);
        ShownIf = isFilled;
        Children = [.. rows];
    }

    public ProductType Type { get; }

    /// <summary>How many things on it wait to be taken for nothing.</summary>
    public Func<int> Waiting { get; init; } = () => 0;

    private static Widget SideBySide(ProductCard[] cards) => new()
    {
        Place = Wide(CardHeight),
        Layout = Shares(CardGap, CardsInRow),
        ShownIf = () => Array.Exists(cards, static card => card.ShownIf!()),
        Children = [.. cards],
    };
}
