namespace Game;

/// <summary>Things of a world that features reach from anywhere. What a world does not have is left out.</summary>
public sealed partial class GameSceneManager : SingleInstance<GameSceneManager>
{
    // A layer that keeps what is on it.
    private const int KeptLayer = 21;

    public DropCtrl? dropCtrl
    {
        get;
        init
        {
            field = value;
            if (value is not null) Node.Add(value);
        }
    }

    /// <summary>The scenery around the world.</summary>
    public IReadOnlyList<Node> surroundingScenes { get; init; } = [];

    public static void SetLayerRecursively(Node obj, int newLayer)
    {
        if (obj.Layer == KeptLayer) return;
        obj.Layer = newLayer;
        foreach (var child in obj.Children) SetLayerRecursively(child, newLayer);
    }

    public void HideSurroundingScenes()
    {
        foreach (var scene in surroundingScenes) scene.Active = !scene.IsLive;
    }
}
