namespace Game;

/// <summary>A basin of white stone with water that leaps.</summary>
public sealed class Fountain : Component
{
    private const float DropSeconds = 0.12f;

    private static readonly Spray Drops = new(new Shape(static mesh => mesh.Ball(Vector3.Zero, 0.07f, 0xE4F7FC, 1, 5)), Count: 3, Seconds: 0.95f)
    {
        Speed = new(0, 2.6f, 0), Spread = 0.9f, Gravity = 5.4f, LastSize = 0.6f,
    };

    public Fountain() => Children = [new Scenery(Garden.Basin)];

    protected override void OnStart() => Every(DropSeconds, () => Stage.Drawables.Particles.Emit(Drops, Position + new Vector3(0, 1.8f, 0)));
}
