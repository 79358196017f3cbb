namespace Game;

/// <summary>The table of all directors, who boost a building each.</summary>
[Table("GameData/manager_data")]
public sealed class DirectorJsonData
{
    public DirectorData[] directorDatas = [];
}

/// <summary>One director. His effects and their values at each level stand in the same order.</summary>
public sealed record DirectorData
{
    [RowKey] public int id;

    /// <summary>The place among the directors of the building.</summary>
    public int order;

    /// <summary>The building he belongs to, or -1.</summary>
    public int OnBuildId;

    public DirectorQuality quality;
    [LanguageKey] public string NamdLanguageId = "";
    public DirectorEffectType[] effect = [DirectorEffectType.Normal];

    /// <summary>What his normal effect helps: buildings, types of units or units.</summary>
    public int[] EffectUnitId = [];

    /// <summary>The row of a level holds its effects and the price of the next.</summary>
    public DirectorUpgradeData[] directorUpgradeData = [];

    /// <summary>When he can be hired, and for how many cards.</summary>
    public ManagerEmployType employType = ManagerEmployType.all_star;

    public int employCondition = 1, unlockCount = 1;

    /// <summary>Whether chests hold his cards before and after he is hired.</summary>
    public bool ChestCanOpen_NoUnlock = true, ChestCanOpen_Unlock = true;

    /// <summary>The experiment whose second group alone has this director.</summary>
    public string ABShowString = "";
}

public sealed class DirectorUpgradeData
{
    public int level, needCoin, needExp;

    /// <summary>Ten-thousandths, but for minutes away from the game and the stamina of nuns.</summary>
    public int[] effectValues = [];
}

public enum DirectorQuality
{
    Rare = 1,
    Epic = 2,
}

public enum DirectorState
{
    /// <summary>Nothing is known of him yet.</summary>
    Lock,

    /// <summary>The director can be hired for his cards.</summary>
    HoldButLock,
    Unlock,
    FullLevel,
}

/// <summary>When a director can be hired.</summary>
public enum ManagerEmployType
{
    level,
    star,
    all_star,
    ShopOfflineManager,
    ShopIncomeManager,
    RouletteIncomeManager,
}

/// <summary>What a director is good for.</summary>
public enum DirectorEffectType
{
    /// <summary>More income or less time for the units named in his row.</summary>
    Normal = 1,
    CanteenEatTakeTime = 2,
    VIPCreatTime = 3,
    OfflineTime = 4,
    ReceptionWaitTime = 5,
    ReceptionAutoNewCivilian = 6,
    ReceptionNewCivilianMore = 7,
    TipsAndCollectionMoney = 8,
    DriveAwayMice = 9,

    /// <summary>Nothing asks for it.</summary>
    shopOfflinetime = 10,

    CivilianIncome = 11,
    VIPIncome = 12,
    NunPhysicalStrength = 13,
    AdsSpeedUpTime = 14,
    AdsAddMoney = 15,
    RouletteDirectorIncome = 16,
    MedicalCarSpeedUp = 17,
}
