namespace Game;

/// <summary>A rat with good manners and a large appetite. It hops on the spot, or sits up when it has found something.</summary>
public sealed class Rat : Component
{
    private const float HopSeconds = 0.42f;

    private static readonly Shape
        Body = new(static mesh => mesh.Put(Vector3.Zero, () => Furniture.Mouse(mesh), size: new(1.3f))),
        ChefHat = new(static mesh => mesh.Put(new(0, 0.36f, 0.05f), () => Heads.ChefHat(mesh, default), size: new(0.54f)));

    private readonly Node body = new() { Components = [new Model(Body)] };
    private readonly float mood;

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
            if (value is not null) body.Add(new Model(value) { At = new(0, 0.7f, 0.06f) });
        }
    }

    protected override void OnUpdate()
    {
        float hop = MathF.Abs(MathF.Sin((float)((Stage.Clock.World.Now / HopSeconds + mood) % 2) * MathF.PI));
        body.At = new(0, 0.12f * hop, 0);
        body.Turn = Quaternion.CreateFromYawPitchRoll(0, -0.2f * hop, 0);
    }
}
