namespace Game;

/// <summary>
/// A nun of an event. By day she works where she has been sent, or passes the time in her garden; at night she sleeps. What she is told last counts.
/// </summary>
public sealed class ActivityNuns(EventDormitory dormitory, EventBed.SleepingPlace bed) : Character(CharacterType.EventNun)
{
    private const int ShortestRest = 2, LongestRest = 5;
    private const float ToDesk = 2, BreathSeconds = 0.1f, AtBed = 0.2f;

    private static readonly string[] Pastimes = ["Idle", "Talk1", "Talk3", "EmotionHappy"];

    private Wait? doing;
    private bool isCalledBack;

    /// <summary>Where she works, also while she sleeps.</summary>
    public EventUnitSeat? UnitSeat { get; private set; }

    /// <summary>Whether the nun has just arrived at the event and has not seen her home yet.</summary>
    public bool IsNew { get; set; }

    /// <summary>Whether the nun has no work and has not come home yet.</summary>
    public bool IsOnWay => IsNew || isCalledBack;

    private static ActivityData Table => G.dc.gsd.activityData;
    private static WorkdayPhase Phase => GameTimeCtrl.Instance.Phase;

    /// <summary>Gives her a place to work at, or none. At night she sleeps on and finds out in the morning.</summary>
    public void Assign(EventUnitSeat? seat)
    {
        UnitSeat?.character = null;
        UnitSeat = seat;
        seat?.character = this;
        (IsNew, isCalledBack) = (false, seat is null);
        if (Phase != WorkdayPhase.Sleep) GoOn();
    }

    /// <summary>Runs to a place. Over when she is there; a nun who is called back meanwhile runs on until she has something to do again.</summary>
    internal Routine Hurry(Vector3 place) => Hurry(place, Table.NunsRunSpeed - Table.NunsSpeed);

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
        doing = Run((Phase, UnitSeat) switch
        {
            (WorkdayPhase.Sleep, _) => Sleep(),
            (WorkdayPhase.Morning, { } seat) => ComeEarly(seat),
            (_, { } seat) => seat.Work(this),
            _ => Rest(),
        });
    }

    private async Routine Hurry(Vector3 place, float haste)
    {
        Clean();
        AddSpeed = haste;
        await NavMove(place);
        AddSpeed = 0;
    }

    private async Routine Sleep()
    {
        try
        {
            if (Vector3.Distance(Position, bed.Beside) > AtBed)
            {
                ShowEmoji(EmojiGroupType.Sleepy, isBrief: false);
                await Hurry(bed.Beside, UnitSeat is null && !IsOnWay ? 0 : Table.NunsResetToWorkSpeed - Table.NunsSpeed);
                HideEmoji();
                await Seconds(BreathSeconds);
            }
            IsNew = isCalledBack = false;
            bed.LieDown(this);
            await new Wait(this); // until the morning ends it
        }
        finally
        {
            HideEmoji();
            bed.GetUp();
        }
    }

    private async Routine ComeEarly(EventUnitSeat seat)
    {
        ShowEmoji(EmojiType.Flexed);
        AudioManager.Instance.PlaySfx_ScreenInside(Sounds.Steps, Position);
        await Hurry(seat.Position, ToDesk);
        Stand(seat.Position, seat.Node.Forward);
    }

    /// <summary>Goes from one place of the garden or the fairground to another. She leaves hers only when there is a free one.</summary>
    private async Routine Rest()
    {
        if (Phase == WorkdayPhase.Morning) ShowEmoji(EmojiType.Flexed);
        QueueSeat? spot = null;
        try
        {
            while (true)
            {
                if (dormitory.FindSpot() is { } next)
                {
                    spot?.Free();
                    (spot = next).AddUser(Node);
                    if (IsNew) await Hurry(next.seat.Position);
                    else await NavMove(next.seat.Position);
                    IsNew = isCalledBack = false;
                    Stand(next.seat.Position, next.seat.Forward);
                    PlayAnimation(dormitory.IsBench(next) ? "Sit" : Stage.Random.GetItems(Pastimes, 1)[0]);
                }
                await Seconds(float.Lerp(ShortestRest, LongestRest, Stage.Random.NextSingle()));
            }
        }
        finally
        {
            spot?.Free();
        }
    }
}
