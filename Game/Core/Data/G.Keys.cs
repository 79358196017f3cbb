namespace Game;

// Names under which things are saved and kept. Saves know them, so they stay as they are, misspellings included.
public static partial class G
{
    public const float FLY_COINS_DURATION = 0.5f;

    // What the wallet holds.
    public const string
        MONEY = "Money", DIAMOND = "Diamond", COIN = "Coin", STAR = "Star", STAREXP = "StarEXP", EVENTMONEY = "EventMoney", EVENTCOIN = "EventCoin",
        EVENTSTAR = "EventStar", OFFLINETIME = "OfflineTime", NORMALROULETTE = "NormalRoulette", ACTIVITYDIRECTOREXP = "ActivityDirectorExp",
        VAULTINCOME = "VaultIncome", ACTIVITY_SUM_MONEY = "activity_sum_money", DIRECTOREXPMACHINE = "DirectorExpMachine",
        LibraryCoin = "LibraryCoin", MedicalCoin = "MedicalCoin";

    // Stock.
    public const string
        WHEAT = "wheat", GRAPE = "grape", BEER = "beer", WINE = "wine", SWORD = "sword", SHIELD = "shield", ARMOUR = "armour", HELMET = "helmet",
        WEAPON = "weapon", CHEST = "Chest";

    // Settings and the player.
    public const string
        PRIVACY = "Privacy", GDPR_PRIVACY = "GDPR_Privacy", AUDIO = "Audio", HAPTICS = "Haptics", BGM = "Bgm", PLAYER = "Player",
        USER_NAME = "user_name", USER_HEAD = "user_head", HONOR_RANK_ = "honor_rank_", HONOR_UNLOCK = "honor_unlock_",
        BUSINESS_CARD_FIRST_HONOR = "busines_scard_first_honor";

    // The wallet as a whole, levels and worlds.
    public const string
        DATA_CENTER = "data_center", LEVEL = "Level", BUILDING = "Building", DIRECTOR = "Director", SCENE_STAR = "Scene_Star", CAMERA = "Camera",
        NOW_WORLD = "Now_World", ENTER_EVENT_WORLD = "Enter_Event_World", DOING_EVENT_WORLD = "Doing_Event_World",
        SHOW_EVENT_WORLD = "Show_Event_World", FIRST_INIT_WORLD = "first_init_world_", FIRST_ENTER_SCENE = "first_enter_scene",
        WORLD_SKIP_UNLOCK = "world_skip_unlock", WORLD_PUW_SHOW = "world_puw_show", ACTIVITY_ENTER = "activity_enter",
        FIRSTSHOWEVENT = "first_show_event", MILESTONENUM = "Milestonenum", Roulette_Income_Director = "Roulette_Income_Director",
        Oktoberfest = "Oktoberfest", Christmas = "Christmas";

    // Logins and time played.
    public const string
        FIRST_LOGIN_TIME = "first_login_time", IS_FIRST_LOGIN_TIME = "is_first_login_time",
        FIRST_LOGIN_AFTERNOVICEGUIDE = "first_login_afterNoviceGuide", LOGIN_TIME = "login_time", LOGIN_SESSION = "login_session",
        ONLINE_LOGIN_TIME = "online_login_time", MAX_LOGIN_TIME = "max_login_time", ACTUAL_LOGIN_DAY = "actual_login_day",
        ACTUAL_LOGIN_MIN = "actual_login_minutes", LOGIN_TIME_STAMP = "login_time_stamp", SUM_ALL_TIME = "sum_all_time",
        SUM_DAY_TIME = "sum_day_time", S_DAY_TIME = "s_day_time", S_ALL_TIME = "s_all_time", OFFLINE_TIMESTAMP = "offline_timestamp",
        CONSECUTIVEDAYS = "ConsecutiveDays", FIRST_IDLE = "first_idle";

    // Offers, and rewards for watching ads.
    public const string
        ADS_Double = "Ads_Double", ADS_DoubleNumber = "Ads_DoubleDiamonds", ADS_DoubleDiamnodsTimer = "Ads_DoubleDiamondstimer",
        ADS_Speed = "Ads_Speed", Ads_ReduceCosts = "Ads_ReduceCosts", ADS_Flows = "Ads_Flows", ADS_Money = "Ads_Money", ADS_Diamonds = "Ads_Diamonds",
        ADS_Coin = "Ads_Coin", ADS_MoveSpeed = "Ads_MoveSpeed", ADS_SpecialEven = "Ads_SpecialEven", ADS_SpecialEven2 = "Ads_SpecialEven2",
        Ads_RecycleNoCd = "Ads_RecycleNoCd", Ads_PartyFestival = "Ads_PartyFestival", Ads_StrengthenTruck = "Ads_StrengthenTruck",
        Ads_StrengthenBoat = "Ads_StrengthenBoat", Ads_IncreaseCarsSpeed = "Ads_IncreaseCarsSpeed", Ads_EndRestTime = "Ads_EndRestTime",
        ADS_VIP = "Ads_VIP", ADS_OFFLine = "Ads_OffLine", ADS_UPGRADE = "Ads_UPgrade", ADS_BATCHTASK = "Ads_BatchTask", ADS_SUCCESS = "Ads_Success",
        ADS_BUILDING_NULOCK_NUMBER = "AdsBuildingUnlockNumber_", AD_REWARD_COUNT = "ad_reward_count", ALLINONE_ADS_REDDOT = "allinone_ads_reddot",
        Reward = "reward_", REWARDAD = "RewardAd", FIRSTAD = "firstAd", FIRSTIAP = "firstIAP", FIRSTGETREWARD = "FirstGetReward_",
        FIRSTADREWARD = "FirstAdReward";

    // The collection, and what the mayor's tasks count.
    public const string
        Item = "Item", Customer = "Customer", DROP_TAKENUMBER = "Drop_MaxNumber", COLLECTION_UNLOCKDES = "Collection_UnlockDes",
        COLLECTION_GETREWARD = "Collection_GetReward", GETCOLLECTIONITEM = "GetCollectionItem", FIRST_MUNICIPAL_BTN = "first_municipal_btn",
        MUNICIPAL_Num = "MUNICIPAL_WEIGHT", FIRST_MUNICIPAL_GET_REWARD = "first_municipal_get_reward",
        MUNICIPAL_REWARD_OFFLINE = "municipal_reward_offline", TIPINCOME = "TipIncome", NEWCIVILIAN = "NewCivilian", DIAMONDCOST = "DiamondCost",
        DRIVEAWAYMICE = "DriveAwayMice", REPAIRDOUBLEREWARD = "RepairDoubleReward", VIP_GOIN = "vip_goin", DOUBLE_ = "Double_",
        DOUBLETEXT = "DoubleText";

    // Chests, and guides that are shown once.
    public const string
        FIRST_CHEST_OPEN = "first_chest_open", OPTIONALCHESTID = "optional_chest_Id", LEGENDARYCHESTID = "legendary_chest_Id",
        GUIDE_SHOP_CHEST = "guide_shop_chest", GUIDE_DIRECTOR = "guide_director", GUIDE_DOUBLE = "guide_double", GUIDE_EVENT = "guide_event",
        NEW_REGION_GUIDANCE = "new_region_guidance_";

    // Pools of effects.
    public const string
        FLY_MONEY_POOL = "fly_money_pool", FLY_DIAMOND_POOL = "fly_diamond_pool", FLY_STAR_POOL = "fly_star_pool", FLY_COIN_POOL = "fly_coin_pool",
        FLY_MUNICIPAL_POOL = "fly_municipal_pool", POOL_ADD_SPEED_FX = "pool_add_speed_fx";
}
