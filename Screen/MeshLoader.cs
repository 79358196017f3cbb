using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Merges shapes into meshes for the graphics card, none larger than those take. Only <see cref="Load"/> needs the thread of the window.</summary>
/// <param name="corners">How many will come.</param>
internal sealed class MeshLoader(int corners)
{
    private const float FlatHeight = 0.12f;

    private readonly List<Vector3> positions = new(Math.Min(corners, ushort.MaxValue)), normals = new(Math.Min(corners, ushort.MaxValue));
    private readonly List<Colour> colours = new(Math.Min(corners, ushort.MaxValue));
    private readonly List<ushort> standing = [], flat = [];
    private readonly List<LoadedMesh> merged = [];

    public void Add(Shape shape, Matrix4x4 place) => Add(Corners.Of(shape), place);

    public void Add(Corners corners, Matrix4x4 place)
    {
        if (corners.Positions.Count > ushort.MaxValue) throw new InvalidOperationException("A shape has too many corners for one mesh.");
        if (positions.Count + corners.Positions.Count > ushort.MaxValue) Cut();
        int first = positions.Count;
        foreach (var position in corners.Positions) positions.Add(Vector3.Transform(position, place));
        foreach (var normal in corners.Normals) normals.Add(Vector3.Normalize(Vector3.TransformNormal(normal, place)));
        colours.AddRange(corners.Colours);
        for (int i = 0; i < corners.Indices.Length; i += 3)
        {
            var (a, b, c) = (first + corners.Indices[i], first + corners.Indices[i + 1], first + corners.Indices[i + 2]);
            bool isFlat = MathF.Max(positions[a].Y, MathF.Max(positions[b].Y, positions[c].Y)) < FlatHeight;
            (isFlat ? flat : standing).AddRange([(ushort)a, (ushort)b, (ushort)c]);
        }
    }

    public List<LoadedMesh> Load()
    {
        foreach (ref var part in CollectionsMarshal.AsSpan(merged))
        {
            var mesh = part.Mesh;
            Raylib.UploadMesh(ref mesh, false);
            part = part with { Mesh = mesh };
        }
        return merged;
    }

    /// <summary>Ends the mesh that has been begun.</summary>
    public void Cut()
    {
        if (positions.Count == 0) return;
        var mesh = new Mesh(positions.Count, (standing.Count + flat.Count) / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocColors();
        mesh.AllocIndices();
        positions.CopyTo(mesh.VerticesAs<Vector3>());
        normals.CopyTo(mesh.NormalsAs<Vector3>());
        colours.CopyTo(mesh.ColorsAs<Colour>());
        standing.CopyTo(mesh.IndicesAs<ushort>());
        flat.CopyTo(mesh.IndicesAs<ushort>()[standing.Count..]);
        merged.Add(new LoadedMesh(mesh, standing.Count / 3));
        positions.Clear();
        normals.Clear();
        colours.Clear();
        standing.Clear();
        flat.Clear();
    }
}

/// <summary>A mesh on the graphics card. Its first triangles stand up from the ground; only they throw shadows.</summary>
internal readonly record struct LoadedMesh(Mesh Mesh, int Standing)
{
    public Mesh Shadow => Mesh with { TriangleCount = Standing };
}
