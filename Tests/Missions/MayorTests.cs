using Engine;
using Game;

namespace Tests;

public sealed class MayorTests
{
    private readonly House house = new();

    public MayorTests() => Municipal.Init();

    private static MunicipalManager Municipal => MunicipalManager.Instance;
    private static (int Coins, int Diamonds) Paid => (G.dc.GetItemInt(G.COIN), G.dc.GetItemInt(G.DIAMOND));

    [Fact]
    public void The_mayor_pays_for_candles_step_by_step_and_each_step_once()
    {
        Light(9);
        Municipal.GetReward(1);
        Assert.Equal((0, (0, 0)), (house.Waiting(RedDotTag.MunicipalRewardTips), Paid));

        Light(25); // enough for two steps
        Municipal.GetReward(1);
        Assert.Equal((1, (20, 0)), (house.Waiting(RedDotTag.MunicipalRewardTips), Paid));
        Municipal.GetReward(2);
        Municipal.GetReward(1);
        Assert.Equal((0, (20, 20)), (house.Waiting(RedDotTag.MunicipalRewardTips), Paid));

        house.Open(later: 5);
        Municipal.Init();
        Municipal.GetReward(1);
        Assert.Equal((34, (20, 20)), (Municipal.Total, Paid));
        Assert.Empty(house.Stage.Faults);
    }

    [Fact]
    public void Who_never_has_to_see_a_film_gets_double_wherever_he_presses()
    {
        ShopManager.Instance.noAdsItem.BuyComplete();
        Light(10);
        UIManager.Open<MunicipalPanel>();
        UIManager.Get<MunicipalPanel>().Node.Find<RewardTile>()!.Clicked!();
        Assert.Equal((40, 0), Paid);
    }

    [Fact]
    public void He_goes_on_talking_as_long_as_he_is_seen()
    {
        var said = new List<string>();
        var talk = house.Stage.Screen.Node.Add(new MayorTalk(Municipal.Mayor));
        var words = talk.Node.Find<TrendsTextPro>()!;
        for (int second = 0; second < 100; second++)
        {
            if (said.LastOrDefault() != words.Words) said.Add(words.Words);
            house.Stage.Play(seconds: 1);
        }
        Assert.InRange(said.Count, 8, 20);

        talk.Active = false;
        house.Stage.Play(seconds: 20);
        Assert.Equal(said[^1], words.Words);
    }

    [Fact]
    public void Who_comes_back_hears_of_candles_until_the_mayor_has_nothing_left_to_give()
    {
        var saves = new Saves();
        saves.Set(Keys.Star.Name, 10);
        var run = new Run(saves);
        run.Enter();
        UIManager.Open<OfflinePanel>(panel => panel.SecondsAway = 10_000);
        Assert.True(HearsOfCandles());
        Light(5000);
        foreach (var _ in Municipal.Missions) Municipal.GetReward(1);
        Assert.False(HearsOfCandles());
        int lit = Municipal.Total;
        UIManager.Close<OfflinePanel>();
        Assert.NotEqual(lit, Municipal.Total);

        bool HearsOfCandles()
        {
            run.Stage.Screen.Arrange();
            return UIManager.Get<OfflinePanel>().Node.FindAll<Image>().Any(image => image.Picture == Icons.Candle && image.IsSeen);
        }
    }

    private static void Light(int candles) => Stage.Current.News.Tell(new CandlesLit(candles));
}
