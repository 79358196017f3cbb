using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

// The quads themselves: put in place, cut where something is clipped or only partly filled, and handed to the graphics card.
internal sealed partial class InterfacePainter
{
    private const int MostCorners = 12;

    private readonly List<Quad> uncut = [];

    private void Draw(List<Quad> quads, float clearness, float height, ref uint texture)
    {
        if (clearness == 0) return;
        foreach (ref readonly var quad in CollectionsMarshal.AsSpan(quads))
        {
            if (quad.Texture != texture)
            {
                if (texture != 0) Rlgl.End();
                Rlgl.SetTexture(texture = quad.Texture);
                atlas.See(texture);
                Rlgl.Begin(DrawMode.Quads);
            }
            quad.Draw(height, clearness);
        }
    }

    private void Add(Region drawn, Vector2 corner, Vector2 size, Colour tint) =>
        Add(drawn.Texture, new Vector4(drawn.X, drawn.Y, drawn.X + drawn.Width, drawn.Y + drawn.Height) / Atlas.Side, corner, size, tint);

    /// <summary>Adds a rectangle that shows a part of a texture: left, top, right and bottom from 0 to 1.</summary>
    private void Add(uint texture, Vector4 source, Vector2 corner, Vector2 size, Colour tint)
    {
        var high = corner + size;
        var quad = new Quad(
            new(Vector2.Transform(new(corner.X, high.Y), toScreen), new(source.X, source.Y)),
            new(Vector2.Transform(corner, toScreen), new(source.X, source.W)),
            new(Vector2.Transform(new(high.X, corner.Y), toScreen), new(source.Z, source.W)),
            new(Vector2.Transform(high, toScreen), new(source.Z, source.Y)),
            Premultiply(tint), texture);
        if (!isTurned && clip.Holds(quad.B.At) && clip.Holds(quad.D.At))
        {
            quads.Add(quad);
            return;
        }
        Add([quad.A, quad.B, quad.C, quad.D], quad);
    }

    private Color Premultiply(Colour colour)
    {
        float alpha = colour.A / 255f * opacity;
        return new Color((byte)(colour.R * alpha), (byte)(colour.G * alpha), (byte)(colour.B * alpha), (byte)(255 * alpha));
    }

    /// <summary>Cuts the quads from <paramref name="first"/> on down to what is filled of a picture.</summary>
    private void Fill(int first, Vector2 size, Filling filling, float share)
    {
        uncut.Clear();
        uncut.AddRange(CollectionsMarshal.AsSpan(quads)[first..]);
        quads.RemoveRange(first, quads.Count - first);
        switch (filling)
        {
            case Filling.FromLeft: Keep((Vector2.UnitX, size.X * share)); break;
            case Filling.FromRight: Keep((-Vector2.UnitX, size.X * (share - 1))); break;
            case Filling.FromBottom: Keep((Vector2.UnitY, size.Y * share)); break;
            case Filling.FromTop: Keep((-Vector2.UnitY, size.Y * (share - 1))); break;
            case Filling.Clockwise:
                var (sin, cos) = MathF.SinCos(MathF.Tau * share);
                var hand = new Vector2(cos, -sin); // what the hand has not passed yet lies before it
                var (rightHalf, passed) = ((-Vector2.UnitX, -size.X / 2), (hand, Vector2.Dot(hand, size / 2)));
                if (share <= 0.5f) Keep(rightHalf, passed);
                else
                {
                    Keep(rightHalf);
                    Keep((Vector2.UnitX, size.X / 2), passed);
                }
                break;
        }
    }

    private void Keep(params ReadOnlySpan<(Vector2 Normal, float Limit)> edges)
    {
        Span<Corner> shape = stackalloc Corner[MostCorners];
        foreach (var quad in uncut)
        {
            int count = quad.CopyTo(shape);
            foreach (var (normal, limit) in edges)
            {
                // The same edge on the screen, where widgets may be scaled and turned.
                var outwards = Vector2.Normalize(Vector2.TransformNormal(normal, toScreen));
                count = Cut(shape, count, outwards, Vector2.Dot(outwards, Vector2.Transform(normal * limit, toScreen)));
            }
            Add(shape[..count], quad);
        }
    }

    /// <summary>Adds what lies within the clip of a shape with any number of corners.</summary>
    private void Add(ReadOnlySpan<Corner> whole, in Quad look)
    {
        Span<Corner> shape = stackalloc Corner[MostCorners];
        whole.CopyTo(shape);
        int count = Cut(shape, whole.Length, -Vector2.UnitX, -clip.Low.X);
        count = Cut(shape, count, Vector2.UnitX, clip.High.X);
        count = Cut(shape, count, -Vector2.UnitY, -clip.Low.Y);
        count = Cut(shape, count, Vector2.UnitY, clip.High.Y);
        shape = shape[..count];
        for (int i = 1; i + 1 < shape.Length; i += 2)
            quads.Add(look with { A = shape[0], B = shape[i], C = shape[i + 1], D = shape[Math.Min(i + 2, shape.Length - 1)] });
    }

    /// <summary>Keeps the part of a shape that lies within an edge, and says how many corners that has.</summary>
    private static int Cut(Span<Corner> shape, int count, Vector2 normal, float limit)
    {
        Span<Corner> kept = stackalloc Corner[MostCorners];
        int length = 0;
        for (int i = 0; i < count; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % count]);
            float inside = limit - Vector2.Dot(normal, from.At), next = limit - Vector2.Dot(normal, to.At);
            if (inside >= 0) kept[length++] = from;
            if (inside * next < 0) kept[length++] = Corner.Between(from, to, inside / (inside - next));
        }
        kept[..length].CopyTo(shape);
        return length;
    }

    private readonly record struct Box(Vector2 Low, Vector2 High)
    {
        public bool Holds(Vector2 point) => point.X >= Low.X && point.Y >= Low.Y && point.X <= High.X && point.Y <= High.Y;
    }

    /// <summary>A point of the window, and what of the texture is there.</summary>
    private readonly record struct Corner(Vector2 At, Vector2 Source)
    {
        public Corner Moved(in Matrix3x2 way) => this with { At = Vector2.Transform(At, way) };

        public static Corner Between(Corner a, Corner b, float share) => new(Vector2.Lerp(a.At, b.At, share), Vector2.Lerp(a.Source, b.Source, share));
    }

    private readonly record struct Quad(Corner A, Corner B, Corner C, Corner D, Color Colour, uint Texture)
    {
        public int CopyTo(Span<Corner> shape)
        {
            (shape[0], shape[1], shape[2], shape[3]) = (A, B, C, D);
            return 4;
        }

        public Quad Moved(in Matrix3x2 way) => this with { A = A.Moved(way), B = B.Moved(way), C = C.Moved(way), D = D.Moved(way) };

        public void Draw(float height, float clearness)
        {
            Rlgl.Color4ub((byte)(Colour.R * clearness), (byte)(Colour.G * clearness), (byte)(Colour.B * clearness), (byte)(Colour.A * clearness));
            Draw(A, height);
            Draw(B, height);
            Draw(C, height);
            Draw(D, height);
        }

        private static void Draw(Corner corner, float height)
        {
            Rlgl.TexCoord2f(corner.Source.X, corner.Source.Y);
            Rlgl.Vertex2f(corner.At.X, height - corner.At.Y); // the window counts from the top
        }
    }
}
