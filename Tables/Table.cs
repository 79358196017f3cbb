namespace Tables;

/// <summary>A table too large to be typed, made from a short list. Every class that derives from this is written when the program runs.</summary>
public abstract class Table
{
    public static IEnumerable<Table> All { get; } = Subclasses.MakeAll<Table>();

    /// <summary>The name by which the game reads it.</summary>
    public abstract string Name { get; }

    public string Write() => TableWriter.Write(Make());

    /// <summary>The record as the game will read it.</summary>
    protected abstract object Make();
}
