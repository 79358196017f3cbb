using System.Numerics;
using Raylib_cs;

namespace Screen;

/// <summary>A part of a picture that goes from -1 to 1.</summary>
internal readonly record struct Excerpt(Vector2 Low, Vector2 High)
{
    private const int Margin = 8; // soft edges of shadows reach so many pixels farther

    public static readonly Excerpt Nothing = new(Vector2.One, -Vector2.One);

    public bool IsNothing => Low.X >= High.X || Low.Y >= High.Y;

    /// <summary>From the whole picture to this part as one of its own.</summary>
    public Matrix4x4 Enlarged
    {
        get
        {
            var (middle, half) = ((Low + High) / 2, (High - Low) / 2);
            return Matrix4x4.CreateTranslation(-middle.X, -middle.Y, 0) * Matrix4x4.CreateScale(1 / half.X, 1 / half.Y, 1);
        }
    }

    /// <summary>With a place of the world, too.</summary>
    public Excerpt And(Vector3 place, Matrix4x4 toClip)
    {
        var there = Vector3.Transform(place, toClip);
        var at = Vector2.Clamp(new(there.X, there.Y), -Vector2.One, Vector2.One);
        return new(Vector2.Min(Low, at), Vector2.Max(High, at));
    }

    /// <summary>Draws only inside this part of a picture of that size.</summary>
    public void DrawOnly(Vector2 pixels, Action draw)
    {
        var (low, high) = ((Low + Vector2.One) / 2 * pixels, (High + Vector2.One) / 2 * pixels);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)low.X - Margin, (int)low.Y - Margin, (int)(high.X - low.X) + 2 * Margin, (int)(high.Y - low.Y) + 2 * Margin);
        draw();
        Rlgl.DisableScissorTest();
    }
}
