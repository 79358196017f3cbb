namespace Game;

/// <summary>The numbers of the game that are the same in every world. Times are in seconds.</summary>
public sealed class BaseData
{
    public string[] CurrencyUnit = [];

    // How long nuns last, and what their work takes out of them.
    public int NunPhysicalStrength = 12, VipNunPhysicalStrength = 12, CutPhysicalStrength = 4, VIPCutPhysicalStrength = 6;
    public int MinNunNumber = 2, MaxNunNumber = 2;
    public string[] NunInitPhysicalStrength = [];

    // Time away.
    public float OfflineMaxSec = 7200, OfflineMinSec = 300, AppColdStartTime = 360;
    public int OfflineReceptionWeight = 6, OfflineChurchesWeight = 2, OfflineCanteenWeight = 2, OfflineParkWeight = 2, OfflineArsenalWeight = 2;

    // The first steps, where everything goes faster.
    public float NoviceGuidanceReceptionTime = 1, NoviceGuidancePrayTime = 2, NoviceGuidanceCookTime = 1, NoviceGuidanceEatTime = 2;
    public int NoviceGuidanceInitCivilianNumb = 3;
    public float TaskGuideTime = 5, TaskGuideStarMaxCount = 5;

    // Day and night.
    public float OneDayTime = 1080, InitDayTime;

    // People.
    public float SoldierCreateProbability = 2000, clickCharacterAddSpeed = 3, clickAddSpeedDuration = 3, SkinMaxTime = 20, SnowMaxTime = 20;

    // Buildings.
    public float BarUpFloat = 2;
    public int CanteenBeerMaxCapacity = 30, LiveHouseBeerMaxCapacity = 30, CanteenAddWine = 10, LiveHouseAddWine = 10, RatClickNumber = 4;
    public float[] RatTime = [60, 80];

    // What is offered, and when.
    public float ButtonTipDelayTime_VaultIncome = 20, ButtonTipDelayTime_CollectionItem = 30, ButtonTipDelayTime_LibraryVault = 20;
    public int resourceNotEnoughTipsLevel, resourceNotEnoughTipsMoneyTime, resourceNotEnoughTipsDiamondTime;
    public int InterstitialTime = 360, New_InterstitialTime = 180, New_InterstitialTime2 = 120, New_InterstitialTime3 = 90;
    public int Auto_InterstitialTime = 240, Auto_InterstitialTime2 = 180, Auto_InterstitialTime3 = 120, InterstitialAutoTime = 5;

    // Rewards.
    public int[] FristCoachIdList = [];
    public int OneTicketDiamond = 30;
    public ResourcesData[] FBRewardDatas = [];

    // The way into event worlds.
    public int unlockEventSceneEnterStar, unlockEventRankByMilestone, eventSceneEnterLimit, enterEventSceneStar;
}
