namespace Tables;

/// <summary>
/// What is found is saved by the name of its mark, and a reward by its number, so no two may share one. And a player who finds everything gets everything.
/// </summary>
public sealed class HandbookIsWhole : TableRule
{
    private static readonly string[] Counted = [G.STAR, G.TIPINCOME, G.NEWCIVILIAN, G.DIAMONDCOST, G.CONSECUTIVEDAYS, G.GETCOLLECTIONITEM, G.DRIVEAWAYMICE];

    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<CollectionConfig>())
        {
            Collectionmsg[] entries = [.. table.collectionItem, .. table.collectionCustomer];
            foreach (var same in entries.GroupBy(entry => entry.Icon).Where(group => group.Count() > 1))
                yield return $"{name}: two entries are called {same.Key}.";
            foreach (var entry in entries)
                if (!Counted.Contains(entry.UnlockType) && !int.TryParse(entry.UnlockType, out _)) yield return $"{name}: nobody counts {entry.UnlockType}.";
            var (things, guests) = (table.collectionMissionGroup.missions_Item, table.collectionMissionGroup.missions_Customer);
            if (things.Concat(guests).DistinctBy(step => step.id).Count() < things.Length + guests.Length)
                yield return $"{name}: two rewards have the same id.";
            foreach (var (steps, count) in ((Mission[], int)[])[(things, table.collectionItem.Length), (guests, table.collectionCustomer.Length)])
            {
                int[] needs = [.. steps.Select(step => step.Target.GetValueInt())];
                if (!Rises(needs) || needs[^1] > count) yield return $"{name}: its rewards do not rise, or the last is out of reach.";
            }
        }
    }
}
