namespace Game;

/// <summary>Clouds on chains that fly round a mast. They are hung up in pairs, opposite each other.</summary>
public sealed class CloudSwings : Component
{
    public const int Pairs = 5;

    private const float DegreesPerSecond = 34, Outwards = 16;

    private readonly Node wheel;

    public CloudSwings()
    {
        Clouds = [.. Enumerable.Range(0, Pairs).Select(_ => new Node())];
        Seats = [.. Enumerable.Range(0, 2 * Pairs).Select(_ => new Node { At = new(0, -2.76f, 0), Yaw = 90 })];
        Children = [wheel = new Node { Children = Clouds }];
        foreach (var (i, seat) in Seats.Index())
            Clouds[i / 2].Add(new Node
            {
                Yaw = 180f * (i / 2) / Pairs + 180 * (i % 2),
                Children =
                [
                    new Node
                    {
                        At = new(0, Furniture.MastHeight - 0.15f, Furniture.MastRadius),
                        Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-Outwards)),
                        Children = [new Model(Furniture.CloudSeat) { Yaw = 90 }, seat],
                    },
                ],
            });
    }

    /// <summary>The pairs of clouds.</summary>
    public Node[] Clouds { get; }

    /// <summary>The places on the clouds, pair by pair.</summary>
    public Node[] Seats { get; }

    protected override void OnUpdate() => wheel.Yaw += DegreesPerSecond * Delta;
}
