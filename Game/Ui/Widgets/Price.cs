namespace Game;

/// <summary>What something costs and how its button looks. All ways to pay are here, so that every panel shows them alike.</summary>
public sealed record Price(Picture? Icon, Func<Phrase> Words, Func<bool> CanPay)
{
    public Skin Skin { get; private init; } = Skins.Green;
    public TextStyle Style { get; private init; } = Styles.Price;

    /// <summary>Whether it is paid again and again while the button is held.</summary>
    public bool Repeats { get; init; }

    /// <summary>Says what is asked for instead at the moment, if anything is.</summary>
    public Func<Price?>? Instead { get; init; }

    /// <summary>Out of the player's wallet: money, diamonds, coins, tickets.</summary>
    public static Price Of(ResourcesType type, Func<Currency> amount) =>
        new(Icons.Of(type), () => Texts.Amount(type, amount()), () => G.dc.HasEnoughItems(type.ToString(), amount())) { Repeats = true };

    /// <summary>An ad that is to be watched. Without words it says so.</summary>
    public static Price Ad(Func<bool> isThere, Func<Phrase>? words = null) =>
        new(Icons.Ad, words ?? Texts.Watch, isThere) { Skin = Skins.Blue, Style = Styles.AdPrice };

    public static Price Free() => new(null, Texts.Free, () => true) { Skin = Skins.Gold, Style = Styles.FreePrice };

    /// <summary>Real money, written as the store writes it.</summary>
    public static Price Store(Func<Phrase> price) => new(null, price, () => true) { Skin = Skins.Violet, Style = Styles.StorePrice };
}
