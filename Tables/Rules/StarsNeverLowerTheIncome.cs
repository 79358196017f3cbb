using System.Reflection;

namespace Tables;

/// <summary>The income that is told is reckoned with the row of the star level. A new star is a reward, so no part of it may fall.</summary>
public sealed class StarsNeverLowerTheIncome : TableRule
{
    private static readonly FieldInfo[] Ratios =
        [.. typeof(StarLevelRelationConfig).GetFields()
            .Where(field => field.FieldType == typeof(float) && field.Name != nameof(StarLevelRelationConfig.ItemDropRatio))];

    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameSceneData>()
        from pair in table.Table.starLevelRelationConfigs.Zip(table.Table.starLevelRelationConfigs.Skip(1))
        from ratio in Ratios
        where (float)ratio.GetValue(pair.Second)! < (float)ratio.GetValue(pair.First)!
        select $"{table.Name}: {ratio.Name} falls at star level {pair.Second.Level}.";
}
