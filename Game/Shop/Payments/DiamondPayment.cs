namespace Game;

/// <summary>Paid with diamonds. Some things can be bought only a few times a day.</summary>
public sealed class DiamondPayment(ProductBaseData row) : Payment
{
    private readonly Saved<int> bought = new("BuyCount" + row.productId, 0);

    public override Price Price => field ??= Price.Of(ResourcesType.Diamond, () => new Currency(Diamonds)) with { Repeats = false };
    public override int? LeftToday => row is PuzzlePackData bag ? Math.Max(bag.buyCount - bought.Value, 0) : null;

    public override float SecondsLeft => LeftToday == 0 ? GameTimeManager.GetToNextDayDistanceTime() : 0;

    private int Diamonds => (int)MathF.Round(row.cost);

    public override void Take(ProductBase product)
    {
        if (LeftToday == 0) return;
        if (!Wallet.Pay(ResourcesType.Diamond, new Currency(Diamonds), row.productId))
        {
            Wallet.Miss(ResourcesType.Diamond);
            return;
        }
        if (LeftToday is not null) bought.Value++;
        product.Deliver();
        Stage.Current.News.Tell(new DiamondsPaid(Diamonds));
    }

    public override void BeginDay() => bought.Value = 0;
}
