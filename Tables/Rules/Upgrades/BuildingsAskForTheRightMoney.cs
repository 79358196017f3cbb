namespace Tables.Upgrades;

/// <summary>
/// Buildings open for money and grow for coins: the panels look at those balances alone. One that takes its time can be hurried with diamonds.
/// </summary>
public sealed class BuildingsAskForTheRightMoney : UpgradeRule
{
    protected override IEnumerable<string> FindBreaks(SceneUpgradeData table)
    {
        foreach (var building in table.buildModleData)
        {
            if (building.UnlockCostType != ResourcesType.Money) yield return $"building {building.BuildingId} does not open for money.";
            if (building.buildUpgradeDatas.Any(row => row.UpgradeCostType != ResourcesType.Coin))
                yield return $"building {building.BuildingId} does not grow for coins.";
            if (building is { UnlockNeedTime: > 0, MuchTimeOneDiamod: <= 0 }) yield return $"building {building.BuildingId}: a diamond takes no time away.";
        }
    }
}
