using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class StartTests
{
    private static int Money => G.dc.GetItemInt(G.MONEY);
    private static ButtonTips Tip => GameManager.Instance.mainUI!.GetTag(nameof(ButtonTips.TipsType.UnlockBuildTips))!.Node.Find<ButtonTips>()!;

    [Fact]
    public void A_new_player_comes_from_nothing_into_the_bright_world()
    {
        var run = new Run(isGreeted: true);
        var moments = new List<string>();
        (string Name, Func<bool> HasCome)[] expected =
        [
            ("the name of the game", () => run.Stage.Root.Find<Splash>() is { Active: true }),
            ("the loading screen", () => run.Stage.Root.Find<Splash>() is { Active: false }),
            ("a world", () => !GameManager.IsNull()),
            ("its home screen", () => !GameManager.IsNull() && GameManager.Instance.mainUI is not null),
            ("all levels", () => !UpgradeManager.IsNull() && UpgradeManager.Instance.IsInitUnit),
            ("the first money", () => !GameManager.IsNull() && Money > 0),
            ("nothing in the way", () => Run.IsInWorld),
            ("the end of the first visit", () => !GameManager.IsNull() && !GameManager.Instance.IsFirstInitGame()),
        ];
        while (moments.Count < expected.Length && run.Stage.Clock.Real.Now < 30)
        {
            run.Frame();
            moments.AddRange(expected.Where(moment => !moments.Contains(moment.Name) && moment.HasCome()).Select(moment => moment.Name));
        }

        Assert.Equal(expected.Select(moment => moment.Name), moments);
        Assert.Equal(2, GameManager.Instance.WorldId);
        Assert.True(FollowsTheHand(run));
        run.Play(seconds: 5);
        Assert.DoesNotContain(CharacterManager.Instance.characters, visitor => visitor.Type == CharacterType.VIP); // there is no house for them yet
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    [Trait("Category", "Long")]
    public void Killed_at_any_moment_the_game_begins_again_where_it_was()
    {
        var saves = new Saves();
        var run = new Run(saves);
        for (int kill = 0; kill < 24; kill++)
        {
            run.Play(seconds: 0.43f * kill);
            bool isPaidAgain = GameManager.IsNull() || GameManager.Instance.IsFirstInitGame(); // who leaves during his first visit still has the first money
            int money = GameManager.IsNull() ? 0 : Money;

            run = new Run(saves);
            while (GameManager.IsNull() || !GameManager.Instance.isInitComplete) run.Frame();
            run.Frame();
            run.Frame();
            Assert.Equal(isPaidAgain ? Math.Max(money, G.dc.gsd.sceneBase.initMoney) : money, Money);
        }
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_ready_bell_and_a_full_tip_box_are_still_there_after_a_restart()
    {
        var saves = new Saves();
        var run = new Run(saves);
        run.Enter();
        run.Play(seconds: 60);
        var canteen = run.Stage.Root.Find<Canteen>()!;
        canteen.OfflineAddCrossNumber(canteen.MaxLimit);

        run = new Run(saves);
        run.Enter();
        run.Play(seconds: 3);
        Assert.Equal((true, true), (run.Stage.Root.Find<CivilianButton>()!.isTime, run.Stage.Root.Find<Canteen>()!.MoneyModel.Active));
    }

    [Fact]
    public void A_building_site_is_finished_when_the_player_comes_back_and_time_away_is_paid()
    {
        var saves = new Saves();
        var run = new Run(saves);
        run.Enter();
        int star = UpgradeManager.Instance.GetBuildUnlockStar(BuildUnitId.Farm);
        saves.Set(G.STAR, star);
        saves.Set("StarReward", star); // it was taken
        run = new Run(saves, start: run.Now);
        run.Enter();
        run.Play(seconds: 2);
        var farm = UpgradeManager.Instance.BuildingDic[BuildUnitId.Farm];
        Wallet.Add(farm.UnlockCost.GetResourcesType(), farm.UnlockCost.GetResourcesCurrency(), "Test");
        farm.BuyUnlock();
        run.Play(seconds: 2);
        Assert.True(farm.IsUnlocking);
        var (board, camera) = (farm.buildUnlockTimeText!, CameraManager.Instance);
        board.Arrange();
        camera.SetCameraSizeOnValue(16);
        camera.isLimit = false;
        foreach (var way in (Vector3[])[new(-9, 0, 0), new(0, 0, 9), new(9, 0, 0), new(0, 0, -9)]) // the site stays in sight
        {
            camera.SetCameraPos(board.Position with { Y = 0 } + way);
            run.Frame();
            var place = board.ScreenPoint / run.Stage.Camera.Screen; // its buttons are never under those of the home screen
            Assert.Equal((true, true), (place.X is > 0.3f and < 0.7f, place.Y is > 0.3f and < 0.85f));
        }

        run = new Run(saves, start: run.Now.AddHours(1));
        run.Enter();
        run.Play(seconds: 5);
        Assert.True(UIManager.IsOpen<OfflinePanel>());
        UIManager.Close<OfflinePanel>();
        run.Play(seconds: 2); // it opens before his eyes

        Assert.Equal(1, UpgradeManager.Instance.GetBuildLevel(BuildUnitId.Farm));
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void Whoever_has_been_to_one_building_site_is_told_of_the_next_that_waits()
    {
        var saves = new Saves();
        saves.Set(G.STAR, 6);
        saves.Set("StarReward", 6); // it was taken
        var run = new Run(saves);
        run.Enter();
        run.Play(seconds: 2);
        Assert.False(IsTold());
        foreach (int star in (int[])[7, 8]) // an infirmary, then a park
        {
            while (StarLevelManager.Instance.GetStarLevel() < star) House.Give(ResourcesType.StarEXP, 10);
            run.Play(seconds: 2);
        }

        for (int star = 0; star < 2; star++) // each greets him
        {
            UIWindown.Instance.HideAllUI();
            run.Play(seconds: 1);
        }
        var first = Tip.RelateObj;
        run.Stage.Screen.Arrange();
        var place = Tip.ScreenPoint;
        run.Press(place);
        run.Play(seconds: 0.4f);
        run.Press(place); // people click twice
        run.Play(seconds: 1);
        Assert.True(IsTold());
        Assert.NotSame(first, Tip.RelateObj);

        run = new Run(saves, start: run.Now);
        run.Enter();
        run.Play(seconds: 2);
        Assert.True(IsTold());
        Tip.RelateObj!.Find<BuildUnlockTips>()!.Tap(); // he has found it by himself
        run.Play(seconds: 1);
        Assert.False(IsTold());
        Assert.Empty(run.Stage.Faults);

        static bool IsTold() => ButtonTips.HaveQueue(ButtonTips.TipsType.UnlockBuildTips);
    }

    [Theory]
    [InlineData(1001, 2, 2)] // nobody starts in an event
    [InlineData(99, 1, 2)]
    [InlineData(2, 1, 2)]
    public void A_world_that_cannot_be_opened_at_the_start_gives_way_to_one_that_can(int saved, int enteredFrom, int opened)
    {
        var saves = new Saves();
        saves.Set("Now_World", saved);
        saves.Set("Enter_Event_World", enteredFrom);
        new Run(saves).Enter();

        Assert.Equal((opened, opened), (GameManager.Instance.WorldId, saves.Get("Now_World", 0)));
    }

    private static bool FollowsTheHand(Run run)
    {
        var view = run.Stage.Camera.Target;
        run.Drag(new(375, 500), new(0, 200));
        return run.Stage.Camera.Target != view;
    }
}
