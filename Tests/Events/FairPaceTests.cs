using Xunit.Abstractions;

namespace Tests;

/// <summary>
/// Three players at the real fair, each with habits of his own, for all of its three days. Chance makes some of them a fifth quicker or slower, and buildings
/// are mostly bought when a visit begins, so the average of several counts: the middle one can be a whole visit off.
/// </summary>
[Trait("Category", "Long")]
public sealed class FairPaceTests(ITestOutputHelper output)
{
    private const float Speed = 4;
    private const int Lucks = 5, Days = 3, Day = 24 * 60;
    private const double Near = 0.2;
    private const double Draw = 1.5; // minutes that a good draw of the slot machine is worth to a beginner

    public static TheoryData<string, double[], int, double[], int[]> Players => new()
    {
        { "normal", [0, 2.5, 5, 7.5, 10, 13], 10, [4, 10, 20, 40, 80, 132], [8, 11, 13] },
        { "eager", [0, 1.5, 3, 4.5, 6, 7.5, 9, 10.5, 12, 13.5], 25, [4, 13, 27, 55, 120, 220], [12, 16, 20] },
        { "casual", [0, 6, 12], 8, [4, 8, 22, 40], [5, 8, 9] },
    };

    /// <param name="hours">When he comes on each day, and for how many <paramref name="minutes"/>.</param>
    /// <param name="openings">In which minutes of play he is meant to pay for the buildings after the first.</param>
    /// <param name="milestones">How many he is meant to have reached after each day.</param>
    [Theory]
    [MemberData(nameof(Players))]
    public void Everybody_gets_on_as_he_is_meant_to(string name, double[] hours, int minutes, double[] openings, int[] milestones)
    {
        var fairs = Enumerable.Range(1, Lucks).AsParallel().Select(luck => Play(hours, minutes, luck)).ToArray();
        foreach (var fair in fairs)
            output.WriteLine($"{name}: opened at {string.Join(", ", fair.Openings.Select(minute => $"{minute:0.0}"))}, "
                + $"milestones {string.Join(", ", fair.Milestones)}, earned {fair.Earned:0.0e0}");

        Compare(openings, fair => fair.Openings, luck: Draw);
        Compare([.. milestones.Select(count => (double)count)], fair => fair.Milestones, luck: 0);

        void Compare(double[] plan, Func<Course, IReadOnlyList<double>> find, double luck) => Assert.All(plan.Index(), meant =>
        {
            double average = fairs.Average(fair => find(fair).ElementAtOrDefault(meant.Index));
            double near = Math.Max(Near * meant.Item, luck);
            Assert.InRange(average, meant.Item - near, meant.Item + near);
        });
    }

    private static Course Play(double[] hours, int minutes, int luck)
    {
        var visit = new FairVisit(hour: 6, luck: luck);
        var player = new FairPlayer(visit, Speed);
        var reached = new List<double>();
        double minute = 0;
        for (int day = 0; day < Days; day++)
        {
            foreach (double hour in hours)
            {
                double away = day * Day + hour * 60 - minute;
                if (away > 0) visit.Enter(away * 60);
                player.Play(minutes);
                minute += Math.Max(away, 0) + minutes;
            }
            reached.Add(FairPlayer.Milestones);
        }
        Assert.Empty(visit.Stage.Faults);
        return new(player.Openings, reached, FairPlayer.Earned);
    }

    private sealed record Course(IReadOnlyList<double> Openings, IReadOnlyList<double> Milestones, double Earned);
}
