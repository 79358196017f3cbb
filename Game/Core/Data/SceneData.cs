namespace Game;

/// <summary>What a world has and lacks. A world that says nothing has everything and is no event.</summary>
[Table("GameData/SceneData/SceneData_*")]
public sealed class SceneData
{
    public bool isActivityScene;
    public bool isMunicipalActive = true, isHandbookActive = true;
    public bool isShopNoAds = true, isShopAllinone = true, isShopSalesmanager = true, isShopOfflinemanager = true, isShopStarter = true;
    public bool isShopDiamond = true, isShopTicket = true, isShopChest = true, isShopManagers = true, isShopTimeMachine = true, isShopCoin = true;
    public bool isShopScene2Gift = true, isShopResPack = true;

    /// <summary>The settings of the world that runs.</summary>
    public static SceneData Instance => G.dc.GetSettings(G.dc.WorldId);

    internal static SceneData Read(int worldId)
    {
        var name = $"GameData/SceneData/SceneData_{worldId}";
        return DataManager.Has(name) ? DataManager.ReadObject<SceneData>(name) : new SceneData();
    }
}
