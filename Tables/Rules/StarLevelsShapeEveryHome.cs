namespace Tables;

/// <summary>
/// Income and finds are reckoned with the row of the star level, so there is one for the first level already, and rats and finds need two numbers in each.
/// </summary>
public sealed class StarLevelsShapeEveryHome : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<GameSceneData>().Where(table => !table.Name.StartsWith("ActivityData")))
        {
            var rows = table.starLevelRelationConfigs;
            if (rows is [] or [{ Level: > 1 }, ..]) yield return $"{name}: there is no row for star level 1.";
            if (!rows.Select(row => row.Level).SequenceEqual(rows.Select(row => row.Level).Order())) yield return $"{name}: the star levels are not in order.";
            foreach (var row in rows)
                if (row.RatRatio.Length != 2) yield return $"{name}: star level {row.Level} does not say how many rats come.";
            foreach (var row in rows)
                if (row.ItemRewardRatio.Length != 2 || row.ItemDayMaxNumber <= 0)
                    yield return $"{name}: star level {row.Level} does not say what lost things bring.";
        }
    }
}
