namespace Tables;

/// <summary>One demand on the tables. It answers with a sentence for every row that breaks it.</summary>
public abstract class TableRule
{
    public static IEnumerable<TableRule> All { get; } = Subclasses.MakeAll<TableRule>();

    public static IEnumerable<string> FindAllBreaks(TableSet tables) => All.SelectMany(rule => rule.FindBreaks(tables));

    public abstract IEnumerable<string> FindBreaks(TableSet tables);

    /// <summary>Each of them is more than the one before.</summary>
    protected static bool Rises(IEnumerable<int> values) => values.SequenceEqual(values.Distinct().Order());
}
