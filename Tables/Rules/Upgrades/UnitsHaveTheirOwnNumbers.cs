namespace Tables.Upgrades;

/// <summary>Two units with one number would share their level, their price and their name.</summary>
public sealed class UnitsHaveTheirOwnNumbers : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from field in typeof(BuildUnitId).GetFields()
        where field.IsLiteral && field.GetRawConstantValue() is > BuildUnitId.maxBuildingIDTag
        group field.Name by field.GetRawConstantValue() into names
        where names.Count() > 1
        select $"{string.Join(" and ", names)} have the same number.";
}
