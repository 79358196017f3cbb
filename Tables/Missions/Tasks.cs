using System.Text.Json;
using Tables.Upgrades;

namespace Tables.Missions;

/// <summary>What there is to be done in every home world, and what many tasks together bring.</summary>
public class Tasks : Table
{
    private const int MilestoneEvery = 7, MilestoneIds = 100;

    public override string Name => "GameData/mission_data";

    protected virtual int Diamonds => 20;
    protected virtual int Coins => 50;

    protected override object Make()
    {
        var groups = All.OfType<UpgradeTable>().Select(MakeGroup).OrderBy(group => group.id).ToArray();
        return new MissionData { missionsGroup = groups, achieveMissionGroup = [.. groups.Select(MakeMilestones)] };
    }

    private static MissionGroup MakeGroup(UpgradeTable table) => new() { id = table.World, missions = new WorldTasks(table).Rows };

    private MissionGroup MakeMilestones(MissionGroup tasks)
    {
        int count = tasks.missions.Length / MilestoneEvery;
        return new()
        {
            id = tasks.id,
            missions = [.. Enumerable.Range(1, count).Select(i => new Mission
            {
                id = MilestoneIds * tasks.id + i,
                conditionType = MissionConditionType.MissionComplete,
                conditionValue = $"{MilestoneEvery * i}",
                Reward = (i % 3) switch
                {
                    1 => new(ResourcesType.Diamond, Diamonds),
                    2 => new(ResourcesType.Coin, Coins),
                    _ => new(i == 3 ? ResourcesType.FreeChest : i > count - 3 ? ResourcesType.EpicChest : ResourcesType.RareChest, 1),
                },
            })],
        };
    }
}
