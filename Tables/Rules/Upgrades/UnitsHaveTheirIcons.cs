namespace Tables.Upgrades;

/// <summary>There is a drawing for every unit that can be bought.</summary>
public sealed class UnitsHaveTheirIcons : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<SceneUpgradeData>()
        from unit in table.Table.unitData
        from type in table.Table.unitTypeDatas
        where type.UnitTypeId == unit.UnitTypeId
        let icon = unit.NeedIconNameNumber ? $"{type.Icon}{unit.UnitId % 100}" : type.Icon
        where Icons.Find(icon) is null
        select $"{table.Name}: unit {unit.UnitId} has no icon {icon}.";
}
