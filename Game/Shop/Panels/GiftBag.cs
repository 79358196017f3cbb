namespace Game;

/// <summary>An offer of several things at one price, as wide as the panel.</summary>
public sealed class GiftBag : Image
{
    public GiftBag(Picture bag, Func<Phrase> name, PriceButton price, params Tile[] content) : base(Skins.GiftBag)
    {
        Place = Wide(200);
        price.Place = BottomRight(16, 18, 166, 80);
        foreach (var part in content) part.OwnSize = new(66, 80);
        Children =
        [
            new Widget { Place = Fill(5), Clips = true, IsGhost = true, Children = [new Image(Icons.Glory) { Place = Left(-66, 290, 290) }] },
            new Image(bag) { Place = Left(16, 136, 136), IsGhost = true },
            new Text(name, Styles.Title) { Place = Fill(166, 14, 160, 142), Align = Align.Left },
            new Widget { Place = BottomLeft(164, 18), Layout = Row(gap: 11), Children = [.. content] },
            price,
        ];
    }

    /// <summary>What it costs and, in an offer, what it cost before.</summary>
    public static PriceButton PriceOf(ProductBase bag) => bag.baseData.IsHasDiscount()
        ? new(bag.Payment.Price, bag.BuyItem) { Before = () => Store.Instance.FullPriceOf(bag.baseData) }
        : new(bag.Payment.Price, bag.BuyItem);

    /// <summary>Something in a bag. An hourglass says what it is worth today.</summary>
    public static Tile Part(ResData part) => part.eType is >= ResourcesType.TimeMachine1 and <= ResourcesType.TimeMachine3
        && ShopManager.Instance.GetTimeMachine(part.eType) is { } machine
            ? new Tile(Icons.Of(part.eType), () => $"{machine.GetRewards() * part.GetCurrency():k}", Styles.Amount)
            : new Tile(part);
}
