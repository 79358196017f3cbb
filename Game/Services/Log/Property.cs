using System.Text.Json;

namespace Game;

/// <summary>What an event says of itself: a name and a value. Nothing but a number, a text or yes and no becomes one, so a mistake does not compile.</summary>
public readonly record struct Property
{
    private Property(string name, object value) => (Name, Value) = (name, value);

    public string Name { get; }
    public object Value { get; }

    public static implicit operator Property((string Name, int Value) pair) => new(pair.Name, pair.Value);
    public static implicit operator Property((string Name, double Value) pair) => new(pair.Name, pair.Value);
    public static implicit operator Property((string Name, bool Value) pair) => new(pair.Name, pair.Value);
    public static implicit operator Property((string Name, string Value) pair) => new(pair.Name, pair.Value);

    internal void Write(Utf8JsonWriter json)
    {
        json.WritePropertyName(Name);
        switch (Value)
        {
            case int number: json.WriteNumberValue(number); break;
            case double number when double.IsFinite(number): json.WriteNumberValue(number); break;
            case bool flag: json.WriteBooleanValue(flag); break;
            case var text: json.WriteStringValue($"{text}"); break;
        }
    }
}
