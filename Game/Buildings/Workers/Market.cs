namespace Game;

/// <summary>Buys what a house makes and does not need.</summary>
public static class Market
{
    // For every thing there is room for. The house always earns more by using what it makes, even where the stock is large.
    private const float Share = 0.025f;

    /// <summary>What it gives for a thing by which the house itself earns <paramref name="pay"/>. The larger the load, the better the price of each.</summary>
    public static Currency PriceOf(Warehouse stock, Currency pay) => pay * (Share * stock.MaxCapacity);

    /// <summary>
    /// Takes half of a stock that is full: nobody has to stop working, and half is still there for the next buyer.
    /// The money is to be seen where the things stood.
    /// </summary>
    public static void Relieve(Warehouse stock, Currency pay)
    {
        if (!stock.IsMax()) return;
        int number = stock.NowCapacity - stock.MaxCapacity / 2;
        stock.UseNumber(number);
        var place = stock.ShowSeat!.gameObjects[stock.MaxCapacity / 2].Position;
        EffectManager.Instance.GetSmoke(place);
        BuildSceneBase.Earn(PriceOf(stock, pay) * number, place, "MarketIncome");
    }
}
