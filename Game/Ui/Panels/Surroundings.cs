namespace Game;

/// <summary>
/// What stays in view beside a panel that covers only a part of it. A press there closes the panel, and then does what it does without one: the counters
/// and offers of the home screen are in use. A sign in the world takes a press of its own, for it may cost diamonds.
/// </summary>
public sealed class Surroundings : Widget
{
    public Surroundings(Action close) => Clicked = () =>
    {
        close();
        IsGhost = true;
        if (Stage.Screen.Hit(Stage.Input.Pointer) is not null) Stage.Screen.Tap(Stage.Input.Pointer);
        IsGhost = false;
    };
}
