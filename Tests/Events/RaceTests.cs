using Engine;
using Game;

namespace Tests;

public sealed class RaceTests
{
    private const int Hour = 60 * 60;

    private readonly Saves saves = new();
    private DateTime now = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private static IncentiveRaffleActivity Races => IncentiveRaffleActivity.Instance;
    private static IncentiveRaffleData Table => DataManager.ReadObject<IncentiveRaffleData>("ActivityData/1001/IncentiveRaffleData");

    [Fact]
    public void The_others_end_where_they_should_and_closing_the_game_changes_nothing_for_them()
    {
        var stage = Open();
        foreach (var run in Table.multipleData)
        {
            var (played, closed) = (new float[6], new float[6]);
            for (int seed = 0; seed < 60; seed++)
            {
                var random = new Random(seed);
                var race = Start(run, random);
                for (int second = 1; second < 2 * Hour; second++) race.Pass(second, random);
                Count(race, random, played);

                race = Start(run, random);
                for (int second = 1; second < 900; second++) race.Pass(second, random);
                var reopened = Start(run, random); // for a moment, an hour later
                Assert.True(reopened.Read(race.Write()));
                reopened.CatchUp(900 + Hour, random);
                var last = Start(run, random); // and again when it is over
                last.Read(reopened.Write());
                Count(last, random, closed);
            }
            for (int i = 1; i < 6; i++)
            {
                var range = run.incentiveRaffleRobotDatas[i - 1].pointsMaxRange;
                Assert.InRange(played[i], range[0] - 1, range[1] + 0.1f);
                Assert.Equal(played[i], closed[i], tolerance: 1.5f);
            }
        }
        Assert.Empty(stage.Faults);

        static void Count(Race race, Random random, float[] points)
        {
            race.Finish(random);
            var end = race.Write();
            race.Read(end);
            race.Finish(random); // as whenever somebody comes back before he has taken his reward
            Assert.Equal(end, race.Write());
            for (int i = 0; i < 6; i++) points[i] += race.Racers[i].Points / 60f;
        }
    }

    [Fact]
    public void Of_two_with_as_many_points_the_player_is_ahead_and_a_comma_in_a_name_does_no_harm()
    {
        var stage = Open();
        var race = new Race(Table.multipleData[0], Hour, "01234", new("Me", 1), [.. Enumerable.Range(1, 5).Select(i => new Robot($"Tom, Dick, {i}", i))]);
        Assert.True(race.Read("A,1,9,0,B,1,7,0,C,1,7,0,D,1,3,0,E,1,0,0,"));
        race.Player.Points = 7;
        Assert.Equal([2, 1, 3, 4, 5, 6], Enumerable.Range(0, 6).Select(race.PlaceOf));
        Assert.Equal(["Diamond", "ThemedGachaCoin"], race.Prize.Select(prize => prize.type));

        var saved = Start(Table.multipleData[0], new Random(1)).Write();
        Assert.True(race.Read(saved));
        Assert.Equal("Tom  Dick  5", race.Racers[5].Robot.Name);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_way_to_it_comes_with_the_second_house()
    {
        _ = new FairVisit();
        Assert.False(IsKeyThere());
        foreach (var house in (Workshop[])[Workshops.Orchard, Workshops.BeeGarden]) EventUpgradeMgr.Instance.GM_UpgradeBuilding(house.Id);
        Assert.True(IsKeyThere());

        static bool IsKeyThere() => GameManager.Instance.mainUI!.GetTag("IncentiveRaffleActivityButton")!.Active;
    }

    [Fact]
    public void A_race_begins_with_the_fair_is_won_by_draws_and_pays_once()
    {
        var stage = Open();
        Races.MainUITagUnlockOpenActivity();
        Races.InitActivity();
        stage.News.Tell(new LotteryDrawn(new Currency(1000), Stake: 100, Number: 1, Ticket: 1));
        stage.Play(seconds: 2);
        Assert.Equal((1, true, 1), (saves.Get("IncentiveRaffleActivityCount", 0), Races.IsPlayingActivity, Races.Race!.PlaceOf(0)));

        stage = Open(hoursLater: 1.9);
        Races.InitActivity();
        Assert.True(Races.IsPlayingActivity);
        Assert.InRange(Races.SecondsLeft, 350, 361);

        stage = Open(hoursLater: 0.2);
        Races.InitActivity();
        Assert.False(Races.IsPlayingActivity);
        Assert.Equal(2, saves.Get("IncentiveRaffleCount", 1)); // reported
        Races.Reward();
        Races.Reward();
        Assert.Equal((50, 0), (G.dc.GetItemInt(G.DIAMOND), IncentiveRaffleActivity.TakeAll(1001).Length));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_second_race_waits_until_the_reward_of_the_first_is_taken_and_there_is_no_third()
    {
        var week = BeginAtTheFair(hoursLeft: 72);
        Races.InitActivity();
        var races = new List<bool> { Races.IsPlayingActivity };
        foreach (bool isTaken in (bool[])[false, true, false, true])
        {
            week.Pass(hours: 4);
            if (isTaken) Races.Reward();
            week.Pass(hours: 0);
            races.Add(Races.IsPlayingActivity);
        }
        Assert.Equal([true, false, true, false, false], races);
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void A_race_that_begins_in_the_last_hour_of_the_fair_promises_no_longer_one()
    {
        var week = BeginAtTheFair(hoursLeft: 1);
        Assert.InRange(Races.SecondsLeft, Hour - 60, Hour);
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void A_race_that_the_end_of_the_fair_cuts_short_is_paid_as_it_stood_then()
    {
        var week = BeginAtTheFair(hoursLeft: 0.5);
        Races.AddUserPoints(20); // more than anybody reaches in half an hour, and fewer than two reach in two
        week.Start();
        Assert.Equal("50", $"{IncentiveRaffleActivity.Owed(FairWeek.Fair)[0].GetCurrency()}");
    }

    [Fact]
    public void Whoever_was_busy_for_a_whole_race_is_only_told_that_it_is_over_and_paid_however_he_closes_that()
    {
        var stage = new FairVisit().Stage;
        UIManager.Open<SkillPanel>();
        foreach (var house in (Workshop[])[Workshops.Orchard, Workshops.BeeGarden]) EventUpgradeMgr.Instance.GM_UpgradeBuilding(house.Id);
        stage.Play(seconds: 2);
        Assert.True(Races.IsPlayingActivity);
        ServerTime.Instance.SyncServerTime(ServerTime.Instance.NowUtc.AddHours(3));
        stage.Play(seconds: 2);

        stage.Await(() =>
        {
            if (UIManager.IsOpen<IncentiveRaffleActivityPanel>()) return true;
            UIWindown.Instance.HideAllUI(); // others greet him first
            return false;
        });
        Assert.NotNull(UIManager.Get<IncentiveRaffleActivityPanel>().Node.Find<RaceEndPage>());
        MainUI.OpenShop(ProductType.Diamond);
        Assert.Empty(IncentiveRaffleActivity.Owed(Worlds.Harvest));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_second_click_of_two_that_join_a_race_or_agree_to_a_draw_leads_nowhere()
    {
        var visit = new FairVisit();
        Races.MainUITagUnlockOpenActivity();
        UIManager.Open<IncentiveRaffleActivityPanel>(panel => panel.Page = RacePart.Start);
        ClickTwice<GreenButton>();
        Assert.NotNull(UIManager.Front!.Node.Find<RacePage>());

        UIWindown.Instance.HideAllUI();
        House.Give(ResourcesType.OmnipotentGachaCoin, 1000);
        LotteryMgr.Instance.Stake = 10; // more than he has tokens for
        LotteryMgr.Open();
        visit.Stage.Play(seconds: 1);
        visit.Press(UIManager.Front!.Node.Find<PriceButton>()!);
        ClickTwice<GreenButton>();
        Assert.Null(UIManager.Front!.Node.Find<LotteryPrizes>());
        Assert.Empty(visit.Stage.Faults);

        void ClickTwice<T>() where T : Widget
        {
            visit.Stage.Play(seconds: 1);
            visit.Press(UIManager.Front!.Node.Find<T>()!);
            visit.Stage.Play(seconds: 0.2f);
            visit.Stage.Screen.Tap(visit.Stage.Input.Pointer);
            visit.Stage.Play(seconds: 0.5f);
        }
    }

    [Fact]
    public void The_place_in_a_race_whose_reward_nobody_took_is_worth_something_at_home()
    {
        Open();
        Races.MainUITagUnlockOpenActivity();
        Races.AddUserPoints(1000);

        var house = new House(saves);
        Assert.Equal(["Diamond", "ThemedGachaCoin"], IncentiveRaffleActivity.TakeAll(1001).Select(prize => prize.type));
        Assert.Empty(IncentiveRaffleActivity.TakeAll(1001));
        Assert.True(IncentiveRaffleActivity.IsNull());
        Assert.Empty(house.Stage.Faults);
    }

    /// <summary>A race begins for somebody who comes to the fair so many hours before its end.</summary>
    private static FairWeek BeginAtTheFair(double hoursLeft)
    {
        var week = new FairWeek();
        week.Pass(hours: 1);
        week.Pass(hours: 72 - hoursLeft);
        FairWeek.Events.EnterEventScene();
        week.Start(FairWeek.Fair);
        Races.Init();
        Races.MainUITagUnlockOpenActivity();
        return week;
    }

    private static Race Start(IncentiveRaffleMultipleData run, Random random)
    {
        var race = new Race(run, 2 * Hour, "01234", new("Me", 1), [.. Enumerable.Range(1, 5).Select(i => new Robot($"Tom, Dick, {i}", i))]);
        race.Begin(random);
        return race;
    }

    private Stage Open(double hoursLater = 0)
    {
        now = now.AddHours(hoursLater);
        var stage = new Stage(new Clock(now), saves) { Random = new Random(1) };
        stage.Root.Add(new GameManager { WorldId = 1001 });
        Races.Init();
        return stage;
    }
}
