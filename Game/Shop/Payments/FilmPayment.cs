namespace Game;

/// <summary>Paid with a film, or with a ticket instead.</summary>
public sealed class FilmPayment(Refill films) : Payment
{
    public const string Placement = "shop_adChest";

    public override Price Price => field ??= Price.Ad(() => true, Texts.Free) with { Instead = () => ShopManager.Instance.IsNoAds() ? Free : null };
    public override int Waiting => films.Left;
    public override float SecondsLeft => films.SecondsLeft;
    public override float SecondsToNext => films.SecondsToNext;

    private Price Free => field ??= Price.Free();

    public override void Take(ProductBase product) => Take(product, AdsManager.PlayAd);

    /// <summary>Hands the product over when it has been paid for in the way that the player has chosen.</summary>
    public void Take(ProductBase product, Func<string, Wait> pay)
    {
        if (films.Left == 0) return;
        pay(Placement).Then(() =>
        {
            films.Use();
            product.Deliver();
        });
    }

    public override void Pass(float seconds) => films.Pass(seconds);
}
