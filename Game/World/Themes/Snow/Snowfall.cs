namespace Game;

/// <summary>Flakes that sink through whatever the player looks at, and flurries between.</summary>
public sealed class Snowfall : Component
{
    private const float FallSeconds = 7, Height = 9, DropSeconds = 0.08f, ChangeSeconds = 30;

    private static readonly Spray Flake = new(new Shape(static mesh => mesh.Lathe(Vector3.Zero, [(0, -0.07f), (0.07f, 0), (0, 0.07f)], Colour.White, 5)),
        Count: 3, FallSeconds)
    {
        Speed = new(-0.5f, -1.7f, 0.3f), Spread = 0.35f, Radius = 5,
    };

    private readonly Random random = new(4); // not the game's, which must not depend on looks

    private bool IsFlurry => Stage.Clock.World.Now / ChangeSeconds % 2 >= 1;

    protected override void OnEnable() => Every(DropSeconds, () =>
    {
        Drop();
        if (IsFlurry) Drop();
    });

    private void Drop()
    {
        var way = new Vector3(random.NextSingle() * 2 - 1, 0, random.NextSingle() * 2 - 1);
        Stage.Drawables.Particles.Emit(Flake, Stage.Camera.Target + 1.3f * Stage.Camera.Size * way + Height * Vector3.UnitY);
    }
}
