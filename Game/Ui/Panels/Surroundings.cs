namespace Game;

/// <summary>
/// What stays in view beside a panel that covers only a part of it. A press there closes the panel, and then does what it does without one: the counters
/// and offers of the home screen are in use. A sign in the world takes a press of its own, for it may cost diamonds.
/// </summary>
public sealed class Surroundings : Widget
{
    private Vector2 start;

    public Surroundings(Action close)
    {
        Pressed = () => start = Stage.Input.Pointer;
        Clicked = () =>
        {
            close();
            IsGhost = true;
            if (Stage.Screen.Hit(start) is not null)
            {
                Stage.Screen.Press(start); // who has moved the view lets go over something else
                Stage.Screen.Release(Stage.Input.Pointer);
            }
            IsGhost = false;
        };
    }
}
