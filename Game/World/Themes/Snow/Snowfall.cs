namespace Game;

/// <summary>Flakes that sink through whatever the player looks at, by turns thickly and thinly.</summary>
public sealed class Snowfall : Component
{
    private const float FallSeconds = 7, Height = 9, Thick = 0.08f, Thin = 0.2f, ChangeSeconds = 30;

    private static readonly Spray Flake = new(new Shape(static mesh => mesh.Lathe(Vector3.Zero, [(0, -0.07f), (0.07f, 0), (0, 0.07f)], Colour.White, 5)),
        Count: 3, FallSeconds)
    {
        Speed = new(-0.5f, -1.7f, 0.3f), Spread = 0.35f, Radius = 5,
    };

    private readonly Random random = new(4); // not the game's, which must not depend on looks

    protected override void OnStart() => Run(Snow());

    private async Routine Snow()
    {
        for (bool isThick = true;; isThick = !isThick)
        {
            var flakes = Every(isThick ? Thick : Thin, Drop);
            await Seconds(ChangeSeconds);
            flakes.Stop();
        }
    }

    private void Drop()
    {
        var way = new Vector3(random.NextSingle() * 2 - 1, 0, random.NextSingle() * 2 - 1);
        Stage.Drawables.Particles.Emit(Flake, Stage.Camera.Target + 1.3f * Stage.Camera.Size * way + Height * Vector3.UnitY);
    }
}
