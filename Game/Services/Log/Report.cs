using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>One event of the game, and when it happened.</summary>
public sealed record Report(DateTime At, string Name, params Property[] Properties)
{
    /// <summary>A line of the log.</summary>
    public override string ToString()
    {
        using var line = new MemoryStream();
        using (var json = new Utf8JsonWriter(line))
        {
            json.WriteStartObject();
            json.WriteString("time", At);
            json.WriteString("event", Name);
            foreach (var property in Properties) property.Write(json);
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(line.ToArray());
    }
}
