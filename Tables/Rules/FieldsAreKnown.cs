namespace Tables;

/// <summary>The game ignores what it does not know, so a misspelt field would silently change nothing.</summary>
public sealed class FieldsAreKnown : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from file in tables.Files from entry in file.Entries where entry.Field is null select $"{entry.Where} is no field.";
}
