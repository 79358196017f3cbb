using System.Globalization;

namespace Game;

/// <summary>
/// For a while the tasks of an event bring more. It begins once in each event, when the first lesson is over, and runs on while the game is closed.
/// </summary>
public sealed class ActMissionRewardManager : SingleInstance<ActMissionRewardManager>
{
    private static readonly Saved<bool> hasBegun = new(ActivitySave.MissionFirstIn, false), wasOver = new(ActivitySave.ActMissionReward_IsActivityEnded, false);
    private static readonly Saved<string> start = new(ActivitySave.ActMissionReward_StartTime, ""), end = new(ActivitySave.ActMissionReward_EndTime, "");

    private DateTime endsAt;

    /// <summary>Percent that tasks pay more right now.</summary>
    public int Bonus => SecondsLeft > 0 ? Table.bonus : 0;

    /// <summary>0 when it is over or has not begun.</summary>
    public float SecondsLeft => MathF.Max(0, (float)(endsAt - ServerTime.Instance.NowUtc).TotalSeconds);

    private static ActMissionRewardData Table => G.dc.gsd.actMissionRewardData;

    public override void Init()
    {
        if (hasBegun.Value) endsAt = Read(end.Value);
        else Run(BeginAfterLesson());
    }

    private async Routine BeginAfterLesson()
    {
        await Until(() => NoviceGuidance.Instance.isFinishGuide);
        var now = ServerTime.Instance.NowUtc;
        endsAt = now.AddMinutes(Table.duration);
        (start.Value, end.Value, wasOver.Value, hasBegun.Value) = (Write(now), Write(endsAt), false, true);
        UIManager.Greet<ActMissionRewardPanel>();
    }

    private static string Write(DateTime utc) => utc.ToString("o", CultureInfo.InvariantCulture);

    /// <summary>Long ago where nothing can be read: then it is over.</summary>
    private static DateTime Read(string saved) =>
        DateTime.TryParseExact(saved, "o", CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) ? time.ToUniversalTime() : default;
}
