using System.Numerics;
using Raylib_cs;

namespace Screen;

/// <summary>
/// Smooths the edges of the world where the window does not: the picture is drawn into a texture first,
/// and from there onto the window with its jagged edges blended.
/// </summary>
internal sealed class Smoothing
{
    private readonly Shader shader = ShaderFile.Load("smooth.frag");
    private RenderTexture2D picture, smooth;
    private int stills;

    /// <param name="isStill">Shows the last picture again.</param>
    public void Draw(Action drawWorld, bool isStill)
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        bool isNew = (picture.Texture.Width, picture.Texture.Height) != (width, height);
        if (isNew) Resize(width, height);
        else if (smooth.Id == 0) smooth = Raylib.LoadRenderTexture(width, height); // the very first picture does not wait for it
        stills = isStill && !isNew ? stills + 1 : 0;
        if (stills == 0) DrawInto(picture, drawWorld);
        if (stills == 2) DrawInto(smooth, Smooth); // it seems to stay, so this is done for the last time
        if (stills < 2) Smooth();
        else Show(smooth);
    }

    private void Smooth()
    {
        Raylib.BeginShaderMode(shader);
        Show(picture);
        Raylib.EndShaderMode();
    }

    private static void DrawInto(RenderTexture2D target, Action draw)
    {
        Raylib.BeginTextureMode(target);
        draw();
        Raylib.EndTextureMode();
    }

    // Textures count from below.
    private static void Show(RenderTexture2D drawn) =>
        Raylib.DrawTextureRec(drawn.Texture, new Rectangle(0, 0, drawn.Texture.Width, -drawn.Texture.Height), Vector2.Zero, Color.White);

    private void Resize(int width, int height)
    {
        foreach (var old in (RenderTexture2D[])[picture, smooth])
            if (old.Id != 0) Raylib.UnloadRenderTexture(old);
        (picture, smooth) = (Raylib.LoadRenderTexture(width, height), default);
        Raylib.SetTextureFilter(picture.Texture, TextureFilter.Bilinear);
        Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "pixel"), new Vector2(1f / width, 1f / height), ShaderUniformDataType.Vec2);
    }
}
