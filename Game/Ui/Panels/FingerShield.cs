namespace Game;

/// <summary>
/// Lies below the finger for a moment when something else comes to lie there, and takes its press: a second click would buy or close what nobody has read.
/// </summary>
public sealed class FingerShield : Widget
{
    private const float UsualSeconds = 0.5f, Fingertip = 60;

    private double end;

    public FingerShield()
    {
        Clicked = static () => { };
        ShownIf = () => IsRaised;
    }

    public bool IsRaised => Stage.Clock.Real.Now < end;

    public void Raise(float seconds = UsualSeconds)
    {
        end = Stage.Clock.Real.Now + seconds;
        var finger = Stage.Screen.Pointer;
        Place = BottomLeft(finger.X - Fingertip / 2, finger.Y - Fingertip / 2, Fingertip, Fingertip);
    }
}
