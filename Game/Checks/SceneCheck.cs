namespace Game;

/// <summary>Walks a world that has been built and names everything in it that is not as the code relies on, a sentence each.</summary>
public static class SceneCheck
{
    public static IReadOnlyList<string> FindFaults(Node scene)
    {
        var built = new BuiltScene(scene);
        return [.. SceneRule.All.SelectMany(rule => rule.FindFaults(built))];
    }
}
