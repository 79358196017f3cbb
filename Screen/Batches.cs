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
    private readonly List<Task> late = [];

    /// <summary>How often the graphics card was called since the last <see cref="Clear"/>, and for how many things.</summary>
    public (int Calls, int Things) Count { get; private set; }

    /// <summary>Nothing has had to be left out since then, or drawn with more details than it will have.</summary>
    public bool IsWhole => late.Count == 0;

    public void Clear()
    {
        Count = default;
        late.Clear();
        foreach (var (shape, batch) in batches)
        {
            batch.Rested = batch.Whole.Count + batch.Faded.Count == 0 ? batch.Rested + 1 : 0;
            batch.Whole.Clear();
            batch.Faded.Clear();
            if (batch.Rested <= FramesToForget) continue;
            batches.Remove(shape);
            batch.Unload();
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
        if (!batches.TryGetValue(shape, out var batch)) batches[shape] = batch = new Batch(shape, canWait: SceneryPainter.IsFar(place));
        if (!batch.Corners.IsCompleted)
        {
            late.Add(batch.Corners);
            return;
        }
        // The shader reads tint and opacity from the column of the matrix that is otherwise always the same.
        place.M14 = (tint.R << 16) + (tint.G << 8) + tint.B;
        place.M24 = tint.A / 255f;
        place.M34 = 1 - opacity;
        (opacity < 1 ? batch.Faded : batch.Whole).Add(place);
    }

    /// <summary>Waits for what is worked out beside the game. True when the last picture had to do without it.</summary>
    public bool Finish()
    {
        Task.WaitAll(late);
        return late.Count > 0;
    }

    /// <summary>Draws what need not show any smaller detail than that, in units of the world.</summary>
    public void DrawWhole(Material material, Matrix4x4 toClip, float detail)
    {
        foreach (var batch in batches.Values) Draw(batch, batch.Whole, material, toClip, detail);
    }

    public void DrawFaded(Material material, Matrix4x4 toClip, float detail)
    {
        foreach (var batch in batches.Values) Draw(batch, batch.Faded, material, toClip, detail);
    }

    private void Draw(Batch batch, List<Matrix4x4> places, Material material, Matrix4x4 toClip, float detail)
    {
        if (places.Count == 0) return;
        seen.Clear();
        var sight = new Sight(toClip);
        float largest = 0;
        bool isFar = false;
        foreach (ref readonly var place in CollectionsMarshal.AsSpan(places))
        {
            float scale = new Vector3(place.M11, place.M12, place.M13).Length();
            if (!sight.Shows(place.Translation, batch.Radius * scale)) continue;
            seen.Add(Matrix4x4.Transpose(place));
            largest = MathF.Max(largest, scale);
            isFar |= SceneryPainter.IsFar(place);
        }
        if (seen.Count == 0 || batch.From(detail / largest, isFar, late) is not { VertexCount: > 0 } mesh) return;
        Count = (Count.Calls + 1, Count.Things + seen.Count);
        fixed (Matrix4x4* first = CollectionsMarshal.AsSpan(seen)) Raylib.DrawMeshInstanced(mesh, material, first, seen.Count);
    }

    /// <param name="canWait">It may be seen a moment later, and so the game does not wait for its corners.</param>
    private sealed class Batch(Shape shape, bool canWait)
    {
        private const float Finest = 0.02f, Step = 1.4f;
        private const int Levels = 9;

        private readonly Mesh?[] meshes = new Mesh?[Levels];
        private readonly Task<MeshLoader>?[] coming = new Task<MeshLoader>?[Levels];

        public Task<Corners> Corners { get; } = canWait ? Task.Run(() => Screen.Corners.Of(shape)) : Task.FromResult(Screen.Corners.Of(shape));
        public List<Matrix4x4> Whole { get; } = [];
        public List<Matrix4x4> Faded { get; } = [];
        public float Radius => Corners.Result.Radius;

        /// <summary>For how many frames nothing of this shape has been there. What belongs to a former world never comes back.</summary>
        public int Rested { get; set; }

        /// <summary>
        /// The mesh without details that are smaller than that: where there is no graphics card, corners cost more than pixels.
        /// Until it has been worked out beside the game, all details are there, or in a panel whichever have been there before.
        /// </summary>
        public Mesh From(float detail, bool isInPanel, List<Task> late)
        {
            int level = detail < Finest ? 0 : (int)MathF.Min(MathF.Log(detail / Finest, Step) + 1, Levels - 1); // infinite for a thing of size 0
            if (meshes[level] is { } known) return known;
            if (level > 0)
            {
                var coarse = coming[level] ??= Coarsen(Finest * MathF.Pow(Step, level - 1));
                if (coarse.IsCompleted) return (meshes[level] = Load(coarse.Result)).Value;
                late.Add(coarse);
                if (isInPanel) return Array.Find(meshes, static mesh => mesh is not null) ?? default;
            }
            return meshes[0] ??= Load(Merge(Corners.Result));
        }

        public void Unload()
        {
            foreach (var mesh in meshes)
                if (mesh is { } loaded) Raylib.UnloadMesh(loaded);
        }

        private Task<MeshLoader> Coarsen(float cell) => Task.Run(() => Merge(Corners.Result.From(cell)));

        private static MeshLoader Merge(Corners corners)
        {
            var loader = new MeshLoader(corners.Positions.Count);
            loader.Add(corners, Matrix4x4.Identity);
            loader.Cut();
            return loader;
        }

        private static Mesh Load(MeshLoader loader) => loader.Load() is [var only] ? only.Mesh : default;
    }
}
