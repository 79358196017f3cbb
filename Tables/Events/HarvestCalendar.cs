namespace Tables.Events;

/// <summary>When the fair comes, and what it leaves behind. Once it has been unlocked it returns every week: all later ones are like the second.</summary>
public sealed class HarvestCalendar : Table
{
    private const int Hour = 60, Day = 24 * Hour, Week = 7 * Day; // minutes
    private const int Lasts = 3 * Day, Rewards = Day, UnlockStar = 5;

    public override string Name => "GameData/global_data/Events";

    protected override object Make() => new Dictionary<string, object>
    {
        [nameof(GameData.baseData)] = new Dictionary<string, int>
        {
            [nameof(BaseData.unlockEventSceneEnterStar)] = UnlockStar,
            [nameof(BaseData.enterEventSceneStar)] = UnlockStar + 1,
            [nameof(BaseData.unlockEventRankByMilestone)] = 3,
            [nameof(BaseData.eventSceneEnterLimit)] = Lasts / Hour,
        },
        [nameof(GameData.eventSceneConfigs)] = Enumerable.Range(1, 2).Select(number => new EventSceneConfig
        {
            id = number,
            worldId = Harvest.World,
            comingSoon = number == 1 ? Hour : Week - Lasts - Rewards,
            duration = Lasts,
            rewardEnd = Rewards,
            unlockStar = UnlockStar,
        }).ToArray(),
        [nameof(GameData.eventSceneLoadings)] = new LoadingConfig[]
        {
            new()
            {
                worldId = Harvest.World,
                worldName = $"World_{Harvest.World}_Title",
                RefreshTime = 3,
                LoadingTips = ["HarvestTip_1", "HarvestTip_2", "HarvestTip_3", "HarvestTip_4", "HarvestTip_5"],
            },
        },
        [nameof(GameData.honorWalls)] = new HonorWallData[]
        {
            new() { worldId = Harvest.World, showName = $"World_{Harvest.World}_Title" },
            new() { worldId = Harvest.World + 1, showName = "HonorWall_Winter", comingSoon = 1 },
        },
        [nameof(GameData.honors)] = Trophy.Fair.Reverse().Select((trophy, i) => new HonorData { id = i + 1, rank = trophy.Rank, worldId = Harvest.World })
            .ToArray(),
    };
}
