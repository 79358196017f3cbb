namespace Game;

/// <summary>
/// A vehicle. Its owner sends it somewhere and awaits its arrival. On the way it stops for people before it
/// and for vehicles that have the right of way.
/// </summary>
public sealed class Car : Component
{
    private const string Tag = "Car", Person = "Character";

    // So long nothing may be in the way before it goes on.
    private const float DazeSeconds = 0.2f;

    private readonly Node sensor;
    private readonly List<Character> riders = [];
    private Drive? drive;
    private float curDazeTime;

    /// <summary>One that looks like <paramref name="model"/>, whose length is measured from where it turns.</summary>
    public Car(CarType type, Component model, Vector3 size, Vector3 foot = default)
    {
        carType = type;
        Route = new CarRoute(Node);
        Children =
        [
            modelParent = new Node("ModelParent") { Children = [model] },
            sensor = new Node("Sensor")
            {
                Tag = Tag,
                Components = [new Trigger(size, foot) { Notices = [Tag, Person], Entered = Meet, Touches = Meet }],
            },
        ];
    }

    public CarType carType { get; }
    public CarRoute Route { get; }

    /// <summary>Holds what one sees of it.</summary>
    public Node modelParent { get; }

    /// <summary>Units a second.</summary>
    public float speed { get; set; } = 1;

    /// <summary>How much faster it is than usual.</summary>
    public float SpeedRatio { get; set; } = 1;

    /// <summary>The vehicle stops for those with less. Whichever came first has the least.</summary>
    public float carWeight { get; set; }

    /// <summary>What happens when the vehicle sets off, or goes on after a stop.</summary>
    public Action<Car>? moveCallback { get; set; }

    /// <summary>What happens when the vehicle stops for something, or has arrived.</summary>
    public Action<Car>? stopCallback { get; set; }

    /// <summary>Who rides in it.</summary>
    public IReadOnlyList<Character> characters => riders;

    /// <summary>Where it stands or is going to stand; for its owner.</summary>
    public QueueSeat? stopSeat { get; set; }

    /// <summary>Something is in its way.</summary>
    public bool stopMove { get; private set; }

    /// <summary>Drives on through points, after those still to come. A routine that awaits the end of the drive under way ends.</summary>
    public Wait Move(params ReadOnlySpan<Vector3> pos) => Move(pos, frontMove: true);

    /// <summary>Drives along a way, backwards unless <paramref name="frontMove"/>.</summary>
    public Wait Move(ReadOnlySpan<Vector3> pos, bool frontMove)
    {
        Route.SetPath(pos, frontMove);
        var (last, begun) = (drive, new Drive(this));
        drive = begun;
        moveCallback?.Invoke(this);
        last?.Stop(); // at the very end: the routine that awaits it may send the car elsewhere at once
        return begun;
    }

    /// <summary>Somebody gets in and moves with his seat from now on. Nobody has to look out for him there.</summary>
    public void Board(Character rider, Node seat)
    {
        rider.Clean();
        seat.Add(rider);
        (rider.At, rider.Yaw, rider.car) = (default, 0, this);
        rider.OpenCollider(false);
        riders.Add(rider);
    }

    /// <summary>Lets a rider get out and stand there.</summary>
    public void Alight(Character rider, Vector3 position, Vector3 forward)
    {
        riders.Remove(rider);
        CharacterManager.Instance.Node.Add(rider);
        rider.OpenCollider(true);
        rider.Stand(position, forward);
    }

    /// <summary>Whether it looks out for others, and they for it.</summary>
    public void OpenCollider(bool open) => sensor.Active = open;

    protected override void OnCreate() => CarManager.Instance.AddCar(this);

    protected override void OnDestroy()
    {
        if (!CarManager.IsNull()) CarManager.Instance.RemoveCar(this);
    }

    private void Meet(Collider other)
    {
        if (drive is not { IsOver: false } || !IsInTheWay(other.Node)) return;
        curDazeTime = DazeSeconds;
        if (stopMove) return;
        stopMove = true;
        stopCallback?.Invoke(this);
    }

    private bool IsInTheWay(Node other) => other.Tag == Tag
        ? other.Parent!.Find<Car>()!.carWeight < carWeight
        : ToolUtility.GetAngle(other.Position - Position, Node.Forward) <= 90; // nobody waits for those behind

    private void Advance(float seconds)
    {
        if (stopMove)
        {
            curDazeTime -= seconds;
            if (curDazeTime > 0) return;
            stopMove = false;
            moveCallback?.Invoke(this);
            return;
        }
        if (!Route.Move(speed * SpeedRatio * seconds)) return;
        stopCallback?.Invoke(this);
        drive!.Complete();
    }

    private sealed class Drive(Car car) : Course(car)
    {
        protected override void Advance(float seconds) => car.Advance(seconds);
    }
}
