using Engine;
using Game;

namespace Tests;

public sealed class RepairTests
{
    private readonly Saves saves = new();
    private Run run;

    public RepairTests() => run = Enter();

    private static RestorePoint Reception => RepairCtrl.Instance.Points.Single(point => point.buildingType == BuildingType.Reception);
    private static int Diamonds => G.dc.GetItemInt(nameof(ResourcesType.Diamond));

    [Fact]
    public void What_breaks_in_a_house_that_earns_enough_is_paid_for_once_and_stays_repaired()
    {
        Assert.False(Reception.IsShowPoint());
        Assert.Contains("/min", Texts.WhyTaskWaits(new() { conditionType = MissionConditionType.CompletedRepair }).ToString());
        Earn();
        Assert.True(Reception.IsShowPoint());
        Assert.True(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips));

        Reception.Tap();
        run.Play(seconds: 1);
        var pay = FindPrice();
        pay();
        Assert.Equal((0, 1), (Diamonds, Reception.GetCurLv())); // there is too little money
        Earn();
        Assert.False(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips)); // he has seen it, and nothing else has broken

        House.Give(ResourcesType.Money, 10_000_000);
        pay();
        pay(); // while the panel closes
        Assert.Equal((3, 2, 1), (Diamonds, Reception.GetCurLv(), RepairCtrl.GetAllCompletedCount()));
        Assert.False(UIManager.IsOpen<RepairPanel>());

        Earn();
        Assert.False(Reception.IsShowPoint()); // one thing at a time
        run.Play(seconds: 10); // the next thing breaks once the works are over
        Assert.True(Reception.IsShowPoint());
        run = Enter();
        Assert.Equal((2, true), (Reception.GetCurLv(), ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips)));
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void An_ad_doubles_the_reward_of_what_was_chosen_and_of_nothing_else()
    {
        House.Give(ResourcesType.Money, 10_000_000);
        Earn();
        var chosen = Reception.repairEvent!;

        Assert.True(Reception.Repair(chosen, multiple: 2));
        run.Play(seconds: 10);
        Assert.True(Reception.IsShowPoint());
        Assert.False(Reception.Repair(chosen, multiple: 2)); // another ad for it ends only now

        Assert.Equal((6, 2), (Diamonds, Reception.GetCurLv()));
    }

    [Fact]
    public void Whoever_has_repaired_one_thing_is_told_what_else_is_broken()
    {
        House.Give(ResourcesType.Money, 10_000_000);
        for (int level = 2; level < 40 && RepairCtrl.Instance.Points.Count(point => point.IsShowPoint()) < 2; level++) Earn(level);
        Reception.Tap();
        UIManager.Close<RepairPanel>();
        Assert.False(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips));

        Assert.True(Reception.Repair(Reception.repairEvent!, multiple: 1));
        run.Play(seconds: 10);
        Assert.False(Reception.IsShowPoint()); // what breaks next there still has time
        Assert.True(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips));
    }

    [Fact]
    public void A_tip_that_waits_behind_others_never_comes_once_the_player_has_found_the_place_himself()
    {
        foreach (var other in (ButtonTips.TipsType[])[ButtonTips.TipsType.UnlockBuildTips, ButtonTips.TipsType.RatTips, ButtonTips.TipsType.MedicalVaultTips])
        {
            GameManager.Instance.mainUI!.UnlockMainUI($"{other}");
            ButtonTips.ShowQueue(other);
        }
        Earn();
        Assert.True(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips));
        Reception.Tap();
        Assert.False(ButtonTips.HaveQueue(ButtonTips.TipsType.RefurbishTips));
    }

    private Run Enter()
    {
        var next = new Run(saves);
        next.Enter();
        next.Play(seconds: 1);
        return next;
    }

    private void Earn(int level = 40)
    {
        House.Raise(BuildUnitId.ReceptionIncome, level);
        run.Stage.News.Tell(new UnitRaised(BuildUnitId.ReceptionIncome, level));
    }

    private Action FindPrice()
    {
        run.Stage.Screen.Arrange();
        return UIManager.Get<RepairPanel>().Node.FindAll<PriceButton>().Single(button => button.IsSeen).Clicked!;
    }
}
