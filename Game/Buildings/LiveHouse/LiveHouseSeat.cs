namespace Game;

/// <summary>A sofa, or the box of the noble guests. Up to four people see a show from there.</summary>
public sealed class LiveHouseSeat : Component
{
    private const float LegRoom = 0.75f, StepSeconds = 0.6f;

    private readonly QueueSeat[] places;
    private readonly List<Character> leaders = [];

    /// <summary>A bench whose visitors look forward.</summary>
    public LiveHouseSeat(params Vector3[] places)
    {
        this.places = [.. places.Select(place => new QueueSeat(new Node { At = place }))];
        Children = [.. this.places.Select(place => place.seat), DropPoint = new Node { At = new(0, 0, LegRoom) }];
    }

    /// <summary>Noble guests sit here.</summary>
    public bool IsVIP { get; init; }

    /// <summary>How one gets up from the floor, where the seat stands higher.</summary>
    public Vector3[] Steps { get; init; } = [];

    /// <summary>Pours them something, if there is anything.</summary>
    public required Func<bool> Pour { get; init; }

    /// <summary>Where things for the collection drop.</summary>
    public Node DropPoint { get; }

    private PropName Glass => IsVIP ? PropName.Goblet : PropName.Mug;

    public int Free => places.Count(place => place.user is null);

    /// <summary>The visitors who have a place here, also on their way.</summary>
    public IEnumerable<Character> Visitors => places.Select(place => place.user?.Find<Character>()).OfType<Character>();

    /// <summary>The visitors who have come to their place and are still there.</summary>
    public IEnumerable<Character> Sitting => places.Where(place => place.IsArrvie()).Select(place => place.user!.Find<Character>()!);

    /// <summary>Who has brought them: the first of each family, or the nuns of the guests.</summary>
    public IEnumerable<Character> Leaders => leaders.Where(leader => leader.Exists());

    /// <summary>A group comes in. There is room for it.</summary>
    public void CharacterGoToSeat(Character leader)
    {
        foreach (var (visitor, place) in Book(leader)) Run(TakeSeat(visitor, place));
    }

    /// <summary>A group has been here since before the world opened.</summary>
    public void InitSeat(Character leader)
    {
        foreach (var (visitor, place) in Book(leader))
        {
            visitor.Stand(place.seat.Position, place.seat.Forward);
            SitDown(visitor);
        }
    }

    /// <summary>A visitor who has a place here gives it up, and climbs down to the floor if he sits.</summary>
    public async Routine GetUp(Character visitor)
    {
        leaders.Remove(visitor);
        if (Array.Find(places, place => place.user == visitor.Node) is not { } place) return;
        bool isSitting = place.IsArrvie();
        place.Free();
        visitor.cProp.ResetProp(Glass);
        visitor.SetAnimationInt("Drink", 0);
        visitor.SetAnimationInt("LiveHouse", 0);
        if (!isSitting) return;
        await LetGoAhead(place);
        await StandUp(visitor, place.seat);
    }

    /// <summary>A child that sits here dances somewhere else, looking along <paramref name="forward"/>. It keeps its place.</summary>
    public async Routine GoDancing(Character child, Vector3 spot, Vector3 forward)
    {
        await StandUp(child, Array.Find(places, place => place.user == child.Node)!.seat);
        await child.NavMove(spot);
        child.Node.Face(forward);
    }

    private (Character Visitor, QueueSeat Place)[] Book(Character leader)
    {
        leaders.Add(leader);
        var visitors = IsVIP ? leader.CList : leader.GetClistIncludeMyself();
        var booked = visitors.Zip(places.Where(place => place.user is null)).ToArray();
        foreach (var (visitor, place) in booked) place.AddUser(visitor);
        return booked;
    }

    private async Routine TakeSeat(Character visitor, QueueSeat place)
    {
        visitor.Clean();
        await LetGoAhead(place);
        var way = WayTo(place.seat);
        await visitor.NavMove(way[0]);
        await visitor.LineMove(way);
        visitor.Node.Face(place.seat.Forward);
        await visitor.Leap(place.seat.Position);
        SitDown(visitor);
    }

    /// <summary>On steps there is room for one, so those who come together go one behind the other.</summary>
    private Pause LetGoAhead(QueueSeat place) => Seconds(Steps is [] ? 0 : StepSeconds * Array.IndexOf(places, place));

    private async Routine StandUp(Character visitor, Node place)
    {
        Vector3[] way = [.. WayTo(place).Reverse()];
        await visitor.Leap(way[0]);
        if (way.Length > 1) await visitor.LineMove(way);
    }

    private void SitDown(Character visitor)
    {
        visitor.HaveDrink = Pour();
        visitor.PlayAnimation("Sit");
        if (!visitor.HaveDrink || visitor.IsChild) return; // theirs is gone at once
        visitor.cProp.ShowProp(Glass);
        visitor.SetAnimationInt("Drink", 1);
    }

    private Vector3[] WayTo(Node place)
    {
        var before = place.At + LegRoom * Vector3.UnitZ;
        Vector3[] way = Steps is [] ? [before] : [.. Steps, before with { X = 0 }];
        return [.. way.Select(point => Vector3.Transform(point, Node.World))];
    }
}
