using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Tables;

/// <summary>Of two rows with one key the game would know only the second.</summary>
public sealed class RowsHaveTheirOwnKeys : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var entry in tables.Files.SelectMany(file => file.Entries))
        {
            if (entry.Value is not JsonArray rows || entry.Field?.PropertyType.GetElementType() is not { } row) continue;
            if (DataManager.Options.GetTypeInfo(row).Properties.FirstOrDefault(IsKey) is not { } key) continue;
            var known = new HashSet<string>();
            for (int i = 0; i < rows.Count; i++)
                if (!known.Add(rows[i]![key.Name]?.ToString() ?? "")) yield return $"{entry.Where}[{i}] has the {key.Name} of another row, or none.";
        }
    }

    private static bool IsKey(JsonPropertyInfo field) => field.AttributeProvider?.IsDefined(typeof(RowKeyAttribute), inherit: false) ?? false;
}
