namespace Tables.Missions;

/// <summary>
/// Saves know tasks by their numbers, which are therefore unique over all worlds. Each has a picture and comes after one that exists, and the milestones
/// of a world are reached one after another, the last of them with its last tasks.
/// </summary>
public sealed class TasksCanBeDone : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<MissionData>())
        {
            var all = table.missionsGroup.Concat(table.achieveMissionGroup).SelectMany(group => group.missions).ToArray();
            foreach (var twin in all.CountBy(mission => mission.id).Where(twin => twin.Value > 1)) yield return $"{name}: {twin.Value} tasks have the id {twin.Key}.";
            foreach (var task in table.missionsGroup.SelectMany(group => group.missions))
            {
                if (Icons.Find(task.icon) is null) yield return $"{name}: task {task.id} has no picture.";
                if (task.PreconditionId > 0 && !all.Any(mission => mission.id == task.PreconditionId)) yield return $"{name}: what task {task.id} waits for does not exist.";
            }
            foreach (var group in table.achieveMissionGroup)
            {
                var targets = group.missions.Select(milestone => milestone.Target.GetValueInt()).Prepend(0).ToArray();
                if (targets.Zip(targets.Skip(1)).Any(pair => pair.First >= pair.Second)) yield return $"{name}: the milestones of world {group.id} do not rise.";
                if (table.missionsGroup.FirstOrDefault(tasks => tasks.id == group.id) is { } tasks && targets[^1] > tasks.missions.Length)
                    yield return $"{name}: the last milestone of world {group.id} asks for more tasks than there are.";
            }
        }
    }
}
