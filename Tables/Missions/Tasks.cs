using Tables.Upgrades;

namespace Tables.Missions;

/// <summary>What there is to be done in every home world, and what many tasks together bring.</summary>
public class Tasks : Table
{
    private const int MilestoneEvery = 7, MilestoneIds = 100;

    public override string Name => "GameData/mission_data";

    protected virtual int Diamonds => 20;
    protected virtual int Coins => 50;

    protected override object Make() => new MissionData { missionsGroup = MakeTasks(), achieveMissionGroup = MakeMilestones() };

    protected static MissionGroup[] MakeTasks() => [.. All.OfType<UpgradeTable>().OrderBy(table => table.World)
        .Select(table => new MissionGroup { id = table.World, missions = new WorldTasks(table).Rows })];

    protected MissionGroup[] MakeMilestones() => [.. MakeTasks().Select(tasks => MakeMilestones(tasks.id, tasks.missions.Length / MilestoneEvery))];

    private MissionGroup MakeMilestones(int world, int count) => new()
    {
        id = world,
        missions = [.. Enumerable.Range(1, count).Select(i => new Mission
        {
            id = MilestoneIds * world + i,
            conditionType = MissionConditionType.MissionComplete,
            conditionValue = $"{MilestoneEvery * i}",
            Reward = ((world == Worlds.First ? i + 2 : i) % 3) switch // a new game begins with the chest
            {
                1 => new(ResourcesType.Diamond, Diamonds),
                2 => new(ResourcesType.Coin, Coins),
                _ => new(i <= 3 ? ResourcesType.FreeChest : i > count - 3 ? ResourcesType.EpicChest : ResourcesType.RareChest, 1),
            },
        })],
    };
}
