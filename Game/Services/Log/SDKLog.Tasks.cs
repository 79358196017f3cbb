namespace Game;

// Lessons and tasks.
public static partial class SDKLog
{
    public static void GuidanceEvent(string msg)
    {
        DesignEvent($"{World}:Newbie:Guidance:{msg}");
        SDKTDLog("guide", ("step", msg), ("scene_id", WorldId));
    }

    public static void EventGuidance(int step) => SDKTDLog("event_guide", ("step", step), ("scene_id", WorldId));

    public static void NormalMissionEvent(int id)
    {
        DesignEvent($"{World}:Task:{id}");
        SDKTDLog("task_normal_reward", [("scene_id", WorldId), ("id", id), .. Event.Skip(1)]);
    }

    public static void MilestoneMissionEvent(int id, int multiple)
    {
        DesignEvent($"{World}:TaskMilestone:{id}:{(multiple <= 1 ? "Normal" : ShopManager.Instance.IsNoAds() ? "NoAds Double" : "Double")}");
        SDKTDLog("task_milestone_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));
    }

    /// <summary>A task of the mayor's or of the collection.</summary>
    public static void AchieveMissionEvent(int id, int multiple) =>
        SDKTDLog("municipal_reward", ("scene_id", WorldId), ("id", id), ("reward_status", GetMultipleRewardTag(multiple)));

    /// <summary>What a task has paid. <see cref="SDKLogManager"/> hands it on.</summary>
    public static void SDKLogNormalMissionEvent(int id, int multiple, ResourcesType resourcesType, string number) =>
        DesignEvent($"{World}:TaskPaid:{id}:{multiple}:{resourcesType}:{number}");
}
