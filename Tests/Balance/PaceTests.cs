using Game;
using Xunit.Abstractions;

namespace Tests;

/// <summary>A careful player in each world, from his arrival on.</summary>
[Trait("Category", "Long")]
public sealed class PaceTests(ITestOutputHelper output)
{
    private const double FirstWait = 60, LongestWait = 180, LongestPayback = 15; // seconds, seconds, minutes
    private const float NearlyThere = 0.9f; // of the way to the next level
    private const int FirstHour = 60, FirstGrowth = 10, LongestStep = 12; // minutes
    private const float Speed = 4;

    // What he is meant to earn in a minute by then.
    private static readonly Dictionary<int, (int Minute, double Income)[]> Curves = new()
    {
        [Worlds.Bright] = [(0, 110), (5, 1_300), (10, 5_100), (20, 79e3), (30, 770e3), (45, 30e6), (60, 840e6), (90, 32e9), (120, 310e9)],
        [Worlds.Snow] = [(0, 170), (5, 1_200), (10, 3_600), (20, 67e3), (30, 410e3), (45, 16e6), (60, 300e6), (90, 17e9), (120, 120e9)],
        [Worlds.Ember] = [(0, 94), (5, 870), (10, 2_700), (20, 60e3), (30, 730e3), (45, 20e6), (60, 310e6), (90, 5.8e9), (120, 100e9)],
    };

    [Theory]
    [InlineData(Worlds.Bright, 3)]
    [InlineData(Worlds.Snow, 4)] // after 25 minutes it grows threefold in five
    [InlineData(Worlds.Ember, 4)]
    public void There_is_always_something_worth_buying_and_soon_something_new(int world, int margin)
    {
        var player = new Buyer(speed: Speed, world: world);
        int built = 0;
        foreach (var (minute, meant) in Curves[world])
        {
            player.Play(minute);
            double income = GameManager.Instance.GetIncome().GetValueFloat();
            int before = built;
            var buildings = UpgradeManager.Instance.BuildingDic.Values;
            built = buildings.Sum(building => building.curLevel);
            bool isSoon = buildings.Any(building => !building.IsFullyGrown && building.NowProgress >= NearlyThere);

            output.WriteLine($"{minute,3} min: {income,7:0} a minute, {player.Purchases,4} purchases, {built,2} building levels, star level {StarLevelManager.Instance.GetStarLevel()}, longest wait {player.LongestWait:0} s");
            Assert.InRange(income, meant / margin, meant * margin);
            Assert.InRange(player.LongestWait, 0, minute > FirstHour ? LongestWait : FirstWait);
            if (minute >= FirstGrowth) Assert.True(built > before || isSoon, $"Nothing new came until minute {minute}, and nothing is near.");
        }
        double payback = player.Paybacks.Order().ElementAt(player.Paybacks.Count / 2);
        output.WriteLine($"paid back after {payback:0.0} minutes, {player.WaitForCoins:0} s without coins");
        Assert.InRange(payback, 0, LongestPayback);
        Assert.InRange(player.WaitForCoins, 0, FirstWait);
        Assert.Empty(player.Stage.Faults);
    }

    [Fact]
    public void Who_reads_everything_never_waits_long_for_the_next_building()
    {
        var player = new Buyer(speed: Speed, habit: Habit.Reading);
        var (works, since) = (0, 0.0);
        for (double minute = 0; minute < FirstHour; minute++)
        {
            player.Play(minute);
            int now = UpgradeManager.Instance.BuildingDic.Values.Sum(building => building.IsUnlock ? 2 : building.IsUnlocking ? 1 : 0);
            if (now > works) (works, since) = (now, minute);
            Assert.InRange(minute - since, 0, LongestStep);
        }
        Assert.Empty(player.Stage.Faults);
    }
}
