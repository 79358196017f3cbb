using Game;

namespace Tests;

public sealed class FirstMinutesTests
{
    private const int Minutes = 12;
    private const double UntilTips = 3; // minutes
    private const int TiredNuns = 2;

    /// <summary>Somebody new does what he is asked to. Nothing may be asked for that he cannot do yet.</summary>
    [Fact]
    public void Every_task_of_the_first_minutes_can_be_done_when_it_comes()
    {
        var player = new Buyer(speed: 4);
        var known = new HashSet<Mission>();
        double tipsAsked = double.MaxValue;
        for (double minute = 0; minute < Minutes; minute += 0.05)
        {
            player.Play(minute);
            foreach (var task in MissionManager.Instance.Current.Where(known.Add))
            {
                if (task.conditionType == MissionConditionType.CanteenTips) tipsAsked = minute;
                if (task.conditionType != MissionConditionType.UnlockBuild) continue;
                Assert.InRange(StarLevelManager.Instance.GetStarLevel(), UpgradeManager.Instance.GetBuildUnlockStar(task.DataId), int.MaxValue);
            }
            Assert.InRange(BuildManager.Instance.GetBuild(BuildUnitId.Dormitory)!.Node.FindAll<CQueue>().Sum(line => line.GetSeatUseNumber()), 0, TiredNuns);
            if (player.Tips > 0) tipsAsked = double.MaxValue;
            Assert.InRange(minute - tipsAsked, double.MinValue, UntilTips);
        }
        Assert.Empty(player.Stage.Faults);
    }
}
