using System.Numerics;
using Raylib_cs;

namespace Screen;

/// <summary>What the sun sees of the part of the world that a camera shows, however near or far that is.</summary>
internal sealed class ShadowMap
{
    private const float Depth = 160, Tallest = 6, Softness = 0.035f, PixelsApart = 2.5f, Step = 4;

    private readonly int side, taps;
    private readonly uint buffer;

    /// <param name="taps">How many lie on either side of the middle of a soft edge.</param>
    public ShadowMap(int side, int taps)
    {
        (this.side, this.taps) = (side, taps);
        buffer = Rlgl.LoadFramebuffer();
        Texture = Rlgl.LoadTextureDepth(side, side, false);
        Rlgl.FramebufferAttach(buffer, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(buffer);
        Renderer.LeaveOutColours();
        Rlgl.DisableFramebuffer();
    }

    public uint Texture { get; }
    public Vector2 Pixels => new(side);
    public Matrix4x4 View { get; private set; }
    public Matrix4x4 Projection { get; private set; }

    /// <summary>From one tap of the soft edge to the next, as a share of the map.</summary>
    public Vector2 Taps { get; private set; }

    /// <summary>How far a surface is lifted off itself before it asks for its shadow, in world units: lower, the outer taps would meet itself.</summary>
    public float Offset { get; private set; }

    /// <summary>How large one of its pixels is in the world.</summary>
    public float Texel { get; private set; }

    public void Fit(Engine.Camera camera, Vector3 sun)
    {
        if (!camera.IsUsual) camera = camera.Usual; // others can see as far as the horizon
        var ahead = camera.AlongGround(Vector2.UnitY);
        var toLight = Matrix4x4.CreateLookAtLeftHanded(Vector3.Zero, sun, ahead); // so that the long side of the picture is one of the map
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in (Vector2[])[Vector2.Zero, camera.Screen, camera.Screen with { X = 0 }, camera.Screen with { Y = 0 }])
        {
            var (origin, direction) = camera.Ray(corner);
            foreach (float height in (float[])[0, Tallest])
            {
                var seen = Vector3.Transform(origin + direction * ((height - origin.Y) / direction.Y), toLight);
                (low, high) = (Vector2.Min(low, new(seen.X, seen.Y)), Vector2.Max(high, new(seen.X, seen.Y)));
            }
        }
        // It grows in steps and moves by whole texels, so that still things keep still shadows.
        var size = new Vector2(MathF.Ceiling((high.X - low.X) / Step + 1), MathF.Ceiling((high.Y - low.Y) / Step + 1)) * Step;
        var texel = size / side;
        var middle = (low + high) / 2 / texel;
        middle = new Vector2(MathF.Round(middle.X), MathF.Round(middle.Y)) * texel;
        float depth = Vector3.Transform(camera.Target, toLight).Z;
        View = toLight * Matrix4x4.CreateTranslation(-middle.X, -middle.Y, Depth / 2 - depth);
        Projection = Engine.Camera.Box(size.X, size.Y, Depth);
        float apart = MathF.Min(Softness, PixelsApart / camera.PixelsPerUnit);
        Taps = Vector2.Max(new Vector2(apart), texel) / size;
        Texel = MathF.Max(texel.X, texel.Y);
        Offset = (taps + 0.5f) * MathF.Max(apart, Texel);
    }

    /// <summary>Turns a place on this map into the same place on another map of the same sun: place * Scale + Shift.</summary>
    public (Vector3 Scale, Vector3 Shift) To(ShadowMap other)
    {
        var scale = new Vector3(other.Projection.M11 / Projection.M11, other.Projection.M22 / Projection.M22, 1);
        var (here, there) = (Vector3.Transform(Vector3.Zero, View * Projection), Vector3.Transform(Vector3.Zero, other.View * other.Projection));
        return (scale, (there - here * scale + Vector3.One - scale) / 2);
    }

    public void Draw(bool isFirst, Action draw) => DrawAside(buffer, side, side, isFirst, draw);

    /// <summary>Draws somewhere else than into the picture that is being made.</summary>
    public static void DrawAside(uint buffer, int width, int height, bool isFirst, Action draw)
    {
        uint last = Rlgl.GetActiveFramebuffer();
        Renderer.Flush();
        Rlgl.EnableFramebuffer(buffer);
        Rlgl.Viewport(0, 0, width, height);
        if (isFirst) Rlgl.ClearScreenBuffers();
        draw();
        Rlgl.EnableFramebuffer(last);
        if (last == 0) Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        else Rlgl.Viewport(0, 0, Rlgl.GetFramebufferWidth(), Rlgl.GetFramebufferHeight());
    }
}
