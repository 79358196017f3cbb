namespace Game;

/// <summary>Three bees on their way round a flower, and never in a hurry.</summary>
public sealed class Bees : Component
{
    private const int Count = 3;
    private const float RoundSeconds = 5;

    private static readonly Shape Bee = new(static mesh =>
    {
        for (int i = 0; i < 3; i++) mesh.Bud(new(0, 0, 0.055f * i - 0.05f), 0.075f - 0.008f * MathF.Abs(i - 1), i == 1 ? 0x4A3524 : 0xFFC93A);
        foreach (int side in (int[])[-1, 1])
            mesh.Put(new(side * 0.08f, 0.07f, -0.01f), () => mesh.Box(Vector3.Zero, new(0.12f, 0.015f, 0.08f), 0xF4FAFF, 0.005f), roll: side * 24);
    });

    private readonly Model[] bees = [.. Enumerable.Range(0, Count).Select(_ => new Model(Bee))];

    public Bees() => Children = [.. bees];

    /// <summary>Shifts their round, so that not all bees fly the same one.</summary>
    public float Mood { get; init; }

    protected override void OnUpdate()
    {
        for (int i = 0; i < Count; i++)
        {
            float round = (float)((Stage.Clock.World.Now / RoundSeconds + Mood + i / (float)Count) % 1) * MathF.Tau;
            bees[i].At = new(1.1f * MathF.Sin(round), 0.3f * MathF.Sin(3 * round + i) + 0.14f * i, 0.8f * MathF.Sin(2 * round + Mood));
            bees[i].Yaw = float.RadiansToDegrees(MathF.Atan2(1.1f * MathF.Cos(round), 1.6f * MathF.Cos(2 * round + Mood)));
        }
    }
}
