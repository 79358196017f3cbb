namespace Game;

// The rides and the places on them, two by two in the order in which they are bought.
public sealed partial class Park
{
    private const float OutsideSwings = 2.5f, OutsideCloud = 1.6f, Before = 0.75f, Near = 0.3f, FenceRoom = 0.4f;

    private static readonly Vector3 Crossing = new(0, 0, -1.4f);

    private readonly CloudSwings swings = new() { At = Swings };
    private readonly BouncyPlace[] onCloud;

    private (Node Thing, ParkSeat[] Seats)[] FamilyRides =>
        [SwingPair(0), SwingPair(1), Seesaw(), CloudPair(), Bench(0), SwingPair(2), Ice(), Bench(1), SwingPair(3), Bench(2), SwingPair(4), Bench(3)];

    private (Node Thing, ParkSeat[] Seats)[] NobleRides => [Swan(1.25f, 1.25f), Swan(0.73f, 0.58f), Swan(1.76f, 1.92f), RoseSwing()];

    private (Node, ParkSeat[]) SwingPair(int pair) =>
        (swings.Clouds[pair], [.. swings.Seats.Skip(2 * pair).Take(2)
            .Select(seat => Sit(seat, () => Outside(Swings, seat.Position, OutsideSwings), seconds: 9))]);

    private (Node, ParkSeat[]) CloudPair() => (new Node(), [.. onCloud.Select(place => place.Seat)]);

    private BouncyPlace OnBouncyCloud(float x)
    {
        var at = BouncyCloud + new Vector3(x, OnSand, 0.3f * x);
        return new(new ParkSeat("EmotionHappy")
        {
            Appeal = 2, IsNormal = true, PlaySeconds = 7.2f, Floor = () => Outside(BouncyCloud, Vector3.Transform(at, Node.World), OutsideCloud),
        })
        { At = at };
    }

    private (Node, ParkSeat[]) Seesaw()
    {
        var seesaw = new Seesaw { At = SeesawPlace };
        return (seesaw, SitTogether(seesaw.Seats, seat => Beside(seat.Position + Before * Vector3.UnitZ), seconds: 8));
    }

    private (Node, ParkSeat[]) Bench(int i)
    {
        var bench = new Scenery(Garden.Bench) { At = Benches[i].At, Yaw = Benches[i].Yaw };
        return (bench, [.. ((float[])[-0.4f, 0.4f]).Select(side =>
        {
            var place = new Node { At = new(side, 0, 0.04f) };
            bench.Node.Add(place);
            return Sit(place, () => Beside(place.Position + Before * place.Forward), isNormal: true);
        })]);
    }

    private (Node, ParkSeat[]) Ice()
    {
        var cart = new IceCart { At = IcePlace };
        return (cart, [.. ((float[])[-0.35f, 0.4f]).Select(side => Stand(cart.Node, new(side, 0, -0.8f), "Licking", holds: PropName.Ice))]);
    }

    // They land where there is a shore, and go a third of the pond apart.
    private (Node, ParkSeat[]) Swan(float berth, float afloat)
    {
        var boat = new SwanBoat(berth * MathF.PI, afloat * MathF.PI, () => Progress);
        return (new Node { At = Pond, Children = [boat] }, SitTogether(boat.Seats, seat => Shore(boat, seat), seconds: 12));
    }

    private (Node, ParkSeat[]) RoseSwing()
    {
        var swing = new NobleSwing { At = Roses, Yaw = 90 };
        var waiting = Stand(swing.Node, new(0.95f, 0, 0.9f), "Idle");
        var first = new ParkSeat("Sit")
        {
            Floor = () => Beside(Vector3.Transform(1.2f * Vector3.UnitZ, swing.Node.World)),
            TogetherSeat = waiting,
            HasTurns = true,
        };
        swing.Seat.Add(first);
        return (swing, [first, waiting]);
    }

    private static ParkSeat Sit(Node on, Func<Vector3> floor, bool isNormal = false, float seconds = 5)
    {
        var seat = new ParkSeat("Sit") { Floor = floor, IsNormal = isNormal, Appeal = isNormal ? 0 : 1, PlaySeconds = seconds };
        on.Add(seat);
        return seat;
    }

    private static ParkSeat[] SitTogether(IReadOnlyList<Node> on, Func<Node, Vector3> floor, float seconds)
    {
        var second = Sit(on[1], () => floor(on[1]), seconds: seconds);
        var first = new ParkSeat("Sit") { Floor = () => floor(on[0]), TogetherSeat = second, PlaySeconds = seconds };
        on[0].Add(first);
        return [first, second];
    }

    private static ParkSeat Stand(Node beside, Vector3 at, string motion, PropName holds = PropName.None)
    {
        var place = new Node { At = at };
        beside.Add(place);
        var seat = new ParkSeat(motion) { Floor = () => place.Position, Holds = holds };
        place.Add(seat);
        return seat;
    }

    /// <summary>The point of the shore that is nearest to where a boat is just now. Who sits on its right lands ahead of the other.</summary>
    private Vector3 Shore(SwanBoat boat, Node seat) => Outside(Pond, boat.Position + seat.At.X * boat.Node.Forward, boat.Landing.Length());

    private Vector3 Outside(Vector3 ride, Vector3 seat, float distance)
    {
        var middle = Vector3.Transform(ride, Node.World);
        return Beside(middle + distance * Vector3.Normalize((seat - middle) with { Y = 0 }));
    }

    /// <summary>Open ground near a point, on this side of the fence: the first on the way to where the paths cross.</summary>
    private Vector3 Beside(Vector3 point)
    {
        var crossing = Vector3.Transform(Crossing, Node.World);
        for (float share = 0; share < 1; share += 0.05f)
            if (Stage.NavMesh.Nearest(Vector3.Lerp(point with { Y = 0 }, crossing, share), Near) is { } open && IsInside(open)) return open;
        return crossing;
    }

    private bool IsInside(Vector3 point) =>
        MathF.Abs(point.X - Position.X) < Furniture.ParkWidth / 2 - FenceRoom && MathF.Abs(point.Z - Position.Z) < Furniture.ParkDepth / 2 - FenceRoom;
}
