using Engine;
using Game;

namespace Tests;

public sealed class ClockTests
{
    private static readonly DateTime Monday = new DateTime(2026, 3, 2, 12, 0, 0, DateTimeKind.Local).ToUniversalTime();

    private readonly Saves saves = new();
    private readonly List<string> news = [];

    [Fact]
    public void Days_and_weeks_begin_once_each()
    {
        Play(Monday);
        Assert.Equal(["week", "day"], news);

        Play(Monday.AddHours(1));
        Play(Monday.AddDays(1));
        Play(Monday.AddDays(6));
        Assert.Equal(["week", "day", "day", "day"], news);
        Assert.Equal((7, 3, 1), (GameTimeManager.GetTodayIndex(), GameTimeManager.GetActualDay(), PlayerPrefsDictionary.GetInt(G.CONSECUTIVEDAYS, 0)));

        Play(Monday.AddDays(9));
        Assert.Equal(["day", "week"], news[4..]);
        Assert.Equal(new DateTime(2026, 3, 9), GameTimeManager.GetWeekStart());
    }

    [Theory]
    [InlineData(59, false, false)]
    [InlineData(200, true, false)] // not worth a panel
    [InlineData(400, true, true)]
    [InlineData(-3600, false, false)] // the device's clock was set back
    public void Time_away_is_told_and_waits_for_the_player_to_take_what_he_earned(int seconds, bool isTold, bool isOffered)
    {
        Play(Monday);
        news.Clear();
        Play(Monday.AddSeconds(seconds + 1), listensToTimeAway: true);

        Assert.Equal(isTold ? [$"away {seconds}", $"away from all {seconds}"] : [], news.Order());
        Assert.Equal(isOffered, GameTimeManager.Instance.IsShowOfflinePanel);

        // Another world load forgets that the panel was on its way, and offers the same time anew.
        GameTimeManager.Instance.ClearAllAction();
        GameTimeManager.Instance.Init();
        Stage.Current.Play(seconds: 1.1f);
        Assert.Equal(isOffered, GameTimeManager.Instance.IsShowOfflinePanel);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1200)]
    [InlineData(1200, 0)] // the very first start
    [InlineData(0, 3)]
    public void A_clock_that_was_wrong_for_one_start_ends_neither_days_nor_weeks_nor_pay(int first, int second)
    {
        Play(Monday.AddDays(first));
        Play(Monday.AddDays(second));
        Play(Monday.AddHours(1));
        news.Clear();

        Play(Monday.AddDays(1), listensToTimeAway: true);
        Play(Monday.AddDays(7));
        Assert.Equal(["away", "away from all", "day", "day", "week"], news.Select(told => told.TrimEnd([' ', .. "0123456789"])).Order());
        Assert.Equal(8, GameTimeManager.GetTodayIndex());
    }

    [Theory]
    [InlineData(3)]
    [InlineData(60)] // before the first day
    public void A_clock_that_was_behind_for_one_start_begins_no_day_twice_and_counts_none(int behind)
    {
        Play(Monday);
        Play(Monday.AddDays(5));
        news.Clear();
        Play(Monday.AddDays(5 - behind));
        Play(Monday.AddDays(5.1));
        Assert.DoesNotContain("day", news);
        Assert.Equal((6, 2), (GameTimeManager.GetTodayIndex(), GameTimeManager.GetActualDay()));

        Play(Monday.AddDays(6));
        Assert.Equal(["day"], news);
    }

    [Theory]
    [InlineData(1, 2, 3)] // summer time
    [InlineData(2, 1, 3)]
    [InlineData(11, -8, 2)] // a flight westwards, from Tuesday back into Monday: Tuesday does not begin twice
    [InlineData(-11, 11, 3)]
    public void Neither_summer_time_nor_a_journey_pays_or_costs_anything(int from, int to, int days)
    {
        var departure = new DateTime(2026, 3, 2, 13, 30, 0, DateTimeKind.Utc);
        Play(departure.AddDays(-3), zone: from);
        Play(departure, listensToTimeAway: true, zone: from);
        GameTimeManager.Instance.ChangeOfflineTime(); // he takes what he earned
        news.Clear();
        Play(departure.AddSeconds(2001), listensToTimeAway: true, zone: to);
        Assert.Equal(["away 2000", "away from all 2000"], news.Where(told => told.StartsWith("away")).Order());

        news.Clear();
        for (int hour = 1; hour <= 72; hour++) Play(departure.AddHours(hour), zone: to);
        Assert.Equal(days, news.Count(told => told == "day"));
    }

    [Fact]
    public void A_player_who_plays_over_midnight_was_there_on_both_days()
    {
        Play(Monday.AddHours(12).AddSeconds(-1)); // from one second before midnight
        Play(Monday.AddDays(2));
        Assert.Equal((3, 3), (GameTimeManager.GetActualDay(), PlayerPrefsDictionary.GetInt(G.CONSECUTIVEDAYS, 0)));
    }

    [Fact]
    public void Nobody_was_away_since_before_there_was_the_game()
    {
        Play(DateTime.UnixEpoch.AddDays(1)); // the battery of the clock was empty
        news.Clear();
        Play(Monday, listensToTimeAway: true);
        Assert.DoesNotContain(news, told => told.StartsWith("away"));
        Assert.Equal(1, GameTimeManager.GetTodayIndex());
    }

    [Fact]
    public void What_is_no_time_is_put_right_and_told_once()
    {
        Play(Monday);
        string[] keys =
            [G.FIRST_LOGIN_TIME, G.MAX_LOGIN_TIME, "next_week_update_time_stamp", "all_last_update_time_stamp",
                $"last_update_time_stamp{GameManager.Instance.WorldId}"];
        foreach (var (i, key) in keys.Index()) saves.Set(key, i % 2 == 0 ? "soon" : "99999999999999999999");
        news.Clear();

        int told = 0;
        for (int day = 1; day <= 3; day++)
        {
            Play(Monday.AddDays(day));
            told += Stage.Current.Log.Lines.Count(line => line.Contains("is put right"));
        }
        Assert.Equal((keys.Length, 2), (told, news.Count(what => what == "day")));
    }

    [Fact]
    public void A_wrong_device_clock_is_the_servers_only_until_it_is_right_again()
    {
        foreach (bool hasAnswered in (bool[])[false, true])
        {
            Open(Monday);
            if (hasAnswered) ServerTime.Instance.SyncServerTime(Monday.AddMinutes(1));
            ServerTime.Instance.Save();

            Open(Monday.AddYears(3));
            ServerTime.Instance.Init();
            ServerTime.Instance.Save();

            Open(Monday.AddHours(1));
            ServerTime.Instance.Init();
            Assert.Equal(Monday.AddHours(1), BrixTime.Server.ToUniversalTime(), TimeSpan.FromMinutes(1.1));
        }
    }

    [Fact]
    public void The_server_clock_goes_on_while_the_program_is_closed_and_never_back()
    {
        var server = Monday.AddHours(5);
        Open(Monday);
        ServerTime.Instance.SyncServerTime(server);
        Stage.Current.Play(seconds: 10);
        Assert.Equal(server.AddSeconds(10), ServerTime.Instance.NowUtc, TimeSpan.FromSeconds(0.1));

        Open(Monday.AddSeconds(100)); // after a crash: nothing was saved since the last answer
        ServerTime.Instance.Init();
        Assert.Equal(server.AddSeconds(100), ServerTime.Instance.NowUtc, TimeSpan.FromSeconds(0.1));

        Open(Monday.AddHours(-1));
        ServerTime.Instance.Init();
        Assert.Equal(server.AddSeconds(100), ServerTime.Instance.NowUtc, TimeSpan.FromSeconds(0.1));
    }

    [Fact]
    public void The_server_clock_needs_no_frames_and_no_clock_on_the_wall()
    {
        _ = new Stage(new Clock { Wall = () => Monday }, saves);
        ServerTime.Instance.SyncServerTime(Monday);
        Assert.True(SpinWait.SpinUntil(() => ServerTime.Instance.NowUtc > Monday.AddSeconds(0.01), TimeSpan.FromSeconds(10)));
    }

    [Fact]
    public void A_stopwatch_goes_on_after_a_restart_whatever_the_clock_has_said_meanwhile()
    {
        Open(Monday);
        Assert.Equal(int.MaxValue, new Chronography("boost").TimeSinceStart());
        new Chronography("boost").SetStartTime();

        Open(Monday.AddSeconds(90));
        Assert.Equal(90, new Chronography("boost").TimeSinceStart());

        var before = Monday.AddYears(-1); // nobody knows which of the two is wrong
        foreach (var (now, seconds) in ((DateTime, int)[])[(before, 0), (before.AddSeconds(30), 30), (Monday.AddSeconds(200), 200)])
        {
            Open(now);
            Assert.Equal(seconds, new Chronography("boost").TimeSinceStart());
        }
    }

    [Fact]
    public void Times_are_written_with_two_digits()
    {
        Assert.Equal(["01:02:05", "100:00:00", "00:00:59"],
            new[] { 3725, 360_000, 59.9f }.Select(seconds => GameTimeManager.GetTimeWithHours(seconds).ToString()));
        Assert.Equal("62:05", GameTimeManager.GetTimeWithMinute(3725).ToString());
    }

    private Stage Open(DateTime utc) => new(new Clock(utc), saves);

    private void Play(DateTime utc, bool listensToTimeAway = false, int? zone = null)
    {
        var stage = Open(utc);
        if (zone is { } hours) stage.Clock.Zone = TimeZoneInfo.CreateCustomTimeZone($"{hours}", TimeSpan.FromHours(hours), null, null);
        stage.Root.Add(new Listener(news, listensToTimeAway));
        GameTimeManager.Instance.Init();
        GameTimeManager.GetActualDay();
        stage.Play(seconds: 2.1f);
    }

    private sealed class Listener(List<string> news, bool listensToTimeAway) : Component
    {
        protected override void OnCreate()
        {
            Listen(GameTimeManager.DailyRefreshAction, () => news.Add("day"));
            Listen(GameTimeManager.WeekRefreshAction, () => news.Add("week"));
            if (!listensToTimeAway) return;
            Listen(GameTimeManager.OfflineRefreshAction, seconds => news.Add($"away {seconds}"));
            Listen(GameTimeManager.AllOfflineRefreshAction, seconds => news.Add($"away from all {seconds}"));
        }
    }
}
