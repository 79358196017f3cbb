namespace Tables.Upgrades;

/// <summary>Every level of a director that is paid for brings something.</summary>
public sealed class DirectorsLearnWithEveryLevel : TableRule
{
    private static readonly BaseData Nuns = new();

    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<DirectorJsonData>()
        from director in table.Table.directorDatas
        from step in director.directorUpgradeData.Zip(director.directorUpgradeData.Skip(1))
        where !director.effect.Zip(step.First.effectValues, step.Second.effectValues)
            .Any(change => Worth(change.First, change.Second) < Worth(change.First, change.Third))
        select $"{table.Name}: director {director.id} learns nothing with level {step.Second.level}.";

    // Strength counts in families: what is too little for another one is worth nothing.
    private static int Worth(DirectorEffectType effect, int value) =>
        effect == DirectorEffectType.NunPhysicalStrength ? (Nuns.NunPhysicalStrength + value - 1) / Nuns.CutPhysicalStrength : value;
}
