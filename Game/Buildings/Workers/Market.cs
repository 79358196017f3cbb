namespace Game;

/// <summary>Buys what a house makes and does not need.</summary>
public static class Market
{
    // So little that the house always earns more by using what it makes.
    private const float Share = 0.25f;

    /// <summary>What it gives for a thing by which the house itself earns <paramref name="pay"/>.</summary>
    public static Currency PriceOf(Currency pay) => pay * Share;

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
        BuildSceneBase.Earn(PriceOf(pay) * number, place, "MarketIncome");
    }
}
