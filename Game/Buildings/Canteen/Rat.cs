namespace Game;

/// <summary>A rat in the canteen. It always hops, and leaps and turns round when it is startled.</summary>
public sealed class Rat : Component
{
    private const float HopSeconds = 0.42f, LeapSeconds = 0.4f, LeapHeight = 0.7f;

    private static readonly Shape
        Body = new(static mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(1.3f))),
        ChefHat = new(static mesh => mesh.Put(new(0, 0.36f, 0.05f), () => Heads.ChefHat(mesh, default), size: new(0.54f)));

    private readonly Node body = new() { Components = [new Model(Body)] };
    private readonly float mood;
    private Model? booty;
    private float leap;

    public Rat(float mood = 0, bool isCook = false)
    {
        this.mood = mood;
        if (isCook) body.Add(new Model(ChefHat));
        Children = [body];
    }

    /// <summary>Held high over the head while it runs.</summary>
    public Shape? Booty
    {
        init
        {
            if (value is not null) body.Add(booty = new Model(value) { At = new(0, 0.7f, 0.06f) });
        }
    }

    /// <summary>Whether it has its booty already.</summary>
    public bool HasBooty { set => booty?.Active = value; }

    /// <summary>Runs through points and looks where it goes.</summary>
    public Wait RunAlong(Vector3[] way, float seconds)
    {
        LookAlong(way[0] - Position);
        return this.MoveAlong(way, seconds, reached =>
        {
            if (reached + 1 < way.Length) LookAlong(way[reached + 1] - way[reached]);
        });
    }

    /// <summary>Leaps into the air and comes down again where it was.</summary>
    public void Startle() => this.Tween(LeapSeconds, share => leap = Ease.Bump(share), Ease.Linear);

    protected override void OnUpdate()
    {
        float hop = MathF.Abs(MathF.Sin((float)((Stage.Clock.World.Now / HopSeconds + mood) % 2) * MathF.PI));
        body.At = new(0, 0.12f * hop + LeapHeight * leap, 0);
        body.Turn = Quaternion.CreateFromYawPitchRoll(MathF.PI * leap, -0.2f * hop, 0);
    }

    private void LookAlong(Vector3 way)
    {
        if (way.X != 0 || way.Z != 0) Node.Face(way with { Y = 0 });
    }
}
