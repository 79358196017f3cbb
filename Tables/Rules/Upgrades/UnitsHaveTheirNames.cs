namespace Tables.Upgrades;

/// <summary>Where several units of a kind are told apart, by a number in their name or by names and words of their own, every language can do so.</summary>
public sealed class UnitsHaveTheirNames : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<SceneUpgradeData>()
        let types = table.Table.unitTypeDatas.ToDictionary(type => type.UnitTypeId)
        from unit in table.Table.unitData
        where types.ContainsKey(unit.UnitTypeId)
        from language in tables.Languages
        where !HasName(unit, types[unit.UnitTypeId], language.Value)
        select $"{table.Name}: unit {unit.UnitId} has no {language.Key} name of its own.";

    private static bool HasName(UnitData unit, UnitTypeData type, IReadOnlyDictionary<string, string> texts)
    {
        string number = $"{unit.UnitId % 100}";
        return unit.NeedIconNameNumber
            ? texts.ContainsKey(type.Name_LanguageId + number) && texts.ContainsKey(type.Des_LanguageId + number)
            : texts.GetValueOrDefault(type.Name_LanguageId, "").Contains("{0}") == unit.NeedNameNumber;
    }
}
