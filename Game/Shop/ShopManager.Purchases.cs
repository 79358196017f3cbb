namespace Game;

// What the store sells for real money.
public sealed partial class ShopManager
{
    /// <summary>Lets the store ask for the money.</summary>
    public void PurchaseProduct(ProductBase product)
    {
        Tell(new StoreAsked(product));
        if (GM.isOpenFakeShop) UIManager.Open<FakePurchase>(dialog => dialog.ProductId = product.productId);
        else Store.Instance.Ask(product);
    }

    /// <summary>Gives the player what he has paid for. False when this shop does not have it, or he does already.</summary>
    public bool ShopPurchase(string productId) => products.GetValueOrDefault(productId)?.Deliver() ?? false;

    /// <summary>Something on the shelves of this world, if it is there.</summary>
    public ProductBase? Find(string productId) => products.GetValueOrDefault(productId);
}
