namespace Engine;

/// <summary>How a change is spread over its time.</summary>
public static class Ease
{
    public static float Linear(float t) => t;
    public static float Out(float t) => t * (2 - t);
    public static float InOut(float t) => t < 0.5f ? 4 * t * t * t : 1 - MathF.Pow(2 - 2 * t, 3) / 2;
    public static float OutCircle(float t) => MathF.Sqrt(1 - (t - 1) * (t - 1));
    public static float OutBack(float t) => 1 + 2.7f * MathF.Pow(t - 1, 3) + 1.7f * MathF.Pow(t - 1, 2);

    /// <summary>There and back again.</summary>
    public static float Bump(float t) => MathF.Sin(t * MathF.PI);

    public static float OutElastic(float t) => t is 0 or 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((10 * t - 0.75f) * MathF.Tau / 3) + 1;
}
