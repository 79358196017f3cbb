namespace Tables.Upgrades;

/// <summary>After the last level no evolution is offered, and all of a unit multiply by the same number: players count on it.</summary>
public sealed class EvolutionsKeepTheirPromise : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table)
    {
        foreach (var unit in table.unitData)
        {
            var evolutions = Array.Find(table.unitEvolveLimits, limit => limit.UnitEvolveLimitId == unit.UnitEvolveLimitId)?.unitEvolveDatas ?? [];
            int? last = Array.Find(table.upgradeChargeData, charge => charge.UnitUpgradeDataId == unit.UnitUpgradeDataId)?.GetMaxLevel();
            if (evolutions.Any(evolution => evolution.level >= last)) yield return $"unit {unit.UnitId} evolves at its last level.";
            if (evolutions.Select(Multiple).Distinct().Count() > 1) yield return $"unit {unit.UnitId}: its evolutions multiply by different numbers.";
        }
    }

    private static float Multiple(UnitEvolveData evolution) =>
        evolution.EvolveReward.FirstOrDefault(reward => reward.ResourcesType == ResourcesType.EvolveMultiple)?.ResourcesValue ?? 0;
}
