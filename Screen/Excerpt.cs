using System.Numerics;
using Raylib_cs;

namespace Screen;

/// <summary>A part of a picture that goes from -1 to 1.</summary>
internal readonly record struct Excerpt(Vector2 Low, Vector2 High)
{
    public static readonly Excerpt Nothing = new(Vector2.One, -Vector2.One);

    /// <summary>One or more of the bands that make the whole.</summary>
    public static Excerpt Bands(int first, int count, int all) => new(new(-1, 2f * first / all - 1), new(1, 2f * (first + count) / all - 1));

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

    /// <summary>This part, made larger until a place of the world is in it too.</summary>
    public Excerpt And(Vector3 place, Matrix4x4 toClip)
    {
        var there = Vector3.Transform(place, toClip);
        var at = Vector2.Clamp(new(there.X, there.Y), -Vector2.One, Vector2.One);
        return new(Vector2.Min(Low, at), Vector2.Max(High, at));
    }

    /// <summary>This part with some pixels more on each side, in a picture of that size.</summary>
    public Excerpt Widened(int margin, Vector2 pixels) => new(Low - new Vector2(2 * margin) / pixels, High + new Vector2(2 * margin) / pixels);

    /// <summary>Draws only inside this part of a picture of that size.</summary>
    public void DrawOnly(Vector2 pixels, Action draw)
    {
        var (low, high) = ((Low + Vector2.One) / 2 * pixels, (High + Vector2.One) / 2 * pixels);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)low.X, (int)low.Y, (int)high.X - (int)low.X, (int)high.Y - (int)low.Y);
        draw();
        Rlgl.DisableScissorTest();
    }
}
