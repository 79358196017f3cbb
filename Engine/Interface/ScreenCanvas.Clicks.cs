using System.Numerics;

namespace Engine;

// People click twice, and things appear below a resting finger, where nobody has read them yet. So for half a second after a click whatever lies at its place
// takes another one only to do the same again. What lies elsewhere is meant, and so are drags and the wheel.
public sealed partial class ScreenCanvas
{
    private const float Pause = 0.5f, Fingertip = 30;

    private (Vector2 Place, object? Deed, double End) recent;

    private bool HasPaused => Stage.Clock.Real.Now >= recent.End;

    /// <summary>Something appears by itself: who clicks at once where the pointer is has meant what was there before.</summary>
    public void Surprise(float seconds = Pause) => Remember(Stage.Input.Pointer, null, seconds);

    /// <summary>Lets something in the world answer a tap if it can be meant for it.</summary>
    public bool Offer(Vector2 pixel, object thing, Func<bool> answer)
    {
        bool isMeant = HasPaused || thing == recent.Deed || IsElsewhere(pixel);
        if (!isMeant || !answer()) return false;
        Remember(pixel, thing);
        return true;
    }

    private void Remember(Vector2 pixel, object? deed, float seconds = Pause) => recent = (pixel, deed, Stage.Clock.Real.Now + seconds);

    private bool IsMeant(Vector2 pixel, Widget? widget) => widget is null || HasPaused || (widget.Deed is { } deed && deed.Equals(recent.Deed))
        || (IsElsewhere(pixel) && Clickable(InFront(recent.Place)) != widget);

    // A hand slips a little between two clicks.
    private bool IsElsewhere(Vector2 pixel) => Vector2.Distance(pixel, recent.Place) > Fingertip * Node.Scale;
}
