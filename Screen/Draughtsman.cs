using System.Buffers;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Screen;

/// <summary>Draws things of the world the way icons are drawn. It needs no graphics card, and whatever it has drawn stays in the atlas.</summary>
internal sealed class Draughtsman
{
    private const int Fine = 3; // dots along each side of a pixel
    private const float Pen = 2.8f / 64, ThinPen = 1.4f / 64, Step = 0.045f; // shares of the side
    private const float Slack = 1e-4f; // rather too much of a triangle than a gap beside it

    private static readonly Colour Ink = 0x5A2F1C;
    private static readonly Vector3 Light = Vector3.Normalize(new(-0.5f, 0.8f, 0.6f));

    private readonly int side;
    private readonly float[] depth;
    private readonly Colour[] dots;

    // Both are so large that new ones for each drawing would have the garbage collector hold up the game.
    private Draughtsman(int pixels)
    {
        side = pixels * Fine;
        depth = ArrayPool<float>.Shared.Rent(side * side);
        dots = ArrayPool<Colour>.Shared.Rent(side * side);
        Array.Fill(depth, float.MinValue);
        Array.Clear(dots);
    }

    public static SKBitmap Draw(Likeness likeness, int pixels)
    {
        var sheet = new Draughtsman(pixels);
        try
        {
            sheet.Paint(likeness);
            sheet.Outline();
            return sheet.Shrink(pixels);
        }
        finally
        {
            ArrayPool<float>.Shared.Return(sheet.depth);
            ArrayPool<Colour>.Shared.Return(sheet.dots);
        }
    }

    private void Paint(Likeness likeness)
    {
        // Seen from the front, the left side of a face is on the right.
        var view = Matrix4x4.CreateRotationY(float.DegreesToRadians(likeness.Yaw)) * Matrix4x4.CreateRotationX(float.DegreesToRadians(likeness.Pitch))
            * Matrix4x4.CreateScale(-1, 1, 1);
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var (shape, place) in likeness.Sitter.Parts)
            foreach (var point in shape.Mesh.Positions)
            {
                var at = Vector3.Transform(point, place);
                if (at.Y < likeness.From) at.Y = likeness.From;
                var seen = Vector3.Transform(at, view);
                (low, high) = (Vector2.Min(low, new(seen.X, seen.Y)), Vector2.Max(high, new(seen.X, seen.Y)));
            }
        float scale = side * (1 - Pen - 0.01f) / MathF.Max(high.X - low.X, high.Y - low.Y);
        var middle = (low + high) / 2;
        foreach (var (shape, place) in likeness.Sitter.Parts)
        {
            var mesh = shape.Mesh;
            for (int i = 0; i < mesh.Positions.Count; i += 3) Triangle(Corner(i), Corner(i + 1), Corner(i + 2), mesh.Colours[i]);

            Dot Corner(int i)
            {
                var at = Vector3.Transform(mesh.Positions[i], place);
                var seen = Vector3.Transform(at, view);
                var normal = Vector3.Normalize(Vector3.TransformNormal(Vector3.TransformNormal(mesh.Normals[i], place), view));
                return new(new(side / 2f + (seen.X - middle.X) * scale, side / 2f - (seen.Y - middle.Y) * scale, seen.Z * scale / side), normal,
                    at.Y - likeness.From);
            }
        }
    }

    private void Triangle(Dot a, Dot b, Dot c, Colour colour)
    {
        if (MathF.Max(a.Normal.Z, MathF.Max(b.Normal.Z, c.Normal.Z)) < -0.1f) return; // it looks away
        Vector3 toB = b.At - a.At, toC = c.At - a.At;
        float area = toB.X * toC.Y - toB.Y * toC.X;
        if (MathF.Abs(area) < 1e-6f) return;
        int left = Math.Max(0, (int)MathF.Min(a.At.X, MathF.Min(b.At.X, c.At.X))),
            right = Math.Min(side - 1, (int)MathF.Max(a.At.X, MathF.Max(b.At.X, c.At.X)) + 1);
        int top = Math.Max(0, (int)MathF.Min(a.At.Y, MathF.Min(b.At.Y, c.At.Y))),
            foot = Math.Min(side - 1, (int)MathF.Max(a.At.Y, MathF.Max(b.At.Y, c.At.Y)) + 1);
        float perDotB = toC.Y / area, perDotC = -toB.Y / area; // how much the shares of these corners grow from one dot of a row to the next
        float higherB = b.Height - a.Height, higherC = c.Height - a.Height;
        for (int y = top; y <= foot; y++)
        {
            float across = left + 0.5f - a.At.X, down = y + 0.5f - a.At.Y;
            float ofB = (across * toC.Y - down * toC.X) / area, ofC = (toB.X * down - toB.Y * across) / area;
            float first = 0, last = right - left;
            Keep(ofB + Slack, perDotB);
            Keep(ofC + Slack, perDotC);
            Keep(1 + Slack - ofB - ofC, -perDotB - perDotC);
            Keep(a.Height + ofB * higherB + ofC * higherC, perDotB * higherB + perDotC * higherC);
            for (int i = (int)MathF.Ceiling(first); i <= last; i++)
            {
                float shareB = ofB + i * perDotB, shareC = ofC + i * perDotC;
                float near = a.At.Z + shareB * toB.Z + shareC * toC.Z;
                int dot = y * side + left + i;
                if (near <= depth[dot]) continue;
                depth[dot] = near;
                dots[dot] = Tone(colour, Vector3.Dot(Vector3.Normalize(a.Normal + shareB * (b.Normal - a.Normal) + shareC * (c.Normal - a.Normal)), Light));
            }

            // Only dots of the row where something that grows evenly is not below 0.
            void Keep(float value, float perDot)
            {
                if (perDot > 0) first = MathF.Max(first, -value / perDot);
                else if (perDot < 0) last = MathF.Min(last, -value / perDot);
                else if (value < 0) last = -1;
            }
        }
    }

    private static Colour Tone(Colour colour, float facing) =>
        (colour with { A = 255 }).Lighter(facing > 0.9f ? 1.1f : facing > 0.2f ? 1 : facing > -0.25f ? 0.9f : 0.8f);

    // A thick line where the thing ends, a thin one where one part of it stands before another.
    private void Outline()
    {
        var (thick, thin) = (new List<int>(), new List<int>());
        for (int y = 1; y < side - 1; y++)
            for (int x = 1; x < side - 1; x++)
            {
                int dot = y * side + x;
                if (depth[dot] == float.MinValue) continue;
                float least = MathF.Min(MathF.Min(depth[dot - 1], depth[dot + 1]), MathF.Min(depth[dot - side], depth[dot + side]));
                if (least == float.MinValue) thick.Add(dot);
                else if (depth[dot] - least > Step) thin.Add(dot);
            }
        foreach (int dot in thin) Press(dot, ThinPen * side / 2);
        foreach (int dot in thick) Press(dot, Pen * side / 2);
    }

    private void Press(int dot, float radius)
    {
        int reach = (int)radius, x0 = dot % side, y0 = dot / side;
        for (int y = Math.Max(0, y0 - reach); y <= Math.Min(side - 1, y0 + reach); y++)
        {
            int half = (int)MathF.Sqrt(radius * radius - (y - y0) * (y - y0));
            int left = Math.Max(0, x0 - half), right = Math.Min(side - 1, x0 + half);
            dots.AsSpan(y * side + left, right - left + 1).Fill(Ink);
        }
    }

    private SKBitmap Shrink(int pixels)
    {
        var picture = new SKBitmap(new SKImageInfo(pixels, pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        var colours = new SKColor[pixels * pixels];
        for (int i = 0; i < colours.Length; i++)
        {
            var (sum, count) = (Vector3.Zero, 0);
            for (int dot = 0; dot < Fine * Fine; dot++)
            {
                var colour = dots[(i / pixels * Fine + dot / Fine) * side + i % pixels * Fine + dot % Fine];
                if (colour.A == 0) continue;
                sum += new Vector3(colour.R, colour.G, colour.B);
                count++;
            }
            if (count > 0) colours[i] = new((byte)(sum.X / count), (byte)(sum.Y / count), (byte)(sum.Z / count), (byte)(255 * count / (Fine * Fine)));
        }
        picture.Pixels = colours;
        return picture;
    }

    private readonly record struct Dot(Vector3 At, Vector3 Normal, float Height);
}
