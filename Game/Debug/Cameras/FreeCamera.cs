namespace Game;

/// <summary>
/// A camera that a developer flies through the world with two sticks on the screen, or with the keys: arrows or W, A, S and D fly, together with Tab they turn.
/// </summary>
public sealed class FreeCamera : SingleInstance<FreeCamera>
{
    private const float Lens = 40, MoveSpeed = 12, RotaSpeed = 40, MoveDeadZone = 0.3f, TurnDeadZone = 0.2f;

    private static readonly (float Low, float High) tilts = (-10, 89);
    private static readonly (Vector3 Low, Vector3 High) room = (new(-160, 1, -160), new(160, 80, 160));

    private readonly Stick mover = new(MoveDeadZone) { Place = BottomLeft(40, 60) }, turner = new(TurnDeadZone) { Place = BottomRight(40, 60) };

    private Widget? sticks;
    private Vector3 eye;

    public bool IsFlying { get; private set; }

    /// <summary>The two sticks are on the screen while it flies.</summary>
    public bool ShowsSticks { get; set; } = true;

    /// <summary>Begins where the player looks from, or goes back there.</summary>
    public void SetFreeShow(bool isOn)
    {
        if (isOn == IsFlying) return;
        IsFlying = isOn;
        CameraManager.Instance.Active = !isOn;
        GameManager.Instance.isUserInput = !isOn;
        GameManager.Instance.mainUI?.AllPanelShow(!isOn);
        sticks ??= Stage.Screen.Node.Add(new Widget { Place = Fill(), Children = [mover, turner], ShownIf = () => IsFlying && ShowsSticks });
        sticks.Active = isOn;
        WorkbenchKey.Instance.Close();
        (Stage.Camera.Yaw, Stage.Camera.Tilt, Stage.Camera.Lens) = (Camera.UsualYaw, Camera.UsualTilt, isOn ? Lens : 0);
        eye = Stage.Camera.Eye;
    }

    protected override void OnCreate() => Stage.Camera.Lens = 0;

    protected override void OnLateUpdate()
    {
        if (!IsFlying) return;
        var camera = Stage.Camera;
        float passed = Stage.Clock.Real.Delta;
        var keys = new Vector2(Key(Engine.Key.Right, Engine.Key.D) - Key(Engine.Key.Left, Engine.Key.A),
            Key(Engine.Key.Up, Engine.Key.W) - Key(Engine.Key.Down, Engine.Key.S));
        bool turns = Stage.Input.Holds(Engine.Key.Tab);
        var (move, turn) = (mover.Push + (turns ? default : keys), turner.Push + (turns ? keys : default));
        camera.Yaw += RotaSpeed * passed * turn.X;
        camera.Tilt = Math.Clamp(camera.Tilt - RotaSpeed * passed * turn.Y, tilts.Low, tilts.High);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, camera.Way));
        eye = Vector3.Clamp(eye + MoveSpeed * passed * (move.Y * camera.Way + move.X * right), room.Low, room.High);
        camera.Target += eye - camera.Eye;
    }

    private float Key(Key arrow, Key letter) => Stage.Input.Holds(arrow) || Stage.Input.Holds(letter) ? 1 : 0;
}
