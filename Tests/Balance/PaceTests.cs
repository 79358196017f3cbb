using Game;
using Xunit.Abstractions;

namespace Tests;

/// <summary>Players who are new in a world. One of them may be lucky or not: what counts is the middle one of several.</summary>
[Trait("Category", "Long")]
public sealed class PaceTests(ITestOutputHelper output)
{
    private const double FirstWait = 60, LongestWait = 180, LongestPayback = 15; // seconds, seconds, minutes
    private const float NearlyThere = 0.9f; // of the way to the next level
    private const int FirstHour = 60, FirstGrowth = 10, LongestStep = 10; // minutes
    private const int Lucks = 5, Margin = 4; // after 25 minutes an income grows threefold in five, so this is a few minutes earlier or later
    private const float Speed = 4;

    // What he is meant to earn in a minute by then.
    private static readonly Dictionary<int, (int Minute, double Income)[]> Curves = new()
    {
        [Worlds.Bright] = [(0, 110), (5, 1_300), (10, 5_100), (20, 79e3), (30, 770e3), (45, 30e6), (60, 840e6), (90, 32e9), (120, 310e9)],
        [Worlds.Snow] = [(0, 170), (5, 1_200), (10, 3_600), (20, 67e3), (30, 410e3), (45, 16e6), (60, 300e6), (90, 17e9), (120, 120e9)],
        [Worlds.Ember] = [(0, 94), (5, 870), (10, 2_700), (20, 60e3), (30, 730e3), (45, 20e6), (60, 310e6), (90, 5.8e9), (120, 100e9)],
    };

    [Theory]
    [InlineData(Worlds.Bright)]
    [InlineData(Worlds.Snow)]
    [InlineData(Worlds.Ember)]
    public void There_is_always_something_worth_buying_and_soon_something_new(int world)
    {
        var plays = Play(luck => FollowCurve(new Buyer(luck, Speed, world: world), Curves[world]));
        foreach (var (i, (minute, meant)) in Curves[world].Index())
        {
            double income = Middle(plays, play => play.Marks[i].Income), wait = Middle(plays, play => play.Marks[i].LongestWait);
            output.WriteLine($"{minute,3} min: {income,7:0} a minute, longest wait {wait:0} s");
            Assert.InRange(income, meant / Margin, meant * Margin);
            Assert.InRange(wait, 0, minute > FirstHour ? LongestWait : FirstWait);
            if (minute >= FirstGrowth)
                Assert.True(plays.Count(play => play.Marks[i].HasGrown) > Lucks / 2, $"Nothing new came until minute {minute}, and nothing is near.");
        }
        double payback = Middle(plays, play => play.Payback), coins = Middle(plays, play => play.WaitForCoins);
        output.WriteLine($"paid back after {payback:0.0} minutes, {coins:0} s without coins");
        Assert.InRange(payback, 0, LongestPayback);
        Assert.InRange(coins, 0, FirstWait);
    }

    [Theory]
    [InlineData(nameof(Habit.Hiring))] // the quickest
    [InlineData(nameof(Habit.Reading))] // and the slowest
    public void In_the_first_hour_nobody_waits_long_for_the_next_building(string habit)
    {
        var steps = Play(luck =>
        {
            var player = new Buyer(luck, Speed, Enum.Parse<Habit>(habit));
            player.Play(FirstHour);
            Assert.Empty(player.Stage.Faults);
            return player.LongestStep;
        });
        output.WriteLine($"{habit}: {string.Join(", ", steps.Select(minutes => $"{minutes:0.0}"))} minutes");
        Assert.InRange(Middle(steps, minutes => minutes), 0, LongestStep);
    }

    private static Course FollowCurve(Buyer player, (int Minute, double Income)[] curve)
    {
        int built = 0;
        var marks = curve.Select(mark =>
        {
            player.Play(mark.Minute);
            int before = built;
            var buildings = UpgradeManager.Instance.BuildingDic.Values;
            built = buildings.Sum(building => building.curLevel);
            bool isSoon = buildings.Any(building => !building.IsFullyGrown && building.NowProgress >= NearlyThere);
            return new Mark(GameManager.Instance.GetIncome().GetValueFloat(), player.LongestWait, HasGrown: built > before || isSoon);
        }).ToArray();
        Assert.Empty(player.Stage.Faults);
        return new(marks, player.Paybacks.Order().ElementAt(player.Paybacks.Count / 2), player.WaitForCoins);
    }

    private static T[] Play<T>(Func<int, T> play) => [.. Enumerable.Range(1, Lucks).AsParallel().Select(play)];
    private static double Middle<T>(T[] plays, Func<T, double> value) => plays.Select(value).Order().ElementAt(plays.Length / 2);

    private sealed record Mark(double Income, double LongestWait, bool HasGrown);

    private sealed record Course(Mark[] Marks, double Payback, double WaitForCoins);
}
