namespace Game;

/// <summary>Something that the store sells a player once. What it is good for asks whether it has been bought.</summary>
/// <param name="flag">The saved key that remembers it.</param>
public sealed class ProductOnce(ProductBaseData row, string flag, Func<bool> isSoldHere) : ProductBase(row, isSoldHere)
{
    private readonly Saved<int> hasBought = new(flag, 0);

    public override bool isBuyComlete => hasBought.Value == 1;

    /// <summary>What is in it.</summary>
    public ResData[] Content => (baseData as GiftBagData)?.lstRewards ?? [];

    /// <summary>What the owner gets bit by bit.</summary>
    public Func<IEnumerable<ResData>>? Gifts { private get; init; }

    public override IEnumerable<ResData> Worth => Gifts?.Invoke() ?? Content;

    /// <summary>What shows it better than an icon can.</summary>
    public Picture? Portrait { private get; init; }

    public override Picture Picture => Portrait ?? base.Picture;

    /// <summary>What else happens when it is bought.</summary>
    public Action? Brings { private get; init; }

    /// <summary>Notes that the product is the player's, by itself or as a part of something else.</summary>
    public void BuyComplete() => hasBought.Value = 1;

    public override void Forget() => hasBought.Value = 0;

    /// <summary>A bag is gone when it has been bought. A manager stays in sight.</summary>
    public override bool IsShowUI() => !(isBuyComlete && Content.Length > 0) && base.IsShowUI();

    protected override void Give()
    {
        BuyComplete();
        foreach (var part in Content) Rewards.Give(part, productId);
        Brings?.Invoke();
    }
}
