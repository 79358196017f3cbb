namespace Game;

/// <summary>
/// A building where a nun brings noble guests to a room of their own. They stand in line until one is free, pay for their stay, and go on without one when
/// it takes too long.
/// </summary>
public abstract class GuestRoomHouse(int unitId) : BuildSceneBase(unitId)
{
    private const float RoomPause = 10, LongWait = 3, ComplainEvery = 4, AiringSeconds = 60;

    /// <summary>The rooms that have been bought, in order.</summary>
    protected List<VIPRoomSeat> OpenRooms { get; } = [];

    protected bool HasFreeRoom => OpenRooms.Exists(static room => room.seatState == SeatState.Idle);

    /// <summary>
    /// Of those that nobody has the one that pays best. One that has just been left is aired first if there is another, so every room is of use.
    /// </summary>
    protected VIPRoomSeat? FreeRoom => OpenRooms.Where(static room => room.seatState == SeatState.Idle)
        .MaxBy(room => (Stage.Clock.World.Now - room.LeftAt >= AiringSeconds, PayOf(room)));

    /// <summary>Where groups wait for a room, each nun before her guests.</summary>
    protected abstract CQueue WaitingLine { get; }

    /// <summary>The unit that pays for the first room; the others follow.</summary>
    protected abstract int FirstRoom { get; }

    protected abstract string Channel { get; }

    /// <summary>Seconds that guests have their room.</summary>
    public float StayTime { get; protected set; } = 60;

    /// <summary>What those show who wait.</summary>
    protected abstract EmojiType Complaint { get; }

    /// <summary>From the line to before the door of a room.</summary>
    protected abstract Vector3[] WayTo(VIPRoomSeat room, Character nun);

    /// <summary>Out of the rooms, or past them.</summary>
    protected abstract Routine LeaveRooms(Character nun);

    /// <summary>Somebody has paid for his stay.</summary>
    protected virtual void Served(VIPRoomSeat room) { }

    /// <summary>The first group in line takes a free room, or leaves when there is none for too long.</summary>
    protected async Routine GiveRooms()
    {
        while (true)
        {
            await Until(() => WaitingLine.IsArrive());
            var nun = HeadOf(WaitingLine);
            double since = Stage.Clock.World.Now;
            bool hasRoom = await Within(RoomPause, () => HasFreeRoom, nun.CList, missing: () => Complaint);
            Leave(nun, WaitingLine);
            if (!hasRoom)
            {
                foreach (var guest in nun.CList) guest.ShowEmoji(EmojiGroupType.Angry);
                _ = Run(LeaveRooms(nun));
                continue;
            }
            if (Stage.Clock.World.Now - since > LongWait)
                foreach (var guest in nun.CList) guest.ShowEmoji(EmojiGroupType.Happy);
            var room = FreeRoom!;
            room.Reserve();
            _ = Run(Visit(nun, room, () => room.Enter(nun, WayTo(room, nun))));
        }
    }

    /// <summary>Puts groups into the rooms when the world opens: as many as there are rooms, carriages and nuns for.</summary>
    public override void InitCreateVIPFamily(int number)
    {
        for (int i = 0; i < number && FreeRoom is { } room; i++)
        {
            if (NextOfflineGroup() is not { } nun) return;
            room.Reserve();
            room.Place(nun);
            Run(Visit(nun, room));
        }
    }

    protected static void Queue(Character leader, CQueue queue)
    {
        foreach (var member in leader.GetClistIncludeMyself())
            queue.Enqueue(member, path => member.LineMove(path)); // guests who are still on the way here go on first
    }

    protected static void Leave(Character leader, CQueue queue)
    {
        foreach (var member in leader.GetClistIncludeMyself()) queue.Dequeue(member);
    }

    protected static Character HeadOf(CQueue queue) => queue.GetQueueLast()!.Find<Character>()!;

    /// <summary>Whether something comes to be within so many seconds. Until then <paramref name="people"/> show now and then what they miss.</summary>
    protected async Routine<bool> Within(float seconds, Func<bool> condition, IReadOnlyList<Character> people, Func<EmojiType?> missing)
    {
        double end = Stage.Clock.World.Now + seconds;
        var complaint = Run(Complain(people, missing));
        try
        {
            await Until(() => condition() || Stage.Clock.World.Now >= end);
        }
        finally
        {
            complaint.Stop();
        }
        return condition();
    }

    private Currency PayOf(VIPRoomSeat room) => UpgradeManager.Instance.GetBuildIncome(FirstRoom + OpenRooms.IndexOf(room), CharacterType.VIP);

    private async Routine Visit(Character nun, VIPRoomSeat room, Func<Wait>? enter = null)
    {
        try
        {
            if (enter is not null) await enter();
            foreach (var guest in nun.CList) guest.isLead = false;
            await room.Stay(nun, StayTime);
            Earn(PayOf(room), room.Position, Channel);
            Served(room);
            await room.Gather(nun);
        }
        finally
        {
            room.Free();
        }
        foreach (var guest in nun.CList) guest.isLead = true;
        await LeaveRooms(nun);
    }

    private async Routine Complain(IReadOnlyList<Character> people, Func<EmojiType?> missing)
    {
        while (true)
        {
            await Seconds(ComplainEvery);
            if (missing() is not { } sign) continue;
            foreach (var person in people) person.ShowEmoji(sign);
        }
    }
}
