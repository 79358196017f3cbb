namespace Game;

/// <summary>A button that does its work again and again for as long as it is held, faster with every time. Where that is impossible it waits.</summary>
public abstract class HeldButton(Picture? picture) : Button(picture)
{
    private const float ShortestPause = 0.1f, Haste = 0.1f;

    private bool isHeld;
    private float untilNext, pause;
    private int repeats; // ever, so that who has held it once gets on quickly the next time

    /// <summary>The seconds that it has to be held until it does it again.</summary>
    public float FirstPause { get; init; } = 0.5f;

    /// <summary>Whether the button has repeated itself since the finger went down. Then the release is no further press.</summary>
    protected bool HasRepeated { get; private set; }

    protected abstract bool CanRepeat { get; }

    protected abstract void Repeat();

    protected override void OnPress()
    {
        base.OnPress();
        (isHeld, HasRepeated) = (true, false);
        untilNext = pause = FirstPause;
    }

    protected override void OnRelease()
    {
        base.OnRelease();
        isHeld = false;
    }

    protected override void OnUpdate()
    {
        if (!isHeld || !CanRepeat || (untilNext -= Delta) > 0) return;
        HasRepeated = true;
        pause = Math.Clamp(pause - Haste * ++repeats, ShortestPause, FirstPause);
        untilNext += pause;
        Repeat();
    }
}
