namespace Game;

// An event has names of its own for what is earned in it.
public sealed partial class GameManager
{
    /// <summary>What the event calls by that name; none in a home world.</summary>
    public ResourcesType GetActivityCoin(string name)
    {
        if (!G.dc.gsd.activityData.ResDic.TryGetValue(name, out var type) && Kind.IsEvent) Stage.Log.Error($"The event has nothing called {name}.");
        return type;
    }

    public bool IsACoin(string name) => G.dc.gsd.activityData.ResDic.ContainsKey(name);

    public string[] GetCategoryName(string name) => Array.Find(G.dc.gsd.activityData.CategoryDatas, row => row.Category == name)?.Name ?? [];

    private ResourcesType GetResource(string name) => IsACoin(name) ? GetActivityCoin(name) : G.GetEnumType(name);
}
