namespace Tables;

/// <summary>What the game, a table or one language says, every language can say.</summary>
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
        return from text in inTables.Concat(inLanguages).Concat(tables.KeysInCode)
               from language in tables.Languages
               where !language.Value.ContainsKey(text.Key)
               select $"{text.Where}: {language.Key} lacks the text {text.Key}.";
    }
}
