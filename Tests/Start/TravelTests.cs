using Engine;
using Game;

namespace Tests;

public sealed class TravelTests
{
    private readonly Run run = new();

    public TravelTests() => run.Enter();

    [Fact]
    public void A_journey_is_covered_by_one_screen_and_goes_to_one_world()
    {
        var world = GameManager.Instance;
        world.SwitchScene(2);
        world.SwitchScene(2); // a double tap
        run.Play(seconds: 1);
        Assert.Single(run.Stage.Root.FindAll<SwitchWorldLoading>());
        PressEscape();

        run.Enter();
        PressEscape(); // the screen stays a little longer
        run.Play(seconds: 2);
        Assert.NotSame(world, GameManager.Instance);
        Assert.Empty(run.Stage.Root.FindAll<LoadingBase>());
        Assert.Empty(run.Stage.Faults);

        void PressEscape()
        {
            NoviceGuidance.Instance.isFinishGuide = true;
            run.Stage.Input.Press(Key.Escape);
            run.Frame();
            Assert.False(UIWindown.Instance.HaveUI()); // nothing opens below the screen
        }
    }

    [Fact]
    public void Nobody_travels_to_a_world_that_does_not_exist()
    {
        var world = GameManager.Instance;
        world.SwitchScene(4);
        run.Play(seconds: 3);

        Assert.Same(world, GameManager.Instance);
        Assert.Equal((Worlds.Bright, Worlds.Bright), (Keys.NowWorld.Value, Keys.HighestWorld.Value));
    }

    /// <summary>The fair ends while he is still at home, and the next one is planned.</summary>
    [Fact]
    public void Whoever_sets_out_in_the_last_moment_of_a_fair_is_led_home_at_once()
    {
        run.Stage.Saves.Set(Keys.Star.Name, 6);
        EventSceneEnterManager.Instance.SetEventSceneData(code: 70, id: 70, Worlds.Harvest, run.Now.AddHours(-1).AddSeconds(0.1), comingSoon: 60,
            duration: 60, rewardEnd: 60, limitEnter: 60);
        EventSceneEnterManager.Instance.EnterEventScene();
        run.Play(seconds: 1.5f);
        Assert.Equal(Worlds.Harvest, GameManager.Instance.WorldId);

        run.Play(seconds: 5);
        Assert.Equal(Worlds.Bright, GameManager.Instance.WorldId);
        Assert.Empty(run.Stage.Faults);
    }

    [Theory]
    [InlineData(358, false)] // whole seconds are counted
    [InlineData(361, true)]
    [InlineData(361, false, true)] // what he watches pays first
    public void After_a_long_pause_the_world_is_started_anew(int seconds, bool isNew, bool isInFilm = false)
    {
        var world = GameManager.Instance;
        if (isInFilm) AdsManager.PlayAd("Test");
        run.Play(seconds: 1);
        run.Pause(seconds);
        run.Play(seconds: 4);

        Assert.Equal(isNew, world != GameManager.Instance);
    }

    [Theory]
    [InlineData("closed the game", "collects")]
    [InlineData("went to another window", "presses Escape")]
    public void After_a_pause_the_player_is_offered_once_what_the_house_has_earned(string what, string then)
    {
        run.Play(seconds: 10);
        var later = run;
        if (what == "closed the game") later = new Run(run.Stage.Saves, start: run.Now.AddHours(1));
        else run.Pause(seconds: 3600);
        later.Play(seconds: 12);
        int held = G.dc.GetItemInt(G.MONEY);
        Assert.True(UIManager.IsOpen<OfflinePanel>());

        if (then == "collects") later.Stage.Screen.Tap(later.Stage.Root.Find<OfflinePanel>()!.Node.FindAll<GreenButton>().First().ScreenPoint);
        else later.Stage.Input.Press(Key.Escape);
        later.Frame();
        Assert.InRange(G.dc.GetItemInt(G.MONEY), held + 500, held + 50_000);

        later.Play(seconds: 8);
        Assert.False(UIWindown.Instance.HaveUI()); // offers and presents leave him in peace for a while
        Assert.Empty(later.Stage.Faults);

        new Run(later.Stage.Saves, start: later.Now).Play(seconds: 12);
        Assert.False(UIManager.IsOpen<OfflinePanel>());
    }

    [Fact]
    public void Who_leaves_again_during_the_film_that_doubles_his_earnings_is_paid_for_both_times()
    {
        run.Play(seconds: 10);
        run.Pause(seconds: 3600);
        run.Play(seconds: 12);
        UIManager.Get<OfflinePanel>().Node.Find<AdButton>()!.Clicked!();
        run.Play(seconds: 2);
        run.Pause(seconds: 7200);
        run.Play(seconds: 75);
        Assert.InRange(UIManager.Get<OfflinePanel>().SecondsAway, 7190, 7210);
        Assert.True(UIManager.IsOpen<OfflinePanel>());
    }

    /// <summary>What all worlds share goes on while the game is closed, and not again for each world that was left alone meanwhile.</summary>
    [Fact]
    public void The_time_without_the_game_counts_once_for_customers_and_films()
    {
        var saves = new Saves();
        saves.Set("POMgr_Save_State", "WaitTime/-1");
        saves.Set($"2_{BuildUnitId.Farm}", 1);
        saves.Set("FreeChest_ads_count", 0);
        var player = new Run(saves);
        player.Enter();
        player.Play(seconds: 5);
        float left = PurchaseOrderMgr.Instance.SecondsLeft;
        saves.Set("last_update_time_stamp2", $"{GameTimeManager.GetTimeStamp(player.Now.AddDays(-2))}"); // he has been in another world

        new Run(saves, start: player.Now.AddSeconds(150)).Play(seconds: 15);
        Assert.InRange(PurchaseOrderMgr.Instance.SecondsLeft, left - 175, left - 145);
        Assert.Equal(0, ShopManager.Instance.lstChest[0].Payment.Waiting);
    }

    /// <summary>He is led home then, and there more of it goes on without him than at the fair.</summary>
    [Fact]
    public void A_long_pause_at_the_fair_counts_for_the_customers_at_home()
    {
        var saves = new Saves();
        saves.Set("POMgr_Save_State", "WaitTime/-1");
        saves.Set($"2_{BuildUnitId.Farm}", 1);
        var player = new Run(saves);
        player.Enter();
        GameManager.Instance.SwitchScene(Worlds.Harvest);
        player.Enter();
        player.Play(seconds: 5);
        Assert.Equal(Worlds.Harvest, GameManager.Instance.WorldId);

        player.Pause(seconds: 400);
        player.Play(seconds: 15);
        Assert.Equal((Worlds.Bright, POMgrState.WaitSelect), (GameManager.Instance.WorldId, PurchaseOrderMgr.Instance.NowState));
    }

    [Fact]
    public void A_long_pause_does_not_use_up_the_offer_of_the_card()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 11);
        var player = new Run(saves);
        player.Enter();
        player.Play(seconds: 5);
        player.Pause(seconds: 400);
        player.Play(seconds: 8);
        Assert.True(UIManager.IsWaiting<MonthlyCardPanel>() || UIManager.IsOpen<MonthlyCardPanel>());

        player = new Run(saves, start: player.Now);
        player.Enter();
        player.Play(seconds: 8);
        Assert.False(UIManager.IsWaiting<MonthlyCardPanel>() || UIManager.IsOpen<MonthlyCardPanel>()); // once a day
    }

    [Fact]
    public void Whose_stars_suffice_is_invited_once_to_another_world_and_loses_nothing_by_going_there()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 13);
        saves.Set("noviceGuidance_2", 1);
        var player = new Run(saves);
        player.Enter();
        Wallet.Add(ResourcesType.Diamond, new Currency(70), "Test");
        for (int second = 0; second < 60 && !UIManager.IsOpen<WorldTipPanel>(); second++)
        {
            player.Play(seconds: 1);
            if (!UIWindown.Instance.HaveUI() || UIManager.IsOpen<WorldTipPanel>()) continue;
            Assert.False(NoviceGuidance.Instance.isNoviceGuide); // nobody speaks over other greetings
            UIWindown.Instance.HideCurUI();
        }
        Assert.Equal((true, Worlds.Snow), (UIManager.IsOpen<WorldTipPanel>(), UIManager.Get<WorldTipPanel>().World.id));
        int money = G.dc.GetItemInt(G.MONEY);

        foreach (int world in (int[])[Worlds.Snow, Worlds.Bright, Worlds.Snow, Worlds.Bright])
        {
            GameManager.Instance.SwitchScene(world);
            player.Play(seconds: 1);
            player.Enter();
            player.Play(seconds: 3);
            Assert.Equal((world, 70), (GameManager.Instance.WorldId, G.dc.GetItemInt(G.DIAMOND)));
        }
        player.Play(seconds: 10);
        Assert.False(UIManager.IsOpen<WorldTipPanel>());
        Assert.InRange(G.dc.GetItemInt(G.MONEY), money, int.MaxValue);
        Assert.Empty(player.Stage.Faults);
    }
}
