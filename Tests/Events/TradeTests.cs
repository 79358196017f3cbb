using System.Numerics;
using Game;

namespace Tests;

public sealed class TradeTests
{
    private const float Frame = 1 / 15f, Patience = 20, Touching = 1.9f;

    /// <summary>The fullest street: every barn has goods, and there are more carts than barns.</summary>
    [Fact]
    public void Ten_carts_get_past_one_another_and_whoever_stands_for_long_says_why()
    {
        var visit = new FairVisit(carts: 10, barns: 7);
        var (stage, sold) = (visit.Stage, new Dictionary<ResourcesType, int>());
        visit.Hear<ResourceSpent>(news => sold[news.Type] = sold.GetValueOrDefault(news.Type) + 1);
        var stood = new Dictionary<Car, (Vector3 At, float Seconds)>();
        int collisions = 0;
        for (float now = 0; now < 600; now += Frame)
        {
            foreach (var goods in Goods.All.Where(goods => !Wallet.Holds(goods.Type, 500))) House.Give(goods.Type, 1000);
            stage.Frame(Frame);
            Car[] carts = [.. CarManager.Instance.carsTotal.Where(cart => cart.Active)];
            foreach (var cart in carts)
            {
                var (at, seconds) = stood.GetValueOrDefault(cart);
                stood[cart] = (cart.Position, cart.Position == at ? seconds + Frame : 0);
                Assert.True(stood[cart].Seconds < Patience || cart.Node.Find<CartSign>() is { Waits: not null }, $"{cart.Node.Name} stands at {at}");
                collisions += carts.Count(other => other != cart && Vector3.Distance(cart.Position, other.Position) < Touching);
            }
        }
        Assert.InRange(collisions, 0, 40);
        Assert.Equal(7, sold.Count);
        Assert.InRange(sold.Values.Sum(), 130, 250);
        Assert.InRange(sold.Values.Min(), 0.8 * sold.Values.Max(), int.MaxValue); // each barn in turn
        Assert.Empty(stage.Faults);
    }
}
