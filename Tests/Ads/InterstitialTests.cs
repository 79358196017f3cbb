using Engine;
using Game;

namespace Tests;

public sealed class InterstitialTests
{
    private readonly Stage stage = new();

    public InterstitialTests()
    {
        stage.Root.Add([new SDKManager(), new AudioManager()]);
        _ = (Analytics.Instance, SDKGAAnalytics.Instance, GameManager.Instance, StarLevelManager.Instance, AdsManager.Instance);
        LoadingManager.isLoadSceneFinish = true;
        stage.Play(seconds: 30); // nothing counts yet
        AdsManager.Instance.InitInterstitialTime(time: 60, interl: 1);
    }

    [Theory]
    [InlineData(0, 90, false)] // switched off
    [InlineData(1, 50, false)] // too early
    [InlineData(1, 90, true)]
    [InlineData(1, 90, false, true)] // nobody who has paid for the game sees it
    public void A_film_between_comes_only_when_it_is_switched_on_and_time(int isOpen, float played, bool comes, bool hasPaid = false)
    {
        AbTest.Instance.ForceSetABValue(AbData.open_interstitial, isOpen);
        if (hasPaid) ShopManager.Instance.noAdsItem.BuyComplete();
        stage.Play(played);
        AdsManager.ShowInsertAdPanel("inter_collect", isDirect: false);
        Assert.Equal(comes, UIManager.IsOpen<InterstitialPanel>());
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void A_film_greets_those_who_come_back_and_the_loading_screen_waits_for_it(bool hasPlayed, bool greets)
    {
        var saves = new Saves();
        saves.Set("abtest_ad_OpenApp", 2);
        saves.Set("setAbFinish", 1);
        if (hasPlayed) saves.Set(G.FIRST_LOGIN_TIME, "1772000000");
        var again = new Stage(saves: saves);
        again.Root.Add([new SDKManager(), new AppMgr()]);
        _ = (Analytics.Instance, SDKGAAnalytics.Instance, GameManager.Instance);
        again.Play(seconds: 0.3f);
        Assert.Equal(greets, SDKAdMediation.isWaittingOpenAd);
        again.Play(seconds: 3);
        Assert.False(SDKAdMediation.isWaittingOpenAd);
        Assert.Equal(greets ? 0 : 1, again.Clock.Speed);
    }

    [Fact]
    public void It_is_announced_begins_by_itself_pays_once_and_leaves_time_until_the_next_one()
    {
        AbTest.Instance.ForceSetABValue(AbData.open_interstitial, 1);
        G.dc.gd.interstitialRewardDatas = [new() { resourcesDatas = [new(ResourcesType.Diamond, "2")] }];
        stage.Play(seconds: 90);
        AdsManager.ShowStarlevelInsertAdPanel("inter_upgrade_star");
        Assert.InRange(stage.Await(() => !SDKManager.Instance.Ads.IsInterstitalAd()), 4.5, 5.5);
        UIManager.Get<InterstitialPanel>().Node.Find<PriceButton>()!.Clicked!(); // somebody presses just then
        stage.Play(seconds: 0.5f);
        Assert.Equal(0, stage.Clock.Speed);
        stage.Play(seconds: 6);

        Assert.False(UIManager.IsOpen<InterstitialPanel>());
        Assert.Single(Analytics.Instance.Events, report => report.Name == "ad_inter_show_success");
        Assert.Equal(2, G.dc.GetItemInt(G.DIAMOND));
        AdsManager.ShowInsertAdPanel("inter_collect", isDirect: false);
        Assert.False(UIManager.IsOpen<InterstitialPanel>());
        Assert.Empty(stage.Faults);
    }
}
