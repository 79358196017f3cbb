namespace Game;

/// <summary>Buys what a house makes and does not need.</summary>
public static class Market
{
    /// <summary>
    /// Takes half of a stock that is full, for so much apiece: nobody has to stop working, and half is still there for whoever comes for it.
    /// The money is to be seen where the things stood.
    /// </summary>
    public static void Relieve(Warehouse stock, Currency price)
    {
        if (!stock.IsMax()) return;
        int number = stock.NowCapacity - stock.MaxCapacity / 2;
        stock.UseNumber(number);
        BuildSceneBase.Earn(price * number, stock.ShowSeat!.gameObjects[0].Position, "MarketIncome");
    }
}
