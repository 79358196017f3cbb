namespace Game;

// Levels that are set or forgotten without being bought.
public sealed partial class UpgradeManager
{
    /// <summary>Forgets what the player has reached in a world. That happens before its levels are read.</summary>
    public static void GuideClearData(int world)
    {
        foreach (var row in DataManager.ReadObject<SceneUpgradeData>(sceneUpgradeDataPath + world).buildModleData)
        {
            SavedLevels.Remove(row.BuildingId, world);
            foreach (int unit in row.AllUnitIdList) SavedLevels.Remove(unit, world);
        }
    }

    public static void SetUnitLevel(int unitId, int level, int targetScene = 0) => PlayerPrefsDictionary.SetInt(SaveTag(unitId, "Unit", targetScene), level);
    public static void SetBuildingUnlock(int building) => PlayerPrefsDictionary.SetInt(SaveTag(building, "Building", 0), 1);

    private static string SaveTag(int id, string channel, int targetScene) =>
        $"{channel}_{(targetScene == 0 ? GameManager.Instance.WorldId : targetScene)}_{id}";
}
