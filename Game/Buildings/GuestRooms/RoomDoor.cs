namespace Game;

/// <summary>A door that is open unless its room is in use. It turns round its own origin.</summary>
public sealed class RoomDoor(Shape shape, float openYaw, float closedYaw) : Component
{
    private const float SwingSeconds = 0.3f;

    private float yaw;
    private Wait? swing;

    public void UpdateDoor(bool isOpen)
    {
        float from = yaw, to = isOpen ? openYaw : closedYaw;
        swing?.Stop();
        swing = this.Tween(SwingSeconds, share => Yaw = yaw = float.Lerp(from, to, share));
    }

    protected override void OnCreate()
    {
        Node.Add(new Model(shape));
        Yaw = yaw = openYaw;
    }
}
