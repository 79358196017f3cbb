using Game;
using Xunit.Abstractions;

namespace Tests;

[Trait("Category", "Long")]
[Trait("Category", "Long")]
public sealed class FirstHourTests(ITestOutputHelper output)
{
    private const double Least = 1 / 3.0, Most = 4;

    // What the house is meant to earn in a minute by then, and the longest time so far in which nothing could be bought.
    private static readonly (int Minute, double Income, double LongestWait)[] Curve =
        [(0, 115, 0), (5, 800, 60), (10, 5_000, 90), (20, 65_000, 90), (30, 860_000, 90), (60, 150e6, 90)];

    [Fact]
    public void In_the_first_hour_more_and_more_is_earned_and_something_can_always_be_bought_soon()
    {
        var player = new Buyer();
        foreach (var (minute, meant, longestWait) in Curve)
        {
            player.Play(minute);
            double income = GameManager.Instance.GetIncome().GetValueFloat();

            output.WriteLine($"{minute,2} min: {income,7:0} a minute, {player.Purchases} purchases, star level {StarLevelManager.Instance.curStarLevel}, longest wait {player.LongestWait:0} s");
            Assert.InRange(income, Least * meant, Most * meant);
            Assert.InRange(player.LongestWait, 0, longestWait);
        }
        Assert.Empty(player.Stage.Faults);
    }

    /// <summary>Rewards and the time away are paid by what the house is said to earn.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(12)]
    [InlineData(25)]
    [InlineData(60)]
    public void A_house_earns_what_it_is_said_to_earn(int minutesPlayed)
    {
        var player = new Buyer();
        player.Play(minutesPlayed);
        double before = player.Paid;

        player.Watch(minutes: 30);

        double paid = (player.Paid - before) / 30, said = GameManager.Instance.GetIncome().GetValueFloat();
        output.WriteLine($"after {minutesPlayed} minutes: said {said:0}, paid {paid:0}");
        Assert.InRange(said / paid, 0.75, 1.25);
    }
}
