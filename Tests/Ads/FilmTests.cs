using Engine;
using Game;

namespace Tests;

public sealed class FilmTests
{
    public static TheoryData<string, PlaceholderRules, int> Films => new()
    {
        { "watched to the end", new(), 1 },
        { "asked for twice at once", new() { places = ["1", "2", "3"] }, 1 },
        { "left early", new(), 0 },
        { "the network never starts", new() { startsAfter = -1 }, 0 },
        { "never loads", new() { failedLoads = -1 }, 0 },
        { "loads at the third attempt", new() { failedLoads = 2 }, 1 },
        { "will not show", new() { failedShows = -1 }, 0 },
        { "the reward is reported late", new() { rewardsAfter = 2 }, 1 },
        { "the world ends meanwhile", new(), 0 },
        { "the program dies under it", new(), 0 },
    };

    [Theory]
    [MemberData(nameof(Films))]
    public void Whatever_becomes_of_a_film_its_reward_is_given_once_or_never_and_the_game_goes_on(string fate, PlaceholderRules rules, int expected)
    {
        var stage = Open(rules);
        int rewards = 0;
        stage.Play(seconds: 12);

        AdsManager.PlayAd("Test").Then(() => rewards++);
        if (fate == "asked for twice at once") AdsManager.PlayAd("Test").Then(() => rewards++);
        stage.Play(seconds: 2);
        if (fate == "left early") stage.Screen.Tap(stage.Screen.Node.FindAll<Button>().Last(button => button.IsSeen).ScreenPoint);
        if (fate == "the world ends meanwhile") stage.Load(() => new Node());
        if (fate == "the program dies under it") stage = Open(rules, stage.Saves);
        stage.Play(seconds: 10);

        Assert.Equal((fate, expected), (fate, rewards));
        Assert.All(AudioManager.Instance.Node.FindAll<AudioSource>(), source => Assert.False(source.IsMuted));
        Assert.Equal(1, stage.Clock.Speed);
        stage.Screen.Arrange();
        Assert.Null(stage.Screen.Hover(stage.Camera.Screen / 2)); // the world can be touched
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Under_a_film_the_world_stands_still_and_is_silent()
    {
        var stage = Open(new());
        stage.Play(seconds: 3);
        AdsManager.PlayAd("Test");
        stage.Play(seconds: 0.5f);

        double before = stage.Clock.World.Now;
        stage.Play(seconds: 3);
        Assert.Equal(before, stage.Clock.World.Now);
        Assert.All(AudioManager.Instance.Node.FindAll<AudioSource>(), source => Assert.True(source.IsMuted));
    }

    [Fact]
    public void With_a_ticket_or_the_game_without_ads_the_reward_comes_at_once()
    {
        var stage = Open(new());
        stage.Play(seconds: 3);
        G.dc.AddItem("Ticket", new Currency(1));
        int rewards = 0;

        AdsManager.PlayAd("Test").Then(() => rewards++);
        Assert.Equal((1, 0, "UseTicket"), (rewards, G.dc.GetItemInt("Ticket"), AdsManager.Instance.playAdMode));

        stage.Play(seconds: 3);
        AdsManager.PayWithTicket("Test").Then(() => rewards++);
        stage.Play(seconds: 0.5f);
        Assert.Contains(Toast.Instance.Node.FindAll<Image>(), image => image.IsSeen && image.Picture == Icons.Of(ResourcesType.Ticket));

        stage.Saves.Set("product_no_ads", 1);
        AdsManager.PlayAd("Test").Then(() => rewards++);
        Assert.Equal((2, "Noads"), (rewards, AdsManager.Instance.playAdMode));
    }

    [Fact]
    public void Two_quick_clicks_spend_one_ticket()
    {
        var stage = Open(new());
        G.dc.AddItem("Ticket", new Currency(3));
        var key = stage.Screen.Node.Add(new AdButton(Texts.CollectDouble, () => AdsManager.PlayAd("Test")) { Placement = "Test", Place = Place.Centre() });
        stage.Play(seconds: 1);
        stage.Input.Move(key.ScreenPoint);
        foreach (var (pause, left) in ((float, int)[])[(0.15f, 2), (1, 2), (0, 1)])
        {
            stage.Screen.Tap(key.ScreenPoint);
            stage.Play(pause);
            Assert.Equal(left, G.dc.GetItemInt("Ticket"));
        }
    }

    private static Stage Open(PlaceholderRules rules, Saves? saves = null)
    {
        var stage = new Stage(saves: saves);
        stage.Root.Add([new SDKManager(new PlaceholderNetwork { Rules = rules }), new AudioManager()]);
        _ = (SDKGAAnalytics.Instance, GameManager.Instance);
        return stage;
    }
}
