namespace Game;

/// <summary>The day of the nuns.</summary>
/// <param name="Hour">From 0 to 24.</param>
/// <param name="Sleep">When they go to bed, and when they get up.</param>
public sealed record FairDay(Func<float> Hour, (float From, float To) Sleep)
{
    private const float Hours = 24;

    /// <summary>The day that passes in this world.</summary>
    public static FairDay Now => new(() => GameTimeCtrl.Instance.NowDayTime, GameTimeCtrl.Instance.Sleep);

    /// <summary>The share of the day that they sleep.</summary>
    public float Night => Since(Sleep.To) / Hours;

    public bool IsNight => Since(Hour()) < Since(Sleep.To);

    public float MiddleOfNight => (Sleep.From + Since(Sleep.To) / 2) % Hours;

    /// <summary>How late it is, as clocks write it.</summary>
    public Phrase SayHour() => $"{(int)Hour():00}:{(int)(Hour() % 1 * 60):00}";

    /// <summary>When they go to bed, or get up.</summary>
    public Phrase SayNext() => IsNight ? Texts.GetUpAt(Sleep.To) : Texts.GoToBedAt(Sleep.From);

    private float Since(float hour) => (hour - Sleep.From + Hours) % Hours;
}

/// <summary>A ring of 24 hours with midnight at the top. The sun wanders round it, and through the dark part the moon.</summary>
public sealed class DayDial : Widget
{
    private const float Hours = 24, Way = 25 / 64f, Light = 0.31f; // how far out the sun is, and how large

    private readonly FairDay day;
    private readonly Image light;

    /// <param name="middle">What stands inside the ring.</param>
    public DayDial(FairDay day, Widget middle)
    {
        this.day = day;
        OwnSize = new(150, 150);
        middle.Place = Centre();
        Children =
        [
            new Image(Icons.RingEdge) { Place = Fill(), IsGhost = true },
            new Image(Icons.DayRing) { Place = Fill(), IsGhost = true },
            new Image(Icons.NightRing)
            {
                Place = Fill(),
                IsGhost = true,
                Filling = Filling.Clockwise,
                Filled = day.Night,
                Angle = -360 * day.Sleep.From / Hours,
            },
            middle,
            light = new Image(null) { Look = () => day.IsNight ? Icons.NightSky : Icons.Sun, IsGhost = true },
        ];
    }

    /// <summary>Where on the ring an hour is, from the middle, in a dial of size 1.</summary>
    public static Vector2 Spot(float hour)
    {
        var (sin, cos) = MathF.SinCos(hour / Hours * MathF.Tau);
        return Way * new Vector2(sin, cos);
    }

    protected override void OnFit() => Move();
    protected override void OnRead() => Move();

    private void Move() => light.Place = Centre(0, 0, Light * Size.X, Light * Size.Y) with { Offset = Size * Spot(day.Hour()) };
}
