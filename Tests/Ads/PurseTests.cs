using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class PurseTests
{
    private readonly Run run;
    private readonly Listener purses;

    public PurseTests()
    {
        var saves = new Saves();
        saves.Set("Star", 9);
        saves.Set("product_no_ads", 1); // every film is over at once
        run = new Run(saves);
        run.Enter();
        run.Play(seconds: 5);
        UIManager.Close<DailyLogin>(); // nobody comes while something is open
        purses = run.Stage.Root.Add(new Listener());
    }

    private IEnumerable<GrassPurse> InGrass => run.Stage.Root.FindAll<GrassPurse>();

    [Fact]
    public void A_visitor_waits_for_a_tap_fills_the_purse_once_and_makes_room_for_another()
    {
        var first = Await<SkyVisitor>();
        Tap(first);
        run.Play(seconds: 0.5f);
        Assert.False(first.Tap()); // he is being spoken to
        Take<Ads_ASumOfResource>();
        Take<Ads_ASumOfResource>();

        Assert.Single(purses.Gains);
        run.Play(seconds: 8);
        Assert.True(first.IsDestroyed);
        Assert.NotEqual(first, Await<SkyVisitor>());
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_visitor_from_the_sky_who_is_declined_leaves_and_nobody_is_paid()
    {
        var visitor = Await<SkyVisitor>();
        visitor.Tap();
        run.Play(seconds: 0.5f);
        UIManager.Close<Ads_ASumOfResource>();
        run.Play(seconds: 8);
        Assert.True(visitor.IsDestroyed);
        Assert.Empty(purses.Gains);
    }

    [Fact]
    public void Who_lacks_money_for_a_level_and_gets_it_from_a_visitor_still_sees_the_building()
    {
        Await<SkyVisitor>();
        GameManager.Instance.OpenUpgradeUIByRay(BuildUnitId.ReceptionIncome);
        run.Play(seconds: 1);
        var view = CameraManager.Instance.Position;
        Wallet.SayNotEnough(new ResourcesData(ResourcesType.Money, G.dc.GetItems(G.MONEY) * 2 + new Currency(1)));
        run.Play(seconds: 1);
        UIManager.Get<DiamondTips>().Node.Find<GreenButton>()!.Clicked!();
        run.Play(seconds: 1);
        Take<Ads_ASumOfResource>();
        run.Play(seconds: 1);
        Assert.Single(purses.Gains);
        Assert.Same(UIManager.Get<UpgradePanel>(), UIManager.Front);
        Assert.Equal(view, CameraManager.Instance.Position);
    }

    [Fact]
    public void A_few_of_each_kind_lie_in_the_grass_and_each_is_gone_once_it_was_looked_at()
    {
        run.Play(seconds: 700, frame: 0.1f);
        int all = InGrass.Count();
        Assert.Equal(6, all);
        Assert.Equal(all, InGrass.Select(purse => purse.Position).Distinct().Count());

        Tap(InGrass.First());
        run.Play(seconds: 0.5f);
        Assert.True(UIManager.IsOpen<AdsSceneResourcePanel>());
        UIManager.Close<AdsSceneResourcePanel>();
        run.Frame();
        Assert.Equal(all - 1, InGrass.Count());
        run.Play(seconds: 430, frame: 0.1f);
        Assert.Equal(all, InGrass.Count());
        Assert.Empty(run.Stage.Faults);
    }

    [Fact]
    public void A_purse_with_wings_can_be_caught()
    {
        var coin = Await<FlyingCoin>();
        coin.Clicked!();
        run.Play(seconds: 0.5f);
        Take<Ads_ASumOfResource>();
        run.Play(seconds: 0.5f);
        Assert.Single(purses.Gains);
        Assert.True(coin.IsDestroyed);
        Assert.Empty(run.Stage.Faults);
    }

    /// <summary>Plays until there is one that can be had.</summary>
    private T Await<T>() where T : Component
    {
        for (int second = 0; second < 600; second++)
        {
            run.Play(seconds: 1, frame: 0.1f);
            if (run.Stage.Root.Find<T>() is { } found && (found is not SkyVisitor || AdsData.Instance.All.Any(timer => timer.IsOnOffer && IsBrought(timer))))
                return found;
        }
        throw new TimeoutException($"{typeof(T).Name} never came.");

        static bool IsBrought(AdTimer timer) => timer.Offer.AdsType is ADSTag.Ads_ASumOfMoney or ADSTag.Ads_ASumOfCoin or ADSTag.Ads_ASumOfDiamonds;
    }

    /// <summary>Taps it where it stands, through whatever is before it.</summary>
    private void Tap(Component thing) => GameManager.Instance.OnClick(run.Stage.Camera.ToScreen(thing.Position + 0.6f * Vector3.UnitY));

    private static void Take<T>() where T : PanelBase => UIManager.Get<T>().Node.FindAll<PriceButton>().Last().Clicked!();

    private sealed class Listener : Component
    {
        public List<ResourceGained> Gains { get; } = [];

        protected override void OnCreate() => Hear<ResourceGained>(gain =>
        {
            if (gain.Channel == "VIPAdsRewards") Gains.Add(gain);
        });
    }
}
