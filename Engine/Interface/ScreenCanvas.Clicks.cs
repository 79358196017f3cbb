using System.Numerics;

namespace Engine;

// People click twice, and things appear below a resting finger, where nobody has read them yet. So for half a second after a click whatever lies at its place
// takes another one only to do the same again. What lies elsewhere is meant, and so are drags and the wheel.
public sealed partial class ScreenCanvas
{
    private const float Pause = 0.5f, Fingertip = 30;

    private (Vector2? Place, object? Deed, double End) recent;

    private bool HasPaused => Stage.Clock.Real.Now >= recent.End;

    /// <summary>Something appears that nobody can have read yet: who clicks at once where the pointer is has meant what was there before.</summary>
    public void Surprise() => Remember(Stage.Input.Pointer, null);

    /// <summary>Something appears that nobody has asked for: who clicks at once, wherever it is, was on his way to what was there before.</summary>
    public void Interrupt(float seconds) => recent = (null, null, Stage.Clock.Real.Now + seconds);

    /// <summary>Lets something in the world answer a tap if it can be meant for it.</summary>
    public bool Offer(Vector2 pixel, object thing, Func<bool> answer)
    {
        bool isMeant = HasPaused || thing == recent.Deed || IsElsewhere(pixel);
        if (!isMeant || !answer()) return false;
        Remember(pixel, thing);
        return true;
    }

    private void Remember(Vector2 pixel, object? deed) => recent = (pixel, deed, Stage.Clock.Real.Now + Pause);

    private bool IsMeant(Vector2 pixel, Widget? widget) => widget is null || HasPaused || (widget.Deed is { } deed && deed.Equals(recent.Deed))
        || (recent.Place is { } place && IsElsewhere(pixel) && Clickable(InFront(place)) != widget);

    // A hand slips a little between two clicks.
    private bool IsElsewhere(Vector2 pixel) => recent.Place is { } place && Vector2.Distance(pixel, place) > Fingertip * Node.Scale;
}
