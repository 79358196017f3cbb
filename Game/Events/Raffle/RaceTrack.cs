namespace Game;

/// <summary>Six lanes past the fields of the fair. The leader is farthest to the right, and what stands beside the lanes flies past him the fastest.</summary>
public sealed partial class RaceTrack : Component
{
    private const float Lane = 2.2f, Period = 3.84f, Behind = 0.86f, Ahead = -62, Size = 0.92f, Line = 1.05f;

    private readonly Func<int, int> place;
    private readonly Racer[] racers;
    private readonly Node[] sides;
    private readonly float[] shift;
    private readonly Node line = new Model(StartLine) { At = new(-0.1f, 0, 0), Active = false };
    private bool isRunning = true;

    /// <param name="place">On which place somebody is, from 1 to 6.</param>
    public RaceTrack(Func<int, int> place)
    {
        this.place = place;
        racers = [.. Mounts.All.Select((mount, i) => new Racer(mount, 1.3f * i) { At = new(XOf(place(i)), 0.03f, ZOf(i)), Yaw = Ahead })];
        foreach (var racer in racers) racer.Node.Scale = Size;
        sides = [.. Beds.Select((bed, i) => (Node)new Model(bed) { At = new(0, 0, ZOf(i) - Behind) })];
        shift = new float[sides.Length];
        Children = [new Model(Ground), line, .. sides, .. racers];
    }

    /// <summary>Builds what is seen there beside the game, so that the first look at a race holds nothing up.</summary>
    public static void Preload() => Task.Run(static () =>
    {
        foreach (var shape in (Shape?[])[Ground, StartLine, .. Beds, .. Mounts.All.SelectMany(mount => (Shape?[])[mount.Body, mount.Wheel])]) _ = shape?.Mesh;
    });

    /// <summary>The race is on. Until then all stand behind the line.</summary>
    public bool IsRunning
    {
        get => isRunning;
        set
        {
            isRunning = value;
            line.Active = !value;
            for (int i = 0; i < racers.Length; i++) (racers[i].Speed, racers[i].At) = (value ? 1 : 0, new(value ? XOf(place(i)) : Line, 0.03f, ZOf(i)));
        }
    }

    /// <summary>The rear end of a racer, where his name hangs.</summary>
    public Vector3 Tail(int racer) => Vector3.Transform(racers[racer].At + new Vector3(0.62f, 0.42f, 0), Node.World);

    protected override void OnUpdate()
    {
        if (!isRunning) return;
        for (int i = 0; i < racers.Length; i++)
        {
            float x = racers[i].At.X;
            racers[i].At = racers[i].At with { X = x + (XOf(place(i)) - x) * (1 - MathF.Exp(-1.4f * Delta)) };
            racers[i].Speed = 1.5f - 0.09f * place(i);
            shift[i] = (shift[i] + Delta * (4.6f - 0.4f * place(i))) % Period;
            sides[i].At = sides[i].At with { X = shift[i] };
        }
    }

    // What is on the right of the picture is on the left of somebody who looks out of it.
    private static float XOf(int place) => -2.85f + 0.73f * (place - 1);
    private static float ZOf(int lane) => (lane - 2.5f) * Lane + 0.5f;
}
