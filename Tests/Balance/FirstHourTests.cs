using Game;
using Xunit.Abstractions;

namespace Tests;

[Trait("Category", "Long")]
public sealed class FirstHourTests(ITestOutputHelper output)
{
    private const double LongestWait = 60, LongestPayback = 10; // seconds, minutes
    private const float Speed = 4;

    // What a careful player is meant to earn in a minute by then.
    private static readonly (int Minute, double Income)[] Curve = [(0, 110), (5, 1_300), (10, 5_100), (20, 79_000), (30, 770_000), (45, 30e6), (60, 840e6)];

    [Fact]
    public void In_the_first_hour_there_is_always_something_worth_buying()
    {
        var player = new Buyer(speed: Speed);
        foreach (var (minute, meant) in Curve)
        {
            player.Play(minute);
            double income = GameManager.Instance.GetIncome().GetValueFloat();

            output.WriteLine($"{minute,2} min: {income,7:0} a minute, {player.Purchases} purchases, star level {StarLevelManager.Instance.curStarLevel}, longest wait {player.LongestWait:0} s");
            Assert.InRange(income, meant / 3, meant * 3);
        }
        double payback = player.Paybacks.Order().ElementAt(player.Paybacks.Count / 2);
        output.WriteLine($"paid back after {payback:0.0} minutes, {player.WaitForCoins:0} s without coins");
        Assert.InRange(player.LongestWait, 0, LongestWait);
        Assert.InRange(payback, 0, LongestPayback);
        Assert.InRange(player.WaitForCoins, 0, LongestWait);
        Assert.Empty(player.Stage.Faults);
    }

    /// <summary>Rewards and the time away are paid by what the house is said to earn.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(12)]
    [InlineData(25)]
    [InlineData(60)]
    [InlineData(150)]
    public void A_house_earns_what_it_is_said_to_earn(int minutesPlayed)
    {
        var player = new Buyer(speed: Speed);
        player.Play(minutesPlayed);
        double before = player.Paid;

        player.Watch(minutes: 30);

        double paid = (player.Paid - before) / 30, said = GameManager.Instance.GetIncome().GetValueFloat();
        output.WriteLine($"after {minutesPlayed} minutes: said {said:0}, paid {paid:0}, {said / paid:0.00}");
        Assert.InRange(said / paid, 0.8, 1.2);
    }
}
