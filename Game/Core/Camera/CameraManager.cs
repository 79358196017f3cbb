namespace Game;

/// <summary>
/// Where the player looks. Its own place is the point of the ground in the middle of the view.
/// It lives in real time, so that it moves alike at every speed of the game.
/// </summary>
public sealed partial class CameraManager : SingleInstance<CameraManager>
{
    private float size;

    /// <summary>The narrowest and the widest view.</summary>
    public float minSize { get; set; } = 10;

    /// <inheritdoc cref="minSize"/>
    public float maxSize { get; set; } = 30;

    /// <summary>Half the visible height, or what it soon will be.</summary>
    public float WantedSize { get; private set; }

    private float Passed => Stage.Clock.Real.Delta;

    /// <summary>Half the visible height.</summary>
    public float GetCameraSize() => size;

    public void SetCameraSizeOnValue(float value)
    {
        zoom?.Stop();
        size = WantedSize = value;
    }

    /// <summary>Looks at once at another place.</summary>
    public void SetCameraPos(Vector3 tpos)
    {
        StopCameraMove();
        Position = cameraPoint = tpos with { Y = 0 };
    }

    public bool GetCameraInNearby(Vector3 targetPosition) => Vector3.Distance(Position, targetPosition) < 1;

    // What looked at the world before is taken over, so that nothing jumps.
    protected override void OnCreate()
    {
        SetCameraPos(Stage.Camera.Target);
        SetCameraSizeOnValue(Stage.Camera.Size);
    }

    /// <summary>Looks at the world as its table says.</summary>
    public override void Init()
    {
        var table = G.dc.gsd.cameraBoundary;
        (minSize, maxSize, minBoundary, maxBoundary) = (table.minSize, table.maxSize, table.minBoundary, table.maxBoundary);
        SetCameraPos(new(table.CameraStartPosition.X, 0, table.CameraStartPosition.Y));
        SetCameraSizeOnValue(table.startSize);
    }

    protected override void OnLateUpdate()
    {
        Zoom();
        Glide();
        Follow();
        StayInside();
        (Stage.Camera.Target, Stage.Camera.Size) = (Position, size);
    }
}
