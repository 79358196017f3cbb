namespace Game;

/// <summary>Clouds on chains that fly round a mast, with places for those who sit on them.</summary>
public sealed class CloudSwings : Component
{
    private const float DegreesPerSecond = 34, Outwards = 16;

    private static readonly int[] Counts = [4, 6, 8, 9, 10];

    private readonly Node wheel;

    public CloudSwings(int level)
    {
        int count = Counts[level - 1];
        float radius = 1 + 0.08f * level;
        Seats = [.. Enumerable.Range(0, count).Select(_ => new Node { At = new(0, -2.76f, 0), Yaw = 90 })];
        Children =
        [
            new Scenery(Furniture.Masts[level - 1]),
            wheel = new Node
            {
                Children = [.. Seats.Select((seat, i) => new Node
                {
                    Yaw = 360f * i / count,
                    Children =
                    [
                        new Node
                        {
                            At = new(0, Furniture.MastHeight - 0.15f, radius),
                            Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-Outwards)),
                            Children = [new Model(Furniture.CloudSeat) { Yaw = 90 }, seat],
                        },
                    ],
                })],
            },
        ];
    }

    public IReadOnlyList<Node> Seats { get; }

    protected override void OnUpdate() => wheel.Yaw += DegreesPerSecond * Delta;
}
