namespace Game;

/// <summary>
/// What stays in view beside a panel that covers only a part of it. A press there closes the panel, and then does what it does without one: the counters
/// and offers of the home screen are in use.
/// </summary>
public sealed class Surroundings : Widget
{
    public Surroundings(Action close) => Clicked = () =>
    {
        close();
        IsGhost = true;
        Stage.Screen.Tap(Stage.Input.Pointer);
        IsGhost = false;
    };
}
