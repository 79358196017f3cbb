using System.Globalization;

namespace Game;

/// <summary>Who comes to buy what the farm grows, how much of it they want, and what they give.</summary>
[Table("GameData/PurchaseOrder_data")]
public sealed class PO_BaseData
{
    /// <summary>Seconds until the next customers come.</summary>
    public float NextUpdateOrderTime;

    /// <summary>Diamonds for which they come at once.</summary>
    public int SpeedUpGoldNumber;

    /// <summary>How often one of the three is somebody special, in ten-thousandths.</summary>
    public float VIP_PickWeight;

    public PO_IconSpriteData[] PO_IconDatas = [];
    public PO_OrderNeedData[] PO_OrderNeedDatas = [];
    public PO_RewardData[] NormalRewardDatas = [], VIPRewardDatas = [];
}

/// <summary>A customer; <see cref="Customers"/> knows what he looks like.</summary>
public sealed class PO_IconSpriteData
{
    [RowKey] public int Id;
    public string IconName = "";
    public bool IsVIP;
}

/// <summary>How often something is drawn, beside all others of its kind.</summary>
public interface IWeighted
{
    int Rank { get; }
    int Share { get; }
}

/// <summary>What a customer asks for: "wheat:2000,3000" is 20 to 30 % of the room there is for wheat.</summary>
public sealed class PO_OrderNeedData : IWeighted
{
    [RowKey] public int Id;
    public string[] NeedResourcesStr = [];
    public int Weight;

    int IWeighted.Rank => Id;
    int IWeighted.Share => Weight;
}

/// <summary>What a customer gives at a star level: "OrderMoneyRatio:30,40" is as much money as 30 to 40 sheaves earn. The higher the id, the better.</summary>
public sealed class PO_RewardData : IWeighted
{
    public int Star;
    [RowKey] public int Id;
    public string[] ResourcesStr = [];
    public int Weight;

    int IWeighted.Rank => Id;
    int IWeighted.Share => Weight;
}

/// <summary>An entry of those tables: a name, and the least and the most there can be of it.</summary>
public readonly record struct PO_Range(string Name, float Least, float Most)
{
    public static PO_Range Read(string entry)
    {
        var parts = entry.Split(':', ',');
        float least = float.Parse(parts[1], CultureInfo.InvariantCulture);
        return new(parts[0], least, parts.Length > 2 ? float.Parse(parts[2], CultureInfo.InvariantCulture) : least);
    }

    public float Draw() => float.Lerp(Least, Most, Stage.Current.Random.NextSingle());
}
