namespace Game;

// Everything the player earns and spends goes through here. The channel says where it comes from or what it is for.
public sealed partial class GameManager
{
    /// <summary>Adds to the wallet of a world; 0 is this one. What buildings earn makes no sound.</summary>
    public void AddResource(ResourcesType item, Currency currency, string channel, bool isScene = false, int world = 0)
    {
        G.dc.AddItem(item.ToString(), currency, world);
        Tell(new ResourceGained(item, currency, channel));
        if (!isScene) PlayGain(item);
    }

    /// <summary>The same by name, which may be one that only this event knows.</summary>
    public void AddResource(string item, Currency currency, string channel, bool isScene = false, int world = 0) =>
        AddResource(GetResource(item), currency, channel, isScene, world);

    /// <summary>The same with icons that fly to the counter. The wallet does not wait for them: what is noted as taken must be in it.</summary>
    public void AddResourceEffect(ResourcesType item, Currency currency, string channel)
    {
        UIEffect.FlyResCenter(item, Stage.Random.Next(5, 10));
        AddResource(item, currency, channel, isScene: true);
    }

    /// <summary>Spends the amount. False when there is not as much, and then nothing has happened.</summary>
    public bool UseResource(ResourcesType item, Currency currency, string channel)
    {
        if (!G.dc.UseItem(item.ToString(), currency)) return false;
        Tell(new ResourceSpent(item, currency, channel));
        return true;
    }

    public bool UseResource(ResourcesData resources, string channel) => UseResource(resources.GetResourcesType(), resources.GetResourcesCurrency(), channel);
    public bool UseResource(string item, Currency currency, string channel) => UseResource(GetResource(item), currency, channel);

    private static void PlayGain(ResourcesType item)
    {
        switch (item)
        {
            case ResourcesType.Money: AudioManager.Instance.Money(); break;
            case ResourcesType.Coin: AudioManager.Instance.GetCoin(); break;
            case ResourcesType.Diamond: AudioManager.Instance.GetDiamond(); break;
        }
    }
}
