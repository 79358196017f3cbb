using System.Globalization;

namespace Game;

// What the sheet of a building sells, and in which words.
public sealed partial class EventBuildingStagingData
{
    /// <summary>What it makes.</summary>
    public Goods Goods => Goods.Of(CreateType);

    /// <summary>The warehouse that sells what it makes.</summary>
    public EventWarehouse Warehouse => field ??= EventWarehouseMgr.Instance.warehouses.First(warehouse => warehouse.type == CreateType);

    /// <summary>What all who work there make together in a batch.</summary>
    public Currency GetAllCreateNumber() => GetCreateNumber() * NowPeopleNumber;

    /// <summary>What its director learns from a batch of all who work there.</summary>
    public Currency GetAllExpNumber() => GetDirectorExp() * NowPeopleNumber;

    /// <summary>Of what a batch is made, and how much of it goes into one piece.</summary>
    public IReadOnlyList<(Goods Goods, float Share)> Needs => field ??= [.. ConsumeData.ConsumeStr.Select(need => need.Split(':'))
        .Select(need => (Goods.Of(G.dc.gsd.activityData.GetActivityCoin(need[0])), float.Parse(need[1], CultureInfo.InvariantCulture)))];

    /// <summary>The carts leave some of it behind, and there is already more than one of them can carry.</summary>
    public bool MakesMoreThanIsSold
    {
        get
        {
            var (made, load) = (GetAllCreateNumber() * (60 / GetCreateTime()), Warehouse.NowVehicleLoad);
            return made > load * G.dc.gsd.activityData.IncomeCoefficient_C && G.dc.HasEnoughItems($"{CreateType}", load);
        }
    }

    /// <summary>The next level of one of its units.</summary>
    public LevelOffer MakeOffer(EventUnitStagingData unit)
    {
        if (unit.chargeType == UpgradeChargeType.Time) return unit.MakeOffer(level => $"{unit.GetEffect(level).GetValueFloat():0.##}", Texts.BatchTakes);
        if (IsDormitory) return unit.MakeOffer(level => $"{unit.GetEffect(level):0}", Texts.HasBeds);
        return unit.MakeOffer(level => $"{EventAttributeMgr.Instance.GetValue(output, unit.GetEffect(level)):k}", Texts.EachNunMakes);
    }
}
