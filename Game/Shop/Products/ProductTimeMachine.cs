namespace Game;

/// <summary>Money for the time that a machine skips. The row says how many minutes that are.</summary>
public sealed class ProductTimeMachine : ProductBase
{
    public ProductTimeMachine(ProductBaseData row) : base(row, static () => SceneData.Instance.isShopTimeMachine, ProductType.TimeMachine) =>
        Says = () => Texts.HouseEarns(GetRewards());

    /// <summary>What one machine pays.</summary>
    public Currency GetRewards() => GameManager.Economy.GetIncome() * baseData.reward.value;

    protected override void Give() => Rewards.Give(ResourcesType.Money, GetRewards(), productId);
}
