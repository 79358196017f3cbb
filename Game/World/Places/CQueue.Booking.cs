namespace Game;

// How one joins the line and leaves it.
public sealed partial class CQueue
{
    private const float ReceptionDistance = 0.8f, Aside = 0.5f;

    /// <summary>
    /// Books the place behind the last user and gives <paramref name="move"/> the way there.
    /// A full line grows by a place <paramref name="fullAdd"/> behind its last one, or else as far as its last two are apart.
    /// </summary>
    public Node Enqueue(Node user, Action<Vector3[]> move, float fullAdd = 0) => Join(user, move, Book(maxCount - 1, fullAdd), []);

    /// <summary>Joins the line by way of <paramref name="tpos"/>.</summary>
    public Node Enqueue(Node user, Action<Vector3[]> move, Vector3 tpos) => Join(user, move, Book(queueSeats.Count - 1), [tpos]);

    /// <summary>Joins the line for somebody who finds his way to <paramref name="tpos"/> first, round whatever stands there.</summary>
    public Node EnqueueNavTpos(Character character, Action<Vector3[]> move, Vector3 tpos)
    {
        var booked = Book(queueSeats.Count - 1);
        if (Vector3.Distance(character.Position, tpos) <= arrivalDistance) return Join(character, move, booked, []);
        var guest = Register(character, move, booked.Index);
        guest.IsFarAway = true;
        character.Clean();
        character.NavMove(tpos).Then(() =>
        {
            guest.IsFarAway = false;
            int index = queueSeats.FindIndex(place => place.user == character.Node); // the line may have moved up meanwhile
            if (index >= 0) move(GetWay((Math.Max(index, booked.Start), index)));
        });
        return queueSeats[booked.Index].seat;
    }

    /// <summary>At a desk newcomers come in from the side, over the front of their place.</summary>
    public Node EnqueueReception(Node user, Action<Vector3[]> move, Vector3 tpos)
    {
        var booked = Book(queueSeats.Count - 1, ReceptionDistance);
        var place = queueSeats[booked.Index].seat;
        var front = place.Position + Aside * place.Forward;
        Register(user, move, booked.Index);
        move([place.Corner(front, tpos), front, place.Position]);
        return place;
    }

    /// <summary>Books the first free place from <paramref name="index"/> on, so that a family keeps together.</summary>
    public Node EnqueueCanteen(Node user, Action<Vector3[]> move, int index) => Join(user, move, Book(FirstFree(index)), []);

    /// <summary>Joins the canteen's line for somebody whom the building puts there itself.</summary>
    public Node EnqueueCanteenInit(Node user, Action<Vector3[]> move, int index)
    {
        var booked = Book(FirstFree(index));
        Register(user, move, booked.Index);
        return queueSeats[booked.Index].seat;
    }

    /// <summary>Somebody stands at the end of the line already when the world opens.</summary>
    public void PutAtEnd(Character visitor)
    {
        var place = EnqueueCanteenInit(visitor, path => visitor.LineMove(path), GetSeatUseNumber());
        visitor.Stand(place.Position, place.Forward);
    }

    /// <summary>The head leaves and everybody moves up.</summary>
    public Node? Dequeue() => GetQueueLast() is null ? null : Leave(0);

    /// <inheritdoc cref="Dequeue()"/>
    public Node? Arrive() => Dequeue();

    /// <summary>One leaves from wherever he stands; those behind him move up.</summary>
    public Node? Dequeue(Character character)
    {
        int index = queueSeats.FindIndex(place => place.user == character.Node);
        return Null() || index < 0 ? null : Leave(index);
    }

    private Node? Leave(int index)
    {
        var user = queueSeats[index].user!;
        queueSeats[index].Free();
        for (int i = index + 1; i < queueSeats.Count; i++) MoveUp(i);
        guests.Remove(user);
        return user;
    }

    private Node Join(Node user, Action<Vector3[]> move, (int Start, int Index) booked, ReadOnlySpan<Vector3> before)
    {
        Register(user, move, booked.Index);
        move([.. before, .. GetWay(booked)]);
        return queueSeats[booked.Index].seat;
    }

    /// <summary>Up the line from where the search began.</summary>
    private Vector3[] GetWay((int Start, int Index) booked)
    {
        var line = queueSeats[booked.Index..((backToFront ? booked.Start : booked.Index) + 1)];
        line.Reverse();
        return [.. line.Select(place => place.seat.Position)];
    }

    private Guest Register(Node user, Action<Vector3[]> move, int index)
    {
        queueSeats[index].AddUser(user);
        return guests[user] = new Guest(move);
    }

    /// <summary>Looks for the place behind the last user, from <paramref name="start"/> towards the head.</summary>
    private (int Start, int Index) Book(int start, float fullAdd = 0)
    {
        if (Full())
        {
            // A line of fixed length takes him behind its end, where he waits like the others.
            if (queueSeats[^1].user is not null) CreateSeat(fullAdd);
            start = queueSeats.Count - 1;
        }
        int index = start;
        while (index > 0 && queueSeats[index - 1].user is null) index--;
        return (start, index);
    }

    private int FirstFree(int index)
    {
        int free = queueSeats.FindIndex(Math.Min(index, queueSeats.Count - 1), place => place.user is null);
        return free < 0 ? queueSeats.Count - 1 : free;
    }

    private void CreateSeat(float distance)
    {
        var last = queueSeats[^1].seat;
        var step = distance != 0 || queueSeats.Count < 2 ? distance * Vector3.Transform(Vector3.UnitZ, last.Turn) : last.At - queueSeats[^2].seat.At;
        var extra = new Node($"auto_{queueSeats.Count + 1}") { Turn = last.Turn, At = last.At + step };
        Node.Add(extra);
        queueSeats.Add(new QueueSeat(extra));
        if (!isSettingQueue) maxCount = queueSeats.Count;
    }
}
