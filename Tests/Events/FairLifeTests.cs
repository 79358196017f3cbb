using Engine;
using Game;

namespace Tests;

/// <summary>How a fair comes, and how it ends. The first milestone that brings something for the house is 10 diamonds for 100,000.</summary>
public sealed class FairLifeTests
{
    private const int Enough = 100_000, Gift = 10;

    private readonly FairWeek week = new();

    [Fact]
    public void A_fair_is_announced_opens_closes_and_comes_back_the_next_week()
    {
        foreach (var (hours, status) in ((double, EventSceneStatus)[])
        [
            (0.01, EventSceneStatus.ComingSoon), (1, EventSceneStatus.Doing), (71.9, EventSceneStatus.Doing),
        ])
        {
            week.Pass(hours);
            Assert.Equal(status, FairWeek.Status);
        }
        int first = FairWeek.Events.curEventSceneData!.id;
        FairWeek.Events.HomeEventBtnOnClick();
        week.Pass(hours: 0.2); // nobody was there, so nothing is to be had
        Assert.Equal((EventSceneStatus.Active, false), (FairWeek.Status, UIManager.IsOpen<EventSceneEnterPanel>()));
        week.Pass(hours: 24);
        Assert.Equal((EventSceneStatus.ComingSoon, first + 1), (FairWeek.Status, FairWeek.Events.curEventSceneData!.id));
        week.Pass(hours: 72);
        Assert.Equal(EventSceneStatus.Doing, FairWeek.Status);
    }

    [Fact]
    public void Fairs_go_on_for_years_and_after_a_clock_was_ahead_for_a_moment()
    {
        week.Pass(hours: 24 * 365);
        week.Pass(hours: -24 * 365);
        week.Pass(hours: 24 * 7);
        Assert.Equal((EventSceneStatus.ComingSoon, 2), (FairWeek.Status, FairWeek.Events.curEventSceneData!.id));
        Assert.InRange(FairWeek.Events.curEventSceneData.SecondsLeft, 3600, 3700);

        for (int fair = 2; fair <= 60; fair++) week.Saves.Set($"event_scene_{fair}_{FairWeek.Fair}", true);
        week.Start();
        Assert.Equal(61, FairWeek.Events.curEventSceneData?.id);
    }

    [Fact]
    public void A_clock_that_was_behind_for_a_while_does_not_end_the_fair()
    {
        week.Pass(hours: 2);
        week.EarnAtTheFair(Enough);
        var fair = FairWeek.Events.curEventSceneData!.sceneTime;
        Return(hours: -24 * 60);
        week.Pass(hours: 24 * 60);
        Assert.Equal((EventSceneStatus.Doing, fair, 0), (FairWeek.Status, FairWeek.Events.curEventSceneData!.sceneTime, FairWeek.Diamonds));
    }

    [Theory]
    [InlineData("claims it")]
    [InlineData("claims it twice")]
    [InlineData("comes too late")]
    [InlineData("comes when the next fair is on")]
    [InlineData("comes months later")]
    [InlineData("turns the clock back after the claim")]
    [InlineData("turns the clock back before the claim")]
    [InlineData("is away when it ends and comes back to the home he is in")]
    [InlineData("has something else open until it is too late")]
    public void What_a_fair_has_brought_is_paid_once_whatever_the_player(string does)
    {
        week.Pass(hours: 2);
        week.EarnAtTheFair(Enough);
        Assert.Equal(0, FairWeek.Diamonds);
        switch (does)
        {
            case "claims it" or "claims it twice" or "turns the clock back after the claim":
                week.Pass(hours: 72);
                Assert.True(UIManager.IsOpen<EventSceneCompletedPanel>());
                FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
                if (does == "claims it twice") FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
                if (does == "turns the clock back after the claim") week.Pass(hours: -24);
                break;
            case "comes too late": Return(hours: 97); break;
            case "comes when the next fair is on": Return(hours: 24 * 7 + 2); break;
            case "comes months later": Return(hours: 24 * 100); break;
            case "turns the clock back before the claim":
                week.Pass(hours: 72);
                week.Pass(hours: -48);
                Return(hours: 49);
                FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
                break;
            case "is away when it ends and comes back to the home he is in": week.Pass(hours: 97); break;
            case "has something else open until it is too late":
                UIManager.Open<SettingsUI>();
                week.Pass(hours: 72);
                week.Pass(hours: 25);
                UIManager.Close<SettingsUI>();
                week.Stage.Play(seconds: 2);
                break;
        }
        Assert.Equal(Gift, FairWeek.Diamonds);

        Return(hours: 1);
        week.Pass(hours: 24 * 7);
        Assert.Equal((Gift, 0), (FairWeek.Diamonds, FairWeek.Milestones.GetCompletedMilestoneCount()));
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void The_end_of_a_fair_names_all_that_it_pays()
    {
        week.Pass(hours: 2);
        week.EarnAtTheFair(Enough);
        week.Saves.Set("EPR_ProgressValue", 300); // a stop of the balloon brings 10
        week.Saves.Set(ActivitySave.ActLotterySave, "Diamond,60"); // the discs were still turning
        week.Saves.Set("IncentiveRaffleActivityCount", 1);
        week.Saves.Set("IRAUserPoint_1", 1000); // the race is won, which brings 50
        week.Pass(hours: 72);
        Assert.Contains(UIManager.Get<EventSceneCompletedPanel>().Node.FindAll<Text>(), text => text.Words.Trim() == $"{50 + 60 + 10}");

        FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
        Assert.Equal(Gift + 50 + 60 + 10, FairWeek.Diamonds);
    }

    /// <summary>The program is killed after each picture in which he takes what the fair has brought him, and starts with what was written by then.</summary>
    [Fact]
    public void A_claim_that_is_killed_in_the_middle_pays_once()
    {
        var folder = Directory.CreateTempSubdirectory("claim");
        try
        {
            var file = Path.Combine(folder.FullName, "saves.db");
            var written = new List<string>();
            using (var saves = new Saves(file))
            {
                var player = new FairWeek(saves: saves);
                player.Pass(hours: 2);
                player.EarnAtTheFair(Enough);
                player.Pass(hours: 72);
                player.Stage.Screen.Arrange();
                for (int picture = 0; picture < 12; picture++)
                {
                    if (picture == 1) player.Stage.Screen.Tap(UIManager.Get<EventSceneCompletedPanel>().Node.Find<RewardButton>()!.ScreenPoint);
                    saves.Write();
                    written.Add($"{file}.{picture}");
                    File.Copy(file, written[^1]);
                    player.Stage.Frame(1 / 15f);
                }
                Assert.Equal(Gift, FairWeek.Diamonds);
            }
            foreach (var copy in written)
            {
                using var saves = new Saves(copy);
                var player = new FairWeek(saves: saves);
                player.Pass(hours: 74);
                FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
                player.Pass(hours: 24 * 7);
                Assert.Equal(Gift, FairWeek.Diamonds);
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [Fact]
    public void What_a_past_fair_has_left_does_not_interrupt_a_lesson()
    {
        week.Pass(hours: 2);
        week.EarnAtTheFair(Enough);
        NoviceGuidance.Instance.Teach(new Saved<bool>("knows_bell", false), Listen);
        week.Stage.Play(seconds: 1);
        week.Pass(hours: 97);
        Assert.False(UIManager.IsOpen<EventGiftsPanel>());
        week.Stage.Play(seconds: 4);
        Assert.Equal((true, Gift), (UIManager.IsOpen<EventGiftsPanel>(), FairWeek.Diamonds));

        async Routine Listen() => await week.Stage.Screen.FadeTo(1, seconds: 4);
    }

    [Fact]
    public void What_a_fair_has_made_without_the_player_counts_though_it_ends_before_he_takes_it()
    {
        week.Announce(1, beginsIn: -1);
        week.VisitWholeFair();
        UIManager.Open<EventOfflinePanel>(greeting => greeting.SecondsAway = 36_000);
        week.Pass(hours: 72);
        Assert.True(EventMilestoneManager.IsHasScore(FairWeek.Fair));
    }

    [Fact]
    public void What_was_won_at_a_fair_is_paid_there_or_when_it_is_over_but_once()
    {
        week.Announce(1, beginsIn: -1);
        week.VisitWholeFair();
        House.Give(ResourcesType.Money, Enough);
        foreach (var milestone in FairWeek.Milestones.Milestones.Concat(FairWeek.Milestones.Milestones)) milestone.Take();
        Assert.Equal(Gift, FairWeek.Diamonds);

        EventProgressReward.Instance.AddProgress(300);
        week.Saves.Set(ActivitySave.ActLotterySave, "Diamond,7");
        week.Saves.Set("st_leader_board_user", 31); // no server says another place any more, and this one brings 20
        week.Start();
        week.Pass(hours: 72);
        FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
        Assert.Equal(Gift + 10 + 7 + 20, FairWeek.Diamonds);
        Assert.False(EventLeaderboardManager.Instance.isFetching); // nobody asks any more for a place there
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void The_fair_lets_in_whoever_has_the_stars_for_it(int stars, bool isLetIn)
    {
        var player = new FairWeek(stars);
        player.Announce(1, beginsIn: -1);
        FairWeek.Events.EnterEventScene();
        player.Stage.Play(seconds: 2);
        Assert.Equal(isLetIn, GameManager.Instance.WorldId == FairWeek.Fair);
    }

    [Fact]
    public void No_lesson_lies_over_the_way_home_from_a_fair_that_is_over()
    {
        week.Announce(1, beginsIn: -1);
        week.VisitWholeFair();
        Assert.True(NoviceGuidance.Instance.HoldsPlayer);
        week.Pass(hours: 72);
        Assert.Equal((true, false), (UIManager.IsOpen<EventSceneExitPanel>(), NoviceGuidance.Instance.HoldsPlayer));
    }

    [Fact]
    public void The_way_to_the_fair_names_the_players_place_once_he_can_see_the_ranking()
    {
        week.Announce(1, beginsIn: -1);
        foreach (var (money, isNamed) in (ReadOnlySpan<(int, bool)>)[(1, false), (1000 * Enough, true)])
        {
            week.EarnAtTheFair(money);
            week.Saves.Set("st_leader_board_user", 43);
            var way = week.Stage.Screen.Node.Add(new EventOffer());
            way.Unlock();
            week.Stage.Play(seconds: 8);
            Assert.Equal(isNamed, way.Node.FindAll<Text>().Any(text => text.Words == Texts.YourPlace(43).ToString()));
        }
    }

    [Fact]
    public void Of_a_fair_that_is_over_only_that_it_was_is_remembered()
    {
        string[] before = [];
        foreach (int fair in (int[])[4, 5])
        {
            week.Announce(fair, beginsIn: -1);
            week.EarnAtTheFair(Enough);
            week.Pass(hours: 72);
            FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
            if (fair == 4) before = [.. week.Saves.Names];
        }
        Assert.Equal([$"event_scene_5_{FairWeek.Fair}", $"event_scene_clear_5_{FairWeek.Fair}"], week.Saves.Names.Except(before).Order());
    }

    [Fact]
    public void A_fair_that_is_over_leaves_one_that_was_announced_under_the_same_code_alone()
    {
        foreach (int fair in (int[])[4, 5])
            FairWeek.Events.SetEventSceneData(code: 4, fair, FairWeek.Fair, week.Stage.Clock.Utc, comingSoon: 60, duration: 60, rewardEnd: 60, limitEnter: 60);
        FairWeek.Events.curEventSceneData!.Complete();
        week.Start();
        Assert.Equal(5, FairWeek.Events.curEventSceneData?.id);
    }

    [Fact]
    public void Of_a_calendar_without_end_only_what_comes_next_is_kept()
    {
        for (int fair = 200; fair > 0; fair--) week.Announce(fair, beginsIn: 10 * fair);
        Assert.Equal(1, FairWeek.Events.curEventSceneData!.id);
        Assert.InRange(week.Saves.Names.Count(static name => name.StartsWith("event_scene_")), 1, 200);
    }

    [Fact]
    public void A_place_in_the_ranking_brings_its_prize_and_trophies_and_the_best_of_them_again_the_next_time()
    {
        const int Second = 2, Prize = 220;
        for (int fair = 1; fair <= 2; fair++)
        {
            week.Announce(fair, beginsIn: -1);
            week.EarnAtTheFair(money: 1);
            week.Pass(hours: 72);
            EventLeaderboardManager.Instance.UpdateLeaderboard(fair, new(PlayerRankMsg.Own, "", icon: 1, Second, new Currency(1)), []);
            UIManager.Greet<OfflinePanel>();
            FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
            Assert.Equal(fair * Prize, FairWeek.Diamonds);
        }
        Assert.Equal([(1, 0), (3, 2), (10, 1), (20, 1), (50, 1)], G.dc.gd.honors.Select(honour => (honour.rank, HonorManager.GetHonorUnlockCount(honour.id))));
        week.Stage.Play(seconds: 1);
        UIManager.Close<OfflinePanel>();
        week.Stage.Play(seconds: 1);
        Assert.True(UIManager.IsOpen<HonorWallPanel>()); // the peace after that greeting is not for what he has won
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void Who_has_looked_himself_at_what_a_fair_has_brought_is_not_shown_it_once_more()
    {
        week.Pass(hours: 2);
        week.EarnAtTheFair(Enough);
        UIManager.Greet<OfflinePanel>(); // after it there is peace for a minute
        week.Pass(hours: 72);
        UIManager.Close<OfflinePanel>();
        week.Stage.Play(seconds: 1);
        FairWeek.Events.HomeEventBtnOnClick();
        Assert.True(UIManager.IsOpen<EventSceneCompletedPanel>());
        UIManager.Close<EventSceneCompletedPanel>();
        week.Stage.Play(seconds: 70);
        Assert.False(UIManager.IsOpen<EventSceneCompletedPanel>());
    }

    [Fact]
    public void Whoever_hurries_to_the_next_fair_sees_first_what_the_last_one_has_brought_him()
    {
        const int Prize = 220;
        week.Announce(1, beginsIn: -1);
        week.EarnAtTheFair(Enough);
        week.Saves.Set("st_leader_board_user", 2);
        week.Announce(2, beginsIn: 150);
        week.Pass(hours: 151);
        Assert.True(EventLeaderboardManager.Instance.isFetching); // a server is still asked for his place
        FairWeek.Events.HomeEventBtnOnClick();
        week.Stage.Play(seconds: 0.5f);
        Assert.Equal((Prize + Gift, true), (FairWeek.Diamonds, UIManager.IsOpen<EventGiftsPanel>()));
        UIManager.Close<EventGiftsPanel>();
        FairWeek.Events.HomeEventBtnOnClick();
        Assert.Equal((true, 0), (UIManager.IsOpen<EventSceneEnterPanel>(), FairWeek.Milestones.GetCompletedMilestoneCount()));
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void A_player_who_waits_for_his_place_can_ask_once_more_and_then_the_last_known_one_counts()
    {
        week.Announce(1, beginsIn: -1);
        week.EarnAtTheFair(money: 1);
        week.Saves.Set("st_leader_board_user", 3);
        var inquiry = new RankInquiry(code: 1);
        foreach (var (hasFailed, rank) in ((bool, int)[])[(true, 0), (true, 0), (false, 3)])
        {
            inquiry.Ask();
            Assert.Equal((20, 0), (inquiry.SecondsLeft, inquiry.Rank));
            week.Stage.Play(seconds: 21);
            inquiry.Count();
            Assert.Equal((hasFailed, rank), (inquiry.HasFailed, inquiry.Rank));
        }
    }

    [Fact]
    public void A_server_that_knows_of_fairs_has_the_last_word_unless_the_player_is_at_one_already()
    {
        Assert.Equal(1, FairWeek.Events.curEventSceneData!.id);
        FairWeek.Events.SetEventSceneData(70, 70, FairWeek.Fair, week.Stage.Clock.Utc, comingSoon: 60, int.MaxValue, rewardEnd: 60, limitEnter: -1);
        Assert.Equal(1, FairWeek.Events.curEventSceneData!.id);
        week.Announce(77, beginsIn: 30);
        Assert.Equal(77, FairWeek.Events.curEventSceneData!.id);
        week.Pass(hours: 31);
        week.EarnAtTheFair(Enough);
        week.Announce(78, beginsIn: -40);
        Assert.Equal(77, FairWeek.Events.curEventSceneData!.id);
        week.Announce(77, beginsIn: -71); // it ends sooner than was said
        week.Pass(hours: 1.1);
        FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
        Assert.Equal((Gift, 78), (FairWeek.Diamonds, FairWeek.Events.curEventSceneData!.id));
        Assert.Empty(week.Stage.Faults);
    }

    [Fact]
    public void The_next_fair_begins_like_the_first_and_the_house_keeps_what_it_has()
    {
        House.Give(ResourcesType.Money, 4711);
        week.Announce(1, beginsIn: -1);
        week.VisitWholeFair();
        var (first, purse, hour) = (Remember(), Purse(), GameTimeCtrl.Instance.NowDayTime);
        BuyEverything();
        var traces = Remember().Except(first).Select(entry => entry.Key).Where(name => !name.StartsWith("data_center")).ToArray();
        Assert.InRange(traces.Length, 60, 500);
        week.Stage.Play(seconds: 2);

        week.Start();
        week.Pass(hours: 72.03); // at the fair it is another hour then
        FairWeek.Events.GetEventSceneFinishRewards(FairWeek.Fair);
        Assert.Equal(4711, House.Money);
        week.Announce(2, beginsIn: -1);
        week.VisitWholeFair();
        var second = Remember();
        Assert.All(traces, name => Assert.Equal(first.GetValueOrDefault(name), second.GetValueOrDefault(name)));
        Assert.Equal(purse, Purse());
        Assert.Equal(hour, GameTimeCtrl.Instance.NowDayTime);

        Dictionary<string, string> Remember() => week.Saves.Names.ToDictionary(name => name, name => week.Saves.Get(name, ""));
        static IEnumerable<Currency> Purse() => [.. ActivitySave.ResourcesList.Select(item => G.dc.GetItems(item))];
    }

    private static void BuyEverything()
    {
        foreach (var item in ActivitySave.ResourcesList) G.dc.AddItem(item, new Currency(1, "AA"));
        var (economy, trade) = (EventUpgradeMgr.Instance, EventWarehouseMgr.Instance);
        for (int i = 0; i < 30; i++)
        {
            foreach (var building in economy.BuildingDic.Values) building.BuyLevel();
            foreach (int unit in economy.UnitDic.Keys) economy.UpgradeUnit(unit);
            foreach (var barn in trade.warehouses) barn.BtnClick();
            foreach (var skill in EventSkillMgr.Instance.SkillDataList) skill.UpgradeBtnClick();
            foreach (var director in EventDirectorMgr.Instance.directors) director.UpgradeBtnClick();
            trade.BuyCar();
            LotteryMgr.Instance.Draw();
        }
        var balloon = EventProgressReward.Instance;
        balloon.AddProgress(1_000_000);
        balloon.Reward(balloon.Stops[3]); // those that make draws cheaper do so beyond the fair
    }

    private void Return(double hours)
    {
        week.Pass(hours);
        week.Start();
    }
}
