using System.Text.Json.Serialization;

namespace Game;

/// <summary>The table of one world. Every feature adds the rows that are its own.</summary>
[Table("GameData/SceneData/game_scene_*", Shared = DataCenter.HomeScenes), Table("ActivityData/*/game_scene")]
public sealed partial class GameSceneData
{
    public SceneBaseData sceneBase = new();
    public BuildData[] buildDatas = [];
    public CameraBoundary cameraBoundary = new();
    public StarLevelRelationConfig[] starLevelRelationConfigs = [];
    public CivilianCD civilianCD = new();
    public ADSRatioMsg Adsratiomsg = new();
    public PropMsg propmsg = new();

    /// <summary>What appears on the screen with a star level ("3:MapButton") or a mission ("MissionNumber:5:collectionBtn").</summary>
    public string[] mainUIShowStarDatas = [], mainUIShowMissionDatas = [];

    public GuideTall[] guideTalls = [], chestGuideTalls = [], doubleRewardGuideTalls = [], worldTipGuideTalls = [], eventWorldTipGuideTalls = [];

    public RepairTable repairTable = new();
    public RepairEventTable repairEventTable = new();

    [JsonIgnore] public Dictionary<string, BuildData> buildDatasDict { get; } = [];

    /// <summary>Begins to read the table of a world that will soon be entered.</summary>
    public static void ReadAhead(int world) => DataManager.ReadAhead<GameSceneData>(TablesOf(world));

    internal static GameSceneData Read(int world)
    {
        var table = DataManager.ReadObject<GameSceneData>(TablesOf(world));
        foreach (var row in table.buildDatas) table.buildDatasDict[row.id] = row;
        table.repairTable.Init();
        table.repairEventTable.Init();
        return table;
    }

    private static string[] TablesOf(int world)
    {
        string ofEvent = $"ActivityData/{world}/game_scene";
        return DataManager.Has(ofEvent) ? [ofEvent] : [$"GameData/SceneData/game_scene_{world}", DataCenter.HomeScenes];
    }
}

/// <summary>How long things take in a world, in seconds, and what one begins with there.</summary>
public sealed class SceneBaseData
{
    public int initMoney, initThemedGachaCoin;
    public int CanteenTakeTime = 20, CanteenEatTime = 30, ReceptionMaxNumber = 10, FarmerTransporterMaxCapacity = 5;
    public float vipComeDelay, vipWaitingDuration, vipQueueDuration, vipEntertainedDuration;
    public float patientDelay = 15, patientDuration = 30, tombStoneDuration = 10;
    public float ReceptionWaitTimeToGo = 150, LiveHouseShowCD = 20, LibraryCoinTime = 60;
    public float OfflineCoefficient = 0.8f, OfflineMunicipalSeconds = 300, OfflineTipsValueSeconds = 300;
    public float MatureTime = 20, BrewingTime = 20, ReapTime = 20;

    /// <summary>The parts of the growing time after which a field has been sown and watered.</summary>
    public float SeedTime = 0.6f, WaterTime = 0.4f;
}

/// <summary>How far the camera goes: x from and to, then z from and to, at the widest and at the closest view.</summary>
public sealed class CameraBoundary
{
    public float minSize = 10, maxSize = 30, startSize = 20, endSize = 20, StartCameraTime = 2;
    public Vector4 minBoundary = new(-75, 0, -110, 5), maxBoundary = new(-100, 0, -110, 30);
    public Vector2 CameraStartPosition = new(-54.91f, 13.7f), CameraEndPosition = new(-54.91f, 13.7f);
}

/// <summary>What a star level changes: the share of each building in the estimated income, and how much can be found.</summary>
public sealed class StarLevelRelationConfig
{
    [RowKey] public int Level;
    public float CivilianNumberRatio, VipNumberRatio, ReceptionRatio, ChurchesRatio, CanteenRatio, LiveHouseRatio, DormitoryRatio, MedicalRoomRatio;
    public float VIPDormitoryRatio, VIPDormitoryReceptionRatio, LibraryRatio, FarmRatio, BreweryRatio, ParkRatio, ArsenalRatio;
    public int ItemDayMaxNumber, OfflineTripeDiamonds;
    public float ItemDropRatio = 0.5f;
    public float[] ItemRewardRatio = [], RatRatio = [], VaultMaxLimitRatios = [1, 3], LibraryVaultMaxLimitRatios = [1, 3];
    public int[] VaultNumbers = [18, 24], LibraryVaultNumbers = [18, 24];
}

/// <summary>Seconds between two visits.</summary>
public sealed class CivilianCD
{
    public float cd;
}

/// <summary>What watching ads changes in a world.</summary>
public sealed class ADSRatioMsg
{
    public int DoubleDiamonds, sceneMoneyMax = 2, sceneCoinMax = 2, sceneDiamondMax = 2;
    public float DoubleUpperTimeLimit, DoubleGetDiamondsUnlockTime, MoveSpeedAdd = 1.2f, ReceptionEfficiency = 0.2f, CanteenEfficiency = 0.2f;
    public float UpgradeAdsDelay = 30, UpgradeNoAdsDelay = 40, UpgradeAdsRatio, maxUpgradeAdCostMutiply;
}

/// <summary>How often things to collect are dropped.</summary>
public sealed class PropMsg
{
    public float itemIntervalTime;
}

/// <summary>One line that somebody says, as language keys, and for how many seconds.</summary>
public sealed class GuideTall
{
    [RowKey] public int id;
    public int spriteIndex, waitDuration = 1;
    [LanguageKey] public string NameId = "", languageId = "";
    public bool isAutoNextStep = true;
}
