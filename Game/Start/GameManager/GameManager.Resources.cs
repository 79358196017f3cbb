namespace Game;

// What is earned, given and spent in this world. The wallet and the rewards see to it.
public sealed partial class GameManager
{
    /// <inheritdoc cref="Wallet.Add"/>
    public void AddResource(ResourcesType item, Currency currency, string channel, bool isScene = false, int world = 0) =>
        Wallet.Add(item, currency, channel, isScene, world);

    /// <summary>The same by name, which may be one that only this event knows.</summary>
    public void AddResource(string item, Currency currency, string channel, bool isScene = false, int world = 0) =>
        AddResource(GetResource(item), currency, channel, isScene, world);

    /// <summary>The same with icons that fly to the counter. The wallet does not wait for them: what is noted as taken must be in it.</summary>
    public void AddResourceEffect(ResourcesType item, Currency currency, string channel)
    {
        UIEffect.FlyResCenter(item, Stage.Random.Next(5, 10));
        AddResource(item, currency, channel, isScene: true);
    }

    /// <inheritdoc cref="Wallet.Pay(ResourcesType, Currency, string)"/>
    public bool UseResource(ResourcesType item, Currency currency, string channel) => Wallet.Pay(item, currency, channel);

    public bool UseResource(ResourcesData resources, string channel) => Wallet.Pay(resources, channel);
    public bool UseResource(string item, Currency currency, string channel) => UseResource(GetResource(item), currency, channel);

    /// <inheritdoc cref="Rewards.Give"/>
    public void GetReward(ResourcesType rewardType, Currency currency, string channel, RewardEffect effect = RewardEffect.Icons) =>
        Rewards.Give(rewardType, currency, channel, effect);

    public void GetReward(string rewardType, Currency currency, string channel, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(GetResource(rewardType), currency, channel, effect);

    /// <summary>Gives what a table says, <paramref name="times"/> over.</summary>
    public void GetReward(ResourcesData resData, string channel, float times = 1, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(resData.GetResourcesType(), resData.GetResourcesCurrency() * times, channel, effect);

    public void GetReward(ResData resData, string channel, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(resData.eType, resData.GetCurrency(), channel, effect);
}
