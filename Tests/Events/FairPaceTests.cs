using Xunit.Abstractions;

namespace Tests;

/// <summary>
/// Three players at the real fair, each with habits of his own, for all of its three days. Chance makes some of them a fifth quicker or slower, so the middle
/// of several counts.
/// </summary>
[Trait("Category", "Long")]
public sealed class FairPaceTests(ITestOutputHelper output)
{
    private const float Speed = 4;
    private const int Lucks = 5, Days = 3, Day = 24 * 60;
    private const double Near = 0.2;

    public static TheoryData<string, double[], int, double[], int[]> Players => new()
    {
        { "normal", [0, 2.5, 5, 7.5, 10, 13], 10, [4, 10, 20, 40, 80, 132], [8, 11, 13] },
        { "eager", [0, 1.5, 3, 4.5, 6, 7.5, 9, 10.5, 12, 13.5], 25, [4, 15, 29, 67, 130, 250], [12, 16, 20] },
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
            output.WriteLine($"{name}: opened at {string.Join(", ", fair.Openings.Select(minute => $"{minute:0.0}"))}, milestones {string.Join(", ", fair.Milestones)}, earned {fair.Earned:0.0e0}");

        Compare(openings, fair => fair.Openings);
        Compare([.. milestones.Select(count => (double)count)], fair => fair.Milestones);

        void Compare(double[] plan, Func<Course, IReadOnlyList<double>> find) => Assert.All(plan.Index(), meant =>
        {
            double middle = fairs.Select(fair => find(fair).ElementAtOrDefault(meant.Index)).Order().ElementAt(Lucks / 2);
            Assert.InRange(middle, (1 - Near) * meant.Item, (1 + Near) * meant.Item);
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
