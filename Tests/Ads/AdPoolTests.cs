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
    public void What_cannot_be_loaded_is_asked_for_three_times_with_longer_and_longer_pauses_and_again_when_somebody_wants_it()
    {
        var stage = Open(FirstDay, new() { failedLoads = -1, loadsAtMost = 0.5f });
        stage.Play(seconds: 4.5f);
        Assert.Equal(2, asked.Count);
        stage.Play(seconds: 6);
        Assert.Equal(3, asked.Count);
        stage.Play(seconds: 600);
        Assert.Equal(3, asked.Count);
        AdsManager.WatchAd("Test");
        Assert.Equal(4, asked.Count);
    }

    [Fact]
    public void Films_that_the_network_has_given_up_are_loaded_anew_as_soon_as_one_is_wanted()
    {
        var network = new ForgetfulNetwork();
        var stage = OpenWith(network, FirstDay);
        _ = Analytics.Instance;
        network.Ready.Clear();
        int earned = 0;
        for (int film = 0; film < 2; film++)
        {
            Assert.Equal(0, earned);
            AdsManager.WatchAd("Test").Then(() => earned++);
            stage.Play(seconds: 1);
        }
        Assert.Equal(1, earned);
        Assert.Equal([0, 1], Analytics.Instance.Events.Where(report => report.Name == "ad_isReady").Select(report => (int)report.Properties[0].Value));
    }

    private Stage Open(DateTime now, PlaceholderRules rules) => OpenWith(new PlaceholderNetwork { Rules = rules }, now);

    private Stage OpenWith(IAdNetwork network, DateTime now)
    {
        asked.Clear();
        var stage = new Stage(new Clock(now), saves);
        stage.Root.Add([new Listener { Asked = asked }, new SDKManager(network)]);
        _ = (SDKGAAnalytics.Instance, GameManager.Instance);
        stage.Play(seconds: 0.5f);
        return stage;
    }

    private sealed class ForgetfulNetwork : Component, IAdNetwork
    {
        public HashSet<AdUnit> Ready { get; } = [];

        public string[] Places(AdFormat format) => [$"{format}"];
        public bool IsReady(AdUnit unit) => Ready.Contains(unit);
        public void Hide(AdUnit unit) { }

        public Wait Start()
        {
            var started = new Wait(this);
            started.Complete();
            return started;
        }

        public void Load(AdUnit unit) => Delay(0.1f, () =>
        {
            Ready.Add(unit);
            Tell(new AdReport(AdEvent.Loaded, unit));
        });

        public void Show(AdUnit unit, string placement) => Delay(0.1f, () => Tell(new AdReport(AdEvent.Earned, unit, placement)));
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
