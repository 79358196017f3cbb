using Game;

namespace Tests;

public sealed class ReminderTests
{
    private const int Hour = 3600, Day = 24 * Hour;

    [Fact]
    public void A_player_who_leaves_is_called_back_when_there_is_something_for_him_and_after_some_days()
    {
        var run = new Run();
        var device = run.Stage.Device;
        device.Focus(false); // while the game is still loading
        Assert.Empty(NotificationManager.Instance.Reminders);
        device.Focus(true);
        run.Enter();

        Assert.Equal([2 * Hour, Day, 3 * Day, 7 * Day], Leave());
        var farm = House.Upgrades.BuildingDic[BuildUnitId.Farm];
        (farm.buildModleData.UnlockNeedTime, farm.buildModleData.UnlockStarNumber) = (600, 1);
        House.Give(ResourcesType.Money, 1_000_000);
        farm.BuyUnlock();
        var built = Leave();
        Assert.Equal(5, built.Length);
        Assert.InRange(built[1], 500, 600);
        Assert.Empty(run.Stage.Faults);

        int[] Leave()
        {
            device.Focus(false);
            var now = GameTimeManager.GetNowTimeStamp();
            var waits = NotificationManager.Instance.Reminders.Select(reminder => (int)(reminder.Time - now)).ToArray();
            device.Focus(true);
            Assert.Empty(NotificationManager.Instance.Reminders);
            return waits;
        }
    }
}
