namespace Game;

// What is bought and earned.
public static partial class SDKLog
{
    public static void UpgradeBuildingEvent(int id, int lv)
    {
        DesignEvent($"{World}:BuildingUpgrade:{id}:{lv}");
        SDKTDLog("build_upgrade", "scene_id", GameManager.Instance.WorldId, "id", id, "level", lv);
    }

    public static void GoldDecoration(int UnitId, int curlevel) =>
        SDKTDLog("GoldDecoration", "UnitId", UnitId, "scene_id", GameManager.Instance.WorldId, "level", curlevel);

    public static void DirectorLevelEvent(int directorId, int level)
    {
        DesignEvent($"{World}:DirectorUpgrade:{directorId}:{level}");
        SDKTDLog("director_upgrade", "scene_id", GameManager.Instance.WorldId, "id", directorId, "level", level);
    }

    public static void StarEvent(int level, int multiple)
    {
        DesignEvent($"{World}:SceneLevelReward:{level}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("scene_level_reward", "scene_id", GameManager.Instance.WorldId, "level", level, "reward_status", GetMultipleRewardTag(multiple));
    }

    public static void OfflineReward(int multiple)
    {
        DesignEvent($"OfflineReward:{multiple}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("offline_reward", "scene_id", GameManager.Instance.WorldId, "reward_status", GetMultipleRewardTag(multiple));
    }

    /// <summary>What was missing could be had for diamonds.</summary>
    public static void UseDiamondWindow(string reason, bool isUsed) =>
        DesignEvent($"{World}:UseDiamondWindow:{reason}Upgrade:{(isUsed ? "useDiamond" : "notUseDiamond")}");

    /// <summary>How a reward was multiplied.</summary>
    public static string GetMultipleRewardTag(int multiple) => multiple switch
    {
        2 => GameManager.Instance.playAdMode,
        3 => "UseDiamonds",
        _ => "Normal",
    };
}
