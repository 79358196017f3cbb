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
    private RenderTexture2D picture;

    /// <param name="isStill">Shows the last picture again.</param>
    public void Draw(Action drawWorld, bool isStill)
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        bool isNew = (picture.Texture.Width, picture.Texture.Height) != (width, height);
        if (isNew) Resize(width, height);
        if (isNew || !isStill)
        {
            Raylib.BeginTextureMode(picture);
            drawWorld();
            Raylib.EndTextureMode();
        }
        Raylib.BeginShaderMode(shader);
        Raylib.DrawTextureRec(picture.Texture, new Rectangle(0, 0, width, -height), Vector2.Zero, Color.White); // textures count from below
        Raylib.EndShaderMode();
    }

    private void Resize(int width, int height)
    {
        if (picture.Id != 0) Raylib.UnloadRenderTexture(picture);
        picture = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(picture.Texture, TextureFilter.Bilinear);
        Raylib.SetShaderValue(shader, Raylib.GetShaderLocation(shader, "pixel"), new Vector2(1f / width, 1f / height), ShaderUniformDataType.Vec2);
    }
}
