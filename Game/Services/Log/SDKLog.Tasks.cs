namespace Game;

// Lessons and tasks.
public static partial class SDKLog
{
    public static void GuidanceEvent(string msg)
    {
        DesignEvent($"{World}:Newbie:Guidance:{msg}");
        SDKTDLog("guide", ("step", msg), ("scene_id", WorldId));
    }

    public static void GuidanceChestEvent(string msg)
    {
        DesignEvent($"{World}:GuidanceChest:{msg}");
        SDKTDLog("guide_chest", ("step", msg), ("scene_id", WorldId));
    }

    public static void GuidanceDoubleRewardEvent(string msg)
    {
        DesignEvent($"{World}: GuidanceDoubleReward:{msg}");
        SDKTDLog("guide_double", ("step", msg), ("scene_id", WorldId));
    }

    public static void EventGuidance(int step) => SDKTDLog("event_guide", ("step", step), ("scene_id", WorldId));

    public static void NormalMissionEvent(int id)
    {
        DesignEvent($"{World}:Task:{id}");
        SDKTDLog("task_normal_reward", [("scene_id", WorldId), ("id", id), .. Event.Skip(1)]);
    }

    public static void MilestoneMissionEvent(int id, int multiple)
    {
        var way = multiple <= 1 ? GameGAEvent.NORMAL : ShopManager.Instance.IsNoAds() ? GameGAEvent.NOADSDOUBLE : GameGAEvent.DOUBLE;
        DesignEvent($"{World}:TaskMilestone:{id}:{way}");
        SDKTDLog("task_milestone_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    /// <summary>The mayor has paid for a step.</summary>
    public static void AchieveMissionEvent(int id, int multiple)
    {
        DesignEvent($"{World}:{GameGAEvent.MUNICIPAL}:{id}:{(multiple == 1 ? "Noraml" : GameGAEvent.DOUBLE)}");
        SDKTDLog("municipal_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    /// <summary>What a task has paid. <see cref="SDKLogManager"/> hands it on.</summary>
    public static void SDKLogNormalMissionEvent(int id, int multiple, ResourcesType resourcesType, string number) =>
        DesignEvent($"{World}:TaskPaid:{id}:{multiple}:{resourcesType}:{number}");
}
