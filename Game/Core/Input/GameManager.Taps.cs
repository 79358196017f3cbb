namespace Game;

// What a tap in the world reaches.
public sealed partial class GameManager
{
    private const int UntouchableLayer = 2;

    /// <summary>Gives a tap to rats and people first, wherever they are, then to what is in front.</summary>
    public void OnClick(Vector2 pos)
    {
        var touched = Stage.Space.All(pos, node => node.Layer != UntouchableLayer)
            .Select(hit => hit.Node.Components.OfType<ITappable>().ToArray()).Where(things => things.Length > 0).ToArray();
        var first = touched.SelectMany(things => things).Where(thing => thing.TapPriority > 0).MaxBy(thing => thing.TapPriority);
        if (first?.Tap() == true || !NoviceGuidance.Instance.isCanClickBuild) return;
        if (Array.Find(touched, things => things.All(thing => thing.TapPriority == 0)) is not { } nearest) return;
        foreach (var thing in nearest) thing.Tap();
    }
}
