namespace Game;

/// <summary>Petals that sink slowly through whatever the player looks at.</summary>
public sealed class DriftingPetals(params Colour[] colours) : Component
{
    private const float FallSeconds = 8, Height = 6;

    private readonly Random random = new(4); // not the game's, which must not depend on looks
    private readonly Spray[] petals = [.. colours.Select(Petal)];

    protected override void OnStart() => Every(0.4f, Drop);

    private void Drop()
    {
        float reach = Stage.Camera.Size;
        var at = Stage.Camera.Target + new Vector3((random.NextSingle() * 2 - 1) * reach, Height, (random.NextSingle() * 2 - 1) * reach);
        Stage.Drawables.Particles.Emit(petals[random.Next(petals.Length)], at);
    }

    private static Spray Petal(Colour colour)
    {
        var petal = new Shape(mesh => mesh.Lathe(Vector3.Zero, [(0, 0), (0.1f, 0.03f), (0, 0.05f)], colour, 5));
        return new(petal, Count: 1, FallSeconds) { Speed = new(0.5f, -1.4f, 0.35f), Spread = 0.25f };
    }
}
