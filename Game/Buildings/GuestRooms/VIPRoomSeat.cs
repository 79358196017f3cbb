namespace Game;

/// <summary>
/// A room that a group of guests has for a while. Each goes from one thing to the next in it, from the plain to the fine, while their nun waits in a corner.
/// </summary>
public sealed class VIPRoomSeat : Component
{
    private const float ShortestAction = 5, UsualAction = 6, LastChange = 2, TurnSeconds = 0.3f;

    private readonly LinePath way;
    private readonly Node nunStand;
    private readonly Node[] meetingPoints;
    private readonly DoAction[] doActions;
    private readonly Dictionary<Character, DoAction> dicDoAction = [];
    private Bar bar = null!;

    /// <summary><paramref name="way"/> leads from the hall into the room; at the <paramref name="meetingPoints"/> the guests gather to leave.</summary>
    public VIPRoomSeat(LinePath way, Node nunStand, Node[] meetingPoints, DoAction[] doActions)
    {
        (this.way, this.nunStand, this.meetingPoints, this.doActions) = (way, nunStand, meetingPoints, doActions);
        Children = [way, nunStand, .. meetingPoints, .. doActions];
    }

    public SeatState seatState { get; private set; } = SeatState.Idle;

    /// <summary>When the last guests were out of it.</summary>
    public double LeftAt { get; private set; } = double.MinValue;

    /// <summary>Where there is one, the nun waits before it and it is closed meanwhile.</summary>
    public RoomDoor? Door
    {
        get;
        init
        {
            field = value;
            if (value is not null) Node.Add(value);
        }
    }

    /// <summary>Where one sees how long they still stay, clear of their faces.</summary>
    public required Vector3 BarAt { get; init; }

    private int MaxLevel => doActions.Max(action => action.actionLevel);

    /// <summary>Somebody is going to have it next.</summary>
    public void Reserve() => seatState = SeatState.Going;

    /// <summary>The next can have it.</summary>
    public void Free() => (seatState, LeftAt) = (SeatState.Idle, Stage.Clock.World.Now);

    /// <summary>A nun brings her guests in.</summary>
    public Wait Enter(Character nun, Vector3[] wayHere) => nun.LineMoveWithCList([.. wayHere, .. way.GetPath()]);

    /// <summary>Puts guests into the room who are there already when the world opens.</summary>
    public void Place(Character nun)
    {
        nun.Stand(nunStand.Position, nunStand.Forward);
        foreach (var guest in nun.CList) guest.Stand(way.GetEndPoint().Position, way.GetLastDirection());
    }

    /// <summary>The stay itself. Over when their time is up; they are still at what they were doing.</summary>
    public async Routine Stay(Character nun, float seconds)
    {
        seatState = SeatState.Using;
        double end = Stage.Clock.World.Now + seconds;
        _ = nun.LineMove(nunStand.Position).Then(() =>
        {
            nun.Node.Face(nunStand.Forward);
            Door?.UpdateDoor(false);
        });
        var visits = nun.CList.Select(guest => Run(Enjoy(guest, end, seconds / MaxLevel))).ToArray();
        try
        {
            await bar.SetBar(0, 1, seconds);
        }
        finally
        {
            foreach (var visit in visits) visit.Stop();
            seatState = SeatState.Going;
        }
    }

    /// <summary>Lets the guests dress and gather with their nun before the door. Guests without a pastime come along with her.</summary>
    public async Routine Gather(Character nun)
    {
        var guests = dicDoAction.Where(entry => entry.Key.Exists()).ToArray();
        dicDoAction.Clear();
        Door?.UpdateDoor(true);
        await Wait.All(guests.Select((entry, i) =>
        {
            var (guest, action) = entry;
            action.End(guest);
            guest.Stand(action.GetFirstPos(guest.Position), guest.Node.Forward);
            guest.Outfit = Outfit.Everyday;
            EffectManager.Instance.GetSmoke(guest.Position + Vector3.UnitY, 1.5f);
            return guest.LineMove([.. action.linePath!.GetPath(), .. way.GetReversePath(), meetingPoints[i % meetingPoints.Length].Position]);
        }).Append(nun.LineMove(Door is null ? way.GetReversePath() : [way.GetFirstPoint().Position])).ToArray());
    }

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + BarAt;
    }

    private async Routine Enjoy(Character guest, double end, float longest)
    {
        while (true)
        {
            if (Choose(guest, end) is { } next) await Change(guest, next);
            await Seconds(float.Lerp(ShortestAction, MathF.Max(longest, UsualAction), Stage.Random.NextSingle()));
            if (end - Stage.Clock.World.Now < LastChange) return;
        }
    }

    /// <summary>Chooses what a guest does next: something finer than the last, which nobody else does, and for the last moments the finest of all.</summary>
    private DoAction? Choose(Character guest, double end)
    {
        int next = dicDoAction.TryGetValue(guest, out var last) ? last.actionLevel + 1 : 1;
        if (end - Stage.Clock.World.Now < ShortestAction) next = MaxLevel;
        var free = doActions.Where(action => action.actionLevel >= Math.Min(next, MaxLevel) && !dicDoAction.ContainsValue(action) && action.IsOpen).ToArray();
        Stage.Random.Shuffle(free);
        return free.MinBy(action => action.actionLevel);
    }

    private async Routine Change(Character guest, DoAction next)
    {
        dicDoAction.TryGetValue(guest, out var last);
        dicDoAction[guest] = next; // at once, or somebody else would choose the same
        if (last is not null)
        {
            last.End(guest);
            await guest.Leap(last.GetFirstPos(guest.Position));
            _ = guest.LineMove(last.linePath!.GetPath());
        }
        await guest.LineMove(next.linePath!.GetReversePath());
        var leap = guest.Leap(next.playPoint.Position);
        _ = guest.TurnTo(next.playPoint.Forward, TurnSeconds);
        await leap;
        next.Begin(guest);
    }
}
