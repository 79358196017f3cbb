using Engine;
using Game;
using Xunit.Abstractions;

namespace Tests;

public sealed class SnowLessonTests(ITestOutputHelper output)
{
    private const int Longest = 100;

    private readonly Saves saves = new();

    private static bool IsOver => Run.IsInWorld && NoviceGuidance.Instance.isFinishGuide;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_from_another_world_is_led_round_quickly_and_pays_nothing(bool leavesOnce)
    {
        saves.Set(Keys.NowWorld.Name, Worlds.Snow);
        saves.Set("FirstInToWord_2", 1);
        saves.Set(G.DATA_CENTER, """{"keys":["Money_2","Diamond","StarEXP_1"],"values":[{"value":[0,350]},{"value":[0,70]},{"value":[0,6]}]}""");
        var run = new Run(saves);
        run.Enter();
        double begun = run.Stage.Clock.Real.Now;
        while (!IsOver)
        {
            double passed = run.Stage.Clock.Real.Now - begun;
            Assert.InRange(passed, 0, Longest);
            if (leavesOnce && passed > 15)
            {
                leavesOnce = false;
                run = new Run(saves);
                run.Enter();
                begun = run.Stage.Clock.Real.Now;
            }
            run.Play(seconds: 0.5f);
            run.Press(run.Shown ?? new(375, 300));
        }

        output.WriteLine($"{run.Stage.Clock.Real.Now - begun:0} s");
        run.Stage.Await(UIManager.IsOpen<StarRewardPlane>); // his first task has brought a star level, and that has waited
        UIManager.Close<StarRewardPlane>();
        var money = G.dc.GetItems(G.MONEY);
        Assert.Equal(2, House.Upgrades.GetUnitLevel(BuildUnitId.ReceptionNumsNumber));
        Assert.Equal(1, MissionManager.Instance.GetMilestoneProgress());
        Assert.InRange(money.GetValueInt(), G.dc.gsd.sceneBase.initMoney - 10, int.MaxValue); // the first task costs a little
        Assert.Equal((350, 70), (G.dc.GetItems(G.MONEY, 2).GetValueInt(), G.dc.GetItemInt(G.DIAMOND)));
        Assert.Equal((GuidedFamily.Fed, 1f), (NoviceGuidance.Instance.Family, NoviceGuidance.Instance.guideSpeedMul));
        run.Play(seconds: 1);
        Assert.True(GameManager.Instance is { isUserInput: true, isCanControl: true });
        Assert.Empty(run.Stage.Faults);
    }
}
