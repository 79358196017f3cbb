namespace Game;

// Who comes next, what for, and what for it.
public sealed partial class PurchaseOrderMgr
{
    private const int AtTheDoor = 3;

    /// <summary>Customers come to the door. Larger orders pay more; now and then a customer is somebody special.</summary>
    public void RandomPoolId()
    {
        var needs = Draw(BaseData.PO_OrderNeedDatas, AtTheDoor);
        var rewards = Draw(Nearest(BaseData.NormalRewardDatas), AtTheDoor);
        var faces = DrawFaces(isVIP: false);
        int special = Stage.Random.NextSingle() * 10_000 <= BaseData.VIP_PickWeight ? Stage.Random.Next(AtTheDoor) : -1;
        GoodsList = [.. Enumerable.Range(0, AtTheDoor).Select(i => i == special
            ? new PO_OrderData(i, needs[i], Draw(Nearest(BaseData.VIPRewardDatas), 1)[0], DrawFaces(isVIP: true)[0], isVIP: true, isGood: true)
            : new PO_OrderData(i, needs[i], rewards[i], faces[i], isVIP: false, isGood: i == AtTheDoor - 1))];
        waited.Value = 0;
        Enter(POMgrState.WaitSelect);
    }

    /// <summary>The rows of the star level, or of the one closest to it.</summary>
    private static PO_RewardData[] Nearest(PO_RewardData[] rows)
    {
        int star = rows.MinBy(row => Math.Abs(row.Star - StarLevelManager.Instance.GetStarLevel()))!.Star;
        return Array.FindAll(rows, row => row.Star == star);
    }

    /// <summary>So many different rows by their weights, in the order of their ranks.</summary>
    private T[] Draw<T>(IEnumerable<T> rows, int count) where T : IWeighted
    {
        var left = rows.ToList();
        var drawn = new List<T>();
        while (drawn.Count < count)
        {
            drawn.Add(Stage.Random.Draw(left, row => row.Share));
            left.Remove(drawn[^1]);
        }
        return [.. drawn.OrderBy(row => row.Rank)];
    }

    private string[] DrawFaces(bool isVIP)
    {
        string[] faces = [.. BaseData.PO_IconDatas.Where(row => row.IsVIP == isVIP).Select(row => row.IconName)];
        Stage.Random.Shuffle(faces);
        return faces;
    }
}
