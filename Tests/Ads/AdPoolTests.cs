using Engine;
using Game;

namespace Tests;

public sealed class AdPoolTests
{
    private static readonly DateTime FirstDay = new(2026, 3, 1, 12, 0, 0, DateTimeKind.Utc);

    private readonly Saves saves = new();
    private readonly List<string> asked = [];

    [Fact]
    public void The_first_day_and_the_first_films_of_every_other_are_dear_ones()
    {
        string[] all = ["1", "2", "3", "4", "5"];
        Open(FirstDay, new() { places = all });
        Assert.Equal(["3", "4", "5"], asked);

        var stage = Open(FirstDay.AddDays(1), new() { places = all });
        Assert.Equal(["3", "4", "5"], asked);
        stage.Play(seconds: 2);
        for (int film = 0; film < 4; film++)
        {
            AdsManager.PlayAd("Test");
            stage.Play(seconds: 9);
        }
        Assert.Equal(["1", "2", "3"], asked.TakeLast(3));

        Open(FirstDay.AddDays(1).AddHours(1), new() { places = all });
        Assert.Equal(["1", "2", "3"], asked);
    }

    [Fact]
    public void What_cannot_be_loaded_is_asked_for_three_times_with_longer_and_longer_pauses()
    {
        var stage = Open(FirstDay, new() { failedLoads = -1, loadsAtMost = 0.5f });
        stage.Play(seconds: 4.5f);
        Assert.Equal(2, asked.Count);
        stage.Play(seconds: 6);
        Assert.Equal(3, asked.Count);
        stage.Play(seconds: 600);
        Assert.Equal(3, asked.Count);
    }

    private Stage Open(DateTime now, PlaceholderRules rules)
    {
        asked.Clear();
        var stage = new Stage(new Clock(now), saves);
        stage.Root.Add([new Listener { Asked = asked }, new SDKManager(new PlaceholderNetwork { Rules = rules })]);
        _ = (SDKGAAnalytics.Instance, GameManager.Instance);
        stage.Play(seconds: 0.5f);
        return stage;
    }

    private sealed class Listener : Component
    {
        public List<string> Asked { get; init; } = [];

        protected override void OnCreate() => Hear<AdReport>(report =>
        {
            if (report is { Event: AdEvent.Requested, Unit.Format: AdFormat.REWARDED }) Asked.Add(report.Unit.Id);
        });
    }
}
