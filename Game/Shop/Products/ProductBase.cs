namespace Game;

/// <summary>Something for sale. By itself it gives the player the reward of its row.</summary>
public class ProductBase
{
    private readonly Func<bool> isSoldHere;

    /// <param name="isSoldHere">Whether this world has such a shelf.</param>
    /// <param name="type">What it is, in reports.</param>
    public ProductBase(ProductBaseData row, Func<bool> isSoldHere, ProductType type = ProductType.None) =>
        (baseData, this.isSoldHere, Type) = (row, isSoldHere, type);

    public ProductBaseData baseData { get; }
    public ProductType Type { get; }
    public virtual Payment Payment => field ??= Payment.For(baseData);
    public string productId => baseData.productId;

    /// <summary>The player has it for good and is not to pay for it again.</summary>
    public virtual bool isBuyComlete => false;

    /// <summary>What it looks like on a shelf.</summary>
    public virtual Picture Picture => baseData.reward.eType switch
    {
        _ when baseData.icon.Length > 0 => Icons.Find(baseData.icon) ?? Icons.Unknown,
        >= ResourcesType.PuzzleBag1 and <= ResourcesType.PuzzleBag5 => CardBag.Portraits[baseData.reward.eType - ResourcesType.PuzzleBag1],
        ResourcesType.FreeChest or ResourcesType.RareChest or ResourcesType.EpicChest or ResourcesType.ResourceChest =>
            Chest.Portraits[(int)ChestManager.KindOf(baseData.reward.eType)],
        _ => Icons.Of(baseData.reward.eType),
    };

    public virtual Phrase Name() => Texts.ProductName(baseData.productName, baseData.reward.value);

    /// <summary>All that one gets with it, at once or in time, as far as it can be counted.</summary>
    public virtual IEnumerable<ResData> Worth => baseData.reward.eType == ResourcesType.None ? [] : [baseData.reward];

    /// <summary>What else there is to know before one pays.</summary>
    public Func<Phrase>? Says { get; init; }

    /// <summary>Whether the shop shows it.</summary>
    public virtual bool IsShowUI() => baseData.IsShow && baseData.IsUnlock() && isSoldHere();

    /// <summary>How often it waits to be taken for nothing.</summary>
    public int Waiting() => Payment.Waiting > 0 && IsShowUI() ? Payment.Waiting : 0;

    /// <summary>Lets the player pay for it, if he can.</summary>
    public void BuyItem()
    {
        Stage.Current.News.Tell(new ProductWanted(this));
        if (!isBuyComlete && CanGive()) Payment.Take(this);
    }

    /// <summary>Gives the player what he has paid for. False when he has it for good already.</summary>
    public bool Deliver()
    {
        if (isBuyComlete) return false;
        Give();
        Stage.Current.News.Tell(new ProductBought(this));
        PlayerPrefsDictionary.Save(); // the store may have answered long after the last press
        return true;
    }

    /// <summary>Takes the product from the player, as if he had never had it.</summary>
    public virtual void Forget() { }

    /// <summary>A second passes, or a whole night.</summary>
    public virtual void Pass(float seconds) => Payment.Pass(seconds);

    /// <summary>Whether somebody who paid for it at that time still has a right to it.</summary>
    public virtual bool LastsSince(DateTime purchase) => baseData.productType == StoreKind.Once;

    /// <summary>Whether it can be given to the player. This is asked before anything is paid.</summary>
    protected virtual bool CanGive() => true;

    protected virtual void Give()
    {
        if (baseData.reward.eType != ResourcesType.None) Rewards.Give(baseData.reward, productId);
    }
}
