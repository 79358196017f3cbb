namespace Tables.Upgrades;

/// <summary>Every unit that the code of a building knows is in the price list of some world.</summary>
public sealed class EveryUnitIsSold : TableRule
{
    private const int FirstUnit = 10_000;

    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        var sold = tables.Get<SceneUpgradeData>().SelectMany(table => table.Table.unitData).Select(unit => unit.UnitId).ToHashSet();
        return from field in typeof(BuildUnitId).GetFields()
               where sold.Count > 0 && field.IsLiteral && field.GetRawConstantValue() is int id and > FirstUnit and not BuildUnitId.ParkVIPIncome
                   && !sold.Contains(id)
               select $"{field.Name} is not for sale anywhere.";
    }
}
