using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>The textures that second cameras draw into, for as long as a widget shows them.</summary>
internal sealed class Films
{
    private readonly Dictionary<View, RenderTexture2D> known = [];
    private readonly HashSet<View> shown = [];

    public uint Find(View view, int width, int height)
    {
        shown.Add(view);
        if (known.TryGetValue(view, out var target) && (target.Texture.Width, target.Texture.Height) == (width, height)) return target.Texture.Id;
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        return (known[view] = Raylib.LoadRenderTexture(width, height)).Texture.Id;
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
