using Engine;
using Game;

namespace Tests;

public sealed class FairPanelTests
{
    private readonly Stage stage = new();

    [Fact]
    public void A_nun_is_sent_where_there_is_work_and_locked_places_say_what_opens_them()
    {
        int working = 1, free = 1;
        var crew = new Crew(() => working, () => 4, () => [3, 5])
        {
            Free = () => free,
            Send = () => (working, free) = (working + 1, free - 1),
            CallBack = () => { },
        };
        var row = stage.Screen.Node.Add(new CrewRow(crew, width: 500));
        var send = row.Node.FindAll<Button>().Last();
        Look();
        Assert.Equal(["", "", "3", "5"], row.Node.FindAll<CrewPlace>().Where(place => place.IsSeen).Select(place => place.Node.Find<Text>()!.Words));
        Assert.False(send.IsGrey);

        stage.Screen.Tap(send.ScreenPoint);
        Look();

        Assert.Equal((2, true), (working, send.IsGrey));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Held_the_buttons_send_everybody_and_call_all_of_them_back_but_a_short_press_moves_one()
    {
        int working = 0;
        var crew = new Crew(() => working, () => 6, () => []) { Free = () => 6 - working, Send = () => working++, CallBack = () => working-- };
        var buttons = stage.Screen.Node.Add(new CrewRow(crew, width: 500)).Node.FindAll<Button>().ToArray();
        Look();
        foreach (var (button, seconds, left) in ((Button, float, int)[])[(buttons[^1], 0.1f, 1), (buttons[^1], 2, 6), (buttons[0], 0.1f, 5),
            (buttons[0], 2, 0)])
        {
            stage.Screen.Press(button.ScreenPoint);
            stage.Play(seconds);
            stage.Screen.Release(button.ScreenPoint);
            Look();
            Assert.Equal(left, working);
        }
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Nuns_without_work_are_counted_only_while_some_house_could_use_them()
    {
        var visit = new FairVisit();
        int orchard = Workshops.Orchard.Id, cottage = EventUpgradeMgr.Instance.BuildingDic.Values.First(house => house.IsDormitory).BuildingId;
        for (int i = 0; i < 7; i++) EventUpgradeMgr.Instance.GM_UpgradeBuilding(cottage);
        visit.Stage.Await(() => EventDormitoryMgr.Instance.Unassigned > 4);
        Assert.True(IsCounted());

        while (EventUpgradeMgr.Instance.DispatchNuns(orchard)) { }
        Assert.NotEqual(0, EventDormitoryMgr.Instance.Unassigned);
        Assert.False(IsCounted());

        bool IsCounted()
        {
            visit.Stage.Play(seconds: 1.1f);
            visit.Stage.Screen.Arrange();
            return visit.Stage.Screen.Node.Find<DayThing>()!.Node.Find<Badge>()!.IsSeen;
        }
    }

    [Fact]
    public void What_is_told_in_passing_lies_over_no_panel()
    {
        var visit = new FairVisit();
        House.Give(ResourcesType.Diamond, 10);
        UIManager.Open<EventTimePanel>();
        House.Give(ResourcesType.Money, EventMilestoneManager.Instance.Milestones[0].Need.GetValueInt());
        for (int i = 0; i < 2; i++) Wallet.Pay(ResourcesType.Diamond, new Currency(5), "Test");
        visit.Stage.Play(seconds: 1);
        Assert.Empty(Told());

        UIManager.Close<EventTimePanel>();
        visit.Stage.Play(seconds: 0.5f);
        Assert.Equal([$"+{10 * EventProgressReward.Instance.Worth.Diamond}", Texts.NewMilestone().ToString()], Told());
        UIManager.Open<EventTimePanel>();
        visit.Stage.Play(seconds: 0.1f);
        Assert.Empty(Told());

        int press = Workshops.CiderPress.Id;
        EventUpgradeMgr.Instance.GM_UpgradeBuilding(press);
        Assert.True(EventUpgradeMgr.Instance.DispatchNuns(press));
        visit.Stage.Await(() => BuildManager.Instance.GetBuild(press) is EventBuild { Missing: not null });
        Assert.Empty(Told());

        static IEnumerable<string> Told() => new Component[] { UIEffect.Instance, Toast.Instance }.SelectMany(place => place.Node.FindAll<Text>())
            .Where(text => text is { Node.IsLive: true, Words.Length: > 0 }).Select(text => text.Words);
    }

    [Fact]
    public void The_milestones_open_at_once_also_from_another_panel_and_from_the_ranking()
    {
        var visit = new FairVisit();
        House.Give(ResourcesType.Money, 1_000_000); // the ranking is open
        foreach (var open in (Action[])[UIManager.Open<SkillPanel>, EventLeaderboardManager.Instance.HomeRankButtonOnClick])
        {
            UIWindown.Instance.HideAllUI();
            open();
            visit.Stage.Play(seconds: 1);
            visit.Press(visit.Stage.Screen.Node.Find<MilestoneBadge>()!);
            visit.Stage.Play(seconds: 1);
            Assert.Same(UIManager.Get<LeaderboardPanel>(), UIManager.Front);
            Assert.True(UIManager.Front!.Node.Find<MilestonePage>()!.Active);
        }
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void Nobody_tells_a_newcomer_of_more_until_he_has_bought_something()
    {
        var visit = new FairVisit();
        visit.Stage.Play(seconds: 5);
        Assert.False(UIWindown.Instance.HaveUI());
        visit.Enter();
        House.Give(ResourcesType.Money, 50);
        EventUpgradeMgr.Instance.UpgradeUnit(BuildUnitId.GetMainUnit(Workshops.Orchard.Id));
        visit.Stage.Await(UIManager.IsOpen<ActMissionRewardPanel>, longest: 1);
        visit.Stage.Play(seconds: 0.7f);
        visit.Stage.Screen.Tap(new(visit.Stage.Camera.Screen.X / 2, 4)); // he had not seen it coming
        visit.Stage.Play(seconds: 0.3f);
        Assert.True(UIManager.IsOpen<ActMissionRewardPanel>());
        Assert.Empty(visit.Stage.Faults);
    }

    [Fact]
    public void In_German_what_is_sold_and_won_there_has_a_comma_in_its_numbers()
    {
        var visit = new FairVisit(carts: 1, barns: 1);
        LanguageManager.Instance.ChangeText(LanguageManager.All.Single(language => language.LanguageName == "German"));
        foreach (var show in (Action[])[() => EventUpgradeMgr.Instance.Open(Workshops.Orchard.Id), UIManager.Open<SkillPanel>,
            EventDirectorMgr.Instance.directors[0].Show, () => visit.Stage.Screen.Node.Add(new LotteryPrizes(LotteryMgr.Instance.Prizes, () => { }))])
        {
            UIWindown.Instance.HideAllUI();
            show();
            visit.Stage.Play(seconds: 1);
            visit.Stage.Screen.Arrange();
            var words = string.Join('\n', visit.Stage.Screen.Node.FindAll<Text>().Where(text => text.IsSeen).Select(text => text.Words));
            Assert.Matches(@"\d,\d", words);
            Assert.DoesNotMatch(@"\d\.\d", words);
        }
    }

    [Fact]
    public void What_the_fair_always_shows_takes_hardly_any_memory_while_it_stays()
    {
        var visit = new FairVisit(carts: 3, barns: 3);
        for (int picture = 0; picture < 3; picture++) visit.Stage.Screen.Arrange();
        Assert.InRange(Memory.Taken(visit.Stage.Screen.Arrange), 0, 100); // bytes
    }

    [Theory]
    [InlineData(23.9f, 0, 5, false)]
    [InlineData(0, 0, 5, true)]
    [InlineData(5, 0, 5, false)]
    [InlineData(23, 22, 6, true)]
    [InlineData(3, 22, 6, true)]
    [InlineData(12, 22, 6, false)]
    public void The_night_may_begin_before_midnight_or_after(float hour, float bed, float up, bool isNight) =>
        Assert.Equal(isNight, new FairDay(() => hour, (bed, up)).IsNight);

    // What is out of sight in one picture may bring something else into the next.
    private void Look()
    {
        for (int picture = 0; picture < 3; picture++)
        {
            stage.Play(seconds: 0.1f);
            stage.Screen.Arrange();
        }
    }
}
