using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class HudTests
{
    private readonly Stage stage = new();
    private readonly MainUI hud;

    public HudTests()
    {
        hud = UIManager.Get<MainPanel>();
        GameManager.Instance.mainUI = hud;
        UIManager.Instance.ShowHome(hud);
    }

    [Fact]
    public void What_was_earned_before_the_world_was_ready_appears_with_it()
    {
        hud.UnlockMainUI("RatTips");
        hud.UnlockMainUI("FBJoinButton");
        Assert.False(hud.GetTag("RatTips")!.IsUnlock);

        hud.Init();

        Assert.True(hud.GetTag("RatTips")!.IsUnlock);
        Assert.True(hud.GetTag("FBJoinButton")!.IsUnlock);
        Assert.True(hud.GetTag("FBJoinButton")!.Active);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Gained_money_flies_to_its_counter_which_rolls_to_the_new_amount()
    {
        int arrived = 0;
        var money = hud.GetTag("MoneyText")!;
        stage.Play(seconds: 0.1f);
        UIEffect.Instance.SignUIEndPosition(G.MONEY, money, () => arrived++);

        G.dc.AddItem(G.MONEY, new Currency(12_350));
        UIEffect.FlyResources(ResourcesType.Money, new(100, 100), amount: 3);
        stage.Play(seconds: 0.2f);
        Assert.NotEqual("12.35K", Shown(money));
        stage.Play(seconds: 1.5f);

        Assert.Equal(("12.35K", 10), (Shown(money), arrived));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Amounts_that_are_gained_at_the_same_time_stand_one_below_the_other_and_stay_there()
    {
        foreach (int amount in (int[])[10, 15])
        {
            UIEffect.Instance.ShowActiveMoneyText(ResourcesType.Diamond, new Currency(amount));
            stage.Play(seconds: 0.8f);
        }
        var gains = UIEffect.Instance.Node.FindAll<Text>().ToArray();
        var (first, second) = (gains[0].ScreenPoint, gains[1].ScreenPoint);
        Assert.Equal(["+10", "+15"], gains.Select(gain => gain.Words));
        Assert.InRange(first.Y - second.Y, gains[0].Size.Y, 200);
        stage.Play(seconds: 0.6f);
        Assert.Equal((true, second), (gains[0].IsDestroyed, gains[1].ScreenPoint));
    }

    [Fact]
    public void Three_tips_are_shown_and_the_next_one_takes_the_place_of_the_one_that_was_pressed()
    {
        ButtonTips.TipsType[] kinds = [ButtonTips.TipsType.RefurbishTips, ButtonTips.TipsType.UnlockBuildTips, ButtonTips.TipsType.RatTips,
            ButtonTips.TipsType.MedicalVaultTips];
        var pressed = new List<ButtonTips.TipsType>();
        hud.Init();
        ButtonTips.ShowQueue(kinds[0]); // is locked and forgotten
        foreach (var kind in kinds) hud.UnlockMainUI(kind.ToString());
        foreach (var kind in kinds) ButtonTips.ShowQueue(kind, () => pressed.Add(kind));
        stage.Play(seconds: 0.5f);
        Assert.Equal(kinds[..3], Tips());

        stage.Screen.Tap(hud.GetTag(nameof(ButtonTips.TipsType.UnlockBuildTips))!.ScreenPoint);

        Assert.Equal([kinds[1]], pressed);
        Assert.Equal([kinds[0], kinds[2], kinds[3]], Tips());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_tip_gives_the_player_time_to_notice_by_himself()
    {
        hud.Init();
        hud.UnlockMainUI(nameof(ButtonTips.TipsType.VaultIncomeTips));
        ButtonTips.ShowQueue(ButtonTips.TipsType.VaultIncomeTips);
        stage.Play(seconds: 19);
        Assert.Empty(Tips());
        stage.Play(seconds: 2);
        Assert.Single(Tips());

        ButtonTips.Hide(ButtonTips.TipsType.VaultIncomeTips);
        stage.Play(seconds: 30);
        Assert.Empty(Tips());
    }

    [Fact]
    public void A_red_dot_is_lit_while_one_of_its_conditions_holds_and_follows_by_itself()
    {
        bool hasGift = true;
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.CivilButton, () => false);
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.CivilButton, () => hasGift);
        hud.Init();
        hud.UnlockMainUI("CivilianButton");
        Assert.Equal(1, RedDotMgr.Instance.Waiting(RedDotTag.CivilButton));

        hasGift = false;
        stage.Play(seconds: 1);
        Assert.Equal(0, RedDotMgr.Instance.Waiting(RedDotTag.CivilButton));
    }

    [Theory]
    [InlineData(115, false)]
    [InlineData(125, true)]
    public void The_map_tells_when_the_house_in_the_snow_has_earned_all_it_can(int minutesAway, bool tells)
    {
        Moment.Save("last_update_time_stamp1", BrixTime.UtcNow.AddMinutes(-minutesAway));
        MissionManager.Instance.InitMissions(Worlds.Bright);
        hud.Init();

        Assert.Equal(tells, RedDotMgr.Instance.Waiting(RedDotTag.MapPanelRedDotWorld1) > 0);
    }

    [Theory]
    [InlineData(12, 0)]
    [InlineData(13, 1)]
    [InlineData(22, 2)]
    public void The_map_leads_to_worlds_for_which_the_stars_suffice(int stars, int worlds)
    {
        Keys.Star.Value = stars;
        UIManager.Open<MapPanel>();
        stage.Play(seconds: 1);
        Assert.Equal(worlds, UIManager.Get<MapPanel>().Node.FindAll<GreenButton>().Count(button => button.IsSeen));
    }

    [Fact]
    public void Star_points_are_counted_to_the_last()
    {
        Keys.Star.Value = 22;
        G.dc.AddItem(G.STAREXP, new Currency(130)); // a share of 220 that no float can hold
        stage.Play(seconds: 1);

        Assert.Contains("130/220", hud.GetTag("Star")!.Node.FindAll<Text>().Select(text => text.Words));
    }

    [Fact]
    public void A_new_message_takes_the_place_of_the_last()
    {
        ToastManager.Show("first");
        stage.Play(seconds: 0.5f);
        ToastManager.ShowNoEnoughtToast(ResourcesType.Diamond);
        stage.Play(seconds: 1);
        Assert.Equal([Texts.NotEnough(ResourcesType.Diamond).ToString()], Words());

        stage.Play(seconds: 1);
        Assert.Empty(Words());

        ToastManager.Show(Texts.RankingOpensAfter(3)); // takes longer to read
        stage.Play(seconds: 2);
        Assert.Single(Words());
        Assert.Empty(stage.Faults);

        IEnumerable<string> Words() => Toast.Instance.Node.FindAll<Text>().Where(text => text.Node.IsLive).Select(text => text.Words);
    }

    [Fact]
    public void Every_way_into_a_feature_appears_for_who_has_come_far()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 40);
        saves.Set("noviceGuidance_2", 1);
        new Run(saves).Enter();

        var buttons = GameManager.Instance.mainUI!.Node.FindAll<HudButton>().ToArray();
        Assert.Equal(["OktoberfestButton", "ChristmasButton"], // it is March
            buttons.Where(button => !button.IsUnlock).Select(button => button.Node.Name));
    }

    [Theory]
    [InlineData("ChristmasButton", "OktoberfestButton")]
    [InlineData("FBJoinButton", "DailyLoginButton", "MapButton", "PuzzleBtn")]
    public void A_key_stays_below_the_finger_while_others_come_and_go(string key, params string[] others)
    {
        hud.Init();
        var place = Appear(key);
        foreach (var other in others) Appear(other);
        LookAway();
        Assert.Equal((true, place), (hud.GetTag(key)!.IsSeen, hud.GetTag(key)!.ScreenPoint));

        hud.GetTag(key)!.Lock();
        stage.Play(seconds: 0.1f);
        Assert.DoesNotContain(place, others.Select(other => hud.GetTag(other)!.ScreenPoint));
        LookAway();
        Assert.Equal(place, hud.GetTag(others[0])!.ScreenPoint); // the gap has closed behind the panel

        void LookAway()
        {
            UIManager.Open<SettingsUI>();
            stage.Play(seconds: 1);
            stage.Screen.Arrange();
            UIManager.Close<SettingsUI>();
            stage.Play(seconds: 1);
        }

        Vector2 Appear(string name)
        {
            hud.GetTag(name)!.Unlock();
            stage.Play(seconds: 0.1f);
            return hud.GetTag(name)!.ScreenPoint;
        }
    }

    [Fact]
    public void One_press_beside_an_open_building_reaches_what_is_in_use_there()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 12);
        var run = new Run(saves);
        run.Enter();
        foreach (var (way, isOpen) in ((string, Func<bool>)[])
            [("MoneyText", UIManager.IsOpen<ShopPanel>), ("EventSceneButton", UIManager.IsOpen<EventSceneEnterPanel>)])
        {
            for (int second = 0; second < 10; second++)
            {
                UIWindown.Instance.HideAllUI(); // one greeting after the other
                run.Play(seconds: 1);
            }
            GameManager.Instance.OpenUpgradeUIByRay(BuildUnitId.ChurchesIncome);
            run.Play(seconds: 1);
            var place = GameManager.Instance.mainUI!.GetTag(way)!.ScreenPoint;
            run.Drag(new(300, 900), place - new Vector2(300, 900)); // who moves the view has pressed something else
            run.Play(seconds: 0.1f);
            Assert.False(run.Stage.Screen.Press(new(300, 900))); // and can go on to the next house while the sheet slides away
            run.Play(seconds: 1);
            Assert.False(UIWindown.Instance.HaveUI());

            GameManager.Instance.OpenUpgradeUIByRay(BuildUnitId.ChurchesIncome);
            run.Play(seconds: 1);
            run.Press(place);
            run.Play(seconds: 1);
            Assert.True(isOpen(), way);
        }
    }

    [Fact]
    public void Whoever_has_closed_a_panel_can_press_the_next_key_before_it_is_back()
    {
        hud.Init();
        hud.UnlockMainUI("ManageBtn");
        hud.GetTag("TaskPanel")!.Node.Add(new Button(Skins.TaskRow) { Place = Place.BottomLeft(0, 204, 750, 100) }); // passes the desk on its own way back
        stage.Play(seconds: 0.1f);
        var place = hud.GetTag("ManageBtn")!.ScreenPoint;
        for (float pause = 0.3f; pause < 0.8f; pause += 0.05f)
        {
            UIManager.Open<SettingsUI>();
            stage.Play(seconds: 1);
            stage.Screen.Tap(UIManager.Get<SettingsUI>().Node.FindAll<Button>().First(button => button.Picture == Skins.Close).ScreenPoint);
            stage.Play(pause);
            stage.Screen.Tap(place);
            Assert.True(UIManager.IsOpen<DirectorPanel>(), $"{pause} s");
            UIManager.Close<DirectorPanel>();
            stage.Play(seconds: 1);
        }
    }

    [Fact]
    public void Two_quick_clicks_take_out_the_key_rack_or_put_it_away_and_not_both()
    {
        hud.Init();
        stage.Play(seconds: 0.1f);
        stage.Input.Move(hud.GetTag("KeysBtn")!.ScreenPoint);
        foreach (var (pause, isOut) in ((float, bool)[])[(0.3f, true), (0.3f, true), (0.3f, false), (0, false)])
        {
            stage.Screen.Tap(stage.Input.Pointer);
            Assert.Equal(isOut, UIManager.IsOpen<KeysPanel>());
            stage.Play(pause);
        }
    }

    private IEnumerable<ButtonTips.TipsType> Tips() => hud.Node.FindAll<ButtonTips>().Where(tip => tip.Active).Select(tip => tip.Type);

    private static string Shown(MainUITag counter) => counter.Node.Find<Text>()!.Words;
}
