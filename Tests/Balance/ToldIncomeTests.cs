using Game;
using Xunit.Abstractions;

namespace Tests;

/// <summary>Rewards and the time away are paid by what the house is said to earn.</summary>
[Trait("Category", "Long")]
public sealed class ToldIncomeTests(ITestOutputHelper output)
{
    private const float Speed = 4;

    [Theory]
    [InlineData(Worlds.Bright, 4)]
    [InlineData(Worlds.Bright, 12)]
    [InlineData(Worlds.Bright, 25)]
    [InlineData(Worlds.Bright, 60)]
    [InlineData(Worlds.Bright, 150)]
    [InlineData(Worlds.Snow, 12)]
    [InlineData(Worlds.Snow, 75)]
    [InlineData(Worlds.Ember, 30)]
    [InlineData(Worlds.Ember, 120)]
    public void A_house_earns_what_it_is_said_to_earn(int world, int minutesPlayed)
    {
        var player = new Buyer(speed: Speed, world: world);
        player.Play(minutesPlayed);
        double before = player.Paid;

        player.Watch(minutes: 30);

        double paid = (player.Paid - before) / 30, said = GameManager.Instance.GetIncome().GetValueFloat();
        output.WriteLine($"after {minutesPlayed} minutes: said {said:0}, paid {paid:0}, {said / paid:0.00}");
        Assert.InRange(said / paid, 0.8, 1.2);
    }
}
