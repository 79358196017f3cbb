using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>All things of one shape, and where each of them is: one draw call.</summary>
internal sealed unsafe class Batches
{
    private const int FramesToForget = 3600;

    private readonly Dictionary<Shape, Batch> batches = [];
    private readonly List<Matrix4x4> seen = [];

    /// <summary>How often the graphics card was called since the last <see cref="Clear"/>, and for how many things.</summary>
    public (int Calls, int Things) Count { get; private set; }

    public void Clear()
    {
        Count = default;
        foreach (var (shape, batch) in batches)
        {
            batch.Rested = batch.Whole.Count + batch.Faded.Count == 0 ? batch.Rested + 1 : 0;
            batch.Whole.Clear();
            batch.Faded.Clear();
            if (batch.Rested <= FramesToForget) continue;
            batches.Remove(shape);
            Raylib.UnloadMesh(batch.Mesh);
        }
    }

    public void Add(Shape shape, Matrix4x4 place, Visible look)
    {
        if (look.IsPlain) Add(shape, place, 1);
        else Add(shape, place, look.Opacity, look.Tint);
    }

    public void Add(Shape shape, Matrix4x4 place, float opacity, Colour tint = default)
    {
        if (opacity <= 0) return;
        if (!batches.TryGetValue(shape, out var batch)) batches[shape] = batch = Load(shape);
        // The shader reads the look from the part of a place that never says anything.
        place.M14 = (tint.R << 16) + (tint.G << 8) + tint.B;
        place.M24 = tint.A / 255f;
        place.M34 = 1 - opacity;
        (opacity < 1 ? batch.Faded : batch.Whole).Add(place);
    }

    public void DrawWhole(Material material, Matrix4x4 toClip)
    {
        foreach (var batch in batches.Values) Draw(batch, batch.Whole, material, toClip);
    }

    public void DrawFaded(Material material, Matrix4x4 toClip)
    {
        foreach (var batch in batches.Values) Draw(batch, batch.Faded, material, toClip);
    }

    private static Batch Load(Shape shape)
    {
        var loader = new MeshLoader();
        loader.Add(shape, Matrix4x4.Identity);
        return new Batch(loader.Load() is [var only] ? only.Mesh : default, Corners.Of(shape).Radius);
    }

    private void Draw(Batch batch, List<Matrix4x4> places, Material material, Matrix4x4 toClip)
    {
        seen.Clear();
        var reach = Sight.Reach(toClip) * batch.Radius;
        foreach (ref readonly var place in CollectionsMarshal.AsSpan(places))
        {
            var at = Vector3.Transform(place.Translation, toClip);
            float scale = new Vector3(place.M11, place.M12, place.M13).Length();
            if (MathF.Abs(at.X) < 1 + reach.X * scale && MathF.Abs(at.Y) < 1 + reach.Y * scale) seen.Add(Matrix4x4.Transpose(place));
        }
        if (seen.Count == 0 || batch.Mesh.VertexCount == 0) return;
        Count = (Count.Calls + 1, Count.Things + seen.Count);
        fixed (Matrix4x4* first = CollectionsMarshal.AsSpan(seen)) Raylib.DrawMeshInstanced(batch.Mesh, material, first, seen.Count);
    }

    private sealed record Batch(Mesh Mesh, float Radius)
    {
        public List<Matrix4x4> Whole { get; } = [];
        public List<Matrix4x4> Faded { get; } = [];

        /// <summary>For so many frames nothing of this shape has been there. What belongs to a world that is gone never comes back.</summary>
        public int Rested { get; set; }
    }
}
