using System.Numerics;

namespace Screen;

/// <summary>What a picture can show.</summary>
internal readonly struct Sight(Matrix4x4 toClip)
{
    // How far a unit of the world reaches on a picture that goes from -1 to 1, and into its depth where there is perspective.
    private readonly Vector3 reach = new(Length(toClip.M11, toClip.M21, toClip.M31), Length(toClip.M12, toClip.M22, toClip.M32),
        Length(toClip.M14, toClip.M24, toClip.M34));

    /// <summary>Whether something of that size can reach into it.</summary>
    public bool Shows(Vector3 middle, float radius)
    {
        var at = Vector4.Transform(middle, toClip);
        float edge = at.W + reach.Z * radius;
        return MathF.Abs(at.X) < edge + reach.X * radius && MathF.Abs(at.Y) < edge + reach.Y * radius;
    }

    private static float Length(float x, float y, float z) => new Vector3(x, y, z).Length();
}
