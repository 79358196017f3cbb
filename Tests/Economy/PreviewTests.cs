using Game;

namespace Tests;

public sealed class PreviewTests
{
    [Fact]
    public void One_sees_what_the_next_level_will_bring_until_it_is_there()
    {
        var village = new Village([new Canteen()]);
        UpgradeManager.Instance.ShowUIFormUnitId(BuildUnitId.CanteenSeatingNumber);
        village.Stage.Play(seconds: 0.5f);
        var first = Seen();
        Assert.True(first.Length > 1); // the arrow, and a table below it

        village.Stage.Play(seconds: 0.5f);
        Assert.Equal(first, Seen());
        House.Give(ResourcesType.Money, 10_000);
        UpgradeManager.Instance.UpgradeUnit(BuildUnitId.CanteenSeatingNumber);
        village.Stage.Play(seconds: 0.5f);
        Assert.NotEqual(first, Seen());

        UIManager.Close<UpgradePanel>();
        village.Stage.Play(seconds: 0.5f);
        Assert.Empty(Seen());
        Assert.Empty(village.Stage.Faults);

        static System.Numerics.Vector3[] Seen() => [.. UpgradeTipsMgr.Instance.Node.FindAll<Engine.Model>().Where(model => model.Node.IsLive)
            .Select(model => model.Position with { Y = 0 })];
    }
}
