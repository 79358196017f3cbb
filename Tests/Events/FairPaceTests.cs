using Game;
using Xunit.Abstractions;

namespace Tests;

/// <summary>Three players at the real fair, each with habits of his own, for all of its three days.</summary>
[Trait("Category", "Long")]
public sealed class FairPaceTests(ITestOutputHelper output)
{
    private const float Speed = 4;
    private const int MiddlingLuck = 3; // the slot machine makes some players a fifth quicker or slower than that
    private const int Days = 3, Day = 24 * 60;

    public static TheoryData<string, double[], int, double[], int[]> Players => new()
    {
        { "normal", [0, 2.5, 5, 7.5, 10, 13], 10, [4, 10, 20, 40, 80, 132], [8, 11, 13] },
        { "casual", [0, 6, 12], 8, [4, 8, 22, 40], [5, 8, 9] },
    };

    /// <param name="hours">When he comes on each day, and for how many <paramref name="minutes"/>.</param>
    /// <param name="openings">In which minutes of play he is meant to pay for the buildings after the first.</param>
    /// <param name="milestones">How many he is meant to have reached after each day.</param>
    [Theory]
    [MemberData(nameof(Players))]
    public void Everybody_gets_on_as_he_is_meant_to(string name, double[] hours, int minutes, double[] openings, int[] milestones)
    {
        var visit = new FairVisit(hour: 6, luck: MiddlingLuck);
        var player = new FairPlayer(visit, Speed);
        var reached = new List<int>();
        double minute = 0;
        for (int day = 0; day < Days; day++)
        {
            foreach (double hour in hours)
            {
                double away = day * Day + hour * 60 - minute;
                if (away > 0) visit.Enter(away * 60);
                player.Play(minutes);
                minute += Math.Max(away, 0) + minutes;
                output.WriteLine($"{name}, day {day + 1}, {hour:0.0}: {FairPlayer.Earned:0.00e0} earned, {FairPlayer.Milestones} milestones, {player.Purchases} purchases, {EventDormitoryMgr.Instance.NowNumber} nuns, {EventWarehouseMgr.Instance.CarNumber} carts");
            }
            reached.Add(FairPlayer.Milestones);
        }
        output.WriteLine($"{name}: opened at {string.Join(", ", player.Openings.Select(opened => $"{opened:0.0}"))}, milestones {string.Join(", ", reached)}, earned {FairPlayer.Earned:0.00e0}");

        // Luck moves an opening by up to a third, and milestones by less than a fifth.
        Assert.All(openings.Zip(player.Openings), pair => Assert.InRange(pair.Second, pair.First / 1.4 - 1, 1.4 * pair.First + 1));
        Assert.All(milestones.Zip(reached), pair => Assert.InRange(pair.Second, 0.8 * pair.First, 1.2 * pair.First));
        Assert.Empty(visit.Stage.Faults);
    }
}
