namespace Tables.Upgrades;

/// <summary>Without a row for star level 1 the estimated income of a world is nothing, and so is every reward that is paid in minutes of it.</summary>
public sealed class WorldsHaveAnIncomeEstimate : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from upgrades in tables.Get<SceneUpgradeData>()
        let scene = upgrades.Name.Replace("UpgradeData/SceneUpgradeData", "SceneData/game_scene_")
        where !tables.Get<GameSceneData>().Any(table => table.Name == scene && table.Table.starLevelRelationConfigs.Any(row => row.Level == 1))
        select $"{scene} has no row for star level 1.";
}
