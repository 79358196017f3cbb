using Engine;
using Game;

namespace Tests;

public sealed class OfferTests
{
    private readonly Saves saves = new();
    private readonly Stage stage;

    public OfferTests()
    {
        saves.Set("StartDoubleRewardGuide ", 1);
        saves.Set("product_no_ads", 1); // every film is over at once
        stage = Open();
    }

    private static DoubleIncome Double => DoubleIncome.Instance;

    private static AdTimer Shoes => AdsData.Instance.Find(ADSTag.Ads_MoveSpeed)!;

    [Fact]
    public void Films_add_up_to_two_hours_of_double_income_and_the_next_one_has_to_wait()
    {
        for (int film = 0; film < 6; film++) Double.Begin();
        Assert.Equal((7200, 4), (Double.Boost.SecondsLeft, Double.Watched));
        Assert.True(AdsCtrl.Instance.IsADSDouble);

        stage.Play(seconds: 1801);
        Double.Begin();
        Assert.InRange(Double.Boost.SecondsLeft, 7190, 7200);
        Assert.True(Double.HasBonus);

        Double.TakeBonus();
        Double.TakeBonus();
        Assert.Equal((30, 0), (G.dc.GetItemInt(G.DIAMOND), Double.Watched));
    }

    [Fact]
    public void Double_income_goes_on_after_a_restart_and_ends_in_time()
    {
        Double.Begin();
        stage.Play(seconds: 1);
        Assert.InRange(UIEffect.Instance.Node.FindAll<Image>().Count(note => note.Picture == Icons.Money), 10, 30); // it pours over the screen
        stage.Play(seconds: 999);
        var again = Open();
        Assert.InRange(Double.Boost.SecondsLeft, 795, 805);
        Assert.True(AdsCtrl.Instance.IsADSDouble);

        again.Play(seconds: 810);
        Assert.False(AdsCtrl.Instance.IsADSDouble);
        Assert.Empty(again.Faults);
    }

    [Fact]
    public void Hurried_nuns_are_so_after_a_restart_too_until_their_time_is_over()
    {
        AdsCtrl.Instance.Help(ADSTag.Ads_MoveSpeed, 0);
        float hurried = CharacterManager.Instance.WalkSpeedRatio;
        var again = Open();
        Assert.Equal(hurried, CharacterManager.Instance.WalkSpeedRatio);
        again.Play(Shoes.Offer.EffectiveTime + 2);
        Assert.Equal(1, CharacterManager.Instance.WalkSpeedRatio);
    }

    [Fact]
    public void The_very_first_double_income_needs_no_film_and_no_other_begins_unasked()
    {
        saves.Set("StartDoubleRewardGuide ", 0);
        for (int time = 0; time < 2; time++) // the second time a press has to ask for the film
        {
            UIManager.Open<AdsDouble>();
            Assert.Equal(DoubleIncome.Once, Double.Boost.SecondsLeft);
            UIManager.Close<AdsDouble>();
        }
    }

    [Fact]
    public void An_offer_comes_stays_for_a_while_and_comes_again_later_the_more_films_were_watched_for_it()
    {
        var offer = Shoes.Offer;
        AdsCtrl.Instance.UnlockAdsItemByAdsTag(offer.AdsType);
        Assert.Equal(offer.FirstResurrectionTime, SecondsUntil(() => Shoes.IsOnOffer), 2.0);
        Assert.Equal(offer.ReadingTime, SecondsUntil(() => !Shoes.IsOnOffer), 2.0);
        Assert.Equal(offer.FirstResurrectionTime, SecondsUntil(() => Shoes.IsOnOffer), 2.0); // nobody wanted it

        AdsCtrl.Instance.Help(offer.AdsType, 0);
        Assert.True(AdsCtrl.Instance.IsADSNunTime);
        Assert.Equal(offer.EffectiveTime, SecondsUntil(() => !AdsCtrl.Instance.IsADSNunTime), 2.0);
        SecondsUntil(() => Shoes.IsOnOffer);
        Shoes.Take(); // the second film
        Assert.Equal(offer.noAdsResurrectionTime + 2 * offer.ResurrectionTimeAdd, SecondsUntil(() => Shoes.IsOnOffer), 2.0);

        Shoes.Withdraw();
        AdsCtrl.DailyRefresh();
        SecondsUntil(() => Shoes.IsOnOffer);
        UIManager.Open<AdsEfficient>(panel => panel.Subject = offer.AdsType);
        stage.Play(offer.ReadingTime + 5);
        Assert.True(Shoes.IsOnOffer); // it stays for as long as somebody looks at it
        UIManager.Close<AdsEfficient>();
        Assert.Equal(offer.noAdsResurrectionTime, SecondsUntil(() => Shoes.IsOnOffer), 2.0);
    }

    [Fact]
    public void Never_more_than_two_kinds_of_help_are_offered_at_once_none_twice_in_a_row_and_none_during_a_lesson()
    {
        var all = AdsData.Instance.All.Where(timer => timer.Offer.IsHelp).ToArray();
        foreach (var timer in all) AdsCtrl.Instance.UnlockAdsItemByAdsTag(timer.Offer.AdsType);
        NoviceGuidance.Instance.isFinishGuide = false;
        stage.Play(seconds: 1000);
        Assert.DoesNotContain(all, timer => timer.IsOnOffer || timer.IsInLine);

        NoviceGuidance.Instance.isFinishGuide = true;
        var (offered, before) = (new List<AdTimer>(), new HashSet<AdTimer>());
        for (int second = 0; second < 2000; second++)
        {
            stage.Play(seconds: 1);
            var now = all.Where(timer => timer.IsOnOffer).ToHashSet();
            Assert.InRange(now.Count, 0, 2);
            offered.AddRange(now.Except(before));
            before = now;
        }
        Assert.InRange(offered.Count, 8, 40);
        Assert.DoesNotContain(offered.Zip(offered.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void Nobody_is_offered_candles_for_a_mayor_who_has_nothing_left_to_give()
    {
        var candles = AdsData.Instance.Find(ADSTag.Ads_Candle)!;
        AdsCtrl.Instance.UnlockAdsItemByAdsTag(ADSTag.Ads_Candle);
        SecondsUntil(() => candles.IsOnOffer);
        foreach (var step in MunicipalManager.Instance.Missions) saves.Set($"municipal_reward_{step.id}_{GameManager.Instance.WorldId}_", 1);
        candles.Withdraw();
        stage.Play(seconds: 1000);
        Assert.True(candles.IsInLine); // and it stays there
    }

    private Stage Open()
    {
        var opened = new Stage(saves: saves);
        opened.Root.Add(new SDKManager());
        _ = GameManager.Instance;
        StarLevelManager.Instance.Init();
        MunicipalManager.Instance.Init();
        AdsCtrl.Instance.InIt();
        opened.Play(seconds: 0.1f);
        return opened;
    }

    private double SecondsUntil(Func<bool> condition) => stage.Await(condition, longest: 3000, frame: 0.1f);
}
