namespace Game;

/// <summary>Money for the time that a machine skips. The row says how many minutes that are.</summary>
public sealed class ProductTimeMachine(ProductBaseData row) : ProductBase(row, () => SceneData.Instance.isShopTimeMachine, ProductType.TimeMachine)
{
    /// <summary>What one machine pays.</summary>
    public Currency GetRewards() => GameManager.Economy.GetIncome() * baseData.reward.value;

    protected override void Give() => Rewards.Give(ResourcesType.Money, GetRewards(), productId);
}
