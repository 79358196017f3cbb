using Engine;
using Game;

namespace Tests;

/// <summary>
/// Somebody who is new in a world and plays the whole game. Every few seconds he does one thing: he lets a building grow, has one built, or buys what pays back
/// soonest of all he can afford. He calls families, empties the tip box and takes what his tasks pay whenever he can.
/// </summary>
internal sealed class Buyer
{
    private const int FastestDecision = 4, SlowestDecision = 7, ReadingPause = 20, LazyPause = 200, CoinsForBuildings = 40;
    private const double OneOfAChain = 0.3;

    private readonly Run run;
    private readonly Random chance;
    private readonly double begun;
    private readonly Habit habit;
    private readonly Takings takings = new();
    private double nextDecision, lastPurchase, busy, lastStep;
    private int works;

    public Buyer(int seed = 1, float speed = 1, Habit habit = Habit.Careful, int world = Worlds.Bright)
    {
        this.habit = habit;
        (run, chance) = (new Run(Arrival.In(world), seed: seed), new Random(seed));
        run.Enter();
        Stage.Clock.Speed = speed;
        begun = nextDecision = lastPurchase = busy = Now;
        Stage.Root.Add(takings);
    }

    public Stage Stage => run.Stage;
    public double Minutes => (Now - begun) / 60;

    /// <inheritdoc cref="Takings.Paid"/>
    public double Paid => takings.Paid;

    public double Tips => takings.Tips;
    public int Purchases { get; private set; }

    /// <summary>The longest time without a purchase, in seconds.</summary>
    public double LongestWait { get; private set; }

    /// <summary>The longest time in which there was neither something to buy nor a reward to take.</summary>
    public double LongestIdle { get; private set; }

    /// <summary>The longest time in which he neither had a building begun nor saw one open, in minutes. It ends when all stand.</summary>
    public double LongestStep { get; private set; }

    /// <summary>After how many minutes each purchase that raises a pay has brought in what it cost.</summary>
    public List<double> Paybacks { get; } = [];

    /// <summary>How long buildings that had everything else have waited for coins, in seconds.</summary>
    public double WaitForCoins { get; private set; }

    private static double Told => GameManager.Instance.GetIncome().GetValueFloat();
    private double Now => Stage.Clock.World.Now;
    private static UpgradeManager Upgrades => UpgradeManager.Instance;
    private static IEnumerable<BuildingStagingData> Buildings => Upgrades.BuildingDic.Values;

    public void Play(double untilMinute)
    {
        while (Minutes < untilMinute)
        {
            run.Frame();
            if (Now < nextDecision) continue;
            nextDecision = Now + (habit == Habit.Reading ? ReadingPause : FastestDecision + chance.NextDouble() * (SlowestDecision - FastestDecision));
            bool hasTaken = Collect();
            LookAtWorks();
            if (Buildings.Any(building => IsReady(building) && !building.CanPayLevel())) WaitForCoins += nextDecision - Now;
            if (!Grow() && !Build() && !Buy())
            {
                if (hasTaken) busy = Now;
                LongestIdle = Math.Max(LongestIdle, Now - busy);
                if (habit == Habit.Lazy) nextDecision += LazyPause; // he has bought all he could
                continue;
            }
            Purchases++;
            LongestWait = Math.Max(LongestWait, Now - lastPurchase);
            lastPurchase = busy = Now;
        }
    }

    /// <summary>Only looks on.</summary>
    public void Watch(double minutes)
    {
        for (double end = Minutes + minutes; Minutes < end;) run.Frame();
    }

    private void LookAtWorks()
    {
        int begun = Buildings.Count(building => building.IsUnlocking), open = Buildings.Count(building => building.IsUnlock);
        if (open < Buildings.Count()) LongestStep = Math.Max(LongestStep, Minutes - lastStep);
        if (begun + 2 * open > works) (works, lastStep) = (begun + 2 * open, Minutes);
    }

    /// <summary>Takes whatever waits. True when a task or a milestone was among it.</summary>
    private bool Collect()
    {
        var missions = MissionManager.Instance;
        bool hasTaken = missions.GetUnclaimedMissionCount() > 0 || missions.IsHasMilestoneCompleted();
        foreach (var mission in missions.Current.Where(mission => mission.IsReady).ToArray()) missions.GetNormalMissionReward(mission.id);
        if (missions.CurMilestone is { IsReady: true } milestone) missions.GetMilestoneMissionReward(milestone.id, multiple: 1);
        if (UIManager.IsOpen<StarRewardPlane>()) StarLevelManager.Instance.Claim(1);
        if (UIWindown.Instance.HaveUI()) UIWindown.Instance.HideCurUI(); // others wait behind it
        if (GameManager.Instance.mainUI!.GetTag(CivilianButton.Name) is CivilianButton { isTime: true } bell) bell.BtnClick(cameramove: true);
        if (Canteen.Here is { MoneyModel.Active: true } canteen) canteen.RayClickMoney();
        foreach (var broken in RepairCtrl.Instance.Points.Where(point => point.IsShowPoint()))
            // It can wait until it is cheap.
            if (broken.repairEvent is { } repair && repair.repairUsed.currency.GetValueFloat() < Told / 5) broken.Repair(repair, 1);
        if (habit == Habit.Hiring) Hire();
        return hasTaken;
    }

    private static void Hire()
    {
        foreach (var director in DirectorManager.Instance.GetShownDirectors())
            if (!director.IsUnlock() || director.GetCurLevelNeedCoinCount() + CoinsForBuildings <= G.dc.GetItemInt(G.COIN))
                DirectorManager.Instance.DirectorUpgrade(director.directorData.id);
    }

    private static bool Grow()
    {
        if (Buildings.Where(building => IsReady(building) && building.CanPayLevel()).MinBy(building => building.curLevel) is not { } next) return false;
        Upgrades.UpgradeBuilding(next.BuildingId);
        return true;
    }

    private static bool IsReady(BuildingStagingData building) =>
        building is { IsUnlock: true, IsFullyGrown: false, NowProgress: 1 } && building.HasStarsForLevel();

    private static bool Build()
    {
        int stars = StarLevelManager.Instance.GetStarLevel();
        var site = Buildings.FirstOrDefault(building => building is { IsUnlock: false, IsUnlocking: false } && building.CanPayUnlock()
            && stars >= building.UnlockNeedStartCount);
        site?.BuyUnlock();
        return site is not null;
    }

    private bool Buy()
    {
        var offers = Buildings.Where(building => building.IsUnlock).SelectMany(building => building.UnitList)
            .Where(unit => unit.GetNowCost() is { } price && Wallet.Holds(price));
        if (offers.MaxBy(unit => (habit == Habit.Cheap ? 1 : Worth(unit)) / Math.Max(unit.GetNowCost()!.GetResourcesCurrency().GetValueFloat(),
            1)) is not { } best)
            return false;
        double price = best.GetNowCost()!.GetResourcesCurrency().GetValueFloat(), before = Told;
        Upgrades.Buy(best);
        if (Told > before) Paybacks.Add(price / (Told - before));
        return true;
    }

    /// <summary>By which share he expects his income to grow, after what he has seen being paid.</summary>
    private double Worth(UnitStagingData unit)
    {
        if (unit.IsGold) return (unit.NextEffect - unit.CurEffect) / 10_000;
        int building = BuildUnitId.GetBuildId(unit.UnitId);
        if (unit.chargeType == UpgradeChargeType.Income)
        {
            double pays = Upgrades.BuildingDic[building].UnitList.Where(other => other.chargeType == UpgradeChargeType.Income).Sum(Pay);
            return takings.ShareOf(building) * (unit.NextIncomeEffect.GetValueFloat() - Pay(unit)) / Math.Max(pays, 1);
        }
        double more = Math.Abs(unit.NextEffect - unit.CurEffect) / Math.Max(unit.CurEffect, 1);
        return more * Math.Max(Crowd(building), OneOfAChain * takings.ShareOf(building));
    }

    private static double Pay(UnitStagingData unit) => unit.CurIncomeEffect.GetValueFloat();

    /// <summary>The share of a building in all visitors who wait somewhere. More places and quicker work help there.</summary>
    private static double Crowd(int atBuilding)
    {
        var waiting = Buildings.ToDictionary(building => building.BuildingId,
            building => BuildManager.Instance.GetBuild(building.BuildingId)?.Node.FindAll<CQueue>()
            .Sum(line => line.Places.Count(place => place.user?.Find<Character>() is { Type: CharacterType.Civilian })) ?? 0);
        return (double)waiting[atBuilding] / Math.Max(waiting.Values.Sum(), 1);
    }
}

/// <summary>How somebody plays.</summary>
internal enum Habit
{
    /// <summary>Always has an eye on the house and buys what pays back soonest.</summary>
    Careful,

    /// <summary>Buys what pays back soonest, but reads everything and buys only now and then.</summary>
    Reading,

    /// <summary>Looks in every few minutes and buys all he can.</summary>
    Lazy,

    /// <summary>Buys whatever costs least.</summary>
    Cheap,

    /// <summary>Plays like a careful one, and hires and raises directors too.</summary>
    Hiring,
}
