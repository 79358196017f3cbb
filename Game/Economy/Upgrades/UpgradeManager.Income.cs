namespace Game;

// What a served visitor pays.
public sealed partial class UpgradeManager
{
    private const float RouletteBonus = 0.5f;

    /// <summary>The units whose level adds a share to all income.</summary>
    public List<int> AllBuildingRevenueIncome { get; } = [];

    /// <summary>By unit, the units whose income is added to its own.</summary>
    public Dictionary<int, List<int>> AllBuildingAddIncome { get; } = [];

    /// <summary>What one visitor of that kind pays for one service of the unit.</summary>
    public Currency GetBuildIncome(int uid, CharacterType characterType) => GetIncome(uid, false, characterType);

    /// <summary>What a unit brings from a kind of visitor, now or at the next level.</summary>
    public Currency GetIncome(int unitId, bool isNext, CharacterType characterType)
    {
        if (!UnitDic.TryGetValue(unitId, out var unit)) return new Currency(0);
        var income = (isNext ? unit.NextIncomeEffect : unit.CurIncomeEffect) + GetBaseAddIncomeByBuilding(unitId);
        float roulette = Keys.HasRouletteDirector.Value ? RouletteBonus : 0;
        float directors = DirectorManager.Instance.GetDirectorEffect(unitId) + 1 + (VisitorBonus(characterType) + roulette);
        return income * (GetBuffByBuilding() + (ProductBonus + directors)) * AdsMultiple;
    }

    /// <summary>
    /// What the unit would earn at a level, as promised before an upgrade for an ad. The evolution that is due counts
    /// unless the level is reached by evolving.
    /// </summary>
    public Currency GetIncomeTarget(int unitId, int level, bool isEvolving, CharacterType characterType)
    {
        if (!UnitDic.TryGetValue(unitId, out var unit)) return new Currency(0);
        float evolved = unit.GetCurEvolveMultiple(unit.IsEvolve && !isEvolving ? 1 : 0);
        var income = unit.GetEffect(level) * evolved + GetBaseAddIncomeByBuilding(unitId);
        float directors = DirectorManager.Instance.GetDirectorEffect(unitId) + 1 + VisitorBonus(characterType);
        return (income + GetBuffOffsetByBuilding(income)) * (ProductBonus + directors) * AdsMultiple;
    }

    /// <summary>What other units add to the income of a unit.</summary>
    public Currency GetBaseAddIncomeByBuilding(int unitId)
    {
        var added = new Currency(0);
        foreach (int id in AllBuildingAddIncome.GetValueOrDefault(unitId, [])) added += GetUnitIncomeEffect(id);
        return added;
    }

    /// <summary>The share that all decorations add to every income.</summary>
    public float GetBuffByBuilding()
    {
        float share = 0;
        foreach (int id in AllBuildingRevenueIncome) share += GetUnitEffect(id) / 10000;
        return share;
    }

    public Currency GetBuffOffsetByBuilding(Currency cur) => cur * GetBuffByBuilding();

    /// <summary>Whose directors raise what a building earns, told by its id or a unit's.</summary>
    public static CharacterType GetBuildCharacterType(int id) => BuildingFacts.Of(BuildUnitId.GetBuildId(id)).Payer;

    /// <summary>Whether the panel can tell where the unit's income comes from.</summary>
    public static bool IsIncomeBtnShow(UpgradeChargeType chargeType) => chargeType == UpgradeChargeType.Income;

    private static int ProductBonus => ShopManager.Instance.IsIncomeManager() ? 1 : 0;
    private static int AdsMultiple => AdsCtrl.Instance.IsADSDouble ? 2 : 1;

    private static float VisitorBonus(CharacterType visitor) => visitor switch
    {
        CharacterType.VIP => DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.VIPIncome),
        CharacterType.Civilian => DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.CivilianIncome),
        _ => 0,
    };

    private void FindAddedIncomes()
    {
        foreach (var unit in UnitDic.Values)
        {
            if (unit.IsGold) AllBuildingRevenueIncome.Add(unit.UnitId);
            foreach (int id in unit.Table.AddIncomeUnitList.SelectMany(BuildUnitId.GetUnitList).Distinct())
            {
                if (!AllBuildingAddIncome.TryGetValue(id, out var added)) AllBuildingAddIncome[id] = added = [];
                added.Add(unit.UnitId);
            }
        }
    }
}
