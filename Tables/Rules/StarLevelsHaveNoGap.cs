namespace Tables;

/// <summary>The row of a star level is found by its place, and every level asks for something, or it would be over at once.</summary>
public sealed class StarLevelsHaveNoGap : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameData>()
        from row in table.Table.starLevels.Index()
        where row.Item.Level != row.Index + 1 || row.Item.LvUpExp <= 0
        select $"{table.Name}: star level {row.Item.Level} stands where {row.Index + 1} should, or asks for nothing.";
}
