using System.Numerics;

namespace Engine;

/// <summary>Shows what a second camera sees.</summary>
public sealed class Film(Camera camera) : Image(new View(camera))
{
    /// <summary>Where a point of the filmed scene appears, measured from the bottom left corner of this widget.</summary>
    public Vector2 PointOf(Vector3 point) => camera.ToScreen(point);

    protected override void OnFit() => camera.Screen = Size;
}
