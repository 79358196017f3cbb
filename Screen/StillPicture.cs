using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// A picture of all scenery, somewhat larger than the window. It also knows how far away everything is and what it looks like without the sun:
/// so people can walk behind its walls and throw shadows on it.
/// </summary>
internal sealed class StillPicture(SkyShade shade)
{
    private const int Margin = 240;
    private const float Lowest = -2; // where the last shadow ends
    private const int Visible = 40; // of 255: light that differs by more cannot change bit by bit

    private ShadowMap? shadows;
    private uint buffer;
    private Texture2D lit;
    private uint unlit, depths;

    /// <summary>Whether there is a picture, or at least a part of it.</summary>
    public bool HasBegun { get; private set; }

    public Engine.Camera Camera { get; } = new() { Screen = Vector2.Zero };

    /// <summary>The shadows of what is on the picture. There are none until there is room for it.</summary>
    public ShadowMap Shadows => shadows!;

    /// <summary>The light in which all of the picture has been drawn and is mended, so that no part of it ever differs from the others.</summary>
    public Light Light { get; private set; } = new();

    /// <summary>The shade of what lies near walls and lamps.</summary>
    public ShadeTexture Near { get; } = new(shade);

    /// <summary>The part of the picture that is no longer true.</summary>
    public Excerpt Stale { get; private set; }

    /// <summary>The part of the picture whose shadows are out of date.</summary>
    public Excerpt StaleShadows { get; private set; }

    /// <summary>Makes room for a picture of that size, which takes as long as drawing it.</summary>
    public void MakeRoom(Vector2 size)
    {
        if (Camera.Screen == size) return;
        Resize((int)size.X, (int)size.Y);
        Camera.Screen = size;
    }

    /// <summary>
    /// Gets ready for a picture round what a camera sees, a little <paramref name="ahead"/> of it where the margin allows. The very first one
    /// has hardly any: everybody waits for it, and a larger one follows.
    /// </summary>
    public void Aim(Engine.Camera camera, Vector3 ahead, Light light, bool isFirst)
    {
        MakeRoom(camera.Screen + new Vector2(2 * (isFirst ? 2 : Margin)));
        if (ahead.Length() * camera.PixelsPerUnit > Margin / 2) ahead = default;
        (Camera.Target, Camera.Size) = (camera.Target + ahead, Camera.Screen.Y / (2 * camera.PixelsPerUnit));
        (HasBegun, Light) = (true, light with { });
        Near.Renew();
        Shadows.Fit(Camera, Vector3.Normalize(light.Way));
        MarkTrue();
    }

    /// <summary>Notes that things have come or gone, and their shadows with them.</summary>
    public void MarkStale(IReadOnlyList<(Shape Shape, Matrix4x4 Place)> changed)
    {
        if (!HasBegun) return;
        var (way, toPicture, toShadows) = (Light.Way, Camera.View * Camera.Projection, Shadows.View * Shadows.Projection);
        foreach (var (shape, place) in changed)
        {
            var (low, high) = Corners.Of(shape).Box;
            for (int i = 0; i < 8; i++)
            {
                var corner = Vector3.Transform(new((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z), place);
                Stale = Stale.And(corner, toPicture).And(corner - way * ((corner.Y - Lowest) / way.Y), toPicture);
                StaleShadows = StaleShadows.And(corner, toShadows);
            }
        }
    }

    /// <summary>Notes that the picture has been drawn anew.</summary>
    public void MarkTrue() => Stale = StaleShadows = Excerpt.Nothing;

    /// <summary>Whether it will do until another one is ready.</summary>
    public bool Serves(Engine.Camera camera, Light now) => Covers(camera) && MathF.Abs(Light.Night - now.Night) * byte.MaxValue < Visible
        && IsLike(Light.Sun, now.Sun) && IsLike(Light.Sky, now.Sky) && IsLike(Light.Ground, now.Ground);

    public bool Covers(Engine.Camera camera) => Edge(camera) >= 0;

    /// <summary>Whether it will do for a while.</summary>
    public bool Suits(Engine.Camera camera, Light now) =>
        Edge(camera) > Margin * 0.6f && MathF.Abs(Camera.PixelsPerUnit / camera.PixelsPerUnit - 1) < 1e-4f && Light == now && Near.IsNewest;

    /// <summary>How many pixels there still are beyond what a camera sees.</summary>
    private float Edge(Engine.Camera camera)
    {
        if (!HasBegun) return -1;
        var seen = Find(camera);
        return MathF.Min(MathF.Min(seen.X, seen.Y), MathF.Min(Camera.Screen.X - seen.X - seen.Width, Camera.Screen.Y - seen.Y - seen.Height));
    }

    private static bool IsLike(Colour one, Colour other) =>
        Math.Max(Math.Abs(one.R - other.R), Math.Max(Math.Abs(one.G - other.G), Math.Abs(one.B - other.B))) < Visible;

    public void Draw(bool isFirst, Action draw) => ShadowMap.DrawAside(buffer, (int)Camera.Screen.X, (int)Camera.Screen.Y, isFirst, draw);

    /// <summary>The part that a camera sees, in pixels from the bottom left.</summary>
    public Rectangle Find(Engine.Camera camera)
    {
        var size = camera.Screen * (Camera.PixelsPerUnit / camera.PixelsPerUnit);
        return new Rectangle(Camera.ToScreen(camera.Target) - size / 2, size);
    }

    /// <summary>Copies a part of it to the whole window. <paramref name="moving"/> holds the shadows of everything else.</summary>
    public void Show(Shader shader, Rectangle part, Engine.Camera camera, ShadowMap moving)
    {
        Matrix4x4.Invert(Camera.View * Camera.Projection, out var toWorld);
        float farther = (Vector3.Transform(camera.Target, camera.View * camera.Projection) - Vector3.Transform(camera.Target, Camera.View * Camera.Projection))
            .Z / 2;
        Raylib.BeginShaderMode(shader);
        Raylib.SetShaderValueMatrix(shader, Raylib.GetShaderLocation(shader, "toLight"), Matrix4x4.Transpose(toWorld * moving.View * moving.Projection));
        Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "farther"), farther, ShaderUniformDataType.Float);
        Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "softness"), moving.Taps, ShaderUniformDataType.Vec2);
        Raylib.SetShaderValueTexture(shader, Raylib.GetShaderLocation(shader, "shade"), lit with { Id = unlit });
        Raylib.SetShaderValueTexture(shader, Raylib.GetShaderLocation(shader, "depths"), lit with { Id = depths });
        Raylib.SetShaderValueTexture(shader, Raylib.GetShaderLocation(shader, "shadowMap"), lit with { Id = moving.Texture });
        Raylib.DrawTexturePro(lit, part with { Height = -part.Height }, new Rectangle(Vector2.Zero, camera.Screen), Vector2.Zero, 0, Color.White);
        Raylib.EndShaderMode();
    }

    private unsafe void Resize(int width, int height)
    {
        uint last = Rlgl.GetActiveFramebuffer(); // making another one takes its place
        shadows ??= new ShadowMap(2048, taps: 1);
        if (buffer != 0)
        {
            Rlgl.UnloadFramebuffer(buffer); // and the depths with it
            Rlgl.UnloadTexture(lit.Id);
            Rlgl.UnloadTexture(unlit);
        }
        buffer = Rlgl.LoadFramebuffer();
        lit = new Texture2D { Id = Load(), Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        unlit = Load();
        depths = Rlgl.LoadTextureDepth(width, height, false);
        Rlgl.FramebufferAttach(buffer, lit.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(buffer, unlit, FramebufferAttachType.ColorChannel1, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(buffer, depths, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(buffer);
        Rlgl.ActiveDrawBuffers(2);
        Rlgl.EnableFramebuffer(last);

        uint Load() => Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
    }
}
