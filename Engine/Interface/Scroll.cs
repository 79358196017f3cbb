using System.Numerics;

namespace Engine;

/// <summary>
/// A window on to children that need more room than there is. It moves the way its layout goes on: a column up and down, a row to the side.
/// It can be pulled a little too far and springs back. Rows far out of sight are not asked for what they show.
/// </summary>
public class Scroll : Widget
{
    private const float Glide = 0.135f, Spring = 14, Resistance = 0.4f, Rest = 4, Notch = 220;

    private Vector2 full;
    private bool isHeld;

    public Scroll(Layout layout)
    {
        Layout = layout;
        Clips = true;
    }

    /// <summary>How far the content has moved from where it begins: up in a column (above 0), to the left in a row (below 0).</summary>
    public Vector2 Shift { get; set => Set(ref field, value); }

    /// <summary>Units a second. A new value sets it moving, zero stops it.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>The room its content takes.</summary>
    public Vector2 FullSize
    {
        get
        {
            Canvas?.Arrange();
            return full;
        }
    }

    /// <summary>Where it stands from 0 to 1: x from left to right, y from the bottom (0) to the top (1).</summary>
    public Vector2 Portion
    {
        get => new(Spare.X > 0 ? -Shift.X / Spare.X : 0, Spare.Y > 0 ? 1 - Shift.Y / Spare.Y : 1);
        set
        {
            Canvas?.Arrange();
            Shift = new(-value.X * Spare.X, (1 - value.Y) * Spare.Y);
        }
    }

    protected override bool IsSolid => true;

    internal bool IsSideways => Layout!.IsSideways;
    private Vector2 Axis => IsSideways ? Vector2.UnitX : Vector2.UnitY;
    private Vector2 Spare => Vector2.Max(full - Size, Vector2.Zero);
    private Vector2 Resting => IsSideways ? new(Math.Clamp(Shift.X, -Spare.X, 0), 0) : new(0, Math.Clamp(Shift.Y, 0, Spare.Y));

    /// <summary>A turn of the mouse wheel: up is above 0.</summary>
    internal void Turn(float notches)
    {
        Velocity = Vector2.Zero;
        Shift += Axis * notches * (IsSideways ? Notch : -Notch);
        Shift = Resting;
    }

    /// <summary>How much of its content was to be seen when it was last laid out.</summary>
    internal float SeenShare => IsSideways ? Size.X / MathF.Max(full.X, 1) : Size.Y / MathF.Max(full.Y, 1);

    internal bool CanMove => Spare * Axis != Vector2.Zero;

    protected internal override bool TakesDrag(Vector2 way) => MathF.Abs(way.X) > MathF.Abs(way.Y) == IsSideways;

    protected internal override void OnDragBegin()
    {
        isHeld = true;
        this.StopTweens();
        Velocity = Vector2.Zero;
    }

    protected internal override void OnDrag(Vector2 way)
    {
        way *= Axis;
        if (Vector2.Dot(way, Shift - Resting) > 0) way *= Resistance;
        Shift += way;
        if (Delta > 0) Velocity = Vector2.Lerp(Velocity, way / Delta, 0.5f);
    }

    protected internal override void OnDragEnd() => isHeld = false;

    protected override void OnUpdate()
    {
        if (isHeld)
        {
            Velocity *= MathF.Exp(-Spring * Delta); // a finger that rests takes the swing out
            return;
        }
        if (Shift == Resting && Velocity == Vector2.Zero) return;
        Canvas?.Arrange(); // rows may have come or gone since it was laid out
        var beyond = Shift - Resting;
        if (beyond != Vector2.Zero)
        {
            Velocity *= MathF.Exp(-2 * Spring * Delta);
            beyond *= MathF.Exp(-Spring * Delta);
            Shift = beyond.LengthSquared() < 0.1f ? Resting : Resting + beyond;
        }
        Velocity = Velocity.LengthSquared() < Rest * Rest ? Vector2.Zero : Velocity * MathF.Pow(Glide, Delta);
        Shift += Velocity * Delta;
    }

    private protected override void LineUp(List<Widget> children)
    {
        var needed = Layout!.Measure(children);
        full = IsSideways ? new(MathF.Max(needed.X, Size.X), Size.Y) : new(Size.X, MathF.Max(needed.Y, Size.Y));
        Layout.Arrange(children, full);
        var way = new Vector2(0, Size.Y - full.Y) + Shift;
        foreach (var child in children) Displace(child, way);
    }
}
