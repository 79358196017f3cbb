namespace Tables.Orders;

/// <summary>Who buys wheat, how much of it, and what that is worth to him as the house grows.</summary>
public sealed class OrderTable : Table
{
    private static readonly string[]
        People = ["Miller", "Baker", "Innkeeper", "Shepherdess", "Painter", "Widow", "Sleeper", "Aviator"],
        Nobles = ["King", "Duchess", "Count"];

    // From these star levels on they give more. Some give money, others coins or diamonds: so it depends on the player whose offer is best.
    // Money is counted in minutes of income: what a sheaf earns grows far more slowly than the house.
    private static readonly int[] Steps = [1, 6, 10, 14, 20, 26];

    public override string Name => "GameData/PurchaseOrder_data";

    protected override object Make() => new PO_BaseData
    {
        NextUpdateOrderTime = 300,
        SpeedUpGoldNumber = 10,
        VIP_PickWeight = 2500,
        PO_IconDatas = [.. People.Concat(Nobles).Select((name, i) => new PO_IconSpriteData { Id = i + 1, IconName = name, IsVIP = i >= People.Length })],
        PO_OrderNeedDatas =
        [
            Needs(1, 10, 15, weight: 20), Needs(2, 15, 20, weight: 25), Needs(3, 20, 30, weight: 25), Needs(4, 30, 40, weight: 20),
            Needs(5, 40, 50, weight: 15),
            Needs(6, 50, 60, weight: 10),
        ],
        NormalRewardDatas = [.. Steps.SelectMany((star, i) => (PO_RewardData[])
        [
            Gives(star, 10 * i + 1, weight: 25, "Income:0.5,1"),
            Gives(star, 10 * i + 2, weight: 25, $"Coin:{4 + i}"),
            Gives(star, 10 * i + 3, weight: 20, "Income:1.5,2"),
            Gives(star, 10 * i + 4, weight: 15, $"Coin:{7 + i}", "Income:0.5,1"),
            Gives(star, 10 * i + 5, weight: 10, "Diamond:4", "Income:0.5,1"),
            Gives(star, 10 * i + 6, weight: 10, "Income:2.5,3"),
        ])],
        VIPRewardDatas = [.. Steps.SelectMany((star, i) => (PO_RewardData[])
        [
            Gives(star, 100 + 10 * i + 1, weight: 4, "Diamond:8,12", "Income:2,3"),
            Gives(star, 100 + 10 * i + 2, weight: 4, $"Coin:{15 + 5 * i},{20 + 5 * i}", "Income:2,3"),
            Gives(star, 100 + 10 * i + 3, weight: 1, "RareChest:1"),
        ])],
    };

    private static PO_OrderNeedData Needs(int id, int least, int most, int weight) =>
        new() { Id = id, NeedResourcesStr = [$"wheat:{100 * least},{100 * most}"], Weight = weight };

    private static PO_RewardData Gives(int star, int id, int weight, params string[] rewards) => new()
    {
        Star = star,
        Id = id,
        Weight = weight,
        ResourcesStr = rewards,
    };
}
