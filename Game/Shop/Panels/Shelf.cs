namespace Game;

/// <summary>What the shop has of one kind. The shelf is there as long as something stands on it.</summary>
public sealed class Shelf : Widget
{
    private const float Gap = 24, CardGap = 14, CardHeight = 250;
    private const int CardsInRow = 3;

    /// <param name="goods">What is for sale, each with the way it is shown.</param>
    public Shelf(ProductType type, params (ProductBase Product, Widget Widget)[] goods)
    {
        Type = type;
        Place = Wide();
        Layout = Column(gap: Gap);
        ShownIf = () => Array.Exists(goods, part => part.Product.IsShowUI());
        Children = [.. goods.Select(part => part.Widget)];
    }

    /// <summary>Cards side by side. What does not fill a row makes broader ones.</summary>
    public Shelf(ProductType type, params ProductCard[] cards)
    {
        Type = type;
        Place = Wide();
        Layout = Column(gap: Gap);
        ShownIf = () => Array.Exists(cards, card => card.Product.IsShowUI());
        Children = [.. cards.Chunk(CardsInRow).Select(row => new Widget { Place = Wide(CardHeight), Layout = Shares(CardGap), Children = [.. row] })];
    }

    public ProductType Type { get; }

    /// <summary>How many things on it wait to be taken for nothing.</summary>
    public Func<int> Waiting { get; init; } = () => 0;
}
