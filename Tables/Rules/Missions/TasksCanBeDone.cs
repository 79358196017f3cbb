namespace Tables.Missions;

/// <summary>Saves know tasks by their numbers, which are therefore unique over all worlds. Each has a picture and comes after one that exists.</summary>
public sealed class TasksCanBeDone : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<MissionData>())
        {
            var tasks = table.missionsGroup.SelectMany(group => group.missions).ToArray();
            var ids = tasks.Concat(table.achieveMissionGroup.SelectMany(group => group.missions)).CountBy(mission => mission.id).ToDictionary();
            foreach (var (id, count) in ids.Where(id => id.Value > 1)) yield return $"{name}: {count} tasks have the id {id}.";
            foreach (var task in tasks.Where(task => Icons.Find(task.icon) is null)) yield return $"{name}: task {task.id} has no picture.";
            foreach (var task in tasks.Where(task => task.PreconditionId > 0 && !ids.ContainsKey(task.PreconditionId)))
                yield return $"{name}: what task {task.id} waits for does not exist.";
        }
    }
}
