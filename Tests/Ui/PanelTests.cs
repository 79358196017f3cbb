using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class PanelTests
{
    private readonly Stage stage = new();
    private readonly List<string> log = [];
    private readonly Dictionary<string, Node> panels = [];

    private static UIWindown Window => UIWindown.Instance;

    [Fact]
    public void Full_screen_panels_come_one_after_the_other_and_the_world_rests_meanwhile()
    {
        foreach (var name in (string[])["shop", "map", "album", "map"]) Window.ShowPanelQueue(Panel(name), Log("open " + name), Log("close " + name));
        Assert.False(GameManager.Instance.isCanControl);

        Window.HidePanelOrPopup(panels["shop"]);
        Assert.True(Window.IsShowPanel(panels["map"])); // it counts as open although it still has to appear
        stage.Play(seconds: 0.2f);
        Assert.Equal(["open shop", "close shop"], log);
        stage.Play(seconds: 0.2f);
        Window.HidePanelOrPopup(panels["map"]);
        stage.Play(seconds: 0.4f);
        Window.HidePanelOrPopup(panels["album"]);

        Assert.Equal(["open shop", "close shop", "open map", "close map", "open album", "close album"], log);
        Assert.True(GameManager.Instance.isCanControl);
        Assert.False(Window.HaveUI());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_panel_that_is_closed_before_its_turn_has_come_never_appears()
    {
        foreach (var name in (string[])["shop", "map", "album"]) Window.ShowPanelQueue(Panel(name), Log("open " + name), Log("close " + name));
        Window.HidePanelOrPopup(panels["shop"]);
        Window.HidePanelOrPopup(panels["map"]);
        stage.Play(seconds: 1);

        Assert.Equal("open album", Assert.Single(log[1..], static happened => happened.StartsWith("open", StringComparison.Ordinal)));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_back_key_closes_popups_from_the_front_then_the_panel_and_then_asks_whether_to_leave()
    {
        Window.ShowPanelQueue(Panel("shop"), Log("open shop"), Log("close shop"));
        foreach (var name in (string[])["offer", "details"]) Window.ShowPopQueue(Panel(name), Log("open " + name), Log("close " + name));

        for (int i = 0; i < 3; i++) Window.HideCurUI();
        Assert.Equal(["close details", "close offer", "close shop"], log[3..]);
        Assert.True(GameManager.Instance.isCanControl);

        UIManager.Open<NotePanel>();
        Assert.False(GameManager.Instance.isCanControl); // a popup alone keeps touches from the world, too
        Window.HideCurUI();
        Assert.True(GameManager.Instance.isCanControl);

        Window.HideCurUI();
        Assert.True(UIManager.IsOpen<QuitPanel>());
        Window.HideCurUI();
        Assert.False(Window.HaveUI());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_press_beside_a_card_closes_it_and_one_on_it_does_not()
    {
        UIManager.Open<SettingsUI>();
        stage.Play(seconds: 0.5f);
        var card = stage.Screen.Node.FindAll<Card>().Single(card => card.IsSeen);
        stage.Screen.Tap(card.ScreenPoint with { X = 1 + card.ScreenPoint.X - card.Size.X / 2 });
        Assert.True(UIManager.IsOpen<SettingsUI>());

        stage.Screen.Tap(new(stage.Camera.Screen.X / 2, 4));
        Assert.False(Window.HaveUI());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_back_key_leads_from_the_languages_to_the_other_settings()
    {
        UIManager.Open<SettingsUI>();
        stage.Play(seconds: 0.5f);
        var settings = Card();
        settings.Node.FindAll<LabelButton>().ElementAt(1).Clicked!();
        Assert.NotEqual(settings, Card());
        Window.HideCurUI();
        Assert.Equal((true, settings), (UIManager.IsOpen<SettingsUI>(), Card()));
        Window.HideCurUI();
        Assert.False(Window.HaveUI());

        Card Card() => stage.Screen.Node.FindAll<Card>().Single(card => card.IsSeen);
    }

    [Fact]
    public void The_second_click_of_two_presses_nothing_in_the_panel_that_the_first_one_has_opened()
    {
        UIManager.Open<SettingsUI>();
        stage.Play(seconds: 1);
        stage.Input.Move(stage.Screen.Node.FindAll<Button>().First(button => button.IsSeen && button.Picture == Skins.Close).ScreenPoint);
        UIManager.Close<SettingsUI>();
        stage.Play(seconds: 1);

        UIManager.Open<SettingsUI>();
        stage.Play(seconds: 0.3f);
        stage.Screen.Tap(stage.Input.Pointer);
        stage.Play(seconds: 0.3f);
        Assert.True(UIManager.IsOpen<SettingsUI>());

        stage.Screen.Tap(stage.Input.Pointer);
        stage.Play(seconds: 0.3f);
        Assert.False(UIManager.IsOpen<SettingsUI>());
    }

    [Fact]
    public void The_second_click_of_two_that_close_a_card_presses_nothing_that_lay_behind_it()
    {
        int presses = 0;
        UIManager.Get<SettingsUI>().Node.Add(new Button(Skins.Green) { Place = Place.Fill(), Clicked = () => presses++ });
        UIManager.Open<SettingsUI>();
        UIManager.Open<NotePanel>();
        stage.Play(seconds: 1);
        stage.Input.Move(new(stage.Camera.Screen.X / 2, 4));
        for (int i = 0; i < 2; i++)
        {
            stage.Screen.Tap(stage.Input.Pointer);
            stage.Play(seconds: 0.2f);
        }
        Assert.Equal((false, 0), (UIManager.IsOpen<NotePanel>(), presses));
    }

    [Fact]
    public void Every_panel_that_the_game_has_opens_and_closes_by_its_name()
    {
        foreach (var name in UIManager.Panels.Where(panel => panel != typeof(LotteryPanel_1001)).Select(panel => panel.Name)) // it needs a fair
        {
            UIManager.Instance.ShowUI(name);
            stage.Play(seconds: 0.5f);
            Assert.True(UIManager.Instance.IsShowPanel(name), name);
            Assert.True(UIManager.Instance.HideUI(name));
            stage.Play(seconds: 0.5f);
        }

        Assert.False(Window.HaveUI());
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_click_on_its_row_or_its_switch_turns_the_music_and_saves_it()
    {
        stage.Root.Add(new Analytics());
        UIManager.Open<SettingsUI>();
        stage.Play(seconds: 0.5f);
        var music = stage.Root.FindAll<Switch>().Last();
        stage.Screen.Tap(music.Node.Parent!.Find<ListRow>()!.ScreenPoint);
        Assert.False(Keys.Bgm.Value);
        Assert.Equal("Setting:SwitchBgm:off", Analytics.Instance.Events.Last().Name);

        stage.Screen.Tap(music.ScreenPoint);
        Assert.True(Keys.Bgm.Value);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void After_a_greeting_that_asks_for_quiet_nobody_else_greets_for_so_long()
    {
        UIManager.Greet<QuietPanel>();
        UIManager.Greet<EvaluatePanel>();
        stage.Await(UIManager.IsOpen<QuietPanel>);
        UIManager.Close<QuietPanel>();
        double closed = stage.Clock.Real.Now;
        UIManager.Reveal<LetterPanel>(); // a reward meanwhile changes nothing
        stage.Await(UIManager.IsOpen<LetterPanel>);
        UIManager.Close<LetterPanel>();
        stage.Await(UIManager.IsOpen<EvaluatePanel>);
        Assert.Equal(20, stage.Clock.Real.Now - closed, tolerance: 0.5);
    }

    [Fact]
    public void Nobody_greets_the_player_below_the_banner_of_a_building_and_no_lesson_comes_before_the_greeting()
    {
        Fanfare.Instance.Play(BuildUnitId.Farm, level: 1);
        NoviceGuidance.Instance.Teach(new Saved<bool>("knows_bell", false), Listen);
        UIManager.Greet<EvaluatePanel>();
        Assert.InRange(stage.Await(UIManager.IsOpen<EvaluatePanel>), 2.5, 3);

        async Routine Listen() => await stage.Screen.FadeTo(1, seconds: 4);
    }

    [Fact]
    public void Escape_closes_a_notice_first_and_then_the_panel_below_it_in_which_somebody_types()
    {
        stage.Root.Add(new BackKey());
        NoviceGuidance.Instance.isFinishGuide = true;
        UIManager.Open<LetterPanel>();
        stage.Play(seconds: 0.5f);
        stage.Screen.Tap(UIManager.Get<LetterPanel>().ScreenPoint);

        Press(Key.Left); // moves the caret
        Assert.True(UIManager.IsOpen<LetterPanel>());
        stage.Screen.Node.Add(new Notice(Texts.SavesUnwritable));
        Press(Key.Escape);
        Assert.Equal((false, true), (stage.Screen.Node.FindAll<Notice>().Any(), UIManager.IsOpen<LetterPanel>()));
        Press(Key.Escape);
        Assert.Equal((false, null), (Window.HaveUI(), stage.Screen.Focus));

        void Press(Key key)
        {
            stage.Input.Press(key);
            stage.Frame(1 / 60f);
        }
    }

    [Fact]
    public void The_cross_of_an_open_card_stays_where_it_is_however_high_the_card_becomes_and_the_next_time_the_card_is_in_the_middle()
    {
        UIManager.Open<NotePanel>();
        var card = UIManager.Get<NotePanel>().Node.Find<Card>()!;
        stage.Play(seconds: 1);
        var (cross, middle) = (card.Node.Find<Button>()!.ScreenPoint, card.ScreenPoint);
        card.OwnSize += new Vector2(0, 400);
        Assert.Equal(cross, card.Node.Find<Button>()!.ScreenPoint);

        UIManager.Close<NotePanel>();
        stage.Play(seconds: 1);
        UIManager.Open<NotePanel>();
        stage.Play(seconds: 1);
        Assert.Equal(middle, card.ScreenPoint);
    }

    private Node Panel(string name)
    {
        if (!panels.TryGetValue(name, out var panel)) UIManager.Instance.Node.Add(panels[name] = panel = new Node(name));
        return panel;
    }

    private Action Log(string happened) => () => log.Add(happened);

    private sealed class QuietPanel : PanelBase
    {
        public override float Peace => 20;
    }

    private sealed class NotePanel : PanelBase
    {
        public NotePanel() => Children = [new Card(Texts.Tips, Close)];

        public override PanelLayer Layer => PanelLayer.Popup;
    }

    private sealed class LetterPanel : PanelBase
    {
        public LetterPanel() => Children = [new TextInput(Skins.Row, Skins.Tile, Styles.Plain) { OwnSize = new(300, 64) }];
    }
}
