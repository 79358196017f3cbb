namespace Game;

// Names under which things are saved and kept. Saves know them, so they stay as they are, misspellings included.
public static partial class G
{
    // What the wallet holds.
    public const string
        MONEY = "Money", DIAMOND = "Diamond", COIN = "Coin", STAR = "Star", STAREXP = "StarEXP", EVENTMONEY = "EventMoney", EVENTCOIN = "EventCoin",
        EVENTSTAR = "EventStar", OFFLINETIME = "OfflineTime", NORMALROULETTE = "NormalRoulette", VAULTINCOME = "VaultIncome",
        ACTIVITY_SUM_MONEY = "activity_sum_money", DIRECTOREXPMACHINE = "DirectorExpMachine", LibraryCoin = "LibraryCoin",
        MedicalCoin = "MedicalCoin", PUZZLEPIECE = "PuzzleExchangePiece";

    // Settings and the player.
    public const string
        AUDIO = "Audio", HAPTICS = "Haptics", BGM = "Bgm", HONOR_UNLOCK = "honor_unlock_", BUSINESS_CARD_FIRST_HONOR = "busines_scard_first_honor";

    // The wallet as a whole, levels and worlds.
    public const string
        DATA_CENTER = "data_center", NOW_WORLD = "Now_World", ENTER_EVENT_WORLD = "Enter_Event_World", DOING_EVENT_WORLD = "Doing_Event_World",
        SHOW_EVENT_WORLD = "Show_Event_World", FIRST_INIT_WORLD = "first_init_world_", WORLD_SKIP_UNLOCK = "world_skip_unlock",
        FIRSTSHOWEVENT = "first_show_event", MILESTONENUM = "Milestonenum", Roulette_Income_Director = "Roulette_Income_Director",
        Oktoberfest = "Oktoberfest", Christmas = "Christmas";

    // Logins and time played.
    public const string
        FIRST_LOGIN_TIME = "first_login_time", IS_FIRST_LOGIN_TIME = "is_first_login_time",
        FIRST_LOGIN_AFTERNOVICEGUIDE = "first_login_afterNoviceGuide", LOGIN_TIME = "login_time", LOGIN_SESSION = "login_session",
        ONLINE_LOGIN_TIME = "online_login_time", MAX_LOGIN_TIME = "max_login_time", ACTUAL_LOGIN_DAY = "actual_login_day",
        LOGIN_TIME_STAMP = "login_time_stamp", S_DAY_TIME = "s_day_time", S_ALL_TIME = "s_all_time", CONSECUTIVEDAYS = "ConsecutiveDays";

    // Offers, and rewards for watching ads.
    public const string
        ADS_UPGRADE = "Ads_UPgrade", ADS_BUILDING_NULOCK_NUMBER = "AdsBuildingUnlockNumber_", ALLINONE_ADS_REDDOT = "allinone_ads_reddot",
        Reward = "reward_", REWARDAD = "RewardAd", FIRSTIAP = "firstIAP", FIRSTADREWARD = "FirstAdReward";

    // The collection, and what the mayor's tasks count.
    public const string
        DROP_TAKENUMBER = "Drop_MaxNumber", COLLECTION_UNLOCKDES = "Collection_UnlockDes", GETCOLLECTIONITEM = "GetCollectionItem",
        TIPINCOME = "TipIncome", NEWCIVILIAN = "NewCivilian", DIAMONDCOST = "DiamondCost", DRIVEAWAYMICE = "DriveAwayMice";
}
