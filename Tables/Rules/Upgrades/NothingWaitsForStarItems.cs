namespace Tables.Upgrades;

/// <summary>The condition StarNumber looks at an item that nobody ever gets. Star levels open buildings, and those open units.</summary>
public sealed class NothingWaitsForStarItems : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table) =>
    [
        .. from unit in table.unitData where unit.UnitShowNeedPre == UnitUIShowNeed.StarNumber select $"unit {unit.UnitId} is shown for star items.",
        .. from limit in table.unitUpgradeLimit
           where limit.LimitDatas.Any(row => row.UpgradeLimit == UpgradeLimitNeed.StarNumber)
           select $"limit {limit.Id} waits for star items.",
    ];
}
