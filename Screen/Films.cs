using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>The textures that second cameras draw into, for as long as a widget shows them.</summary>
internal sealed class Films(Quality quality)
{
    // What is no larger than this, in pixels, is drawn twice as large: smooth edges for people in panels.
    private readonly int small = quality == Quality.Fine ? 450 * 450 : 300 * 300;

    // Without a graphics card each of them costs a good part of a frame, and so they take turns.
    private readonly int mostAtOnce = quality == Quality.Fine ? int.MaxValue : 2;

    private readonly Dictionary<View, RenderTexture2D> known = [];
    private readonly Queue<View> turns = [];
    private readonly HashSet<View> shown = [], blank = [];

    /// <summary>Some have not been drawn even once.</summary>
    public bool IsLate => blank.Count > 0;

    public uint Find(View view, int width, int height)
    {
        shown.Add(view);
        if (width * height <= small) (width, height) = (2 * width, 2 * height);
        if (known.TryGetValue(view, out var target) && (target.Texture.Width, target.Texture.Height) == (width, height)) return target.Texture.Id;
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        target = known[view] = Raylib.LoadRenderTexture(width, height);
        Raylib.BeginTextureMode(target);
        Raylib.ClearBackground(Color.Blank);
        Raylib.EndTextureMode();
        blank.Add(view);
        if (!turns.Contains(view)) turns.Enqueue(view);
        Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
        return target.Texture.Id;
    }

    /// <summary>The interface is about to be painted anew and will ask for what it still shows.</summary>
    public void Forget() => shown.Clear();

    /// <summary>True when one of them had its turn.</summary>
    public bool Draw(Action<Engine.Camera> drawWorld)
    {
        int drawn = 0;
        for (int left = turns.Count; left > 0 && drawn < mostAtOnce; left--)
        {
            var view = turns.Dequeue();
            blank.Remove(view);
            if (!shown.Contains(view))
            {
                known.Remove(view, out var unused);
                Raylib.UnloadRenderTexture(unused);
                continue;
            }
            turns.Enqueue(view);
            Raylib.BeginTextureMode(known[view]);
            Raylib.ClearBackground(Color.Blank);
            drawWorld(view.Camera);
            Raylib.EndTextureMode();
            drawn++;
        }
        return drawn > 0;
    }
}
