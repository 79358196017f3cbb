namespace Tables.Missions;

/// <summary>The milestones of a world ask for more and more tasks, and the last one for no more than there are.</summary>
public sealed class MilestonesAreReached : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<MissionData>())
        foreach (var group in table.achieveMissionGroup)
        {
            int last = 0;
            foreach (var milestone in group.missions)
            {
                int target = milestone.Target.GetValueInt();
                if (target <= last) yield return $"{name}: milestone {milestone.id} asks for no more than the one before.";
                last = target;
            }
            if (Array.Find(table.missionsGroup, tasks => tasks.id == group.id) is { } tasks && last > tasks.missions.Length)
                yield return $"{name}: the last milestone of world {group.id} asks for more tasks than there are.";
        }
    }
}
