using System.Numerics;

namespace Screen;

/// <summary>Tells what a picture can show.</summary>
internal static class Sight
{
    /// <summary>How far a unit of the world reaches on a picture that goes from -1 to 1.</summary>
    public static Vector2 Reach(Matrix4x4 toClip) =>
        new(new Vector3(toClip.M11, toClip.M21, toClip.M31).Length(), new Vector3(toClip.M12, toClip.M22, toClip.M32).Length());
}
