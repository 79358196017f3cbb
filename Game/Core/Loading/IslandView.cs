namespace Game;

/// <summary>Fills the screen with the island of a world in its own sky.</summary>
public sealed class IslandView : Widget
{
    private readonly Island island;

    public IslandView(int world)
    {
        var look = IslandLook.Of(world);
        island = new Island(look);
        Place = Fill(-4);
        Children = [new Image(look.Sky) { Place = Fill() }, new Film(Island.Camera()) { Place = Fill() }];
    }

    protected override void OnCreate() => Stage.Root.Add(island);
    protected override void OnDestroy() => island.Destroy();
}
