namespace Tables;

/// <summary>A table that the game cannot read keeps a world from starting.</summary>
public sealed class TablesAreReadable : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from file in tables.Files where file.Fault is not null select $"{file.Name}: {file.Fault}";
}
