namespace Game;

/// <summary>Sparks that rise wherever the player looks.</summary>
public sealed class Sparks : Component
{
    private static readonly Spray Spark = new(new Shape(static mesh => mesh.Lathe(Vector3.Zero, [(0, -0.06f), (0.05f, 0), (0, 0.06f)], Palette.Flame, 4)),
        Count: 1, Seconds: 5)
    {
        Speed = new(0.4f, 1.3f, 0.3f), Spread = 0.4f, Radius = 3, LastSize = 0.2f,
    };

    private readonly Random random = new(4); // not the game's, which must not depend on looks

    protected override void OnStart() => Every(0.12f, Rise);

    private void Rise()
    {
        var way = new Vector3(random.NextSingle() * 2 - 1, 0, random.NextSingle() * 2 - 1);
        Stage.Drawables.Particles.Emit(Spark, Stage.Camera.Target + 1.2f * Stage.Camera.Size * way + 0.5f * Vector3.UnitY);
    }
}
