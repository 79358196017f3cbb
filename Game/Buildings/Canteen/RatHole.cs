namespace Game;

/// <summary>
/// A small door in the wall, and the rats behind it. They storm the counter and make themselves at home there until taps or a director have frightened
/// them enough, or until they are full. Then they run home with what they can carry.
/// </summary>
public sealed class RatHole : Component, ITappable
{
    private const float ComeSeconds = 3, FleeSeconds = 1.3f, Apart = 0.16f, DoorStep = 0.9f, Lane = 2.4f, BarHeight = 2.5f;

    // Two on the counter that every canteen has. The others stand on each other's shoulders, so that the last one sees something too.
    private static readonly (Vector3 At, float Yaw)[] Places =
    [
        (new(-1.6f, 0.86f, 3.7f), 160), (new(-2.6f, 0, 3.2f), 200), (new(-2.6f, 0.56f, 3.2f), 200), (new(-2.6f, 1.12f, 3.2f), 200),
        (new(-0.95f, 0.86f, 3.7f), 190),
    ];

    private static readonly Vector3 Middle = new(-1.8f, 0, 3.4f);

    private readonly Rat[] rats =
    [
        new(isCook: true) { Booty = Furniture.Cheese }, new() { Booty = Furniture.Sausage }, new() { Booty = Furniture.Meals[2] },
        new() { Booty = Furniture.Cheese },
        new(mood: 0.5f) { Booty = Furniture.Sausage },
    ];
    private readonly Vector3[][] ways;
    private readonly Collider boxCollider;
    private readonly Sign alarm;
    private Bar bar = null!;
    private float fright;

    public RatHole(Vector3 at, float yaw)
    {
        var front = at + Vector3.Transform(DoorStep * Vector3.UnitZ, Turns.FromYaw(yaw));
        ways = [.. Places.Select(place => (Vector3[])[at, front, front with { Z = Lane }, new(place.At.X, 0, Lane), place.At])];
        foreach (var rat in rats) rat.Active = false;
        Children =
        [
            new Scenery(Furniture.RatDoor) { At = at, Yaw = yaw },
            .. rats,
            boxCollider = new Collider(new(3.4f, 2.4f, 1.8f)) { At = Middle, Active = false },
            alarm = new Sign { At = Middle + (BarHeight + 1) * Vector3.UnitY, Active = false, Children = [new Image(Icons.Rat) { OwnSize = new(96, 96) }] },
            CatcherPlace = new Node { At = new(-2.6f, 0, 2.2f) },
        ];
    }

    int ITappable.TapPriority => 15; // who startles a rat does not mean the people round it

    /// <summary>Where the director who drives them away stands.</summary>
    public Node CatcherPlace { get; }

    /// <summary>Where they are when they are out.</summary>
    public Vector3 Target => ToWorld(Middle);

    /// <summary>Whether the rats have had enough.</summary>
    public bool AreScared => fright >= Courage;

    private static int Courage => G.dc.gd.baseData.RatClickNumber;

    /// <summary>A tap frightens them a little.</summary>
    public bool Tap()
    {
        if (AreScared) return true; // who has not seen yet that they flee does not mean the canteen
        EffectManager.Instance.GetSmoke(Target + Vector3.UnitY);
        AudioManager.Instance.Rats(Target);
        foreach (var rat in rats) rat.Startle();
        Scare(1f / Courage);
        return true;
    }

    /// <summary>Takes a share of their courage.</summary>
    public void Scare(float share)
    {
        fright += share * Courage;
        bar.SetBar(fright / Courage);
        bar.Show();
        alarm.Active = false;
    }

    /// <summary>Lets the rats come out in good order. Over when each has its place.</summary>
    public Wait Storm()
    {
        fright = 0;
        AudioManager.Instance.Rats(Target);
        return Wait.All(rats.Select((_, i) => Run(Come(i))).ToArray()).Then(() => (boxCollider.Active, alarm.Active) = (true, true));
    }

    /// <summary>Over when the last one has slipped through the door.</summary>
    public Wait Flee()
    {
        (boxCollider.Active, alarm.Active) = (AreScared, false);
        bar.Hide();
        return Wait.All(rats.Select((_, i) => Run(GoHome(i))).ToArray()).Then(() => boxCollider.Active = false);
    }

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Target + BarHeight * Vector3.UnitY;
    }

    private async Routine Come(int i)
    {
        await Seconds(Apart * i);
        rats[i].Position = ToWorld(ways[i][0]);
        (rats[i].HasBooty, rats[i].Active) = (false, true);
        await rats[i].RunAlong([.. ways[i].Skip(1).Select(ToWorld)], ComeSeconds - Apart * i);
        rats[i].Yaw = Places[i].Yaw;
    }

    private async Routine GoHome(int i)
    {
        EffectManager.Instance.ShowDressFx(rats[i].Position, Quaternion.Identity);
        rats[i].HasBooty = true;
        await Seconds(Apart * i);
        await rats[i].RunAlong([.. ways[i].Reverse().Skip(1).Select(ToWorld)], FleeSeconds);
        rats[i].Active = false;
    }

    private Vector3 ToWorld(Vector3 place) => Vector3.Transform(place, Node.World);
}
