using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;

namespace Tables;

/// <summary>Writes a record as the game reads it: without what the record says by itself, and one row a line.</summary>
internal static class TableWriter
{
    private const int LineLength = 160;

    private static readonly JsonSerializerOptions Options = new(DataManager.Options)
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = DataManager.Options.TypeInfoResolver!.WithAddedModifier(LeaveOutDefaults),
    };

    public static string Write(object record)
    {
        var text = new StringBuilder();
        Write(JsonSerializer.SerializeToNode(record, Options)!, text, indent: 0);
        return text.Append('\n').ToString();
    }

    private static void Write(JsonNode node, StringBuilder text, int indent)
    {
        var line = Inline(node);
        if (line.Length + indent <= LineLength)
        {
            text.Append(line);
            return;
        }
        var (open, close, parts) = node is JsonObject fields
            ? ('{', '}', fields.Select(field => ($"\"{field.Key}\": ", field.Value!)).ToArray())
            : ('[', ']', ((JsonArray)node).Select(item => ("", item!)).ToArray());
        text.Append(open).Append('\n');
        for (int i = 0; i < parts.Length; i++)
        {
            text.Append(' ', indent + 2).Append(parts[i].Item1);
            Write(parts[i].Item2, text, indent + 2);
            text.Append(i < parts.Length - 1 ? ",\n" : "\n");
        }
        text.Append(' ', indent).Append(close);
    }

    private static string Inline(JsonNode node) => node switch
    {
        JsonObject { Count: > 0 } fields => $"{{ {string.Join(", ", fields.Select(field => $"\"{field.Key}\": {Inline(field.Value!)}"))} }}",
        JsonArray items => $"[{string.Join(", ", items.Select(item => Inline(item!)))}]",
        _ => node.ToJsonString(Options),
    };

    private static void LeaveOutDefaults(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object || type.CreateObject is not { } create) return;
        var plain = create();
        foreach (var field in type.Properties)
        {
            if (field.Get is not { } get) continue;
            var missing = get(plain);
            field.ShouldSerialize = (_, value) => value is ICollection { Count: 0 } ? missing is not ICollection { Count: 0 } : !Equals(value, missing);
        }
    }
}
