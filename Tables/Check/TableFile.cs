using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Tables;

/// <summary>One table, as it is written and as the game reads it.</summary>
public sealed class TableFile
{
    private readonly Type type;
    private readonly JsonObject written;

    public TableFile(string name, Type type, JsonObject written)
    {
        (Name, this.type, this.written) = (name, type, written);
        try
        {
            Record = written.Deserialize(type, DataManager.Options);
        }
        catch (JsonException fault)
        {
            Fault = fault.Message;
        }
    }

    public string Name { get; }

    /// <summary>What the game gets; nothing where it cannot read the table.</summary>
    public object? Record { get; }

    public string? Fault { get; }

    /// <summary>Everything that is written, down to the last field.</summary>
    public IEnumerable<Entry> Entries => Walk("", type, written);

    private IEnumerable<Entry> Walk(string path, Type type, JsonNode? node)
    {
        if (node is JsonArray items && type.IsArray) return items.SelectMany((item, i) => Walk($"{path}[{i}]", type.GetElementType()!, item));
        return node is JsonObject fields && DataManager.Options.GetTypeInfo(type) is { Kind: JsonTypeInfoKind.Object } record
            ? WalkFields(path, record, fields)
            : [];
    }

    private IEnumerable<Entry> WalkFields(string path, JsonTypeInfo record, JsonObject fields)
    {
        foreach (var (name, value) in fields)
        {
            var field = record.Properties.FirstOrDefault(field => field.Name == name);
            var inner = path.Length > 0 ? $"{path}.{name}" : name;
            yield return new Entry($"{Name}, {inner}", field, value);
            if (field is null) continue;
            foreach (var entry in Walk(inner, field.PropertyType, value)) yield return entry;
        }
    }
}

/// <summary>Something written in a table: where it stands, what field of the record it is for, if any, and what it says.</summary>
public sealed record Entry(string Where, JsonPropertyInfo? Field, JsonNode? Value)
{
    public bool Is<T>() where T : System.Attribute => Field?.AttributeProvider?.IsDefined(typeof(T), inherit: false) ?? false;

    /// <summary>The text that stands here, or each of several.</summary>
    public IEnumerable<string> Texts => Value switch
    {
        JsonArray items => items.Select(item => (string)item!),
        { } text => [(string)text!],
        null => [],
    };
}
