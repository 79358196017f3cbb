namespace Game;

// How many films are watched, and what the first one was for.
public static partial class SDKLog
{
    private const string DailyReward = "Daily_Reward_";

    private static readonly Dictionary<string, string> AdIds = new()
    {
        ["Order_Speed_Up"] = "OrderSpeedUp",
        ["municipal_Ads_Double"] = "DutyDoubleClaim",
        ["Ads_Money"] = "CarriageCoin",
        ["Ads_Hunger"] = "CanteenSpeedUp",
        ["scene_Ads_Diamonds"] = "SceneGold",
        ["Ads_Double"] = "IncomeDouble",
        ["Ads_Coin"] = "CarriageBelief",
        ["scene_Ads_Coin"] = "SceneBelief",
        ["Nuns_Speed_Up"] = "NunsSpeedUp",
        ["Ads_Star_Reward"] = "StarRewardDouble",
        ["Offline_Double"] = "OfflineRewardDouble",
        ["Ads_Civilians"] = "NeedCivilianNow",
        ["scene_Ads_Money"] = "SceneCoin",
        ["mission_Ads_Double"] = "MilestoneDoubleClaim",
        ["Ads_UPgrade"] = "UpgradeAd",
        ["CollectionItem_Ads_Double"] = "CollectionDoubleClaim",
        ["CollectionNoble_Ads_Double"] = "CollectionNobleDoubleClaim",
        ["Ads_Diamonds"] = "CarriageGold",
        ["shop_adChest"] = "ShopFreeChest",
    };

    /// <summary>What reports call the thing that a film was watched for; "0" if it has no name there.</summary>
    public static string GetAdId(string placement) => placement switch
    {
        _ when placement.Contains("Repair") => "RenovateDouble",
        _ when AdIds.TryGetValue(placement, out var id) => id,
        _ when placement.Contains("Unlock_Building_") => "ConstructFaster",
        _ when placement.Contains(DailyReward) => "DailyLoginDoubleClaim",
        _ => "0",
    };

    private static void SDKLogGetRewardAdCount(string placement)
    {
        int count = adsAsked.Value;
        string id = GetAdId(placement);
        PlayerPrefsDictionary.SetInt(id, PlayerPrefsDictionary.GetInt(id, 0) + 1);
        if (count == 1) SDKLogFirstAdRewardLog(placement);
        int every = count switch // the more films somebody watches, the less often it is told
        {
            <= 50 => 1,
            <= 100 => 10,
            <= 1000 => 50,
            _ => 100,
        };
        if (count % every != 0) return;
        DesignEvent($"RewardAdCount:{count}");
        SDKTDLog("ad_getReward_count", ("count", count));
    }

    private static void SDKLogFirstAdRewardLog(string placement)
    {
        if (adsRewarded.Value != 1) return;
        var type = placement.Contains(DailyReward) ? DailyReward : placement;
        DesignEvent($"FirstAdReward:{type}:{StarLevel}_{WorldId}:{Milestones}:{GameTimeManager.Instance.AllOnlineMinute}");
        SDKTDLog(GameGAEvent.FIRSTAD, ("type", type), ("starlevel", StarLevel), ("scene_id", WorldId),
            ("milestone", Milestones), ("day_count", GameTimeManager.GetActualDay()));
    }

    private static void SDKLogFirstAdLog(string placement)
    {
        if (adsAsked.Value == 1) DesignEvent($"firstAd:scene{WorldId}:{placement}:{StarLevel}:{GameTimeManager.Instance.allPlayTime}:");
    }
}
