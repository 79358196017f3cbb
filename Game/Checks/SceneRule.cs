namespace Game;

/// <summary>One demand on a world.</summary>
public abstract class SceneRule
{
    public static IEnumerable<SceneRule> All { get; } =
        [.. typeof(SceneRule).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(SceneRule)) && !type.IsAbstract)
            .Select(type => (SceneRule)Activator.CreateInstance(type)!)];

    /// <summary>A sentence for each thing that breaks it.</summary>
    public abstract IEnumerable<string> FindFaults(BuiltScene scene);
}
