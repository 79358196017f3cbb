using System.Numerics;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>
/// Merges scenery by where it stands, so that a change builds only the surroundings anew. A piece that moves, or that is tinted
/// or faded, is drawn by itself until it has been at rest for a while. What panels show stands far beyond the world and may be seen
/// a moment later, so it is merged beside the game.
/// </summary>
internal sealed class SceneryPainter(SkyShade shade)
{
    private const float Side = 16, WorldsEnd = 1000;
    private const int FramesToRest = 30;

    private static readonly Matrix4x4[] Once = [Matrix4x4.Identity];

    private readonly Dictionary<Scenery, Piece> pieces = [];
    private readonly Dictionary<(int, int), Plot> plots = [];
    private readonly List<Plot> stale = [];
    private readonly List<(Shape, Matrix4x4)> changed = [];
    private readonly HashSet<Shape> expected = [];
    private int version = -1;

    /// <summary>Whether it stands where only panels look.</summary>
    public static bool IsFar(in Matrix4x4 place) => MathF.Abs(place.M41) > WorldsEnd;

    /// <summary>Works out beside the game what will soon be merged.</summary>
    public void Expect(Shape shape)
    {
        if (expected.Add(shape)) Task.Run(() => Corners.Of(shape));
    }

    /// <summary>Follows what has changed; what is not at rest goes to <paramref name="loose"/>.</summary>
    public void Gather(Drawables drawables, Batches loose)
    {
        changed.Clear();
        expected.Clear();
        if (version != drawables.SceneryVersion) TakeStock(drawables);
        foreach (var piece in pieces.Values)
        {
            var place = piece.Scenery.Node.World;
            if (piece.Plot is not null && (!piece.Scenery.IsPlain || place != piece.Place))
            {
                Remove(piece);
                piece.Restless = FramesToRest;
            }
            if (piece.Plot is not null) continue;
            if (!piece.Scenery.IsPlain || (piece.Restless > 0 && place != piece.Place)) piece.Restless = FramesToRest;
            piece.Place = place;
            if (piece.Restless-- > 0) loose.Add(piece.Scenery.Shape, place, piece.Scenery);
            else Settle(piece);
        }
        Build(drawables);
        shade.Follow();
    }

    /// <summary>Waits until the shade is that of the scenery. True when it was not.</summary>
    public bool Finish() => shade.Finish();

    /// <summary>Whether everything is to be seen as it stands by now.</summary>
    public bool IsWhole => plots.Values.All(static plot => plot.IsWhole);

    /// <summary>Waits for what is merged beside the game. True when there was any.</summary>
    public bool FinishMerging()
    {
        bool isLate = false;
        foreach (var plot in plots.Values) isLate |= plot.FinishMerging();
        return isLate;
    }

    /// <summary>Everything of the world that has come or gone in this frame, and where.</summary>
    public IReadOnlyList<(Shape Shape, Matrix4x4 Place)> Changed => changed;

    /// <summary>Draws what can be seen, or one of several parts of it. <paramref name="pick"/> says how much of each mesh that takes.</summary>
    public void Draw(Material material, Matrix4x4 toClip, Func<LoadedMesh, Mesh> pick, int part = 0, int parts = 1)
    {
        var sight = new Sight(toClip);
        foreach (var (i, plot) in plots.Values.Index())
        {
            if (i % parts != part || !sight.Shows(plot.Middle, plot.Radius)) continue;
            foreach (var mesh in plot.Meshes) Raylib.DrawMeshInstanced(pick(mesh), material, Once, 1);
        }
    }

    private void TakeStock(Drawables drawables)
    {
        version = drawables.SceneryVersion;
        var gone = new HashSet<Scenery>(pieces.Keys);
        foreach (var scenery in drawables.Scenery)
            if (!gone.Remove(scenery)) pieces[scenery] = new Piece(scenery);
        foreach (var scenery in gone)
        {
            Remove(pieces[scenery]);
            pieces.Remove(scenery);
        }
    }

    // A new world is a lot of work, so all processors share it; only what speaks to the graphics card stays here.
    private void Build(Drawables drawables)
    {
        foreach (var plot in plots.Values)
            if (plot.IsFar) plot.MergeAside();
            else if (plot.IsStale) stale.Add(plot);
        if (stale.Count == 0) return;
        if (stale.Count == 1) stale[0].Merge();
        else
        {
            Parallel.ForEach(drawables.Shapes.ToHashSet(), static shape => Corners.Of(shape));
            Parallel.ForEach(stale, static plot => plot.Merge());
        }
        shade.Fill(pieces.Values.Where(piece => piece.Plot is { IsFar: false }).Select(piece => (piece.Scenery.Shape, piece.Place)));
        foreach (var plot in stale) plot.Load();
        stale.Clear();
    }

    private void Settle(Piece piece)
    {
        var key = ((int)MathF.Floor(piece.Place.M41 / Side), (int)MathF.Floor(piece.Place.M43 / Side));
        if (!plots.TryGetValue(key, out var plot)) plots[key] = plot = new Plot(IsFar(piece.Place));
        piece.Plot = plot;
        plot.Add(piece);
        if (!plot.IsFar) changed.Add((piece.Scenery.Shape, piece.Place));
    }

    private void Remove(Piece piece)
    {
        if (piece.Plot is null) return;
        if (!piece.Plot.IsFar) changed.Add((piece.Scenery.Shape, piece.Place));
        piece.Plot.Remove(piece);
        piece.Plot = null;
    }

    private sealed class Piece(Scenery scenery)
    {
        public Scenery Scenery => scenery;
        public Matrix4x4 Place { get; set; }
        public int Restless { get; set; }
        public Plot? Plot { get; set; }
    }

    /// <summary>A square of the ground and one mesh of everything that stands there.</summary>
    private sealed class Plot(bool isFar)
    {
        private readonly List<Piece> pieces = [];
        private Merged? merged;
        private Task<Merged>? merging;

        public bool IsFar => isFar;
        public bool IsStale { get; private set; }
        public bool IsWhole => merging is null;
        public List<LoadedMesh> Meshes { get; private set; } = [];
        public Vector3 Middle { get; private set; }
        public float Radius { get; private set; }

        private (Shape, Matrix4x4)[] Now => [.. pieces.Select(static piece => (piece.Scenery.Shape, piece.Place))];

        public void Add(Piece piece)
        {
            pieces.Add(piece);
            IsStale = true;
        }

        public void Remove(Piece piece)
        {
            pieces.Remove(piece);
            IsStale = true;
        }

        public void Merge()
        {
            merged = new Merged(Now);
            IsStale = false;
        }

        /// <summary>Goes on with it beside the game, and shows what is ready.</summary>
        public void MergeAside()
        {
            if (merging is { IsCompleted: true })
            {
                (merged, merging) = (merging.Result, null);
                Load();
            }
            if (!IsStale || merging is not null) return;
            var now = Now;
            merging = Task.Run(() => new Merged(now));
            IsStale = false;
        }

        public bool FinishMerging()
        {
            merging?.Wait();
            return merging is not null;
        }

        public void Load()
        {
            foreach (var old in Meshes) Raylib.UnloadMesh(old.Mesh);
            if (merged is { } now) (Meshes, Middle, Radius) = (now.Meshes.Load(), now.Middle, now.Radius);
            merged = null;
        }
    }

    /// <summary>Pieces made one, ready for the graphics card.</summary>
    private sealed class Merged
    {
        public Merged((Shape Shape, Matrix4x4 Place)[] pieces)
        {
            Meshes = new MeshLoader(pieces.Sum(static piece => Corners.Of(piece.Shape).Positions.Count));
            var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            foreach (var (shape, place) in pieces)
            {
                Meshes.Add(shape, place);
                float reach = Corners.Of(shape).Radius * new Vector3(place.M11, place.M12, place.M13).Length();
                (low, high) = (Vector3.Min(low, place.Translation - new Vector3(reach)), Vector3.Max(high, place.Translation + new Vector3(reach)));
            }
            Meshes.Cut();
            (Middle, Radius) = ((low + high) / 2, (high - low).Length() / 2);
        }

        public MeshLoader Meshes { get; }
        public Vector3 Middle { get; }
        public float Radius { get; }
    }
}
