namespace Game;

/// <summary>A rectangle of ground, from left to right along X and from near to far along Z.</summary>
public readonly record struct Area(float Left, float Right, float Near, float Far)
{
    private const float Touching = 0.1f;

    public float Width => Right - Left;
    public float Depth => Far - Near;
    public Vector3 Middle => new((Left + Right) / 2, 0, (Near + Far) / 2);

    public static Area Around(Vector3 middle, float width, float depth) =>
        new(middle.X - width / 2, middle.X + width / 2, middle.Z - depth / 2, middle.Z + depth / 2);

    /// <summary>Any point in it, a step from its edge.</summary>
    public Vector3 Somewhere(Random random, float height) =>
        new(Left + 1 + random.NextSingle() * (Width - 2), height, Near + 1 + random.NextSingle() * (Depth - 2));

    /// <summary>Whether a point lies in it, or no more than <paramref name="margin"/> beside it.</summary>
    public bool Holds(Vector3 at, float margin) => at.X > Left - margin && at.X < Right + margin && at.Z > Near - margin && at.Z < Far + margin;

    public bool Holds(Area other) => other.Left >= Left && other.Right <= Right && other.Near >= Near && other.Far <= Far;

    /// <summary>Whether they have more in common than an edge.</summary>
    public bool Overlaps(Area other) =>
        MathF.Min(Right, other.Right) - MathF.Max(Left, other.Left) > Touching && MathF.Min(Far, other.Far) - MathF.Max(Near, other.Near) > Touching;
}
