namespace Game;

/// <summary>A button that does its work again and again for as long as it is held, faster with every time. Where that is impossible it waits.</summary>
public abstract class HeldButton : Button
{
    private const float ShortestPause = 0.1f, Haste = 0.1f;

    private bool isHeld, hasRepeated;
    private float untilNext, pause;
    private int repeats; // ever, so that who has held it once gets on quickly the next time

    protected HeldButton(Picture? picture) : base(picture) => Clicked = () =>
    {
        if (!hasRepeated) Click(); // to let go of it is no further press
    };

    /// <summary>The seconds that it has to be held until it does it again.</summary>
    public float FirstPause { get; init; } = 0.5f;

    protected abstract bool CanRepeat { get; }

    protected abstract void Repeat();

    /// <summary>What a short press does.</summary>
    protected virtual void Click() => Repeat();

    protected override void OnPress()
    {
        base.OnPress();
        (isHeld, hasRepeated) = (true, false);
        untilNext = pause = FirstPause;
    }

    protected override void OnRelease()
    {
        base.OnRelease();
        isHeld = false;
    }

    protected override void OnUpdate()
    {
        if (!isHeld || !IsSeen || !CanRepeat || (untilNext -= Delta) > 0) return; // what it has done may bring something else in its place
        hasRepeated = true;
        pause = Math.Clamp(pause - Haste * ++repeats, ShortestPause, FirstPause);
        untilNext += pause;
        Repeat();
    }
}
