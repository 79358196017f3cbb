using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Game;

/// <summary>
/// Reads the packaged tables. A table is a file, or a folder of files that are read as one, so that every feature keeps its own rows.
/// Fields have exactly the names of the record's; what a table leaves out keeps the record's own value.
/// </summary>
public static class DataManager
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false) },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { NameAxes } },
    };

    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "data");
    private static readonly ConcurrentDictionary<string, Task<object?>> ahead = new();
    private static readonly JsonDocumentOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>Prepares the serializer for the large tables in the background, which takes longer than reading them.</summary>
    public static void Preload(params Type[] records) => Task.Run(() =>
    {
        Options.MakeReadOnly();
        foreach (var record in records) Options.GetTypeInfo(record);
    });

    /// <summary>Begins to read a table that will soon be asked for. The first to ask gets it; for others it is read anew.</summary>
    public static void ReadAhead<T>(params string[] filenames) => ahead[NameOf<T>(filenames)] = Task.Run(() => (object?)Load<T>(filenames));

    public static bool Has(string filename) => Files(filename).Length > 0;

    /// <summary>Reads a table, or several that make one record: the later ones only add what the first does not say.</summary>
    public static T ReadObject<T>(params string[] filenames) =>
        ahead.TryRemove(NameOf<T>(filenames), out var reading) ? (T)reading.GetAwaiter().GetResult()! : Load<T>(filenames);

    private static string NameOf<T>(string[] filenames) => $"{typeof(T).Name} {string.Join(' ', filenames)}";

    private static T Load<T>(string[] filenames)
    {
        try
        {
            return Read(filenames).Deserialize<T>(Options) ?? throw new JsonException("it is empty");
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"{filenames[0]}: {fault.Message}", fault);
        }
    }

    /// <summary>The table as it is written, before it becomes a record.</summary>
    public static JsonObject Read(params string[] filenames)
    {
        if (Array.Find(filenames, filename => !Has(filename)) is { } missing) throw new FileNotFoundException($"There is no table {missing}.");
        var table = new JsonObject();
        foreach (var filename in filenames)
        {
            var parts = new JsonObject();
            foreach (var file in Files(filename)) Join(parts, Parse(file), name => throw new JsonException($"two files give {name}"));
            Join(table, parts, _ => { });
        }
        return table;
    }

    /// <summary>The files of a table as far as they can be read, for what is of use without the rest too.</summary>
    public static IEnumerable<JsonObject> ReadParts(string filename) => Files(filename).Where(IsSound).Select(Parse);

    /// <summary>
    /// The first file that is missing, is not as it was packaged or cannot be read, or null. Without it the game would go by other rules,
    /// and save what came of them: so it must not begin.
    /// </summary>
    public static string? FindDamaged()
    {
        const string List = "tables.txt";
        var list = Path.Combine(AppContext.BaseDirectory, List);
        if (!File.Exists(list)) return List;
        foreach (var line in File.ReadLines(list))
        {
            if (line.Split(' ', 2) is not [var hash, var table]) return List;
            var file = Path.Combine(Folder, table.Replace('\\', '/')); // a list made on Windows serves other systems, too
            if (!HashOf(file).Equals(hash, StringComparison.OrdinalIgnoreCase)) return Path.GetFileName(table);
        }
        return Path.GetFileName(Array.Find(Directory.GetFiles(Folder, "*.json", SearchOption.AllDirectories), file => !IsSound(file)));
    }

    private static JsonObject Parse(string file) => (JsonObject)JsonNode.Parse(File.ReadAllText(file), documentOptions: Lenient)!;

    private static string HashOf(string file)
    {
        try
        {
            return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    private static bool IsSound(string file)
    {
        try
        {
            return Parse(file) is not null;
        }
        catch (Exception fault) when (fault is JsonException or InvalidCastException or IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static string[] Files(string filename)
    {
        var path = Path.Combine(Folder, filename);
        if (File.Exists(path + ".json")) return [path + ".json"];
        return Directory.Exists(path) ? [.. Directory.GetFiles(path, "*.json").Order(StringComparer.Ordinal)] : [];
    }

    // Vectors stand in tables as { "x": 1, "y": 2 }.
    private static void NameAxes(JsonTypeInfo type)
    {
        if (type.Type != typeof(Vector2) && type.Type != typeof(Vector4)) return;
        foreach (var axis in type.Properties) axis.Name = axis.Name.ToLowerInvariant();
    }

    private static void Join(JsonObject table, JsonObject part, Action<string> knownAlready)
    {
        foreach (var (name, value) in part.ToArray())
        {
            part.Remove(name);
            if (table[name] is null) table[name] = value;
            else if (table[name] is JsonObject known && value is JsonObject more) Join(known, more, knownAlready);
            else knownAlready(name);
        }
    }
}
