namespace Game;

// What the game does with the camera. The player's hand ends all of it.
public sealed partial class CameraManager
{
    private const float cameraFollowSpeed = 4, BackRate = 8, Stretch = 0.9f, StretchSeconds = 0.25f, LookSeconds = 0.6f, LookSize = 20;

    private Node? cameraFollow;
    private Wait? move, zoom, opening;
    private Vector3 cameraPoint;

    /// <summary>The bounds of the widest view and of the narrowest: least and greatest X, least and greatest Z.</summary>
    public Vector4 minBoundary { get; set; } = new(-75, 0, -110, 5);

    /// <inheritdoc cref="minBoundary"/>
    public Vector4 maxBoundary { get; set; } = new(-100, 0, -110, 30);

    /// <summary>The bounds hold.</summary>
    public bool isLimit { get; set; } = true;

    /// <summary>The upgrade panel is open: what it frames may lie outside the bounds.</summary>
    public bool InUpgardeUI { get; set; }

    private bool IsZooming => zoom is { IsOver: false };

    /// <summary>The opening of an event world is under way.</summary>
    public bool MoveStopTween => opening is { IsOver: false };

    /// <summary>Moves from where a visit begins to where it goes on.</summary>
    public Wait ShowOpening(float seconds)
    {
        var table = G.dc.gsd.cameraBoundary;
        MoveSizeByTime(table.endSize, table.StartCameraTime);
        return opening = MoveToLookatPointByTime(new(table.CameraEndPosition.X, 0, table.CameraEndPosition.Y), seconds);
    }

    /// <summary>Shows the player something in the world. Over when the view is there.</summary>
    public Wait LookAt(Vector3 point, float targetSize = LookSize)
    {
        MoveSizeByTime(targetSize, LookSeconds);
        return MoveToLookatPointByTime(point, LookSeconds);
    }

    /// <summary>Looks at <paramref name="point"/> after <paramref name="duration"/> seconds, unless the player takes the camera meanwhile.</summary>
    public Wait MoveToLookatPointByTime(Vector3 point, float duration)
    {
        StopCameraMove();
        CameraFollowStop();
        return move = this.MoveTo(point with { Y = 0 }, duration);
    }

    public Wait MoveSizeByTime(float targetSize, float duration)
    {
        zoom?.Stop();
        float start = size;
        WantedSize = targetSize;
        return zoom = this.Tween(duration, t => size = float.Lerp(start, targetSize, t));
    }

    /// <summary>Widens the view a little too far and settles; a view that is wide enough already narrows directly.</summary>
    public Wait StretchSizeByTime(float targetSize, float duration)
    {
        if (size >= targetSize) return MoveSizeByTime(targetSize, duration);
        var stretch = MoveSizeByTime(targetSize + Stretch, duration).Then(() => MoveSizeByTime(targetSize, StretchSeconds));
        WantedSize = targetSize;
        return stretch;
    }

    public void CameraFollow(Node aim)
    {
        StopCameraMove();
        cameraFollow = aim;
    }

    public void CameraFollowStop() => cameraFollow = null;
    public bool IsCameraFollowTarget() => cameraFollow.Exists();

    public void StopCameraMove()
    {
        move?.Stop();
        glideSpeed = default;
    }

    private void Follow()
    {
        if (cameraFollow.Exists()) Position = Vector3.Lerp(Position, cameraFollow.Position with { Y = 0 }, Share(cameraFollowSpeed));
    }

    // The view never goes further out than it is, and comes back by itself: a border is no wall to bump into.
    private void StayInside()
    {
        if (isLimit && !InUpgardeUI)
        {
            var bounds = Vector4.Lerp(maxBoundary, minBoundary, Math.Clamp((size - minSize) / (maxSize - minSize), 0, 1));
            Position = new(Limit(Position.X, cameraPoint.X, bounds.X, bounds.Y), 0, Limit(Position.Z, cameraPoint.Z, bounds.Z, bounds.W));
        }
        cameraPoint = Position;
    }

    private float Limit(float wanted, float last, float low, float high)
    {
        float allowed = Math.Clamp(wanted, MathF.Min(low, last), MathF.Max(high, last));
        return float.Lerp(allowed, Math.Clamp(allowed, low, MathF.Max(low, high)), Share(BackRate));
    }
}
