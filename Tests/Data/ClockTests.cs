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
        Assert.Equal(new DateTime(2026, 3, 9), GameTimeManager.GetWeekenTime());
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
        Assert.Equal(isOffered, GameTimeManager.Instance.IsShowOffinePanel);

        // Another world load forgets that the panel was on its way, and offers the same time anew.
        GameTimeManager.Instance.ClearAllAction();
        GameTimeManager.Instance.Init();
        Stage.Current.Play(seconds: 1.1f);
        Assert.Equal(isOffered, GameTimeManager.Instance.IsShowOffinePanel);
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
    public void A_stopwatch_goes_on_after_a_restart()
    {
        Open(Monday);
        Assert.Equal(int.MaxValue, new Chronography("boost").TimeSinceStart());
        new Chronography("boost").SetStartTime();

        Open(Monday.AddSeconds(90));
        Assert.Equal(90, new Chronography("boost").TimeSinceStart());
    }

    [Fact]
    public void Times_are_written_with_two_digits()
    {
        Assert.Equal(["01:02:05", "100:00:00", "00:00:59"],
            new[] { 3725, 360_000, 59.9f }.Select(seconds => GameTimeManager.GetTimeWithHours(seconds).ToString()));
        Assert.Equal("62:05", GameTimeManager.GetTimeWithMinute(3725).ToString());
    }

    private Stage Open(DateTime utc) => new(new Clock(utc), saves);

    private void Play(DateTime utc, bool listensToTimeAway = false)
    {
        var stage = Open(utc);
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
