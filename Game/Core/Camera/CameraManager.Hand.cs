namespace Game;

// What the player does with the camera: the world stays under the pointer, and a quick drag glides on.
public sealed partial class CameraManager
{
    // The glide goes on at the speed of the last moments of the drag and loses half of it every 0.15 s.
    private const float HandMemory = 0.05f, GlideDecay = 4.6f, SlowestGlide = 0.3f, FastestGlide = 150;
    private const float SizePerNotch = 1.1236f, ZoomRate = 16;

    private Vector3 handSpeed, glideSpeed;
    private Vector2 zoomPixel;

    /// <summary>The tutorial allows the player to move the camera.</summary>
    public bool isCanNoviceControl { get; set; } = true;

    /// <summary>The pointer drags the world along. Holding still counts too: it ends what the camera was doing.</summary>
    public void CameraMove(Vector2 mouseOffset)
    {
        if (!isCanNoviceControl) return;
        isLimit = true;
        CameraFollowStop();
        StopCameraMove();
        var way = -Stage.Camera.AlongGround(mouseOffset);
        Position += way;
        if (Passed > 0) handSpeed = Vector3.Lerp(handSpeed, way / Passed, Share(1 / HandMemory));
    }

    /// <summary>The drag has ended.</summary>
    public void StartInertialMove()
    {
        glideSpeed = handSpeed.Length() <= FastestGlide ? handSpeed : default;
        handSpeed = default;
    }

    /// <summary>Widens the view by some notches of the wheel, or narrows it, about the point under <paramref name="pixel"/>.</summary>
    public void SetCameraSize(float notches, Vector2 pixel)
    {
        if (!isCanNoviceControl) return;
        if (IsZooming) WantedSize = size;
        zoom?.Stop();
        zoomPixel = pixel;
        WantedSize = Math.Clamp(WantedSize * MathF.Pow(SizePerNotch, notches), minSize, maxSize);
    }

    private void Zoom()
    {
        if (size == WantedSize || IsZooming) return;
        float next = float.Lerp(size, WantedSize, Share(ZoomRate));
        if (MathF.Abs(next - WantedSize) < 0.005f) next = WantedSize;
        Position += Stage.Camera.AlongGround(zoomPixel - Stage.Camera.Screen / 2) * (1 - next / size);
        size = next;
    }

    private void Glide()
    {
        if (glideSpeed.Length() < SlowestGlide) return;
        Position += glideSpeed * Passed;
        glideSpeed *= 1 - Share(GlideDecay);
    }

    /// <summary>How much of the way to a goal is covered in this frame, alike at every frame rate.</summary>
    private float Share(float rate) => 1 - MathF.Exp(-rate * Passed);
}
