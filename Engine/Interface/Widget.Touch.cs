using System.Numerics;

namespace Engine;

// What a widget is told of the pointer. A touch that has become a drag clicks nothing any more.
public partial class Widget
{
    public Action? Pressed { get; set; }

    /// <summary>Told when the pointer is let go or slides off, and also when the touch has become somebody else's drag.</summary>
    public Action? Released { get; set; }

    public Action? Clicked { get; set; }

    /// <summary>What a click does here. The second click of two counts only if it does the same as the first; without a deed it never does.</summary>
    public virtual object? Deed => this;

    /// <summary>What it says while the pointer rests on it. This is for pictures without words.</summary>
    public Func<Phrase>? Meaning { get; init; }

    public Action? DragBegun { get; set; }

    /// <summary>Told the way the pointer went since the last call, in canvas units.</summary>
    public Action<Vector2>? Dragged { get; set; }

    public Action? DragEnded { get; set; }

    /// <summary>Told what has been dragged here, if it was carried (<see cref="ScreenCanvas.Carry"/>), before its own drag ends.</summary>
    public Action<Widget>? Dropped { get; set; }

    /// <summary>The pointer, measured from the bottom left corner of this widget in its own units.</summary>
    public Vector2 Pointer => FromScreen(Stage.Input.Pointer);

    /// <summary>Whether a touch stops here when nobody in front took it.</summary>
    protected virtual bool IsSolid => TakesPresses || TakesDrags || Clicked is not null || Dropped is not null || Meaning is not null;

    internal virtual bool TakesPresses => Pressed is not null || Released is not null;

    private bool TakesDrags => Dragged is not null || DragBegun is not null || DragEnded is not null;

    /// <summary>Turns pixels of the window into this widget's own units, counted from its bottom left corner.</summary>
    public Vector2 FromScreen(Vector2 pixel)
    {
        Canvas?.Arrange();
        return Matrix3x2.Invert(ToScreen, out var inverse) ? Vector2.Transform(pixel, inverse) : default;
    }

    /// <summary>The front-most widget at a point of the parent that stops a touch.</summary>
    public virtual Widget? Hit(Vector2 point)
    {
        if (IsGhost || isBeyond || !Matrix3x2.Invert(ToParent, out var inverse)) return null;
        var local = Vector2.Transform(point, inverse);
        if (Clips && !Covers(local)) return null;
        for (int i = seen.Count - 1; i >= 0; i--)
            if (seen[i].Hit(local) is { } hit) return hit;
        return IsSolid && Covers(local) ? this : null;
    }

    protected internal virtual void OnPress() => Pressed?.Invoke();
    protected internal virtual void OnRelease() => Released?.Invoke();

    /// <summary>Whether a drag that sets out in that direction is for this widget.</summary>
    protected internal virtual bool TakesDrag(Vector2 way) => TakesDrags;

    protected internal virtual void OnDragBegin() => DragBegun?.Invoke();
    protected internal virtual void OnDrag(Vector2 way) => Dragged?.Invoke(way);
    protected internal virtual void OnDragEnd() => DragEnded?.Invoke();

    /// <summary>Whether it covers a point, measured from its bottom left corner. A hole in a mask answers no.</summary>
    protected virtual bool Covers(Vector2 point) => point.X >= 0 && point.Y >= 0 && point.X <= Size.X && point.Y <= Size.Y;
}
