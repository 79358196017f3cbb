using System.Text.RegularExpressions;

namespace Tables;

/// <summary>Where one language puts a value into a text, the others do too, and each value once.</summary>
public sealed partial class TextsHaveTheSamePlaces : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        var (first, texts) = tables.Languages.First();
        return from language in tables.Languages
               from text in language.Value
               let places = Places(text.Value)
               where places != Places(texts.GetValueOrDefault(text.Key, text.Value)) || places is not ("" or "{0}" or "{0}{1}")
               select $"{text.Key}: {language.Key} has the places '{places}', which are not those of {first} or not {{0}} and {{1}}.";
    }

    private static string Places(string text) => string.Concat(Place().Matches(text).Select(place => place.Value).Order());

    [GeneratedRegex("{.*?}|[{}]")]
    private static partial Regex Place();
}
