namespace Game;

/// <summary>An introduction finds its way by name. With a wrong one it would wait for ever.</summary>
public sealed class IntroductionsHaveTheirWays : SceneRule
{
    public override IEnumerable<string> FindFaults(BuiltScene scene) =>
        from home in scene.All<MainPanel>()
        from name in Introductions.Ways
        where home.GetTag(name) is null
        select $"{name} is introduced, and the home screen has no way of that name.";
}
