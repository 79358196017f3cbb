namespace Game;

/// <summary>A place of the world as something to press, so that a lesson can point at it.</summary>
public sealed class PlaceMark : Widget
{
    private const float Side = 230;

    private readonly Vector3 place;

    public PlaceMark(Vector3 place, Action pressed)
    {
        this.place = place;
        Clicked = pressed;
        Place = BottomLeft(0, 0, Side, Side);
    }

    protected override void OnUpdate()
    {
        var middle = Stage.Screen.FromScreen(Stage.Camera.ToScreen(place));
        var corner = Vector2.Clamp(middle - new Vector2(Side / 2), Vector2.Zero, Stage.Screen.Size - new Vector2(Side)); // or nobody could press it
        Place = BottomLeft(corner.X, corner.Y, Side, Side);
    }
}
