namespace Game;

/// <summary>
/// Something that is bought level by level. Its table has a row for each level, without gaps: what the level brings, and what the next one costs.
/// </summary>
/// <param name="key">The saved key of its level.</param>
/// <param name="price">Where a row has the price of the next level, such as "1.5/K".</param>
public sealed class Ladder<TRow>(string key, IReadOnlyList<TRow> rows, Func<TRow, string> price)
{
    private int? level;

    /// <summary>The level of the first row, which everybody has.</summary>
    public int First { get; init; }

    /// <summary>What is paid with.</summary>
    public ResourcesType Pays { get; init; } = ResourcesType.Money;

    /// <summary>The attribute that makes it cheaper, if any does.</summary>
    public string Discount { get; init; } = "";

    /// <summary>Tells the news of a level that has been bought.</summary>
    public Action<int>? Raised { get; init; }

    public int Last => First + rows.Count - 1;

    /// <summary>The level that has been reached. A saved one that does not exist is put right.</summary>
    public int Level => level ??= Math.Max(First, SavedLevels.Settle(key, missing: First, Last));

    public bool IsComplete => Level >= Last;

    /// <summary>What the present level brings.</summary>
    public TRow Row => rows[Level - First];

    /// <summary>What the next one would bring; nothing at the top.</summary>
    public TRow? Next => IsComplete ? default : rows[Level - First + 1];

    public TRow At(int level) => rows[level - First];

    /// <summary>What the next level costs after all discounts.</summary>
    public ResourcesData Price => new(Pays, EventAttributeMgr.Instance.GetValue(Discount, new Currency(price(Row), "/")));

    public bool CanBuy => !IsComplete && Wallet.Holds(Price);

    /// <summary>Pays for the next level. False at the top, or when there is too little, which the player is told: then nothing has happened.</summary>
    public bool Buy(string reason)
    {
        if (IsComplete) return false;
        if (!Wallet.Pay(Price, reason))
        {
            Wallet.Miss(Pays);
            return false;
        }
        level = Level + 1;
        PlayerPrefsDictionary.SetInt(key, Level);
        Raised?.Invoke(Level);
        return true;
    }

    /// <summary>The next level as panels sell it.</summary>
    /// <param name="say">Tells in words what a level brings.</param>
    public LevelOffer MakeOffer(Picture icon, Func<Phrase> name, Func<TRow, Phrase> say, Action buy) =>
        new(icon, name, () => Level, () => say(Row), () => Next is { } next ? say(next) : "",
            Game.Price.Of(Pays, () => Price.GetResourcesCurrency()), buy)
        {
            IsForSale = () => !IsComplete,
        };
}
