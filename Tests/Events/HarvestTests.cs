using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class HarvestTests
{
    private const int Cottage = 108, Batch = 10;
    private static readonly int Orchard = Workshops.Orchard.Id, Makes = BuildUnitId.GetMainUnit(Orchard);

    private readonly Saves saves = new();

    private static EventUpgradeMgr Fair => EventUpgradeMgr.Instance;
    private static int Apples => G.dc.GetItemInt(nameof(ResourcesType.ActivityCoin1));

    [Fact]
    public void Nuns_pick_apples_by_day_and_a_cart_takes_all_of_them_for_their_price()
    {
        var stage = Open();
        Assert.True(EventWarehouseMgr.Instance.warehouses[0].BtnClick());
        Assert.True(EventWarehouseMgr.Instance.BuyCar());
        Assert.Equal(2, MissionManager.Instance.GetUnclaimedMissionCount()); // there is a task for each
        Assert.True(Fair.DispatchNuns(Orchard));
        int left = House.Money;
        int Earned() => House.Money - left + Apples; // an apple is worth a coin
        stage.Play(seconds: 120);
        Assert.InRange(House.Money - left, 8 * Batch, 20 * Batch);
        Assert.Equal(0, Earned() % Batch);

        stage.Await(() => GameTimeCtrl.Instance.Phase == WorkdayPhase.Sleep, longest: 480);
        stage.Play(seconds: 5);
        int evening = Earned();
        stage.Play(seconds: 60);
        Assert.Equal(evening, Earned());
        stage.Play(seconds: 60);
        Assert.InRange(Earned(), evening + 3 * Batch, evening + 10 * Batch);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Nuns_work_where_they_did_after_a_restart_and_nothing_bought_is_lost()
    {
        Open();
        Assert.True(Fair.DispatchNuns(Orchard));
        Fair.UpgradeUnit(Makes);
        Assert.Equal(2 * Batch, Fair.BuildingDic[Orchard].GetCreateNumber().GetValueInt());

        var stage = Open();
        stage.Play(seconds: 20);
        Assert.InRange(Apples, 2 * Batch, 10 * Batch);
        Assert.Equal((0, 2), (Apples % (2 * Batch), Fair.GetLevel(Makes)));

        Fair.ResetNuns(Orchard);
        int made = Apples;
        stage.Play(seconds: 20);
        Assert.Equal((made, 0), (Apples, Fair.BuildingDic[Orchard].NowPeopleNumber));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void A_building_is_paid_for_once_and_lets_its_unit_go_on_when_it_has_grown()
    {
        var stage = Open();
        var orchard = Fair.BuildingDic[Orchard];
        House.Give(ResourcesType.Money, 1_000_000);
        Assert.False(orchard.BuyLevel());
        for (int i = 0; i < 40; i++) Fair.UpgradeUnit(Makes);
        Assert.Equal((25, 1f), (Fair.GetLevel(Makes), orchard.NowProgress));

        int before = House.Money, price = orchard.UpgradeCost.GetResourcesCurrency().GetValueInt();
        Assert.True(orchard.BuyLevel());
        Assert.False(orchard.BuyLevel());
        Assert.Equal(before - price, House.Money);
        stage.Play(seconds: 12);

        stage = Open(); // the works go on where they were
        stage.Play(seconds: 5);
        Fair.UpgradeUnit(Makes);
        Assert.Empty(stage.Faults);
        Open();
        Assert.Equal((2, 26), (Fair.GetLevel(Orchard), Fair.GetLevel(Makes)));
    }

    [Fact]
    public void The_time_away_is_paid_up_to_its_limit()
    {
        Open();
        int longest = OfflinePanel.GetLongest(), paid = Return(longest);
        Assert.NotEqual(0, paid);
        Assert.Equal(paid, Return(10 * longest));

        static int Return(int secondsAway)
        {
            int before = House.Money;
            UIManager.Open<EventOfflinePanel>(panel => panel.SecondsAway = secondsAway);
            UIManager.Close<EventOfflinePanel>();
            return House.Money - before;
        }
    }

    [Fact]
    public void A_house_without_goods_says_what_it_lacks_and_goes_on_as_soon_as_there_is_some()
    {
        const int CiderPress = 104;
        var stage = Open();
        House.Give(ResourcesType.Money, 4_000_000);
        Assert.True(Fair.BuildingDic[CiderPress].BuyLevel());
        stage.Play(seconds: 185);
        Assert.True(Fair.DispatchNuns(CiderPress));
        var house = (EventBuild)BuildManager.Instance.GetBuild(CiderPress)!;
        Assert.Equal(StallNews.HasGrown, Look());

        Fair.Open(CiderPress);
        UIManager.Close<EventUpgradePanel>();
        Assert.Equal((StallNews.LacksGoods, Goods.Apples), (Look(), house.Missing));

        House.Give(ResourcesType.ActivityCoin1, 10 * Batch);
        Assert.Equal(StallNews.HasFreePlaces, Look());
        Assert.InRange(G.dc.GetItemInt(nameof(ResourcesType.ActivityCoin4)), Batch, 3 * Batch);
        Assert.InRange(Apples, 0, 9 * Batch); // that is what it is made of
        Assert.Empty(stage.Faults);

        StallNews Look()
        {
            stage.Play(seconds: 15);
            return house.News;
        }
    }

    [Fact]
    public void A_house_calls_for_its_director_only_when_he_can_learn_what_its_next_place_needs()
    {
        saves.Set($"{Worlds.Harvest}_{Makes}", 35);
        saves.Set($"{Worlds.Harvest}_{Orchard}", 2);
        saves.Set($"{ActivitySave.BuildPeopleNumber}{Orchard}", 3);
        saves.Set($"{ActivitySave.BuildPeopleNumber}{Cottage}", 3);
        saves.Set($"{Worlds.Harvest}_{Cottage + 1}", 1);
        saves.Set($"{ActivitySave.BuildPeopleNumber}{Cottage + 1}", 1);
        var stage = Open();
        var house = (EventBuild)BuildManager.Instance.GetBuild(Orchard)!;
        Assert.Equal((1, StallNews.None), (house.Data.LockPeopleLimit.Count, house.News));
        Assert.Equal((1, false), (EventDormitoryMgr.Instance.Unassigned, Fair.DispatchNuns(Orchard)));

        House.Give(ResourcesType.ActivityDirectorExp, 300);
        stage.Play(seconds: 1);
        Assert.Equal(StallNews.DirectorCanLearn, house.News);
    }

    [Fact]
    public void Sparks_rise_from_what_the_nuns_work_with_and_not_from_the_places_that_are_still_covered()
    {
        var stage = Open();
        var house = (EventBuild)BuildManager.Instance.GetBuild(Orchard)!;
        var before = Flying().ToHashSet();
        Fair.UpgradeUnit(Makes);
        var sparks = Flying().Except(before).ToArray();
        Assert.NotEmpty(sparks);
        Assert.All(sparks, spark => Assert.True(Array.IndexOf([.. house.WorkSeat], house.WorkSeat.MinBy(place => Vector3.Distance(place.Position, spark)))
            < house.Data.OpenPeopleNumber));

        List<Vector3> Flying()
        {
            var found = new List<Vector3>();
            stage.Drawables.Particles.Show(stage.Clock.World.Now, (_, place, _) => found.Add(place.Translation));
            return found;
        }
    }

    private Stage Open()
    {
        var stage = new Stage(saves: saves) { Random = new Random(1) };
        stage.Load(() => Scenes.Open(Worlds.Harvest));
        stage.Play(seconds: 10);
        return stage;
    }
}
