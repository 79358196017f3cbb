namespace Tables;

/// <summary>
/// The level of the pig is found by its place, and one can always be emptied before it is full. Star levels of the savings rise, and all can be reached.
/// </summary>
public sealed class SavingsGrow : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<PiggyBankData>())
            foreach (var (i, row) in table.piggyBankLevelData.Index())
                if (row.level != i + 1 || row.rewardValue <= 0 || row.rewardMaxValue <= row.rewardValue)
                    yield return $"{name}: level {row.level} stands in the wrong place or has no room.";
        int last = tables.Get<GameData>().Select(table => table.Table.starLevels.Length).DefaultIfEmpty().Max();
        foreach (var (name, table) in tables.Get<GrowthFundConfig>())
        {
            int[] stars = [.. table.growthMissions.Select(row => row.conditionValue)];
            if (!Rises(stars) || stars[^1] > last) yield return $"{name}: its star levels do not rise, or the last is out of reach.";
        }
    }
}
