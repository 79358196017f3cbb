using System.Text.Json.Serialization;

namespace Game;

/// <summary>One row of the catalogue: something for sale, what it costs and what the player gets.</summary>
public record ProductBaseData
{
    [RowKey] public string productId = "000";
    [LanguageKey] public string productName = "";

    /// <summary>The name of a drawing, where that of the reward does not say enough.</summary>
    public string icon = "";

    public ResData reward = new();

    /// <summary>In diamonds, or in dollars where the store sells it.</summary>
    public float cost;

    /// <summary>What is left of the price in an offer: 0.6 is 40 % less.</summary>
    public float discount;

    public ProductLabel label;
    public StoreKind productType;
    public ProductUnlock UnlockType;
    public bool IsShow = true;

    /// <summary>The store sells it for real money: it is on the list of the store.</summary>
    [JsonIgnore] public bool isLocalization { get; internal set; }

    /// <summary>How many per cent are off.</summary>
    public int Less => (int)MathF.Round(100 - 100 * discount);

    public bool IsHasDiscount() => discount is not (0 or 1);

    /// <summary>The player has come far enough to be offered it.</summary>
    public bool IsUnlock() => UnlockType != ProductUnlock.Scene2 || Worlds.HasBeenIn(Worlds.Snow);
}

/// <summary>How often the store sells something to one player.</summary>
public enum StoreKind
{
    /// <summary>As often as he likes.</summary>
    Consumable,
    Once,

    /// <summary>Again when it has run out.</summary>
    Subscription,
}

/// <summary>What is written on a little flag.</summary>
public enum ProductLabel
{
    None,
    BestPrice,
    MostPopular,
}

public enum ProductUnlock
{
    None,

    /// <summary>The snowy world has been entered.</summary>
    Scene2,
}
