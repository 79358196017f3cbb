using System.Numerics;

namespace Engine;

/// <summary>
/// Shows where a list stands and how much more of it there is, and moves it. It has the place of its whole way, and is there only while it is needed.
/// </summary>
public sealed class ScrollBar : Widget
{
    private const float Shortest = 48;

    private readonly Scroll list;
    private readonly Picture thumb;
    private float start, length;

    public ScrollBar(Scroll list, Picture thumb)
    {
        (this.list, this.thumb) = (list, thumb);
        ShownIf = () => list.CanMove;
    }

    protected override bool IsSolid => true;

    private Vector2 Axis => list.IsSideways ? Vector2.UnitX : Vector2.UnitY;
    private float Way => Vector2.Dot(Size, Axis);

    protected internal override bool TakesDrag(Vector2 way) => true;
    protected internal override void OnDragBegin() => list.Velocity = Vector2.Zero;

    protected internal override void OnDrag(Vector2 way)
    {
        if (Way > length) list.Portion = Vector2.Clamp(list.Portion + way * Axis / (Way - length), Vector2.Zero, Vector2.One);
    }

    protected override void OnRead()
    {
        Redraw(ref length, Math.Clamp(list.SeenShare * Way, MathF.Min(Shortest, Way), Way));
        Redraw(ref start, Math.Clamp(Vector2.Dot(list.Portion, Axis), 0, 1) * (Way - length));
    }

    protected override void OnPaint(IPainter painter) => painter.Draw(thumb, start * Axis, Size + (length - Way) * Axis, Colour.White);
}
