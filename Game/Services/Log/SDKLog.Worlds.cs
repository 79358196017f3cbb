namespace Game;

// Coming back, going from world to world, and growing there.
public static partial class SDKLog
{
    private static readonly Saved<bool> hasMap = new("SDKLog_MapButton_Frist", false);

    public static void FirstLogin()
    {
        DesignEvent($"FirstInGame:{Analytics.Installation}");
        SDKTDLog("first_inGame", ("device", Analytics.Installation));
    }

    public static void Login(int day)
    {
        DesignEvent($"Login:{day}");
        SDKTDLog("login", ("day", day));
    }

    /// <summary>Once for every world.</summary>
    public static void FirstEnterScenes()
    {
        string key = World + "Enter";
        if (PlayerPrefsDictionary.GetInt(key, 0) != 0) return;
        PlayerPrefsDictionary.SetInt(key, 1);
        DesignEvent($"{World}:enter");
    }

    /// <summary>The player can travel for the first time.</summary>
    public static void SDKLogGameUnlockMap()
    {
        if (hasMap.Value) return;
        hasMap.Value = true;
        DesignEvent("UnlockMap");
    }

    public static void SceneLevel(int level)
    {
        DesignEvent($"SceneLevel:{level}");
        SDKTDLog("scene_upgrade", ("scene_id", WorldId), ("starlevel", level));
    }

    public static void StarEvent(int level, int multiple)
    {
        DesignEvent($"{World}:SceneLevelReward:{level}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("scene_level_reward", ("scene_id", WorldId), ("level", level), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    public static void UpgradeBuildingEvent(int id, int lv)
    {
        DesignEvent($"{World}:BuildingUpgrade:{id}:{lv}");
        if (GameManager.Kind.IsEvent) A_UpgradeBuildingEvent(id, lv);
        else SDKTDLog("build_upgrade", ("scene_id", WorldId), ("id", id), ("level", lv));
    }

    public static void GoldDecoration(int unitId, int curlevel) =>
        SDKTDLog("GoldDecoration", ("UnitId", unitId), ("scene_id", WorldId), ("level", curlevel));

    /// <summary>Reports the price of a level that adds to all income.</summary>
    public static void GoldDecorationPrice(int unitId, int level, Currency price) => DesignEvent($"GoldDecoration:{unitId}:{level}:{price}");

    public static void DirectorLevelEvent(int directorId, int level)
    {
        DesignEvent($"{World}:DirectorUpgrade:{directorId}:{level}");
        SDKTDLog("director_upgrade", ("scene_id", WorldId), ("id", directorId), ("level", level));
    }

    /// <summary>Reports what the next level of a director would cost.</summary>
    public static void GetDirectorLog(int id, int level, Currency card, Currency coin) =>
        DesignEvent($"Manager:{id}:{level}:cardNeed_{card}:coinNeed_{coin}");

    public static void OfflineReward(int multiple)
    {
        DesignEvent($"OfflineReward:{multiple}:{GetMultipleRewardTag(multiple)}");
        SDKTDLog("offline_reward", ("scene_id", WorldId), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    /// <summary>Reports whether the player has bought with diamonds what he lacked, when that was offered to him.</summary>
    public static void UseDiamondWindow(string reason, bool isUsed) =>
        DesignEvent($"{World}:UseDiamondWindow:{reason}Upgrade:{(isUsed ? GameGAEvent.USEDIAMONDS : GameGAEvent.NOTUSEDIAMONDS)}");
}
