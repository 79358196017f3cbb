namespace Tables;

/// <summary>What the game, a table or one language says, every language can say. A missing text is named once, with the first place that needs it.</summary>
public sealed class TextsExistInEveryLanguage : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        var inTables = from file in tables.Files
                       from entry in file.Entries
                       where entry.Is<LanguageKeyAttribute>()
                       from key in entry.Texts
                       where key.Length > 0
                       select (Where: entry.Where, Key: key);
        var inLanguages = from language in tables.Languages from key in language.Value.Keys select (Where: language.Key, Key: key);
        return from text in inTables.Concat(tables.KeysInCode).Concat(inLanguages).DistinctBy(static text => text.Key)
               let silent = tables.Languages.Where(language => !language.Value.ContainsKey(text.Key)).Select(static language => language.Key).ToArray()
               where silent.Length > 0
               select $"{text.Where}: the text {text.Key} is missing in {string.Join(", ", silent)}.";
    }
}
