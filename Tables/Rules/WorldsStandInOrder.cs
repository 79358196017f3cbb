namespace Tables;

/// <summary>The way to the next world is found by its place, and the last one on the map is only a promise.</summary>
public sealed class WorldsStandInOrder : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<GameData>().Where(table => table.Table.worldConfigs.Length > 0))
        {
            foreach (var (index, world) in table.worldConfigs.Index())
                if (world.id != index + 1) yield return $"{name}: world {world.id} stands where {index + 1} should.";
            if (table.worldConfigs[^1].star > 0) yield return $"{name}: the last world can be entered, and nothing comes after it.";
        }
    }
}
