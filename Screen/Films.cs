using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>The textures that second cameras draw into, for as long as a widget shows them.</summary>
internal sealed class Films(Quality quality)
{
    private const int Small = 450 * 450; // pixels

    private readonly Dictionary<View, RenderTexture2D> known = [];
    private readonly HashSet<View> shown = [];

    public uint Find(View view, int width, int height)
    {
        shown.Add(view);
        if (quality == Quality.Fine && width * height <= Small) (width, height) = (2 * width, 2 * height); // smooth edges for whoever stands in a panel
        if (known.TryGetValue(view, out var target) && (target.Texture.Width, target.Texture.Height) == (width, height)) return target.Texture.Id;
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        target = known[view] = Raylib.LoadRenderTexture(width, height);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        return target.Texture.Id;
    }

    /// <summary>The interface is about to be painted anew and will ask for what it still shows.</summary>
    public void Forget() => shown.Clear();

    public void Draw(Action<Engine.Camera> drawWorld)
    {
        foreach (var (view, target) in known)
        {
            if (!shown.Contains(view))
            {
                known.Remove(view);
                Raylib.UnloadRenderTexture(target);
                continue;
            }
            Raylib.BeginTextureMode(target);
            Raylib.ClearBackground(Color.Blank);
            drawWorld(view.Camera);
            Raylib.EndTextureMode();
        }
    }
}
