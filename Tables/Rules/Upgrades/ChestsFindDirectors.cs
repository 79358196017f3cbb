namespace Tables.Upgrades;

/// <summary>From the very first chest on there is a director of either quality whose cards can be in it.</summary>
public sealed class ChestsFindDirectors : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from directors in tables.Get<DirectorJsonData>()
        from upgrades in tables.Get<SceneUpgradeData>()
        let open = upgrades.Table.buildModleData.Where(building => building.IsInitUnlock).Select(building => building.BuildingId).ToHashSet()
        from quality in Enum.GetValues<DirectorQuality>()
        where !directors.Table.directorDatas.Any(row => row.quality == quality && row is { ChestCanOpen_NoUnlock: true, employCondition: <= 1 }
            && open.Contains(row.OnBuildId))
        select $"{upgrades.Name}: no chest holds a {quality} director in the beginning.";
}
