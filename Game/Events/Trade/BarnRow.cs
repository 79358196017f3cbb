namespace Game;

/// <summary>A barn and what the carts fetch there.</summary>
/// <param name="Load">What a cart takes, now and after the next level.</param>
/// <param name="Pay">What it brings for that.</param>
/// <param name="Growth">The next level; the first one builds it.</param>
public sealed record BarnView(Goods Goods, Func<Phrase> Stock, (Func<Phrase> Now, Func<Phrase> Next) Load, (Func<Phrase> Now, Func<Phrase> Next) Pay,
    LevelOffer Growth)
{
    public Func<bool> IsOpen { get; init; } = static () => true;

    /// <summary>Carts come for it.</summary>
    public Func<bool> IsSold { get; init; } = static () => true;
    public Action<bool> Sell { get; init; } = static _ => { };

    /// <summary>The world shows it at the moment.</summary>
    public Func<bool> IsChosen { get; init; } = static () => false;
    public Action Choose { get; init; } = static () => { };
}

/// <summary>One barn: how much lies there, whether it is for sale, and what a larger one brings.</summary>
public sealed class BarnRow : Button
{
    private const float Start = 118, End = 338;

    public BarnRow(BarnView barn) : base(Skins.Row)
    {
        Place = Wide(112);
        IsStiff = true;
        Look = () => barn.IsChosen() ? Skins.ChosenRow : Skins.Row;
        Clicked = barn.Choose;
        Children =
        [
            new GoodsTile(barn.Goods, side: 90, () => barn.IsOpen() ? barn.Stock() : "") { Place = Left(14) },
            new Gain(Icons.Crate, barn.Load.Now, barn.Load.Next, barn.Growth.IsForSale) { Place = Fill(Start, 14, End, 62), ShownIf = barn.IsOpen },
            new Gain(Icons.Money, barn.Pay.Now, barn.Pay.Next, barn.Growth.IsForSale) { Place = Fill(Start, 60, End, 16), ShownIf = barn.IsOpen },
            new Text(barn.Goods.Name, Styles.Heading) { Place = Fill(Start, 0, 214, 2), Align = Align.Left, Wraps = true, ShownIf = () => !barn.IsOpen() },
            new Text(Texts.ForSale, Styles.Small) { Place = TopRight(208, 6, 124, 24), Align = Align.Centre, ShownIf = barn.IsOpen },
            new Switch(barn.IsSold, barn.Sell) { Place = BottomRight(212, 14), ShownIf = barn.IsOpen },
            new LevelButton(barn.Growth, () => barn.IsOpen() ? Texts.Enlarge() : Texts.Build()) { Place = Right(12) },
        ];
    }
}
