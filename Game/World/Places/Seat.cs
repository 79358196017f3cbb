namespace Game;

/// <summary>
/// Things that belong together: the places of a unit, the items of a stock, the visible benches. The building that uses it gives each index its meaning.
/// </summary>
public sealed class Seat : Component
{
    /// <summary>Groups <paramref name="objects"/>; those that stand nowhere yet stand below it.</summary>
    public Seat(params Node[] objects)
    {
        gameObjects = objects;
        Node.Add(objects.Where(thing => thing.Parent is null));
    }

    public Seat(IEnumerable<Component> parts) : this([.. parts.Select(part => part.Node)]) { }

    public IReadOnlyList<Node> gameObjects { get; }
    public IReadOnlyList<Figure> animators { get; init; } = [];

    /// <summary>The unit on whose places these things stand. One sees those that have been bought.</summary>
    public int Furnishes { get; init; }

    /// <summary>Shows the first <paramref name="count"/> things and hides the others.</summary>
    public void Show(int count)
    {
        for (int i = 0; i < gameObjects.Count; i++) gameObjects[i].Active = i < count;
    }

    /// <summary>Hides the first <paramref name="count"/> things and shows the others.</summary>
    public void ShowRest(int count)
    {
        for (int i = 0; i < gameObjects.Count; i++) gameObjects[i].Active = i >= count;
    }
}
