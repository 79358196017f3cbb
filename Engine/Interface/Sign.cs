using System.Numerics;

namespace Engine;

/// <summary>A small canvas at a point of the world. Its node's scale is the size of a canvas unit in world units.</summary>
public class Sign : Canvas
{
    public Sign() => Scale = 0.01f;

    /// <summary>How many world units one of its own is long. Its pictures are drawn for this size, also while its node is scaled up for a moment.</summary>
    public float Scale
    {
        get;
        init => Node.Scale = field = value;
    }

    public override Matrix3x2 ToParent => Matrix3x2.CreateTranslation(-Size / 2)
        * Matrix3x2.CreateScale(Node.Scale * Stage.Camera.PixelsPerUnit) * Matrix3x2.CreateTranslation(Spot);

    /// <summary>The pixel at which its middle is.</summary>
    protected virtual Vector2 Spot => Stage.Camera.ToScreen(Position);

    // In steps, so that a moving camera does not ask for new pictures every frame.
    protected override float PixelsPerUnit => MathF.Ceiling(8 * Scale * Stage.Camera.PixelsPerUnit) / 8;

    /// <summary>It is there to be pressed, so signs that only tell something lie behind it.</summary>
    protected virtual bool IsInFront => false;

    protected override void OnEnable()
    {
        var signs = Stage.Drawables.Signs;
        signs.Insert(IsInFront ? signs.Count : signs.FindLastIndex(static sign => !sign.IsInFront) + 1, this);
    }

    protected override void OnDisable() => Stage.Drawables.Signs.Remove(this);
}
