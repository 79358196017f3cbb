using Game;

namespace Tests;

/// <summary>
/// Somebody at the harvest fair who plays sensibly: what pays back soonest comes first, and something new before it. He looks once a second, sends every nun
/// where she brings most, and takes at once what tasks, milestones and the slot machine give.
/// </summary>
internal sealed class FairPlayer(FairVisit visit, float speed)
{
    private const int LessonSeconds = 150, StaffEvery = 60, DrawEvery = 6, PurchasesAtOnce = 2;
    private const double MinutesOfStock = 10; // goods in a barn count as if they came within that time
    private const double CartSeconds = 28, LoadSeconds = 13, LostShare = 1.05, LostSeconds = 0.1;

    private static readonly EventSceneUpgradeData prices = Read<EventSceneUpgradeData>("SceneUpgradeData");
    private static readonly EventDirectorAllData people = Read<EventDirectorAllData>("manager_data");

    private int[] staff = [];
    private int planned, plannedFor;
    private double income;

    private enum More { Nothing, Goods, Haste, Load, Wisdom, Carts }

    private sealed record Wish(double Price, double Brings, Action Buy)
    {
        public double Repays => Price / Brings;
    }

    /// <summary>Seconds of play.</summary>
    public int Played { get; private set; }

    public int Purchases { get; private set; }

    /// <summary>The minutes of play in which he paid for the buildings after the first.</summary>
    public List<double> Openings { get; } = [];

    /// <summary>All the money that he has ever made.</summary>
    public static double Earned => EventMilestoneManager.Instance.Way.Earned().GetValueFloat();

    public static int Milestones => EventMilestoneManager.Instance.GetCompletedMilestoneCount();

    private static EventUpgradeMgr Fair => EventUpgradeMgr.Instance;
    private static EventWarehouseMgr Trade => EventWarehouseMgr.Instance;
    private static EventBuildingStagingData[] Works => [.. Fair.BuildingDic.Values.Where(building => !building.IsDormitory)];
    private static EventBuildingStagingData[] Cottages => [.. Fair.BuildingDic.Values.Where(building => building.IsDormitory)];
    private static double Money => G.dc.GetItems(G.MONEY).GetValueFloat();

    // How many minutes of income he saves up for something. He grows more patient.
    private double Patience => Math.Min(0.6 + Played / 7200.0, 2.5);

    /// <summary>Plays for some minutes of the fair's time.</summary>
    public void Play(double minutes)
    {
        visit.Stage.Clock.Speed = speed;
        plannedFor = -1;
        for (double end = Played + minutes * 60; Played < end; Played++)
        {
            Collect();
            SendNuns();
            income = Reckon(staff);
            Learn();
            for (int i = 0; i < PurchasesAtOnce && Buy(); i++) Purchases++;
            visit.Stage.Play(1 / speed);
        }
    }

    private void Collect()
    {
        if (UIWindown.Instance.HaveUI()) UIWindown.Instance.HideCurUI();
        if (Played < LessonSeconds) return;
        foreach (var task in MissionManager.Instance.Current.Where(task => task.IsReady).ToArray()) MissionManager.Instance.GetNormalMissionReward(task.id);
        foreach (var milestone in EventMilestoneManager.Instance.Milestones) milestone.Take();
        foreach (var stop in EventProgressReward.Instance.Stops.Where(stop => EventProgressReward.Instance.StateOf(stop) == RewardState.Ready))
            EventProgressReward.Instance.Reward(stop);
        if (Played % DrawEvery == 0) LotteryMgr.Instance.Draw();
    }

    private void Learn()
    {
        EventSkillMgr.Instance.SkillDataList.MinBy(skill => skill.Curlevel)?.UpgradeBtnClick();
        var open = EventDirectorMgr.Instance.directors.Where(director => director.CurLevel < director.MaxLevel && Fair.GetLevel(director.BuildId) > 0);
        var best = open.MaxBy(director => (Reckon(staff, More.Wisdom, Array.FindIndex(Works, work => work.BuildingId == director.BuildId)) - 0.99 * income)
            / director.UpgradeCost.GetResourcesCurrency().GetValueFloat());
        if (best is { CanUpgarde: true }) best.UpgradeBtnClick();
    }

    private void SendNuns()
    {
        var works = Works;
        int nuns = EventDormitoryMgr.Instance.NowNumber, state = 1000 * nuns + works.Sum(work => work.OpenPeopleNumber * (work.IsUnlock ? 1 : 0));
        if (state != plannedFor || Played - planned > StaffEvery) (staff, plannedFor, planned) = (Share(nuns), state, Played);
        for (int i = 0; i < works.Length; i++)
            while (works[i].NowPeopleNumber > staff[i]) Fair.ResetNuns(works[i].BuildingId);
        for (int i = 0; i < works.Length; i++)
            while (works[i].NowPeopleNumber < staff[i] && Fair.DispatchNuns(works[i].BuildingId)) { }
    }

    /// <summary>Each nun goes where she brings most.</summary>
    private static int[] Share(int nuns)
    {
        var shared = new int[Works.Length];
        for (; nuns > 0; nuns--) shared = SendOneMore(shared);
        return shared;
    }

    private static int[] SendOneMore(int[] staff)
    {
        var works = Works;
        var free = Enumerable.Range(0, works.Length).Where(i => works[i].IsUnlock && staff[i] < works[i].OpenPeopleNumber).ToArray();
        return free.Length == 0 ? staff
            : OneMore(staff, free.MaxBy(i => Reckon(OneMore(staff, i)) + 1e-6 * Trade.warehouses[i].Price.GetValueFloat() - 1e-7 * staff[i]));
    }

    private static int[] OneMore(int[] staff, int at) => [.. staff.Select((count, i) => i == at ? count + 1 : count)];

    /// <summary>What a minute brings, or would bring with a little more of something, as far as inputs, carts and stocks allow.</summary>
    private static double Reckon(int[] staff, More more = More.Nothing, int at = -1, int by = 1)
    {
        var works = Works;
        Span<double> left = stackalloc double[works.Length];
        int barns = Trade.GetSellNumber(), carts = Trade.CarNumber + (more == More.Carts ? 1 : 0);
        double trips = Math.Min(carts * 60 / CartSeconds / Math.Max(barns, 1), 60 / LoadSeconds), total = 0;
        for (int i = 0; i < works.Length; i++)
        {
            if (staff[i] == 0 || !works[i].IsUnlock) continue;
            int Level(EventUnitStagingData unit, More kind) =>
                Math.Min(unit.curlevel + (more == kind && at == i ? by : 0), unit.IsMaxLevel ? unit.curlevel : int.MaxValue);
            var director = EventDirectorMgr.Instance.directors[i];
            int wisdom = director.CurLevel + (more == More.Wisdom && at == i ? 1 : 0);
            double batch = works[i].MainUnit.GetEffect(Level(works[i].MainUnit, More.Goods))
                .GetValueFloat() * double.Parse(people.UpgradeDatas[i].ChargeDatas[wisdom - 1].Value);
            double seconds = works[i].UnitList[1].GetEffect(Level(works[i].UnitList[1], More.Haste)).GetValueFloat() * LostShare + LostSeconds;
            double made = staff[i] * batch * 60 / seconds * G.dc.gsd.activityData.DailyRoutineCoefficient;
            foreach (var (goods, share) in works[i].Needs) made = Least(made, left[Array.IndexOf(Goods.All, goods)] / share);
            foreach (var (goods, share) in works[i].Needs)
                left[Array.IndexOf(Goods.All, goods)] -= Math.Min(made * share, left[Array.IndexOf(Goods.All, goods)]);
            left[i] = made + G.dc.GetItems($"{works[i].CreateType}").GetValueFloat() / MinutesOfStock;
        }
        for (int i = 0; i < works.Length; i++)
        {
            if (Trade.warehouses[i] is not { IsUnlock: true } barn) continue;
            total += barn.Price.GetValueFloat() * Least(left[i],
                trips * (more == More.Load && at == i ? barn.NextVehicleLoad : barn.NowVehicleLoad).GetValueFloat());
        }
        return total;
    }

    // Nearly the smaller of the two. The larger one counts a little, so that he does not wait for ever where both have to grow.
    private static double Least(double one, double other)
    {
        if (one <= 0 || other <= 0) return 0;
        double ratio = Math.Min(one, other) / Math.Max(one, other);
        return Math.Min(one, other) * Math.Pow(1 + Math.Pow(ratio, 4), -0.25);
    }

    private IEnumerable<Wish> FindWishes()
    {
        var works = Works;
        for (int i = 0; i < works.Length; i++)
        {
            var (work, barn, at) = (works[i], Trade.warehouses[i], i);
            if (!work.IsUnlock) continue;
            double Gain(More more, int by = 1) => Reckon(staff, more, at, by) - income;
            if (!barn.IsMax) yield return new(Amount(barn.Cost), barn.IsUnlock ? Gain(More.Load) : double.MaxValue, () => barn.BtnClick());
            if (work.MainUnit is { IsMaxLevel: false, IsUpgradeLimit: false } makes)
            {
                bool hasPlace = PlacesAt(i, makes.curlevel + 1) > PlacesAt(i, makes.curlevel) && EventDormitoryMgr.Instance.Unassigned > 0;
                yield return new(Amount(makes.Cost), Reckon(hasPlace ? OneMore(staff, i) : staff, More.Goods, i) - income,
                    () => Fair.UpgradeUnit(makes.UnitId));
            }
            else if (work is { IsMaxLevel: false, IsUpgradeing: false, NowProgress: 1 })
                yield return new(Amount(work.UpgradeCost), 1.5 * Gain(More.Goods, by: 2), () => work.BuyLevel());
            if (work.UnitList[1] is { IsMaxLevel: false, IsUpgradeLimit: false } tools)
                yield return new(Amount(tools.Cost), Gain(More.Haste), () => Fair.UpgradeUnit(tools.UnitId));
        }
        if (!Trade.CarIsMax)
            yield return new(Trade.GetCarUpgradeCost().GetValueFloat(), Trade.CarNumber == 0 ? double.MaxValue : Reckon(staff, More.Carts) - income,
                () => Trade.BuyCar());
        int beds = Cottages.Sum(cottage => cottage.IsUnlock ? cottage.MaxPeopleNumber : 0);
        if (works.Sum(work => work.IsUnlock ? work.OpenPeopleNumber : 0) < beds) yield break;
        double brings = Reckon(SendOneMore(staff)) - income;
        foreach (var cottage in Cottages)
        {
            if (cottage is { IsUnlock: true, MainUnit.IsMaxLevel: false })
                yield return new(Amount(cottage.MainUnit.Cost), brings, () => Fair.UpgradeUnit(cottage.MainUnit.UnitId));
            if (cottage is { IsUnlock: false, IsUnlocking: false, IsAnnounced: true })
                yield return new(Amount(cottage.UpgradeCost), 2 * brings, () => cottage.BuyLevel());
        }
    }

    private bool Buy()
    {
        double minute = Math.Max(income, 1), saves = 0;
        if (Array.Find(Works, work => !work.IsUnlock) is { IsUnlocking: false, IsAnnounced: true } next)
        {
            double price = Amount(next.UpgradeCost);
            if (Money >= price)
            {
                Openings.Add(Played / 60.0);
                return next.BuyLevel();
            }
            double missing = (price - Money) / minute;
            if (missing < Patience) saves = missing;
        }
        var wishes = FindWishes().Where(wish => wish.Brings > 1e-9 * income && wish.Price < Money + Patience * minute).ToArray();
        if (wishes.Length == 0) return false;
        var best = wishes.MinBy(wish => wish.Repays + Math.Max(0, wish.Price - Money) / minute)!;
        if (saves == 0 && best.Price > Money) saves = (best.Price - Money) / minute;
        if (saves > 0)
        {
            // Meanwhile only what has repaid by then, or hardly counts.
            var small = wishes.Where(wish => wish.Price <= Money && (wish.Repays < Math.Max(saves, 0.25) || wish.Price < 0.04 * income))
                .MinBy(wish => wish.Repays);
            if (small is null) return false;
            best = small;
        }
        best.Buy();
        return true;
    }

    /// <summary>Where somebody could work at that level of the main unit.</summary>
    private static int PlacesAt(int work, int level) => prices.buildSeatData[work].SeatDatas
        .Where(row => level >= row.Unitlevel && EventDirectorMgr.Instance.directors[work].CurLevel >= row.Directorlevel).Select(row => row.number)
            .DefaultIfEmpty().Max();

    private static double Amount(ResourcesData price) => price.GetResourcesCurrency().GetValueFloat();
    private static T Read<T>(string table) => DataManager.ReadObject<T>($"ActivityData/{Worlds.Harvest}/{table}");
}
