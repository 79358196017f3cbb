using Game;
using Xunit.Abstractions;

namespace Tests;

[Trait("Category", "Long")]
public sealed class FirstHourTests(ITestOutputHelper output)
{
    // What is meant to be earned in the minute that follows, and the longest time until then in which nothing could be bought. Chance may halve or double the income.
    private static readonly (int Minute, double Income, double LongestWait)[] Curve =
        [(0, 110, 0), (5, 2_500, 60), (10, 7_000, 60), (20, 30_000, 60), (30, 80_000, 60), (60, 320_000, 120)];

    [Fact]
    public void In_the_first_hour_more_and_more_is_earned_and_something_can_always_be_bought_soon()
    {
        var player = new Buyer();
        foreach (var (minute, meant, longestWait) in Curve)
        {
            player.Play(minute);
            var (before, longest) = (player.Paid + player.Tips, player.LongestWait);
            player.Play(minute + 1);
            double income = player.Paid + player.Tips - before;

            output.WriteLine($"{minute,2} min: {income,7:0} a minute, {player.Purchases} purchases, star level {StarLevelManager.Instance.curStarLevel}, longest wait {longest:0} s");
            Assert.InRange(income, meant / 2, meant * 2);
            Assert.InRange(longest, 0, longestWait);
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
        Assert.InRange(said / paid, 0.8, 1.2);
    }
}
