namespace Game;

/// <summary>A throne at the nobles' table, and what is served there. Its node is where one sits.</summary>
public sealed class VIPCanteenSeatUseData : MealPlace
{
    private const float MealHeight = 0.68f, MealDistance = 0.62f, ClearSeconds = 1.2f, BarHeight = 2.5f, TurnSeconds = 0.3f;

    /// <summary><paramref name="way"/> leads to it from the steps, seen from the table.</summary>
    public VIPCanteenSeatUseData(Vector3 at, float yaw, LinePath way) : base(new(0, MealHeight, MealDistance)) => (At, Yaw, Way) = (at, yaw, way);

    /// <summary>From the foot of the steps. It stands beside the throne, not below it.</summary>
    internal LinePath Way { get; }

    public async Routine GoToSeat()
    {
        var guest = Sitter!;
        await guest.LineMove(Way.GetPath());
        var leap = guest.Leap(Position);
        _ = guest.TurnTo(Node.Forward, TurnSeconds);
        await leap;
        InSeat();
    }

    /// <summary>Sits there at once.</summary>
    public void InSeat()
    {
        Sitter!.Stand(Position, Node.Forward);
        Sitter.PlayAnimation("Sit");
        Sitter.SetAnimationInt("EatWait", 1);
    }

    /// <summary>Over when he has finished. Somebody else can have the place a moment later.</summary>
    public Wait StartToEat(float seconds) => Run(Eat(seconds, ClearSeconds, PropName.Fork, PropName.Knife));

    protected override void OnStart()
    {
        Bar = SceneCanvas.Instance.GetBar();
        Bar.Position = Position + BarHeight * Vector3.UnitY; // above a hat with a feather
    }
}
