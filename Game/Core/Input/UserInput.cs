namespace Game;

/// <summary>What the player does in the world with pointer and wheel: a drag moves the view, a short press is a tap.</summary>
public sealed class UserInput : SingleInstance<UserInput>
{
    // Pixels that a finger may slip.
    private const float TapReach = 20;

    private bool isDragging;
    private Vector2 mouseDownPos, mouseLastPos;

    protected override void OnUpdate()
    {
        var input = Stage.Input;
        if (input.WasPressed)
        {
            UIEffect.Instance.ShowClickEffect(input.Pointer);
            GameManager.Instance.ClickCallBack?.Invoke();
        }
        if (GameManager.Instance is not { isUserInput: true, isCanControl: true })
        {
            isDragging = false; // what is pressed from now on is a gesture of its own
            return;
        }
        if (input.Wheel != 0) CameraManager.Instance.SetCameraSize(-input.Wheel, input.Pointer);
        if (input.WasPressed && !input.IsOnInterface) ControlStart(input.Pointer);
        if (!isDragging) return;
        CameraManager.Instance.CameraMove(input.Pointer - mouseLastPos);
        mouseLastPos = input.Pointer;
        if (!input.IsDown) ControlEnd(input.Pointer);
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
        if (GM.isGMCameraFollow) GM.Instance.OnClick(pos);
        else GameManager.Instance.OnClick(pos);
    }
}
