using System.Reflection;
using System.Text.RegularExpressions;

namespace Tables;

/// <summary>The tables that the rules look at.</summary>
public sealed partial class TableSet(IReadOnlyList<TableFile> files, IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> languages)
{
    public IReadOnlyList<TableFile> Files => files;

    /// <summary>For each language, its texts by their keys.</summary>
    public IReadOnlyDictionary<string, IReadOnlyDictionary<string, string>> Languages => languages;

    /// <summary>The keys that the game's code asks for, and the files that do.</summary>
    public IReadOnlyList<(string Where, string Key)> KeysInCode { get; init; } = [];

    /// <summary>The tables of one kind by their names; those that cannot be read are left out.</summary>
    public IEnumerable<(string Name, T Table)> Get<T>() where T : class =>
        files.Where(file => file.Record is T).Select(file => (file.Name, (T)file.Record!));

    /// <summary>Everything that is packaged with the game. Its records say which tables are theirs.</summary>
    public static TableSet OfGame()
    {
        var names = Directory.EnumerateFileSystemEntries(DataManager.Folder, "*", SearchOption.AllDirectories)
            .Select(path => Path.ChangeExtension(Path.GetRelativePath(DataManager.Folder, path), null).Replace('\\', '/')).ToArray();
        var files = from type in typeof(TableAttribute).Assembly.GetTypes()
                    from table in type.GetCustomAttributes<TableAttribute>()
                    from name in names
                    where Regex.IsMatch(name, $"^{table.Name.Replace("*", "[0-9]+")}$")
                    select new TableFile(name, type, table.Shared is { } shared ? DataManager.Read(name, shared) : DataManager.Read(name));
        var keys = from file in Directory.EnumerateFiles(Repository.Game, "*.cs", SearchOption.AllDirectories)
                   from Match call in KeyInCode().Matches(File.ReadAllText(file))
                   select (Path.GetFileName(file), call.Groups[1].Value);
        return new TableSet([.. files], LanguageManager.All.ToDictionary(language => language.LanguageName, LanguageManager.Read)) { KeysInCode = [.. keys] };
    }

    [GeneratedRegex("""(?:Say|Of)\("(\w+)"[,)]""")]
    private static partial Regex KeyInCode();
}
