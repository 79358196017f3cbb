namespace Game;

/// <summary>Nothing is asked for it.</summary>
public sealed class FreePayment(Refill gifts) : Payment
{
    public override Price Price { get; } = Price.Free();
    public override int Waiting => gifts.Left;
    public override float SecondsLeft => gifts.SecondsLeft;

    public override void Take(ProductBase product)
    {
        if (gifts.Left == 0) return;
        gifts.Use();
        product.Deliver();
    }

    public override void Pass(float seconds) => gifts.Pass(seconds);
}
