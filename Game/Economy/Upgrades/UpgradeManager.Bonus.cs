namespace Game;

/// <summary>Where a part of an income comes from.</summary>
public enum IncomeSource
{
    BaseIncome,
    UnitId,
    DirectorId,
    ShopIncomeManager,

    /// <summary>All of it before an ad doubles it, and so as much again while one does.</summary>
    Double,
}

// Where the income of a unit comes from, for the player who wants to know.
public sealed partial class UpgradeManager
{
    /// <summary>The parts of what one visitor pays. They add up to the last row.</summary>
    public List<(IncomeSource Source, int Id, Currency Amount)> GetBonusList(int unitId)
    {
        if (!UnitDic.ContainsKey(unitId)) return [];
        var visitor = GetBuildCharacterType(unitId);
        var basis = GetUnitIncomeEffect(unitId) + GetBaseAddIncomeByBuilding(unitId);
        var all = GetIncome(unitId, false, visitor) * (AdsMultiple == 2 ? 0.5f : 1);
        List<(IncomeSource, int, Currency)> rows = [(IncomeSource.BaseIncome, -1, basis)];

        foreach (int id in AllBuildingRevenueIncome.Where(id => GetUnitLevel(id) > 0)) rows.Add((IncomeSource.UnitId, id, basis * (GetUnitEffect(id) / 10000)));
        foreach (var (id, value) in DirectorManager.Instance.GetDirectorEffectList(unitId)) rows.Add((IncomeSource.DirectorId, id, basis * value));
        foreach (var (id, value) in VisitorDirectors(visitor)) rows.Add((IncomeSource.DirectorId, id, basis * value));
        if (Keys.HasRouletteDirector.Value) rows.Add((IncomeSource.DirectorId, DirectorIds.Felicitas, basis * RouletteBonus));
        if (ProductBonus > 0) rows.Add((IncomeSource.ShopIncomeManager, -1, basis));
        rows.Add((IncomeSource.Double, -1, all));
        return rows;
    }

    private static List<(int id, float value)> VisitorDirectors(CharacterType visitor) => visitor switch
    {
        CharacterType.VIP => DirectorManager.Instance.GetDirectorEffectList(DirectorEffectType.VIPIncome),
        CharacterType.Civilian => DirectorManager.Instance.GetDirectorEffectList(DirectorEffectType.CivilianIncome),
        _ => [],
    };
}
