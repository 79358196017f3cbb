using System.Numerics;
using Raylib_cs;

namespace Screen;

// Without a graphics card scenery is not drawn for every frame: a picture of it lies below everything that moves.
internal sealed partial class WorldPainter
{
    private const int ShadowParts = 4, Parts = 16;
    private const int Soft = 8; // how many pixels a shadow's soft edge reaches beyond it

    private readonly Shader copier;
    private StillPicture? still, next;
    private int part = Parts;

    private void DrawOnStill(Engine.Camera camera)
    {
        InWorld(() => Renew(camera));
        var (light, seen) = (still!.Light, still.Find(camera)); // people stand in the same light as the house
        if (MathF.Abs(seen.Width - camera.Screen.X) < 0.1f)
        {
            // Pixel lies on pixel.
            var whole = new Vector2(MathF.Round(seen.X), MathF.Round(seen.Y));
            camera = new() { Screen = camera.Screen, Size = camera.Size, Target = camera.Target + camera.AlongGround(whole - seen.Position) };
            seen.Position = whole;
        }
        shadows.Fit(camera, Vector3.Normalize(light.Way));
        InWorld(() => shadows.Draw(isFirst: true, () =>
        {
            Look(shadows.View, shadows.Projection);
            batches.DrawWhole(shadowMaterial, shadows.View * shadows.Projection, Coarsely(4 * shadows.Texel));
        }));
        Rlgl.EnableDepthTest();
        still.Show(copier, seen, camera, shadows);
        Renderer.Flush(); // the processors copy while more is being ordered
        InWorld(() =>
        {
            Light(light, camera, shadows, still.Shadows, still.Near);
            Look(camera.View, camera.Projection);
            DrawMoving(camera);
        });
    }

    private bool IsSettled(Engine.Camera camera) => part == Parts && still!.Suits(camera, light);

    /// <summary>Draws the next picture when this one is about to end or is no longer true: in parts, or at once if it cannot wait.</summary>
    private void Renew(Engine.Camera camera)
    {
        if (still is null || next is null) return;
        bool isLate = !still.Serves(camera, light);
        if (part == Parts ? isLate || !still.Suits(camera, light) : !next.Serves(camera, light))
        {
            next.Aim(camera, still.Covers(camera) ? (camera.Target - still.Camera.Target) / 2 : Vector3.Zero, light, isFirst: !still.HasBegun);
            part = 0;
        }
        if (part < Parts)
        {
            DrawOn(next, isLate);
            if (part == Parts) (still, next) = (next, still);
        }
        else next.MakeRoom(still.Camera.Screen);
        if (!still.Stale.IsNothing) Mend(still);
    }

    /// <summary>Draws only once more what is no longer true.</summary>
    private void Mend(StillPicture picture)
    {
        var map = picture.Shadows;
        var hidden = picture.StaleShadows.Widened(Soft, map.Pixels);
        hidden.DrawOnly(map.Pixels, () => map.Draw(isFirst: true, () =>
        {
            Look(map.View, map.Projection);
            scenery.Draw(shadowMaterial, map.View * map.Projection * hidden.Enlarged, static mesh => mesh.Shadow);
        }));
        Draw(picture, picture.Stale.Widened(Soft, picture.Camera.Screen));
        picture.MarkTrue();
    }

    /// <summary>Draws the next part, or all that is missing.</summary>
    private void DrawOn(StillPicture picture, bool isLate)
    {
        var map = picture.Shadows;
        while (part < ShadowParts)
        {
            map.Draw(isFirst: part == 0, () =>
            {
                Look(map.View, map.Projection);
                scenery.Draw(shadowMaterial, map.View * map.Projection, static mesh => mesh.Shadow, part, ShadowParts);
            });
            part++;
            if (!isLate) return;
        }
        int bands = isLate ? Parts - part : 1;
        Draw(picture, Excerpt.Bands(part - ShadowParts, bands, Parts - ShadowParts));
        part += bands;
    }

    private void Draw(StillPicture picture, Excerpt excerpt)
    {
        var camera = picture.Camera;
        excerpt.DrawOnly(camera.Screen, () => picture.Draw(isFirst: true, () =>
        {
            Light(picture.Light, camera, picture.Shadows, picture.Shadows, picture.Near);
            Look(camera.View, camera.Projection);
            scenery.Draw(material, camera.View * camera.Projection * excerpt.Enlarged, static mesh => mesh.Mesh);
        }));
    }
}
