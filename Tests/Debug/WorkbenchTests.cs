using Engine;
using Game;

namespace Tests;

public sealed class WorkbenchTests
{
    private readonly Run run = new();

    private static IEnumerable<Drawer> Drawers => Workbench.Pages.SelectMany(page => page.Drawers);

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

    [Theory]
    [InlineData("Snow", Worlds.Snow)]
    [InlineData("To the fair", Worlds.Harvest)]
    public void Every_command_can_be_pressed_twice(string name, int world)
    {
        run.Enter();
        GM.Instance.Equip();
        Press("End all lessons");
        Press("Open one");
        Press(name);
        run.Play(seconds: 4);
        run.Enter();
        Assert.Equal(world, GameManager.Instance.WorldId);
        GM.Instance.Equip();
        foreach (string useful in (string[])["End all lessons", "Star points +100000", "Money +10B", "All", "All", "All"]) Press(useful);
        Assert.All(GameManager.Economy.Raisable.Where(site => site.Building < 200), site => Assert.True(GameManager.Economy.GetLevel(site.Building) > 0));

        string[] leaving = ["Go to a world", "When the fair is on"];
        foreach (var command in Drawers.Where(drawer => !leaving.Contains(drawer.Name)).SelectMany(drawer => drawer.Commands).ToArray())
            for (int i = 0; i < 2; i++)
            {
                if (command.IsPossible() && command.Label() != "Reset the game") command.Do();
                run.Play(seconds: 0.2f);
            }
        Assert.Empty(run.Stage.Faults);
        Assert.DoesNotContain(run.Stage.Log.Lines, static line => line.StartsWith("Error", StringComparison.Ordinal));
    }

    [Fact]
    public void A_house_of_the_fair_is_raised_as_a_player_would_and_the_score_stays()
    {
        _ = new FairVisit();
        var house = EventUpgradeMgr.Instance.BuildingDic[105];
        for (int i = 0; i < 3; i++) Workbench.Find(house.Name)!.Do();
        Assert.Equal((3, 50), (house.curLevel, house.MainUnit.curlevel));
        Assert.Equal(new Currency(), EventMilestoneManager.Instance.Way.Earned());
    }

    [Fact]
    public void Buildings_that_rise_by_a_tap_ask_for_no_more_money_or_stars_than_there_are()
    {
        run.Enter();
        GM.Instance.Equip();
        Press("Raise by a tap");
        var canteen = UpgradeManager.Instance.BuildingDic[BuildUnitId.Canteen];
        Assert.True(canteen.HasStarsForLevel() && canteen.CanPayLevel());
        GameManager.Economy.UpgradeBuildDebugMode(BuildUnitId.Canteen);
        Assert.Equal(2, canteen.curLevel);
        GameManager.Economy.UpgradeBuildDebugMode(BuildUnitId.Farm);
        Assert.True(UpgradeManager.Instance.BuildingDic[BuildUnitId.Farm].IsUnlocking);
        Press("Open by a tap");
        Assert.Equal((1, 1), (StarLevelManager.Instance.curStarLevel, Keys.Star.Value));
    }

    [Fact]
    public void A_game_that_is_reset_begins_with_nothing()
    {
        run.Enter();
        GM.Instance.Equip();
        int dealt = AbData.GetABValue(AbData.order);
        Press("Diamonds +10K");
        Press("Star points +100000");
        Press($"{AbData.order} ");
        run.Play(seconds: 2);
        Press("Reset the game");
        run.Play(seconds: 1.5f);
        run.Enter();
        run.Play(seconds: 2);
        Assert.Equal((0, 1), (G.dc.GetItemInt(G.DIAMOND), StarLevelManager.Instance.GetStarLevel()));
        Assert.Equal((2, 2), (dealt, AbData.GetABValue(AbData.order)));
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void Whoever_stops_following_people_in_another_world_sees_it_as_it_was()
    {
        run.Enter();
        GM.Instance.Equip();
        Press("Follow who is tapped");
        Press("Snow");
        run.Play(seconds: 4);
        run.Enter();
        GM.Instance.Equip();
        float size = CameraManager.Instance.GetCameraSize();
        Press("Stop following");
        Assert.Equal(size, CameraManager.Instance.GetCameraSize());
    }

    private void Press(string name)
    {
        var command = Workbench.Find(name)!;
        Assert.True(command.IsPossible());
        command.Do();
        run.Play(seconds: 0.1f);
    }
}
