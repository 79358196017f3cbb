using Engine;
using Game;

namespace Tests;

public sealed class LadderTests
{
    private static readonly string[] Prices = ["100", "0.2/K", "0"];

    [Fact]
    public void Each_level_is_paid_for_once_at_the_price_of_the_day_until_there_is_none_left()
    {
        var stage = new Stage();
        var told = new List<int>();
        House.Give(ResourcesType.Money, 199);
        var cart = Make(told);
        EventAttributeMgr.Instance.AddAttribute("Prices", new Currency());
        Assert.True(cart.Buy("Test"));
        Assert.False(cart.Buy("Test")); // 99 are left of the 200 it costs

        EventAttributeMgr.Instance.UpdateAttributeValue("Prices", "Skill", 2.5f, BonusType.Except);
        Assert.True(cart.Buy("Test"));
        Assert.False(cart.Buy("Test"));
        Assert.Equal((19, 2, "1, 2"), (House.Money, Make(told).Level, string.Join(", ", told)));

        stage.Saves.Set("Carts", 7);
        Assert.Equal((2, true), (Make(told).Level, Make(told).IsComplete));
    }

    private static Ladder<string> Make(List<int> told) => new("Carts", Prices, price => price) { Discount = "Prices", Raised = told.Add };
}
