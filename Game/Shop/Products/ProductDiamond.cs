namespace Game;

/// <summary>Diamonds. The first time one gets twice as many: wherever its name stands, a mark says so.</summary>
public sealed class ProductDiamond(ProductBaseData row) : ProductBase(row, () => SceneData.Instance.isShopDiamond, ProductType.Diamond)
{
    private readonly Saved<int> hasBought = new(row.productId + "_first", 0);

    public bool IsFirst() => hasBought.Value == 0;
    public int GetRewards() => baseData.reward.value * (IsFirst() ? 2 : 1);

    public override IEnumerable<ResData> Worth => [new(ResourcesType.Diamond, GetRewards())];

    protected override void Give()
    {
        int diamonds = GetRewards();
        hasBought.Value = 1;
        Rewards.Give(ResourcesType.Diamond, new Currency(diamonds), productId);
    }
}
