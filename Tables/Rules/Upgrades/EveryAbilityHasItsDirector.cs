namespace Tables.Upgrades;

/// <summary>Whatever a director can do for the house, one of them does.</summary>
public sealed class EveryAbilityHasItsDirector : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<DirectorJsonData>()
        from effect in Enum.GetValues<DirectorEffectType>().Except(table.Table.directorDatas.SelectMany(director => director.effect))
        where effect != DirectorEffectType.shopOfflinetime
        select $"{table.Name}: no director has the ability {effect}.";
}
