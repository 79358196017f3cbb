namespace Game;

/// <summary>The hour of a world. It goes on while the player is away, and light, lamps and music follow it.</summary>
public sealed class GameTimeCtrl : SingleInstance<GameTimeCtrl>
{
    private const float DayHours = 24, TickSeconds = 0.2f, SavedEvery = 1, Noon = 12.5f;
    private const int Steps = 32; // the light changes by so little that nobody sees it, and seldom enough to be cheap

    // How late it looks at an hour; evenly between two of them.
    private static readonly (float Hour, float Lateness)[] Look =
    [
        (0, Daylight.Night), (5, Daylight.Night), (6, Daylight.Morning), (8, Daylight.Morning), (9, Daylight.Noon), (17, Daylight.Noon),
        (18, Daylight.Evening), (19, Daylight.Evening), (20, Daylight.Night), (DayHours, Daylight.Night),
    ];

    private Saved<float> Hour => field ??= new($"SceneNowDayTime_{GameManager.Instance.WorldId}", -1);
    private string LastSeen => field ??= $"SceneOfflineTime_{GameManager.Instance.WorldId}";
    private WorldDay Day => field ??= GameManager.Kind.Day;
    private float shown = -1;
    private DayPart part;

    /// <summary>From 0 to 24.</summary>
    public float NowDayTime { get => Hour.Value; private set => Hour.Value = value; }

    /// <summary>What those who work in an event do now.</summary>
    public WorkdayPhase Phase => Day.Routine?.At(NowDayTime) ?? WorkdayPhase.Work;

    /// <summary>The hour stays as it is, which only a developer wants.</summary>
    public bool StandsStill { get; set; }

    /// <summary>When those who work in an event go to bed, and when they get up.</summary>
    public (float From, float To) Sleep => Day.Routine?.Sleep ?? default;

    /// <summary>Lamps are lit.</summary>
    public bool IsNight => LatenessAt(NowDayTime) > Daylight.Evening;

    public DayPart Part => IsNight ? DayPart.Night : NowDayTime < Noon ? DayPart.Morning : DayPart.Afternoon;

    /// <summary>How late it looks at that hour, for <see cref="Daylight.Shine"/>.</summary>
    public static float LatenessAt(float hour)
    {
        int next = 1;
        while (next < Look.Length - 1 && Look[next].Hour <= hour) next++;
        var (from, to) = (Look[next - 1], Look[next]);
        return float.Lerp(from.Lateness, to.Lateness, (hour - from.Hour) / (to.Hour - from.Hour));
    }

    /// <summary>As a clock says it: 19:30.</summary>
    public static string GetTime(float hour) => $"{(int)hour % 24:d2}:{(int)(hour % 1 * 60):d2}";

    /// <summary>Jumps to an hour and stays there.</summary>
    public void GMTimeChange(float hour)
    {
        StandsStill = false;
        Pass((hour - NowDayTime + DayHours) % DayHours * (Day.Seconds / DayHours));
        StandsStill = true;
    }

    protected override void OnCreate()
    {
        if (NowDayTime < 0) NowDayTime = Day.FirstHour;
        Pass(Moment.Since(LastSeen, BrixTime.UtcNow));
        Shine();
        part = Part;
        Listen(GameManager.halfhalfSecondUpdataAction, () => Pass(TickSeconds));
        Every(SavedEvery, () => Moment.Save(LastSeen, BrixTime.UtcNow));
    }

    private void Pass(float seconds)
    {
        if (StandsStill) return;
        float before = NowDayTime;
        NowDayTime = (before + seconds * (DayHours / Day.Seconds)) % DayHours;
        if (Day.Routine is { } routine && routine.At(before) != routine.At(NowDayTime)) Tell(new WorkdayChanged(routine.At(NowDayTime)));
        Shine();
        if (Part == part) return;
        part = Part;
        Tell(new DayPartBegun(part));
    }

    private void Shine()
    {
        float lateness = MathF.Round(LatenessAt(NowDayTime) * Steps) / Steps;
        if (lateness == shown) return;
        shown = lateness;
        Theme.Now.Daylight.Shine(Stage.Drawables.Light, lateness);
    }
}
