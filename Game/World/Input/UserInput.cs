namespace Game;

/// <summary>
/// What the player does in the world: a drag moves the view, as do arrows and the letters W, A, S and D; the wheel, plus and minus zoom; a short press taps.
/// </summary>
public sealed class UserInput : SingleInstance<UserInput>
{
    // Pixels that a finger may slip.
    private const float TapReach = 20;

    // Heights of the window that the keys move the view in a second.
    private const float KeySpeed = 0.8f;

    // What a plus or a minus is worth in notches of the wheel.
    private const float NotchesOfKey = 1.5f;

    private static readonly (Key Arrow, Key Letter, Vector2 Way)[] Ways =
    [
        (Key.Left, Key.A, -Vector2.UnitX), (Key.Right, Key.D, Vector2.UnitX), (Key.Up, Key.W, Vector2.UnitY), (Key.Down, Key.S, -Vector2.UnitY),
    ];

    private bool isDragging, isSteering, hasToLetGo;
    private Vector2 mouseDownPos, mouseLastPos;

    protected override void OnUpdate()
    {
        var input = Stage.Input;
        if (input.WasPressed)
        {
            UIEffect.Instance.ShowClickEffect(input.Pointer);
            GameManager.Instance.ClickCallBack?.Invoke();
        }
        if (GameManager.Instance is not { isUserInput: true, isCanControl: true } || NoviceGuidance.Instance.HoldsPlayer)
        {
            if (isDragging || isSteering) CameraManager.Instance.StartInertialMove();
            isDragging = isSteering = false; // what is pressed from now on is a gesture of its own
            hasToLetGo = true;
            return;
        }
        if (input.Wheel != 0) CameraManager.Instance.SetCameraSize(-input.Wheel, input.Pointer);
        foreach (char sign in input.Typed) Zoom(sign);
        if (input.WasPressed && !input.IsOnInterface) ControlStart(input.Pointer);
        Steer();
        if (!isDragging) return;
        if (GM.isOnGMCameraFollow) FollowCamera.Instance.Swing(input.Pointer - mouseLastPos);
        else CameraManager.Instance.CameraMove(input.Pointer - mouseLastPos);
        mouseLastPos = input.Pointer;
        if (!input.IsDown) ControlEnd(input.Pointer);
    }

    // What is typed is the same on every keyboard, wherever the key lies; the equals sign shares the key with the plus on many.
    private void Zoom(char sign)
    {
        float notches = sign is '+' or '=' ? -NotchesOfKey : sign == '-' ? NotchesOfKey : 0;
        if (notches != 0) CameraManager.Instance.SetCameraSize(notches, Stage.Camera.Screen / 2);
    }

    private void Steer()
    {
        var way = Vector2.Zero;
        foreach (var (arrow, letter, direction) in Ways)
            if (Stage.Input.Holds(arrow) || Stage.Input.Holds(letter)) way += direction;
        if (way == default) hasToLetGo = false;
        if (hasToLetGo) way = default; // that key has just closed a panel
        if (way != default) CameraManager.Instance.CameraMove(-KeySpeed * Stage.Clock.Real.Delta * Stage.Camera.Screen.Y * way);
        else if (isSteering) CameraManager.Instance.StartInertialMove();
        isSteering = way != default;
    }

    private void ControlStart(Vector2 pos)
    {
        isDragging = true;
        mouseDownPos = mouseLastPos = pos;
    }

    private void ControlEnd(Vector2 pos)
    {
        isDragging = false;
        CameraManager.Instance.StartInertialMove();
        if (Vector2.Distance(mouseDownPos, pos) >= TapReach) return;
        if (GM.isGMCameraFollow) FollowCamera.Instance.OnClick(pos);
        else GameManager.Instance.OnClick(pos);
    }
}
