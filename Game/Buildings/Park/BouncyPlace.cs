namespace Game;

/// <summary>A place on the cloud that throws one up again, higher than one meant to jump. Every third time that makes a somersault.</summary>
public sealed class BouncyPlace : Component
{
    private const float JumpSeconds = 1.2f, Takeoff = 0.2f, Landing = 0.74f, Height = 1.3f, Belly = 0.65f;
    private const int Somersault = 3;

    private readonly Node body;
    private float jumping;

    public BouncyPlace(ParkSeat seat)
    {
        Seat = seat;
        seat.At = -Belly * Vector3.UnitY;
        Children = [body = new Node { Children = [seat] }];
    }

    public ParkSeat Seat { get; }

    /// <summary>There is a cloud here, and not just sand.</summary>
    public bool IsSoft { get; set; }

    protected override void OnUpdate()
    {
        jumping = IsSoft && Seat.IsPlaying ? jumping + Delta : 0;
        float jump = jumping / JumpSeconds, flight = Math.Clamp((jump % 1 - Takeoff) / (Landing - Takeoff), 0, 1);
        body.At = (Belly + 4 * Height * flight * (1 - flight)) * Vector3.UnitY;
        body.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, (int)jump % Somersault == Somersault - 1 ? MathF.Tau * Ease.InOut(flight) : 0);
    }
}
