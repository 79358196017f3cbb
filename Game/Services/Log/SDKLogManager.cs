namespace Game;

/// <summary>
/// Reports what tasks have paid, one every few seconds, so that many rewards make no burst. What still waits is saved, but the next start does not read it.
/// </summary>
public sealed class SDKLogManager : SingleInstance<SDKLogManager>
{
    private const float Pause = 5;

    private static readonly Saved<string> saved = new("SDKLogTaskNoAddLogStr", "");

    private readonly List<(int Task, int Multiple, ResourcesType Reward, string Amount)> waiting = [];

    public SDKLogManager() => Node.Survives = true;

    /// <summary>Queues a report. One that waits already is not queued again.</summary>
    public void AddTaskLog(int id, int multiple, ResourcesType resourcesType, string number)
    {
        if (waiting.Contains((id, multiple, resourcesType, number))) return;
        waiting.Add((id, multiple, resourcesType, number));
        Save();
    }

    protected override void OnCreate() => Every(Pause, Take);

    private void Take()
    {
        if (waiting is not [var (task, multiple, reward, amount), ..]) return;
        SDKLog.SDKLogNormalMissionEvent(task, multiple, reward, amount);
        waiting.RemoveAt(0);
        Save();
    }

    private void Save() => saved.Value = string.Join('/', waiting.Select(report => $"{report.Task}:{report.Multiple}:{report.Reward}:{report.Amount}"));
}
