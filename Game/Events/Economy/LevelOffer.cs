namespace Game;

/// <summary>
/// Something that grows level by level. Units, skills, barns, carts and houses are alike in this, and so are their rows and buttons.
/// </summary>
/// <param name="Now">What it brings at its level.</param>
/// <param name="Next">What it will bring at the next one.</param>
public sealed record LevelOffer(Picture Icon, Func<Phrase> Name, Func<int> Level, Func<Phrase> Now, Func<Phrase> Next, Price Price, Action Buy)
{
    /// <summary>There is a next level, and nothing else has to come first.</summary>
    public Func<bool> IsForSale { get; init; } = static () => true;

    /// <summary>Why the next level cannot be bought.</summary>
    public Func<Phrase> Hindrance { get; init; } = Texts.Max;
}

/// <summary>The button that buys the next level, or the reason why there is none.</summary>
public sealed class LevelButton : Widget
{
    /// <summary>The seconds that a button of the fair has to be held until it repeats. There are hundreds of levels to buy.</summary>
    public const float FirstPause = 0.2f;

    /// <param name="label">Said above the price, where it is not plain what one gets.</param>
    public LevelButton(LevelOffer offer, Func<Phrase>? label = null)
    {
        OwnSize = new(186, 84);
        Children =
        [
            new PriceButton(offer.Price, offer.Buy) { Place = Fill(), ShownIf = offer.IsForSale, FirstPause = FirstPause, Label = label },
            new Text(offer.Hindrance, Styles.Plain) { Place = Fill(), Wraps = true, Align = Align.Centre, ShownIf = () => !offer.IsForSale() },
        ];
    }

    /// <summary>The player has been sent here.</summary>
    public Func<bool> IsPointedAt { init => Children = [new Pointed(value)]; }
}
