namespace Game;

/// <summary>Shows the island of a world in its own sky.</summary>
public sealed class IslandView : Widget
{
    private static long risenIn;

    private readonly Island island;

    /// <param name="world">Whose island it is.</param>
    /// <param name="size">Half the height that is to be seen, in units of the world.</param>
    public IslandView(int world, float size = 13)
    {
        var look = IslandLook.Of(world);
        island = new Island(look) { At = new(3000, 20, 100 * world) }; // far away, and each for itself; so high up its ground throws a shadow on the clouds
        Children = [new Image(look.Sky) { Place = Fill() }, new Film(island.Camera(size)) { Place = Fill() }];
    }

    protected override void OnEnable() => Run(Rise());

    // An island is a small world to be drawn: of several that open together one rises in each picture.
    private async Routine Rise()
    {
        while (risenIn == Stage.Clock.Frame) await NextFrame();
        risenIn = Stage.Clock.Frame;
        if (island.Node.Parent is null) Stage.Root.Add(island);
        island.Active = true;
    }

    protected override void OnDisable() => island.Active = false;
    protected override void OnDestroy() => island.Destroy();
}
