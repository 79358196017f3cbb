namespace Tables;

/// <summary>What has no place to break never does, and the player would never have repaired everything.</summary>
public sealed class RepairsHaveTheirPlace : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameSceneData>()
        from point in table.Table.repairTable.repairPoints
        where BuildingFacts.All.All(building => building.Id != point.buildingId || building.Damage is null)
        select $"{table.Name}: building {point.buildingId} has repairs, and its facts have no Damage.";
}
