namespace Game;

/// <summary>Small lights that circle round a point.</summary>
public sealed class Halo : Component
{
    private const float DegreesPerSecond = 120;

    public Halo(Shape light, int count, float radius, float height) => Children = [.. Enumerable.Range(0, count).Select(i => new Model(light)
    {
        At = Vector3.Transform(new(0, height, radius), Turns.FromYaw(360f * i / count)),
    })];

    protected override void OnUpdate() => Yaw += DegreesPerSecond * Delta;
}
