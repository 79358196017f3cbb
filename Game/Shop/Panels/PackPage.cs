namespace Game;

/// <summary>A gift bag that has a whole panel for itself.</summary>
public sealed class PackPage : Image
{
    public const float Height = 580;

    /// <param name="secondsLeft">How long it is still there, if it goes again.</param>
    public PackPage(ProductBase pack, Func<float> secondsLeft, params Tile[] content) : base(Skins.GiftBag)
    {
        Place = Wide(Height);
        var price = GiftBag.PriceOf(pack);
        price.Place = Bottom(26, 280, 98);
        foreach (var part in content) part.OwnSize = new(118, 124);
        Children =
        [
            new Widget { Place = Fill(5), Clips = true, IsGhost = true, Children = [new Image(Icons.Glory) { Place = Top(-120, 580, 580) }] },
            new Text(pack.Name, Styles.Title) { Place = Top(20, 400), Align = Align.Centre },
            new Image(pack.Picture) { Place = Top(76, 200, 200), IsGhost = true },
            new TimeTag(secondsLeft) { Place = TopRight(16, 16, 134, 34) },
            new Widget { Place = Bottom(150), Layout = Row(gap: 14), Children = [.. content] },
            price,
            .. ProductCard.Flags(pack),
        ];
    }
}
