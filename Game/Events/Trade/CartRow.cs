namespace Game;

/// <summary>How many carts there are, how many there could be, and the button for one more.</summary>
public sealed class CartRow : Image
{
    private const float Room = 444, Largest = 44;

    private readonly EventWarehouseMgr trade = EventWarehouseMgr.Instance;

    public CartRow() : base(Skins.Row)
    {
        int most = trade.MaxCarNumber;
        float side = MathF.Min(Largest, Room / most);
        var offer = new LevelOffer(Icons.Cart, Texts.OneMore, () => trade.CarNumber, static () => "", static () => "",
            Price.Of(ResourcesType.Money, trade.GetCarUpgradeCost), () => trade.BuyCar())
        {
            IsForSale = () => !trade.CarIsMax,
        };
        Place = Wide(106);
        Children =
        [
            new Text(() => Texts.Carts(trade.CarNumber, most), Styles.Heading) { Place = Fill(18, 10, 214, 60), Align = Align.Left, Wraps = true },
            new Widget { Place = BottomLeft(16, 12), Layout = Row(), Children = [.. Enumerable.Range(0, most).Select(Cart)] },
            new LevelButton(offer, Texts.OneMore) { Place = Right(12), IsPointedAt = () => IsPointedAt() },
        ];

        Image Cart(int index) => new(null) { OwnSize = new(side, side), Look = () => index < trade.CarNumber ? Icons.Cart : Icons.CartAhead };
    }

    public Func<bool> IsPointedAt { get; init; } = static () => false;
}
