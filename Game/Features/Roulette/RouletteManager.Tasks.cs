namespace Game;

// The tasks that fill the pass. They rest when it is over.
public sealed partial class RouletteManager
{
    private readonly OnceADay newTasks = new("RouletteDailyIndex");
    private readonly OnceInEach newWeek = new("RouletteWeeklyIndex", static () => BPMgr.Instance.WeeksOver);

    public PassTask[] DailyTasks => field ??= [.. Data.NormalRoulette.DailyMissions.Select(row => new PassTask(row))];

    /// <summary>All steps of all rows. Of each row only one is to be done at a time.</summary>
    public PassTask[] WeeklyTasks => field ??=
        [.. Data.NormalRoulette.WeeklyMissions.SelectMany(row => row.MissionNumber.Select((_, step) => new PassTask(row, step)))];

    /// <summary>How many are done and wait for the player. A full pass has no use for them.</summary>
    public int WaitingTasks => BPMgr.Instance is { IsOpenPass: true, IsMaxLevel: false }
        ? DailyTasks.Count(task => task.Mission.IsReady) + WeeklyTasks.Count(IsReadyNow) : 0;

    /// <summary>Whether a task is the step of its row that can be worked on, or the last one when all are done.</summary>
    public bool IsNow(PassTask task)
    {
        var row = WeeklyTasks.Where(other => other.Row == task.Row);
        return task == (row.FirstOrDefault(other => !other.Mission.IsClaimed) ?? row.Last());
    }

    /// <summary>The pass gets what a finished task is worth.</summary>
    public void TakeReward(PassTask task)
    {
        if (!task.Mission.IsReady || !BPMgr.Instance.IsOpenPass) return;
        task.Finish();
        BPMgr.Instance.AddPassEx(task.Experience);
        Tell(new PassTaskRewarded(task));
    }

    private void BeginTasks()
    {
        Renew();
        Listen(GameManager.perSecondUpdataAction, Renew);
        Hear<DeedDone>(deed =>
        {
            foreach (var task in DailyTasks) task.Count(deed);
            foreach (var task in WeeklyTasks) task.Count(deed);
        });
    }

    private bool IsReadyNow(PassTask task) => task.Mission.IsReady && IsNow(task);

    // Also after nights and weeks in which nobody played.
    private void Renew()
    {
        if (!BPMgr.Instance.IsOpenPass) return;
        if (newTasks.IsDue) Begin(DailyTasks, newTasks);
        if (newWeek.IsDue) Begin(WeeklyTasks, newWeek);
    }

    private static void Begin(PassTask[] tasks, OnceInEach turn)
    {
        turn.Note();
        Array.ForEach(tasks, static task => task.Begin());
    }
}
