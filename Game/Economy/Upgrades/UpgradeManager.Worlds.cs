namespace Game;

// How a world begins anew.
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
}
