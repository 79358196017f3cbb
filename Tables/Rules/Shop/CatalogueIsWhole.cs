namespace Tables.Shop;

/// <summary>Everything for sale has an id of its own, a price, a picture and something to give; the store sells nothing else, and directors exist.</summary>
public sealed class CatalogueIsWhole : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, shop) in tables.Get<ShopData>())
        {
            foreach (var id in shop.Rows.CountBy(row => row.productId).Where(id => id.Value > 1)) yield return $"{name}: {id.Key} is sold {id.Value} times.";
            var sold = tables.Get<InAppPurchaseConfig>().SelectMany(store => store.Table.inAppPurchase).ToDictionary(row => row.productId);
            foreach (var id in sold.Keys.Except(shop.Rows.Select(row => row.productId))) yield return $"The store sells {id}, which {name} does not know.";
            foreach (var row in shop.Rows)
            {
                if (sold.TryGetValue(row.productId, out var price) ? price.cost <= 0 : row.cost <= 0 && row is not (AdProduct or EvenSceneProduct))
                    yield return $"{name}: {row.productId} has no price.";
                if (row.icon.Length > 0 && Icons.Find(row.icon) is null) yield return $"{name}: nobody has drawn {row.icon} for {row.productId}.";
            }
            var directors = tables.Get<DirectorJsonData>().SelectMany(table => table.Table.directorDatas).Select(director => director.id).ToHashSet();
            foreach (var row in shop.managers.Where(row => !directors.Contains(row.reward.value)))
                yield return $"{name}: {row.productId} sells a director who does not exist.";
            foreach (var row in shop.lockResPacks)
                foreach (var condition in row.unlockCustom.Where(condition => PackCondition.Read(condition) is null))
                    yield return $"{name}: {row.productId} waits for {condition}, which nobody understands.";
        }
    }
}
