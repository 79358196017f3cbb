using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// How high the scenery stands round every place, softly: near a wall, under a tree and round furniture less of the sky is seen.
/// And how much of it shines there: at night lamps and windows light what is near them. A change is worked out beside the game, which goes on meanwhile.
/// </summary>
internal sealed class SkyShade
{
    public const float Side = 160, Highest = 2;
    private const int Cells = 640, Reach = 2, Passes = 3, GlowPasses = 2, Block = 16;
    private const float Cell = Side / Cells, Lowest = 0.12f, Brightness = 1100, Wall = 1.9f, Carries = 0.79f, ThroughWalls = 0.5f;
    private const float Dark = 1e-20f; // processors are slow with what is even less

    private static readonly int Row = Cells / Vector<float>.Count;

    private readonly float[] heights = new float[Cells * Cells], glow = new float[Cells * Cells], other = new float[Cells * Cells];
    private readonly float[] passing = new float[Cells * Cells], passingAcross = new float[Cells * Cells];
    private (Shape Shape, Matrix4x4 Place)[]? next;
    private Task<byte[]>? work;
    private byte[]? pixels;

    /// <summary>Becomes another one with every change that has been worked out.</summary>
    public int Version { get; private set; }

    public void Fill(IEnumerable<(Shape Shape, Matrix4x4 Place)> pieces)
    {
        next = [.. pieces];
        if (pixels is null) Begin();
    }

    /// <summary>Goes on with what has changed. The first time it waits, so that the first picture shows it already.</summary>
    public void Follow()
    {
        if (work is not null && (pixels is null || work.IsCompleted))
        {
            Take(work.Result);
            work = null;
        }
        Begin();
    }

    /// <summary>Waits until it shows everything that has been there so far. True when something was still missing.</summary>
    public bool Finish()
    {
        if (work is null) return false;
        for (; work is not null; Follow()) work.Wait();
        return true;
    }

    private void Begin()
    {
        if (work is not null || next is not { } all) return;
        work = Task.Run(() => Measure(all));
        next = null;
    }

    /// <summary>Makes a texture of it, or brings one up to date.</summary>
    public unsafe void Load(ref Texture2D texture)
    {
        fixed (byte* first = pixels)
        {
            if (first is null) return;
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

    private void Take(byte[] measured)
    {
        if (measured.AsSpan().SequenceEqual(pixels)) return;
        pixels = measured;
        Version++;
    }

    private byte[] Measure((Shape Shape, Matrix4x4 Place)[] all)
    {
        Array.Clear(heights);
        Array.Clear(glow);
        Parallel.ForEach(all, piece => Add(Corners.Of(piece.Shape), piece.Place));
        foreach (var (shape, place) in all) Kindle(Corners.Of(shape), place);
        for (int i = 0; i < heights.Length; i++) passing[i] = heights[i] > Wall ? Carries * ThroughWalls : Carries;
        Turn(passing, passingAcross);
        Blur(glow, passes: 1); // out from under the lamp's own hood
        for (int i = 0; i < GlowPasses; i++)
        {
            Spread(glow, other, passing);
            Turn(other, glow);
            Spread(glow, other, passingAcross);
            Turn(other, glow);
        }
        Blur(heights, Passes);
        var pixels = new byte[2 * Cells * Cells];
        for (int i = 0; i < heights.Length; i++)
        {
            if (i % Cells is 0 or Cells - 1 || i / Cells is 0 or Cells - 1) continue; // all that lies beyond looks like the edge: open
            pixels[2 * i] = (byte)(255 * heights[i] / Highest);
            pixels[2 * i + 1] = (byte)(255 * (1 - MathF.Exp(-Brightness * glow[i]))); // two lamps are not twice as bright as one
        }
        return pixels;
    }

    // From above one sees what faces up.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Add(Corners corners, Matrix4x4 place)
    {
        var up = new Vector3(place.M12, place.M22, place.M32);
        var toCells = place * Matrix4x4.CreateScale(1 / Cell, 1, 1 / Cell) * Matrix4x4.CreateTranslation(Cells / 2, 0, Cells / 2);
        var indices = corners.Indices;
        var positions = CollectionsMarshal.AsSpan(corners.Positions);
        var normals = CollectionsMarshal.AsSpan(corners.Normals);
        for (int i = 0; i < indices.Length; i += 3)
        {
            var (first, second, third) = (indices[i], indices[i + 1], indices[i + 2]);
            if (Vector3.Dot(normals[first], up) <= 0 && Vector3.Dot(normals[second], up) <= 0 && Vector3.Dot(normals[third], up) <= 0) continue;
            var (a, b) = (Vector3.Transform(positions[first], toCells), Vector3.Transform(positions[second], toCells));
            var c = Vector3.Transform(positions[third], toCells);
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

    /// <summary>Down all columns at once: light fades with the distance and hardly gets through what is as high as a wall.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Spread(float[] from, float[] to, float[] passing)
    {
        const float Share = (1 - Carries) / (1 + Carries);
        Span<Vector<float>> here = Vectors(from), there = Vectors(to), through = Vectors(passing);
        for (int column = 0; column < Row; column++)
        {
            var light = Vector<float>.Zero;
            for (int i = column; i < here.Length; i += Row) there[i] = Share * (light = here[i] + through[i] * light);
            light = Vector<float>.Zero;
            for (int i = here.Length - Row + column; i >= 0; i -= Row)
            {
                there[i] += Share * through[i] * light;
                light = here[i] + through[i] * light;
            }
        }
    }

    private void Blur(float[] field, int passes)
    {
        for (int side = 0; side < 2; side++)
        {
            for (int i = 0; i < passes; i++)
            {
                BlurDown(field, other);
                other.CopyTo(field, 0);
            }
            Turn(other, field);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void BlurDown(float[] from, float[] to)
    {
        Span<Vector<float>> here = Vectors(from), there = Vectors(to);
        for (int column = 0; column < Row; column++)
        {
            var sum = Vector<float>.Zero;
            for (int i = -Reach; i < Cells; i++)
            {
                if (i + Reach < Cells) sum += here[(i + Reach) * Row + column];
                if (i - Reach - 1 >= 0) sum -= here[(i - Reach - 1) * Row + column];
                if (i >= 0) there[i * Row + column] = Vector.Max(new Vector<float>(Dark), sum / (2 * Reach + 1));
            }
        }
    }

    /// <summary>Makes columns of the rows.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Turn(float[] from, float[] to)
    {
        for (int top = 0; top < Cells; top += Block)
            for (int left = 0; left < Cells; left += Block)
                for (int z = top; z < top + Block; z++)
                    for (int x = left; x < left + Block; x++) to[x * Cells + z] = from[z * Cells + x];
    }

    private static Span<Vector<float>> Vectors(float[] field) => MemoryMarshal.Cast<float, Vector<float>>(field.AsSpan());
}

/// <summary>A texture of the shade that stays as it is until it is renewed, since what is drawn in several steps needs the same for all.</summary>
internal sealed class ShadeTexture(SkyShade shade)
{
    private Texture2D texture;
    private int version;

    public uint Id => texture.Id;
    public bool IsNewest => version == shade.Version;

    public void Renew()
    {
        if (IsNewest) return;
        version = shade.Version;
        shade.Load(ref texture);
    }
}
