namespace Game;

// What waits in the larder, and how more of it comes.
public sealed partial class MergeEvent
{
    /// <summary>What films for supplies are called in reports, at both events.</summary>
    public const string SuppliesFilm = "OktoberfestSupplement";

    private const int Welcome = 32; // a first visit ends with the first gift

    private readonly Saved<int> supplies = new($"{name}Number", 0), toFilm = new($"{name}AdsTime", 0), films = new($"{name}AdsNumber", 0),
        timesStocked = new($"{name}GetWheat", 0), timesBought = new($"{name}BuyWheat", 0);
    private readonly string lastSecond = $"{name}UpdateTime";

    private float waited;

    /// <summary>How many wait. Gifts go beyond the limit.</summary>
    public int Supplies => supplies.Value;

    /// <summary>How many supplies can wait before the mouse brings no more.</summary>
    public int Limit => (int)(table.LimitNumber * (1 + GainBy(CP_ProductType.WheatUpperLimit)));

    public bool IsFull => Supplies >= Limit;

    /// <summary>Seconds until the next one is here.</summary>
    public float SecondsToNext => MathF.Max(SecondsEach - waited, 0);

    /// <summary>How far the next supply has come, from 0 to 1.</summary>
    public float WayOfNext => MathF.Min(waited / SecondsEach, 1);

    /// <summary>How many a film brings, and how many films there are still today.</summary>
    public int PerFilm => table.GetCompositeAdsNumber;

    /// <inheritdoc cref="PerFilm"/>
    public int FilmsLeft => Math.Max(table.GetCompositeAdsLimitNumber - films.Value, 0);

    /// <summary>Seconds until the next film.</summary>
    public float SecondsToFilm => FilmsLeft > 0 ? toFilm.Value : GameTimeManager.GetToNextDayDistanceTime();

    /// <summary>How many can be bought, and for how many diamonds.</summary>
    public int PerPurchase => table.GetCompositeDiamondGetNumber;

    /// <inheritdoc cref="PerPurchase"/>
    public int Diamonds => table.GetCompositeDiamondUseNumber;

    /// <summary>What helps for good. One that the shop does not have is left out.</summary>
    public MergePack[] Packs => field ??= [.. table.PackData.Select(FindPack).OfType<MergePack>()];

    private float SecondsEach => table.GetCompositeTime / (1 + GainBy(CP_ProductType.WheatAcquisitionSpeed));

    /// <summary>Whether there is a supply, and room for it on the board.</summary>
    public bool CanAdd => (Supplies > 0 || IsLesson) && FreeSquare is not null;

    /// <summary>Lays the next one on the board, if it can.</summary>
    public bool Add()
    {
        if (!CanAdd || FreeSquare is not { } square) return false;
        LayFirst(square, FirstChain);
        supplies.Value = Math.Max(Supplies - 1, 0);
        return true;
    }

    /// <summary>More for a film. What is returned completes when they are here, and is gone when there are none.</summary>
    public Wait? WatchForMore() => HasRoom() && SecondsToFilm <= 0 ? AdsManager.PlayAd(SuppliesFilm).Then(() =>
    {
        films.Value++;
        toFilm.Value = table.GetCompositeAdsCD;
        Stock(PerFilm);
    }) : null;

    /// <summary>More for diamonds.</summary>
    public bool BuyMore()
    {
        if (!HasRoom() || !Wallet.PayOrSay(new(ResourcesType.Diamond, new Currency(Diamonds)), SuppliesFilm)) return false;
        Stage.Current.News.Tell(new MergeSuppliesBought(name, ++timesBought.Value));
        Stock(PerPurchase);
        return true;
    }

    // They come one by one. What has been missed while nobody played is there at once, as far as there is room.
    private void Restock(int away)
    {
        if (away >= SecondsEach && !IsFull) supplies.Value = Math.Min(Supplies + (int)(away / SecondsEach), Limit);
        waited = MathF.Min(waited + 1, SecondsEach);
        if (waited < SecondsEach || IsFull) return;
        waited = 0;
        Stock(1);
    }

    private void Stock(int number)
    {
        supplies.Value += number;
        Stage.Current.News.Tell(new MergeStocked(name, ++timesStocked.Value, Day));
    }

    private bool HasRoom()
    {
        if (IsFull) ToastManager.Show(Texts.LarderIsFull());
        return !IsFull;
    }

    // Of two that help in the same way, the last one counts.
    private float GainBy(string ability)
    {
        float gain = 0;
        foreach (var pack in Packs)
            if (pack.Row.ProductType == ability && pack.Product.isBuyComlete) gain = pack.Row.ProductValue;
        return gain;
    }

    private static MergePack? FindPack(CP_PackData row)
    {
        if (ShopManager.Instance.CompositePack.Find(product => product.productId == row.ProductId) is { } product) return new(row, product);
        Stage.Current.Log.Warn($"The shop has no {row.ProductId}.");
        return null;
    }
}

/// <summary>Something for sale that helps at a merge board for good.</summary>
public sealed record MergePack(CP_PackData Row, ProductOnce Product);
