using System.Numerics;
using Engine;
using Game;

namespace Tests;

/// <summary>A whole fair. The player comes six times a day, buys what he can, and leaves or is thrown out at any moment.</summary>
public sealed class ThreeDaysTests
{
    private const int Visits = 18;
    private const float VisitSeconds = 600, AwaySeconds = 13_800, Look = 10, Patience = 60, Frame = 1 / 15f, Near = 0.5f;

    private readonly FairVisit visit = new();
    private readonly Dictionary<Component, (Vector3 At, float Seconds)> standing = [];
    private int batches;

    private static EventUpgradeMgr Fair => EventUpgradeMgr.Instance;
    private static EventWarehouseMgr Trade => EventWarehouseMgr.Instance;
    private static EventDormitoryMgr Nuns => EventDormitoryMgr.Instance;
    private static EventBuildingStagingData Orchard => Fair.BuildingDic[Workshops.Orchard.Id];
    private static IEnumerable<EventUnitSeat> TakenPlaces => Fair.BuildingDic.Keys.Select(BuildManager.Instance.GetBuild).OfType<EventBuild>()
        .SelectMany(house => house.WorkSeat).Where(place => place.character is not null);

    [Theory]
    [Trait("Category", "Long")]
    [InlineData(1)]
    [InlineData(20)]
    public void No_nun_is_lost_no_goods_are_doubled_and_whatever_stands_still_says_why(float speed)
    {
        var fate = new Random(5);
        for (int i = 0, nuns = 1; i < Visits; i++)
        {
            visit.Stage.Clock.Speed = speed;
            visit.Hear<ResourceGained>(news => batches += news.Type == Orchard.CreateType ? 1 : 0);
            Play(VisitSeconds * (0.5f + fate.NextSingle()));
            Assert.InRange(Nuns.NowNumber, nuns, 48);
            Assert.Empty(visit.Stage.Faults);
            nuns = Nuns.NowNumber;

            var purse = Purse();
            if (i % 3 == 0) visit.Stage.Load(() => Scenes.Open(Worlds.Bright));
            visit.Enter(secondsLater: AwaySeconds, seconds: 1);
            Assert.Equal((purse, nuns), (Purse(), Nuns.NowNumber));
        }
        Assert.InRange(Fair.BuildingDic.Values.Count(building => building is { IsDormitory: false, IsUnlock: true }), 3, 7);
    }

    private void Play(float seconds)
    {
        float speed = visit.Stage.Clock.Speed, possible = 0;
        batches = 0;
        standing.Clear();
        for (double end = visit.Stage.Clock.Real.Now + seconds; visit.Stage.Clock.Real.Now < end;)
        {
            float step = MathF.Max(Look, speed * Frame);
            for (float now = 0; now < step; now += speed * Frame) visit.Stage.Frame(Frame);
            possible += Orchard.NowPeopleNumber * step / Orchard.GetCreateTime();
            Watch(step);
            Buy();
        }
        Assert.InRange(batches, 0.5f * possible, possible + 10); // they sleep a sixth of the day
    }

    /// <summary>Nuns who have work are at work, and carts get on.</summary>
    private void Watch(float step)
    {
        foreach (var cart in CarManager.Instance.carsTotal) Note(cart, isWell: !cart.Active || cart.Node.Find<CartSign>() is { Waits: not null });
        foreach (var place in TakenPlaces)
            Note(place.character!, GameTimeCtrl.Instance.Phase != WorkdayPhase.Work || Vector3.Distance(place.character!.Position, place.Position) < Near);

        void Note(Component who, bool isWell)
        {
            var (at, seconds) = standing.GetValueOrDefault(who);
            standing[who] = (who.Position, isWell || at != who.Position ? 0 : seconds + step);
            Assert.True(standing[who].Seconds < Patience, $"{who.Node.Name} stands at {at}");
        }
    }

    private static string Purse() => string.Join(" ", ActivitySave.ResourcesList.Select(item => $"{G.dc.GetItems(item)}"));

    /// <summary>Free nuns go to work, something new comes first, and then whatever costs least.</summary>
    private static void Buy()
    {
        Trade.warehouses[0].BtnClick();
        if (Trade.CarNumber == 0) Trade.BuyCar();
        foreach (var house in Fair.BuildingDic.Values.Where(building => !building.IsDormitory).Reverse())
        {
            while (house is { IsUnlock: true, Crew.CanGrow: true } && Fair.DispatchNuns(house.BuildingId)) { }
            if (!house.IsUnlock && house.CanPayUnlock()) house.BuyLevel();
            else if (house is { IsUnlock: true, Warehouse.IsUnlock: false }) house.Warehouse.BtnClick();
        }
        for (int i = 0; i < 10 && Offers().MinBy(offer => offer.Price.GetResourcesCurrency()) is { Buy: { } buy } offer && Wallet.Holds(offer.Price); i++)
            buy();
    }

    /// <summary>Where goods pile up he buys what takes them away, and elsewhere what makes more.</summary>
    private static IEnumerable<(ResourcesData Price, Action Buy)> Offers()
    {
        bool isFull = false;
        foreach (var building in Fair.BuildingDic.Values.Where(building => building.IsDormitory ? Nuns.Unassigned == 0 : building.IsUnlock))
        {
            if (!building.IsDormitory && building.Warehouse is { IsMax: false, Fill: > 0.6f } barn)
            {
                isFull = true;
                yield return (barn.Cost, () => barn.BtnClick());
                continue;
            }
            if (building is { IsMaxLevel: false, IsUpgradeing: false, IsUnlocking: false } && (!building.IsUnlock || building.NowProgress == 1))
                yield return (building.UpgradeCost, () => building.BuyLevel());
            foreach (var unit in building.UnitList.Where(unit => building.IsUnlock && !unit.IsMaxLevel && !unit.IsUpgradeLimit))
                yield return (unit.Cost, () => Fair.UpgradeUnit(unit.UnitId));
        }
        if (isFull && !Trade.CarIsMax) yield return (new(ResourcesType.Money, Trade.GetCarUpgradeCost()), () => Trade.BuyCar());
    }
}
