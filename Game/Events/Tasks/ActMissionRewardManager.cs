namespace Game;

/// <summary>
/// For a while the tasks of an event bring more. It begins once in each event, when the first lesson is over, and runs on while the game is closed.
/// </summary>
public sealed class ActMissionRewardManager : SingleInstance<ActMissionRewardManager>
{
    private static readonly Saved<bool> hasBegun = new(ActivitySave.MissionFirstIn, false), wasOver = new(ActivitySave.ActMissionReward_IsActivityEnded, false),
        isTold = new("ActMissionReward_IsTold", false);
    private static readonly SavedTime start = new(ActivitySave.ActMissionReward_StartTime), end = new(ActivitySave.ActMissionReward_EndTime);

    /// <summary>Percent that tasks pay more as long as it lasts.</summary>
    public static int Percent => Table.bonus;

    /// <summary>Percent that they pay more right now.</summary>
    public int Bonus => SecondsLeft > 0 ? Percent : 0;

    /// <summary>0 when it is over or has not begun.</summary>
    public float SecondsLeft => end.Utc is { } utc ? MathF.Max(0, (float)(utc - ServerTime.Instance.NowUtc).TotalSeconds) : 0;

    private static ActMissionRewardData Table => G.dc.gsd.actMissionRewardData;

    public override void Init() => Run(BeginAfterLesson());

    private async Routine BeginAfterLesson()
    {
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        if (!hasBegun.Value)
        {
            var now = ServerTime.Instance.NowUtc;
            (start.Utc, end.Utc, wasOver.Value, hasBegun.Value) = (now, now.AddMinutes(Table.duration), false, true);
        }
        if (Bonus > 0 && !isTold.Value) UIManager.Greet<ActMissionRewardPanel>(_ => isTold.Value = true); // he may have left before it was time for that
    }
}
