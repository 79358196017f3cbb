using System.Numerics;

namespace Engine;

/// <summary>Darkens everything but one widget, and lets touches through only there. The hole stays on it when it moves.</summary>
public sealed class Spotlight(Colour shade) : Widget
{
    private Vector2 centre, half;

    public Widget? Target { get; set; }

    /// <summary>A circle round the whole of it; otherwise the hole has its shape.</summary>
    public bool IsRound { get; set; }

    /// <summary>How many times larger than the widget the hole is.</summary>
    public float Width { get; set => Redraw(ref field, value); } = 1;

    protected override bool IsSolid => true;

    protected override bool Covers(Vector2 point)
    {
        var away = Vector2.Abs(point - centre);
        bool isInHole = Target.Exists() && away.X <= half.X && away.Y <= half.Y;
        return base.Covers(point) && !isInHole;
    }

    protected override void OnRead()
    {
        if (!Target.Exists() || !Matrix3x2.Invert(ToScreen, out var inverse)) return;
        var toHere = Target.ToScreen * inverse;
        var (low, high) = (Vector2.Transform(Vector2.Zero, toHere), Vector2.Transform(Target.Size, toHere));
        Redraw(ref centre, (low + high) / 2);
        Redraw(ref half, Vector2.Abs(high - low) / 2);
    }

    protected override void OnPaint(IPainter painter)
    {
        const float Corner = 30, Air = 8;

        if (!Target.Exists()) painter.DrawAround(Vector2.Zero, Vector2.Zero, 0, shade);
        else if (IsRound) painter.DrawAround(centre, new(half.Length() * Width + Air), half.Length() * Width + Air, shade);
        else painter.DrawAround(centre, half * Width + new Vector2(Air), MathF.Min(Corner, MathF.Min(half.X, half.Y) + Air), shade);
    }
}
