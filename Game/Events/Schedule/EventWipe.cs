namespace Game;

/// <summary>
/// Forgets all that one event has left in its world, so that the next one begins there like the first. Home worlds run it, where nothing of the event lives.
/// What the player has bought for good stays, and so does what belongs to the house.
/// </summary>
internal static class EventWipe
{
    // {0} is the world. All keys go that begin so.
    private static readonly string[] starts =
    [
        "{0}_", "GuidanceStep", "SceneOfflineTime_{0}",
        "BuildPeopleNumber", "BuildNewPeopleNumber", "AdsBuildingUnlockNumber_{0}_", "SkillLevel", "A_Directore", "Active_", "IAPBuildEffectTime",
        "Lottery", "ActLotterySave", "MissionFirstIn", "ActMissionReward_",
        "IncentiveRaffleActivity", "IRA",
        "EPR_ProgressValue", "EPR_NextProgressIndex", "EPR_RewardClaim_", "EventProgress_First",
        "event_milestone_reward_{0}_", "event_milestone_complete_{0}_", "event_milestone_last_completed", "st_leader_board", "last_day_even_scene_res",
    ];

    // These are whole names, since others begin with them.
    private static readonly string[] names =
        ["first_init_world_{0}", "noviceGuidance_{0}", "SceneNowDayTime_{0}", "milestone_has_score_{0}", "PiggyBankActivityReward", "PiggyBankValueActivity"];

    private static readonly string[] ofPacks =
        ["product_res_pack{0}", "product_res_pack_first_{0}", "product_res_pack_limit_time_{0}", "product_res_pack_limitTime_Finish_{0}"];

    public static void Clear(int world, int scene)
    {
        var saves = Stage.Current.Saves;
        foreach (var start in starts) saves.Forget(string.Format(start, world));
        foreach (var name in names) saves.Delete(string.Format(name, world));
        foreach (var item in ShopManager.ShopData.eventSceneRes)
        {
            saves.Forget(item.productId);
            saves.Delete("BuyCount" + item.productId);
        }
        foreach (var pack in ShopManager.ShopData.eventScenePacks)
            foreach (var name in ofPacks) saves.Delete(string.Format(name, pack.productId));
        foreach (var item in ActivitySave.ResourcesList.Append(G.DIRECTOREXPMACHINE).Append(EventMilestoneManager.ScoreItem(world)))
            G.dc.CleanItem(item, world);
        SDKLog.ClearActiveStarTime();
        saves.Set($"event_scene_clear_{scene}_{world}", true);
    }
}
