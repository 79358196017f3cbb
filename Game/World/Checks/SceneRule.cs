namespace Game;

/// <summary>One demand on a world.</summary>
public abstract class SceneRule
{
    /// <summary>A sentence for each thing that breaks it.</summary>
    public abstract IEnumerable<string> FindFaults(BuiltScene scene);
}
