using Engine;
using Game;

namespace Tests;

public sealed class WorkbenchTests
{
    private readonly Run run = new();

    private static IEnumerable<Command> Commands => Workbench.Pages.SelectMany(page => page.Drawers).SelectMany(drawer => drawer.Commands);

    [Fact]
    public void Players_never_meet_it_and_no_letter_does_anything()
    {
        run.Enter();
        run.Play(seconds: 3);
        var (camera, money) = (run.Stage.Camera.Yaw, House.Money);
        for (var key = Key.A; key <= Key.Z; key++)
        {
            if (key is Key.W or Key.A or Key.S or Key.D) continue; // they move the view
            run.Stage.Input.Press(key);
            run.Frame();
            run.Stage.Input.Release(key);
        }
        Assert.Null(run.Stage.Root.Find<WorkbenchKey>());
        Assert.Null(run.Stage.Device.PictureWanted);
        Assert.Equal((camera, money, false), (run.Stage.Camera.Yaw, House.Money, UIWindown.Instance.HaveUI()));
    }

    [Fact]
    public void Every_command_can_be_pressed_twice_and_what_it_grants_is_kept()
    {
        run.Enter();
        GM.Instance.Equip();
        foreach (string name in (string[])["End all lessons", "Star points +100000", "Money +10B"]) Press(name);
        for (int i = 0; i < 3; i++) Press("All");
        Assert.All([BuildUnitId.Reception, BuildUnitId.Farm, BuildUnitId.VIPDormitory], building => Assert.True(GameManager.Economy.GetLevel(building) > 0));

        string[] leaving = ["Snow", "Bright", "Ember", "Harvest fair", "Reset the game"];
        foreach (var command in Commands.Where(command => !leaving.Contains(command.Label())).ToArray())
            for (int i = 0; i < 2; i++)
            {
                if (command.IsPossible()) command.Do();
                run.Play(seconds: 0.2f);
            }
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_game_that_is_reset_begins_with_nothing()
    {
        run.Enter();
        GM.Instance.Equip();
        Press("Diamonds +10K");
        Press("Star points +100000");
        run.Play(seconds: 2);
        Press("Reset the game");
        run.Play(seconds: 1.5f);
        run.Enter();
        run.Play(seconds: 2);
        Assert.Equal((0, 1), (G.dc.GetItemInt(G.DIAMOND), GameManager.Instance.GetSceneLevel()));
        Assert.Empty(run.Stage.Faults);
    }

    private void Press(string name)
    {
        var command = Commands.First(command => command.Label().StartsWith(name, StringComparison.Ordinal));
        Assert.True(command.IsPossible());
        command.Do();
        run.Play(seconds: 0.1f);
    }
}
