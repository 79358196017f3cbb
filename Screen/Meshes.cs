using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Screen;

/// <summary>Brings built meshes to the graphics card, and tells how large they are there.</summary>
internal static class Meshes
{
    public static Mesh Upload(MeshBuilder built)
    {
        var mesh = new Mesh(built.Positions.Count, built.Positions.Count / 3);
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocColors();
        CollectionsMarshal.AsSpan(built.Positions).CopyTo(mesh.VerticesAs<Vector3>());
        CollectionsMarshal.AsSpan(built.Normals).CopyTo(mesh.NormalsAs<Vector3>());
        CollectionsMarshal.AsSpan(built.Colours).CopyTo(mesh.ColorsAs<Colour>());
        Raylib.UploadMesh(ref mesh, false);
        return mesh;
    }

    public static float Radius(MeshBuilder built)
    {
        float squared = 0;
        foreach (var point in built.Positions) squared = MathF.Max(squared, point.LengthSquared());
        return MathF.Sqrt(squared);
    }

    /// <summary>How far a unit of the world reaches on a picture that goes from -1 to 1.</summary>
    public static Vector2 Reach(Matrix4x4 toClip) =>
        new(new Vector3(toClip.M11, toClip.M21, toClip.M31).Length(), new Vector3(toClip.M12, toClip.M22, toClip.M32).Length());
}
