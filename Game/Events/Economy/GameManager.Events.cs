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

    public Currency GetCurActivityCoin(string name) =>
        GetActivityCoin(name) is var type and not ResourcesType.None ? G.dc.GetItems(type.ToString()) : new Currency();

    public void AddActivityCoin(string name, Currency currency, string channel)
    {
        if (GetActivityCoin(name) is var type and not ResourcesType.None) AddResource(type, currency, channel);
    }

    public void RewardActivityCoin(string name, Currency currency, string channel)
    {
        if (GetActivityCoin(name) is var type and not ResourcesType.None) GetReward(type, currency, channel);
    }

    public string[] GetCategoryName(string name) => Array.Find(G.dc.gsd.activityData.CategoryDatas, row => row.Category == name)?.Name ?? [];

    private ResourcesType GetResource(string name) => IsACoin(name) ? GetActivityCoin(name) : G.GetEnumType(name);
}
