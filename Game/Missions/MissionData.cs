namespace Game;

/// <summary>The table of tasks and milestones, by world.</summary>
[Table("GameData/mission_data"), Table("GameData/BTest/mission_data_GtoB"), Table("GameData/BTest/mission_data_order"), Table("ActivityData/*/mission_data")]
public sealed class MissionData
{
    public MissionGroup[] missionsGroup = [], achieveMissionGroup = [];

    /// <summary>The tasks of a world, the ones to do first in front.</summary>
    public Mission[] GetMissions(int world) => [.. Find(missionsGroup, world).OrderBy(mission => mission.priority)];

    /// <summary>What the player gets for many tasks. Each asks for how many he has done in that world altogether.</summary>
    public Mission[] GetMilestones(int world) => Find(achieveMissionGroup, world);

    private static Mission[] Find(MissionGroup[] groups, int world) => Array.Find(groups, group => group.id == world)?.missions ?? [];
}

public sealed class MissionGroup
{
    [RowKey] public int id;
    public Mission[] missions = [];
}
