namespace Game;

/// <summary>Says of a record which table it is, by the name under which that is read. A star stands for the number of a world.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class TableAttribute(string name) : System.Attribute
{
    public string Name => name;

    /// <summary>The table with what is the same in all of these.</summary>
    public string? Shared { get; init; }
}

/// <summary>What tells a row from the others in its list.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RowKeyAttribute : System.Attribute;

/// <summary>Names a text that the player reads, or several. Every language has to have it.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LanguageKeyAttribute : System.Attribute;
