namespace Game;

/// <summary>
/// A nun of an event. By day she works where she has been sent, or strolls round her dormitory; at night she sleeps. What she is told last counts.
/// </summary>
public sealed class ActivityNuns(EventDormitory dormitory, Node bed) : Character(CharacterType.EventNun)
{
    private const int ShortestRest = 2, LongestRest = 5;

    private Wait? doing;

    /// <summary>Where she works, also while she sleeps.</summary>
    public EventUnitSeat? UnitSeat { get; private set; }

    private static ActivityData Table => G.dc.gsd.activityData;

    /// <summary>Gives her a place to work at, or none.</summary>
    public void Assign(EventUnitSeat? seat)
    {
        UnitSeat?.character = null;
        UnitSeat = seat;
        seat?.character = this;
        GoOn();
    }

    /// <summary>Hurries to a place. Over when she is there.</summary>
    internal async Routine Hurry(Vector3 place)
    {
        AddSpeed = Table.NunsRunSpeed - Table.NunsSpeed;
        try
        {
            await NavMove(place);
        }
        finally
        {
            AddSpeed = 0;
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        speed = Table.NunsSpeed;
        Hear<WorkdayChanged>(_ => GoOn());
        GoOn();
    }

    private void GoOn()
    {
        doing?.Stop();
        doing = Run(GameTimeCtrl.Instance.Phase == WorkdayPhase.Sleep ? Sleep() : UnitSeat is { } seat ? seat.Work(this) : Stroll());
    }

    private async Routine Sleep()
    {
        await Hurry(bed.Position);
        PlayAnimation("SleepDown");
        Stand(bed.Position, bed.Forward);
    }

    private async Routine Stroll()
    {
        while (true)
        {
            if (dormitory.FindSpot() is { } spot) await NavMove(spot);
            await Seconds(Stage.Random.Next(ShortestRest, LongestRest + 1));
        }
    }
}
