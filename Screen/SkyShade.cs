using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// How high the scenery stands round every place, softly: near a wall, under a tree and round furniture less of the sky is seen.
/// And how much of it shines there: at night lamps and windows light what is near them. A change is worked out beside the game, which goes on meanwhile.
/// </summary>
internal sealed unsafe class SkyShade
{
    public const float Side = 160, Highest = 2;
    private const int Cells = 640, Reach = 2, Passes = 3, GlowPasses = 2;
    private const float Cell = Side / Cells, Lowest = 0.12f, Brightness = 1100, Wall = 1.9f, Carries = 0.79f, ThroughWalls = 0.5f;

    private readonly float[] heights = new float[Cells * Cells], glow = new float[Cells * Cells], other = new float[Cells * Cells];
    private (Shape Shape, Matrix4x4 Place)[]? next;
    private Task<byte[]>? work;
    private Texture2D texture;

    /// <summary>The newest texture of it.</summary>
    public uint Take()
    {
        if (work is { IsCompleted: true })
        {
            Load(work.Result);
            work = null;
        }
        if (work is null && next is { } pieces)
        {
            work = Task.Run(() => Measure(pieces));
            next = null;
        }
        return texture.Id;
    }

    public void Fill(IEnumerable<(Shape Shape, Matrix4x4 Place)> pieces)
    {
        next = [.. pieces];
        if (texture.Id != 0) return;
        Load(Measure(next)); // the first picture shows it already
        next = null;
    }

    private byte[] Measure((Shape Shape, Matrix4x4 Place)[] all)
    {
        Array.Clear(heights);
        Array.Clear(glow);
        Parallel.ForEach(all, piece => Add(Corners.Of(piece.Shape), piece.Place));
        foreach (var (shape, place) in all) Kindle(Corners.Of(shape), place);
        Blur(glow, other, step: 1, line: Cells); // out from under the lamp's own hood
        Blur(other, glow, step: Cells, line: 1);
        for (int i = 0; i < GlowPasses; i++)
        {
            Spread(glow, other, step: 1, line: Cells);
            Spread(other, glow, step: Cells, line: 1);
        }
        for (int i = 0; i < Passes; i++)
        {
            Blur(heights, other, step: 1, line: Cells);
            Blur(other, heights, step: Cells, line: 1);
        }
        var pixels = new byte[2 * Cells * Cells];
        for (int i = 0; i < heights.Length; i++)
        {
            if (i % Cells is 0 or Cells - 1 || i / Cells is 0 or Cells - 1) continue; // all that lies beyond looks like the edge: open
            pixels[2 * i] = (byte)(255 * heights[i] / Highest);
            pixels[2 * i + 1] = (byte)(255 * (1 - MathF.Exp(-Brightness * glow[i]))); // two lamps are not twice as bright as one
        }
        return pixels;
    }

    private void Load(byte[] pixels)
    {
        fixed (byte* first = pixels)
        {
            if (texture.Id == 0)
            {
                texture = Raylib.LoadTextureFromImage(new Raylib_cs.Image
                {
                    Data = first, Width = Cells, Height = Cells, Mipmaps = 1, Format = PixelFormat.UncompressedGrayAlpha,
                });
                Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
                Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
            }
            else Raylib.UpdateTexture(texture, first);
        }
    }

    private void Add(Corners corners, Matrix4x4 place)
    {
        for (int i = 0; i < corners.Indices.Length; i += 3)
        {
            Vector3 a = At(i), b = At(i + 1), c = At(i + 2);
            float top = MathF.Min(Highest, MathF.Max(a.Y, MathF.Max(b.Y, c.Y)));
            if (top < Lowest) continue;
            var (low, high) = (Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
            float area = (b.X - a.X) * (c.Z - a.Z) - (b.Z - a.Z) * (c.X - a.X);
            if (MathF.Abs(area) < 1e-6f) continue;
            for (int z = Math.Max(0, (int)MathF.Ceiling(low.Z - 0.5f)); z <= Math.Min(Cells - 1, (int)(high.Z - 0.5f)); z++)
                for (int x = Math.Max(0, (int)MathF.Ceiling(low.X - 0.5f)); x <= Math.Min(Cells - 1, (int)(high.X - 0.5f)); x++)
                {
                    var p = new Vector2(x + 0.5f, z + 0.5f);
                    float u = ((p.X - a.X) * (c.Z - a.Z) - (p.Y - a.Z) * (c.X - a.X)) / area;
                    float v = ((b.X - a.X) * (p.Y - a.Z) - (b.Z - a.Z) * (p.X - a.X)) / area;
                    if (u < 0 || v < 0 || u + v > 1) continue;
                    float height = MathF.Min(Highest, a.Y + u * (b.Y - a.Y) + v * (c.Y - a.Y));
                    Raise(ref heights[z * Cells + x], height);
                }
        }

        Vector3 At(int i)
        {
            var at = Vector3.Transform(corners.Positions[corners.Indices[i]], place);
            return new(at.X / Cell + Cells / 2, at.Y, at.Z / Cell + Cells / 2);
        }
    }

    // Several pieces are measured at once, and the highest counts.
    private static void Raise(ref float height, float to)
    {
        for (float known = height; to > known;)
        {
            float now = Interlocked.CompareExchange(ref height, to, known);
            if (now == known) return;
            known = now;
        }
    }

    private void Kindle(Corners corners, Matrix4x4 place)
    {
        foreach (var (at, area) in corners.Lights)
        {
            var spot = Vector3.Transform(at, place);
            int x = (int)(spot.X / Cell + Cells / 2), z = (int)(spot.Z / Cell + Cells / 2);
            if (x is >= 0 and < Cells && z is >= 0 and < Cells) glow[z * Cells + x] += area;
        }
    }

    /// <summary>Light fades with the distance and hardly gets through what is as high as a wall.</summary>
    private void Spread(float[] from, float[] to, int step, int line) => Parallel.For(0, Cells, row =>
    {
        const float Share = (1 - Carries) / (1 + Carries);
        int start = row * line, end = start + (Cells - 1) * step;
        float light = 0;
        for (int i = start; i <= end; i += step) to[i] = Share * (light = from[i] + Passing(i) * light);
        light = 0;
        for (int i = end; i >= start; i -= step)
        {
            to[i] += Share * Passing(i) * light;
            light = from[i] + Passing(i) * light;
        }
    });

    private float Passing(int cell) => heights[cell] > Wall ? Carries * ThroughWalls : Carries;

    private static void Blur(float[] from, float[] to, int step, int line) => Parallel.For(0, Cells, row =>
    {
        int start = row * line;
        float sum = 0;
        for (int i = -Reach; i < Cells; i++)
        {
            if (i + Reach < Cells) sum += from[start + (i + Reach) * step];
            if (i - Reach - 1 >= 0) sum -= from[start + (i - Reach - 1) * step];
            if (i >= 0) to[start + i * step] = MathF.Max(0, sum / (2 * Reach + 1));
        }
    });
}
