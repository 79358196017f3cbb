using System.Reflection;

namespace Game;

/// <summary>Our own drawings, 64 x 64. Code names them as fields, tables by the same names.</summary>
public static partial class Icons
{
    private const string Pen = "stroke='#5a2f1c' stroke-width='3.5' stroke-linejoin='round' stroke-linecap='round'";

    private static readonly char[] Digits = [.. "0123456789"];

    private static readonly Lazy<Dictionary<string, Icon>> Named = new(() => typeof(Icons).GetFields(BindingFlags.Public | BindingFlags.Static)
        .Where(field => field.FieldType == typeof(Icon)).Select(field => KeyValuePair.Create(field.Name, (Icon)field.GetValue(null)!)).ToDictionary());

    /// <summary>All drawings by name.</summary>
    public static IReadOnlyDictionary<string, Icon> All => Named.Value;

    /// <summary>A drawing by name. Where several things of a kind look alike, one drawing serves for all their numbers.</summary>
    public static Icon? Find(string name) => Named.Value.GetValueOrDefault(name) ?? Named.Value.GetValueOrDefault(name.TrimEnd(Digits));

    /// <summary>The icon of a resource, as the table of icons has it, or drawn from its model.</summary>
    public static Picture Of(ResourcesType type, int count = 0) =>
        FindModel(type) ?? IconTable.Instance.Find(Enum.GetName(type) ?? "", count) ?? Unknown;

    public static Picture Of(ResourcesType type, Currency amount) => Of(type, amount.MaxInt() ? int.MaxValue : amount.GetValueInt());

    /// <summary>So many parts of a drawing, each turned on round its middle. They are told their numbers.</summary>
    private static string Around(int count, Func<int, string> part) =>
        string.Concat(Enumerable.Range(0, count).Select(i => $"<g transform='rotate({360f / count * i} 32 32)'>{part(i)}</g>"));

    // Null for most. Models are known where they are made.
    private static partial Picture? FindModel(ResourcesType type);
}
