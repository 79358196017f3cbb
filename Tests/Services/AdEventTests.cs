using Engine;
using Game;

namespace Tests;

public sealed class AdEventTests
{
    [Theory]
    [InlineData("Ads_Double", "IncomeDouble")]
    [InlineData("Unlock_Building_12", "ConstructFaster")]
    [InlineData("Daily_Reward_3", "DailyLoginDoubleClaim")]
    [InlineData("Unlock_Building_Repair", "RenovateDouble")]
    [InlineData("ads_double", "0")]
    public void Reports_have_their_own_names_for_what_films_are_watched_for(string placement, string id) => Assert.Equal(id, SDKLog.GetAdId(placement));

    [Fact]
    public void The_more_films_somebody_watches_the_less_often_it_is_told()
    {
        var stage = new Stage();
        _ = Analytics.Instance;
        stage.Saves.Set("RewardAd", 48);
        var told = new List<int>();
        for (int film = 49; film <= 1200; film++)
        {
            stage.News.Tell(new AdWanted("Ads_Double", IsThere: true));
            if (Analytics.Instance.Events.Last().Name == "ad_getReward_count") told.Add(film);
        }
        Assert.Equal([49, 50, 60, 70, 80, 90, 100, 150, 200], told[..9]);
        Assert.Equal([950, 1000, 1100, 1200], told[^4..]);
    }

    [Fact]
    public void Fractions_of_a_cent_are_gathered_until_they_are_worth_a_line()
    {
        var stage = new Stage();
        _ = Analytics.Instance;
        for (int i = 0; i < 3; i++) stage.News.Tell(new AdReport(AdEvent.Paid, new("unit", AdFormat.BANNER)) { Revenue = 0.004 });

        var sum = Assert.Single(Analytics.Instance.Events, report => report.Name == "Total_Ads_Revenue_001").Properties[0];
        Assert.Equal(0.012, (double)sum.Value, 5);
        Assert.Equal(0, stage.Saves.Get("AdRevenueCache", -1f));
    }
}
