using Game;
using Xunit.Abstractions;

namespace Tests;

[Trait("Category", "Long")]
public sealed class ThreeHoursTests(ITestOutputHelper output)
{
    private const int Longest = 180;

    [Theory]
    [InlineData(Habit.Careful)]
    [InlineData(Habit.Lazy)]
    [InlineData(Habit.Cheap)]
    public void Nobody_waits_for_long_without_a_task_to_finish_or_something_to_buy(object habit)
    {
        var player = new Buyer(speed: 4, habit: (Habit)habit);
        for (int minute = 15; minute <= 180; minute += 15)
        {
            player.Play(minute);
            var missions = MissionManager.Instance;
            var tasks = missions.Current.Select(task => $"{Texts.Task(task).ToString()} {task.GetProgressText().ToString()}");
            output.WriteLine($"{minute,3} min: {missions.GetMilestoneProgress(),3} tasks, {G.dc.GetItemInt(G.COIN),5} coins, {player.Purchases,4} purchases, "
                + $"star {StarLevelManager.Instance.GetStarLevel(),2}, nothing to do for {player.LongestIdle:0} s at most; {string.Join(", ", tasks)}");
        }
        Assert.InRange(player.LongestIdle, 0, Longest);
        Assert.Empty(player.Stage.Faults);
    }
}
