namespace Game;

/// <summary>One demand on a world.</summary>
public abstract class SceneRule
{
    public static IEnumerable<SceneRule> All { get; } = Subclasses.MakeAll<SceneRule>();

    /// <summary>A sentence for each thing that breaks it.</summary>
    public abstract IEnumerable<string> FindFaults(BuiltScene scene);
}
