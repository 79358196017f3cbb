namespace Game;

/// <summary>A small ball that tells developers how the line to the server is. It can be dragged out of the way, and rolls to the nearest edge.</summary>
public sealed class FloatingBall : Image
{
    private const float Side = 60, RollSeconds = 0.22f;

    private static readonly Skin On = new(0x9BE37A, 0x4FB03A, 0x2F6E22, Side / 2), Off = new(0xFFFFFF, 0xDCD6CC, 0x7C756C, Side / 2);

    /// <param name="isConnected">Makes it green.</param>
    /// <param name="isLoggedIn">Makes its middle green.</param>
    public FloatingBall(Func<bool> isConnected, Func<bool> isLoggedIn) : base(Off)
    {
        Place = Centre(0, 0, Side, Side);
        Look = () => isConnected() ? On : Off;
        Children = [new Image(Off) { Place = Centre(0, 0, Side / 2, Side / 2), Look = () => isLoggedIn() ? On : Off, IsGhost = true }];
        DragBegun = () => Opacity = 0.8f;
        Dragged = way => Offset = Vector2.Clamp(Offset + way, -Room, Room);
        DragEnded = () =>
        {
            Opacity = 1;
            Roll();
        };
    }

    /// <summary>From the middle of the screen to where it touches an edge.</summary>
    private Vector2 Room => (Stage.Screen.Size - new Vector2(Side)) / 2;

    /// <summary>Where it comes to rest. In a corner it keeps to the lower edge, then the upper one, then the left one.</summary>
    public static Vector2 FindEdge(Vector2 at, Vector2 room)
    {
        (float Way, Vector2 End)[] edges =
            [(room.Y + at.Y, at with { Y = -room.Y }), (room.Y - at.Y, at with { Y = room.Y }), (room.X + at.X, at with { X = -room.X }),
                (room.X - at.X, at with { X = room.X })];
        return edges.MinBy(static edge => edge.Way).End;
    }

    protected override void OnEnable() => Roll();

    private void Roll() => this.SlideTo(FindEdge(Offset, Room), RollSeconds, Ease.Linear);
}
