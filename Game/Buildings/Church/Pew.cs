namespace Game;

/// <summary>
/// The points of a bench: where a family of each size sits down, where its nun stands beside it, and where they leave it.
/// People come in over the front of the bench and sit down backwards, so the places look away from the altar.
/// </summary>
public sealed class Pew : Component
{
    public const int MostMembers = 4;

    /// <summary>How far the middle of the bench is from the aisle's side of its node.</summary>
    public const float Middle = -0.33f;

    private const float Apart = 0.74f, Nun = 1.6f, Front = 0.55f;

    private readonly Node[][] families;

    /// <summary>A bench at a place of the church, whose aisle is at 0. Everybody leaves it for the lane at <paramref name="outLane"/>.</summary>
    public Pew(Vector3 at, float outLane)
    {
        At = at;
        int aisle = -MathF.Sign(at.X);
        Children =
        [
            LeaderPlace = Place(aisle * Nun),
            Out = new Node("Out") { At = new(outLane - at.X, 0, Front) },
            .. (families = [.. Enumerable.Range(1, MostMembers).Select(members => Row(members, aisle))]).SelectMany(row => row),
        ];
    }

    public Node LeaderPlace { get; }
    public Node Out { get; }

    /// <summary>The places of a family, the one next to the nun first.</summary>
    public IReadOnlyList<Node> GetPlaces(int members) => families[Math.Clamp(members, 1, MostMembers) - 1];

    private static Node[] Row(int members, int aisle) =>
        [.. Enumerable.Range(0, members).Select(i => Place(aisle * (Middle + ((members - 1) / 2f - i) * Apart)))];

    private static Node Place(float x) => new("Place") { At = new(x, 0, Front), Yaw = 180 };
}
