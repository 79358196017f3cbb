namespace Game;

/// <summary>One side of the reception: a row of desks, places where spare nuns chat, and the door that new ones come through.</summary>
public sealed class ReceptionZone : Component
{
    private const float Near = 0.5f;
    private const int MaxWaitRegionNumber = 3, CrowdedFrom = 3;

    private readonly NunWaitRegionData[] nunWaitRegionDatas;
    private readonly List<(Character Nun, Wait Chat)> chatting = [];
    private readonly Reception reception;
    private int openDesks = 1;

    public ReceptionZone(Reception reception, int id, ReceptionSeat[] desks, NunWaitRegionData[] waitPlaces, Node createPos)
    {
        (this.reception, this.id, Desks, nunWaitRegionDatas, CreatePos) = (reception, id, desks, waitPlaces, createPos);
        Children = [.. desks, .. waitPlaces, createPos];
    }

    /// <summary>The place among the zones.</summary>
    public int id { get; }

    public IReadOnlyList<ReceptionSeat> Desks { get; }

    /// <summary>The door that new nuns come through. Those who are not needed wait behind it.</summary>
    public Node CreatePos { get; }

    /// <summary>How many people a line may hold before no further family joins it.</summary>
    public int MaxNumber { get; set; }

    /// <summary>Nuns who stand at the places where one waits, or are on their way there.</summary>
    public int NowWaitRegionNumber => chatting.Count;

    internal bool HasMoreDesks => openDesks < Desks.Count;

    /// <summary>How soon a family should come here: to a nun who has nothing to do, or else to the desk where work began longest ago.</summary>
    internal (bool, double) TurnOfFamilies => InService.Min(desk => (desk.NunQueues.Null(), desk.LastWork));

    /// <summary>How soon a nun should come here: to a family that waits alone, or else to the desk where work began longest ago.</summary>
    internal (bool, bool, double) TurnOfNuns => InService.Min(desk => (!desk.NunQueues.Null(), desk.CivilianQueues.Null(), desk.LastWork));

    /// <summary>Where the first family of the first line stands.</summary>
    internal Vector3 Place => Desks[0].CivilianQueues.GetFirstPos().Position;

    private IEnumerable<ReceptionSeat> InService => Desks.Take(openDesks);

    public bool CanIntoLine() => InService.Any(desk => desk.CivilianQueues.GetSeatUseNumber() < MaxNumber);
    public int NowCivilianQueuesNumber() => InService.Sum(desk => desk.CivilianQueues.GetSeatUseNumber()) / openDesks;
    public int NowNunQueuesNumber() => InService.Sum(desk => desk.NunQueues.GetSeatUseNumber()) / openDesks;

    /// <summary>Everywhere one nun serves and one waits.</summary>
    public bool AreDesksFull() => InService.All(desk => desk.NunQueues.GetSeatUseNumber() > 1);

    public bool IsWaitRegionFull() => NowWaitRegionNumber >= MaxWaitRegionNumber;

    /// <summary>The shortest line; of equally short ones that of a nun who has nothing to do, and has had for longest.</summary>
    public CQueue IntoSeat() =>
        InService.MinBy(desk => (desk.CivilianQueues.GetSeatUseNumber(), desk.NunQueues.Null(), desk.LastWork))!.CivilianQueues;

    /// <summary>A nun looks for work: first where a family waits alone, the one that has come last, then where there are fewest.</summary>
    public void NunIntoBuilding(Character nun)
    {
        if (!AreDesksFull())
        {
            var desk = InService.Where(desk => !desk.CivilianQueues.Null() && desk.NunQueues.Null())
                .MinBy(desk => desk.CivilianQueues.GetQueueLast()!.Find<Character>()!.NowWaitTime)
                ?? InService.MinBy(desk => (desk.NunQueues.GetSeatUseNumber(), desk.LastWork))!;
            nun.NunTakeLantern(false);
            nun.Clean();
            desk.NunQueues.Enqueue(nun, path => nun.LineMove(path));
        }
        else if (!IsWaitRegionFull()) chatting.Add((nun, Run(Chat(nun))));
        else Run(Retire(nun));
    }

    /// <summary>The nun who has waited longest goes to work as soon as there is some.</summary>
    public void ReceptionUpdate()
    {
        if (chatting.Count == 0 || AreDesksFull()) return;
        var (nun, chat) = chatting[0];
        chatting.RemoveAt(0);
        chat.Stop();
        NunIntoBuilding(nun);
    }

    /// <summary>Puts one more desk into service. The first one is from the beginning.</summary>
    internal void OpenDesk()
    {
        openDesks++;
        Share();
    }

    /// <summary>The last family of a long line goes over to the newest desk.</summary>
    private void Share()
    {
        foreach (var desk in InService.SkipLast(1))
        {
            var leaders = desk.CivilianQueues.Places.Select(place => place.user?.Find<Character>()).OfType<Character>()
                .Where(guest => guest.CList.Count > 0).ToArray();
            if (leaders.Length < CrowdedFrom) continue;
            foreach (var member in leaders[^1].GetClistIncludeMyself())
            {
                var heading = member.GetLastPos();
                desk.CivilianQueues.Dequeue(member);
                member.Clean();
                InService.Last().CivilianQueues.EnqueueReception(member, path => member.LineMove(path), heading);
            }
            return;
        }
    }

    /// <summary>A nun changes places until she is called, so that there is always something to talk about.</summary>
    private async Routine Chat(Character nun)
    {
        while (true)
        {
            nun.NunTakeLantern(false);
            var free = Array.FindAll(nunWaitRegionDatas, place => !place.IsHaveOne);
            float seconds = Stage.Random.Next(8, 10);
            if (free.Length > 0) free[Stage.Random.Next(free.Length)].GoPos(nun, seconds);
            else _ = nun.NavMove(CreatePos.Position);
            await Seconds(seconds);
        }
    }

    private async Routine Retire(Character nun)
    {
        if (Vector3.Distance(nun.Position, CreatePos.Position) > Near) await nun.NavMove(CreatePos.Position);
        reception.Park(nun);
    }
}
