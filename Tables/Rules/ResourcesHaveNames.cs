namespace Tables;

/// <summary>Whatever a table gives has a name, which a player learns by pressing it.</summary>
public sealed class ResourcesHaveNames : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        var named = tables.Get<GameData>().SelectMany(data => data.Table.AllResourcesNames).Select(row => $"{row.Type}").ToHashSet();
        return from file in tables.Files
               from entry in file.Entries
               where entry.Field?.PropertyType == typeof(ResourcesType) && !entry.Is<RowKeyAttribute>() && !named.Contains($"{entry.Value}")
               select $"{entry.Where}: {entry.Value} has no name.";
    }
}
