namespace Tables;

/// <summary>Three customers come at a time. They want nothing but wheat, since that is all a courier fetches, and everybody has a face.</summary>
public sealed class OrdersCanBeDrawn : TableRule
{
    private const int AtTheDoor = 3;

    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        tables.Get<PO_BaseData>().SelectMany(table => FindBreaks(table.Table).Select(fault => $"{table.Name}: {fault}"));

    private static IEnumerable<string> FindBreaks(PO_BaseData orders)
    {
        if (orders.PO_IconDatas.Count(face => !face.IsVIP) < AtTheDoor || !orders.PO_IconDatas.Any(face => face.IsVIP))
            yield return "there are too few customers.";
        foreach (var face in orders.PO_IconDatas.Where(face => !Customers.Has(face.IconName)))
            yield return $"nobody knows what the {face.IconName} looks like.";
        if (orders.PO_OrderNeedDatas.Count(row => row.Weight > 0) < AtTheDoor) yield return "customers ask for too few things.";
        foreach (var row in orders.PO_OrderNeedDatas.Where(row => row.NeedResourcesStr is not [var need]
            || PO_Range.Read(need) is not { Name: "wheat", Least: >= 1000 }))
            yield return $"order {row.Id} does not ask for wheat, or for less than the smallest stock has.";
        foreach (var star in orders.NormalRewardDatas.GroupBy(row => row.Star).Where(rows => rows.Count(row => row.Weight > 0) < AtTheDoor))
            yield return $"at star level {star.Key} there are too few rewards.";
        if (!orders.VIPRewardDatas.Any(row => row.Weight > 0)) yield return "nobles have nothing to give.";
        foreach (var row in orders.NormalRewardDatas.Concat(orders.VIPRewardDatas))
            foreach (var reward in row.ResourcesStr.Where(reward => !Enum.TryParse<ResourcesType>(PO_Range.Read(reward).Name, out _)))
                yield return $"reward {row.Id}: there is no {reward}.";
    }
}
