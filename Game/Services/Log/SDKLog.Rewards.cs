namespace Game;

// What the features give away.
public static partial class SDKLog
{
    public static void CollectionItemEvent(int id, int multiple)
    {
        DesignEvent($"Collection:item:{id}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("item_collection_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    public static void CollectionNobleEvent(int id, int multiple)
    {
        DesignEvent($"Collection:noble:{id}:{GetMultipleRewardTag(multiple)}:{World}");
        SDKTDLog("vip_collection_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    public static void RenovateEvent(int id, int multiple)
    {
        DesignEvent($"{World}:Renovation:{id}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("renovate_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    public static void GrowthFundReward(int id, string type)
    {
        DesignEvent($"GrowthFund:{id}:{type}");
        SDKTDLog("growth_fund_reward", ("id", id), ("reward_type", type));
    }

    /// <summary>The gift of a day of the week.</summary>
    public static void DailyGift(int day, int multiple) => DesignEvent($"DailyReward:{day}:{GetMultipleRewardTag(multiple)}");

    public static void DailyLoginReward(int day, string type, int count)
    {
        DesignEvent($"DailyLogin:{day}:{type}:{count}");
        SDKTDLog("daily_login_reward", ("day", day), ("reward_type", type), ("round", count));
    }

    public static void BattlePassReward(int level, string type)
    {
        DesignEvent($"BattlePass:{level}:{type}");
        SDKTDLog("battle_pass_reward", ("level", level), ("reward_type", type));
    }

    public static void MonthlyCardReward(int day)
    {
        DesignEvent($"MonthlyCard:{day}");
        SDKTDLog("monthly_car_reward", ("day", day));
    }

    public static void RouletteReward(int id, int count)
    {
        DesignEvent($"RouletteReward:{id}:{count}");
        SDKTDLog("roulette_reward", ("id", id), ("count", count));
    }

    public static void RouletteMission(int id, string type, int day)
    {
        DesignEvent($"RouletteMission:{type}:{day}:{id}");
        SDKTDLog("roulette_mission", ("id", id), ("reward_type", type), ("onlineDay", day));
    }

    public static void PuzzleThemeReward(int tid, int rid) => SDKTDLog("puzzle_theme_reward", ("theme_id", tid), ("reward_id", rid));
    public static void PuzzleChapterReward(int cid) => SDKTDLog("puzzle_chapter_reward", ("chapter_id", cid));
    public static void PuzzleLight(int id, int tid) => SDKTDLog("puzzle_piece", ("id", id), ("theme_id", tid));
}
