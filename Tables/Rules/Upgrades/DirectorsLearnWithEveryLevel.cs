namespace Tables.Upgrades;

/// <summary>Every level of a director that is paid for brings something.</summary>
public sealed class DirectorsLearnWithEveryLevel : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<DirectorJsonData>()
        from director in table.Table.directorDatas
        from step in director.directorUpgradeData.Zip(director.directorUpgradeData.Skip(1))
        where !step.First.effectValues.Zip(step.Second.effectValues).Any(effect => effect.First < effect.Second)
        select $"{table.Name}: director {director.id} learns nothing with level {step.Second.level}.";
}
