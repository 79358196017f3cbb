namespace Game;

/// <summary>A throne at the nobles' table, and what is served there. Its node is where one sits.</summary>
public sealed class VIPCanteenSeatUseData : MealPlace
{
    private const float MealHeight = 0.68f, MealDistance = 0.62f, ClearSeconds = 1.2f;

    /// <summary><paramref name="way"/> leads to it from the steps, seen from the table.</summary>
    public VIPCanteenSeatUseData(Vector3 at, float yaw, LinePath way) : base(new(0, MealHeight, MealDistance)) => (At, Yaw, Way) = (at, yaw, way);

    /// <summary>From the foot of the steps. It stands beside the throne, not below it.</summary>
    internal LinePath Way { get; }

    public async Routine GoToSeat()
    {
        var guest = Sitter!;
        await guest.LineMove(Way.GetPath());
        InSeat();
    }

    /// <summary>Sits there at once.</summary>
    public void InSeat()
    {
        Sitter!.Stand(Position, Node.Forward);
        Sitter.PlayAnimation("Sit");
        Sitter.SetAnimationInt("EatWait", 1);
    }

    /// <summary>Over when he has finished and has come down the steps. Somebody else can have the place then.</summary>
    public async Routine StartToEat(float seconds)
    {
        var guest = Sitter!;
        await Eat(seconds, ClearSeconds, PropName.Fork, PropName.Knife);
        await guest.LineMove(Way.GetReversePath());
    }

    protected override void OnStart()
    {
        Bar = SceneCanvas.Instance.GetBar();
        Bar.Position = Position + G.dc.gd.baseData.BarUpFloat * Vector3.UnitY;
    }
}
