using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>The textures that second cameras draw into, for as long as a widget shows them.</summary>
internal sealed class Films(Quality quality)
{
    // What is no larger than this, in pixels, is drawn twice as large: smooth edges for people in panels, and with a graphics card for all that fills a window.
    private readonly int small = quality == Quality.Fine ? 1920 * 1200 : 300 * 300;

    // Without a graphics card each of them costs a good part of a frame, and so they take turns.
    private readonly int mostAtOnce = quality == Quality.Fine ? int.MaxValue : 2;

    private readonly List<Reel> reels = []; // the next to be drawn comes first

    /// <summary>Somebody waits for one of them.</summary>
    public bool IsLate => reels.Exists(static reel => !reel.IsReady);

    /// <summary>The texture of that size, or null until it shows all there is to be seen.</summary>
    public uint? Find(View view, int width, int height)
    {
        if (width * height <= small) (width, height) = (2 * width, 2 * height);
        var known = reels.Find(reel => reel.View == view && (reel.Target.Texture.Width, reel.Target.Texture.Height) == (width, height));
        if (known is null)
        {
            var target = Raylib.LoadRenderTexture(width, height);
            Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
            reels.Insert(0, known = new Reel(view, target));
        }
        known.IsFound = true;
        return known.IsReady ? known.Target.Texture.Id : null;
    }

    /// <summary>Throws away those that nobody has found since the last time: they are no longer to be seen.</summary>
    public void KeepFound()
    {
        for (int i = reels.Count - 1; i >= 0; i--)
        {
            if (!reels[i].IsFound)
            {
                Raylib.UnloadRenderTexture(reels[i].Target);
                reels.RemoveAt(i);
            }
            else reels[i].IsFound = false;
        }
    }

    /// <summary>Draws the films whose turn it is. True when there were any.</summary>
    public bool Draw(Func<Engine.Camera, bool> drawWorld)
    {
        var now = reels.Take(mostAtOnce).ToArray();
        foreach (var reel in now)
        {
            Raylib.BeginTextureMode(reel.Target);
            Raylib.ClearBackground(Color.Blank);
            reel.IsReady |= drawWorld(reel.View.Camera);
            Raylib.EndTextureMode();
            Renderer.Flush();
        }
        reels.RemoveRange(0, now.Length);
        reels.AddRange(now);
        return now.Length > 0;
    }

    private sealed class Reel(View view, RenderTexture2D target)
    {
        public View View => view;
        public RenderTexture2D Target => target;
        public bool IsReady { get; set; }
        public bool IsFound { get; set; }
    }
}
