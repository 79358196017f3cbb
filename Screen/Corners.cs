using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine;

namespace Screen;

/// <summary>A shape with each corner once, which is how graphics cards like it.</summary>
internal sealed class Corners
{
    private const float NormalSteps = 256;

    private static readonly ConditionalWeakTable<Shape, Lazy<Corners>> Known = [];

    private Corners(MeshBuilder built)
    {
        var positions = CollectionsMarshal.AsSpan(built.Positions);
        var normals = CollectionsMarshal.AsSpan(built.Normals);
        var colours = CollectionsMarshal.AsSpan(built.Colours);
        var (low, high, farthest) = (Box.Low, Box.High, 0f);
        // A table of its own, since the library's would have to be compiled for these corners while the player waits.
        var table = new int[2 * (int)BitOperations.RoundUpToPowerOf2((uint)positions.Length + 1)];
        var steps = new Vector3[positions.Length];
        var firsts = new int[positions.Length];
        int count = 0;
        Indices = new int[positions.Length];
        for (int i = 0; i < positions.Length; i++)
        {
            var normal = normals[i] * NormalSteps;
            normal = steps[i] = new Vector3(MathF.Round(normal.X), MathF.Round(normal.Y), MathF.Round(normal.Z));
            var position = positions[i];
            uint hash = Mix(Mix(Mix(Mix(Mix(Mix((uint)colours[i].GetHashCode(), position.X), position.Y), position.Z), normal.X), normal.Y), normal.Z);
            for (hash ^= hash >> 15;; hash++)
            {
                ref int slot = ref table[hash & (table.Length - 1)];
                if (slot == 0)
                {
                    slot = count + 1;
                    firsts[count] = i;
                    Indices[i] = count++;
                    farthest = MathF.Max(farthest, position.LengthSquared());
                    (low, high) = (Vector3.Min(low, position), Vector3.Max(high, position));
                    break;
                }
                int same = firsts[slot - 1];
                if (positions[same] != position || steps[same] != normal || colours[same] != colours[i]) continue;
                Indices[i] = slot - 1;
                break;
            }
            if (i % 3 == 2 && colours[i].A == 0)
            {
                var (a, b, c) = (positions[i - 2], positions[i - 1], position);
                Lights.Add(((a + b + c) / 3, Vector3.Cross(b - a, c - a).Length() / 2));
            }
        }
        (Positions, Normals, Colours) = (new(count), new(count), new(count));
        foreach (int first in firsts.AsSpan(0, count))
        {
            Positions.Add(positions[first]);
            Normals.Add(normals[first]);
            Colours.Add(colours[first]);
        }
        (Radius, Box) = (MathF.Sqrt(farthest), count == 0 ? default : (low, high));

        // Adding 0 makes 0 of -0: the two are equal, and only their bits differ.
        static uint Mix(uint hash, float number) => (hash ^ BitConverter.SingleToUInt32Bits(number + 0)) * 0x9E3779B1;
    }

    /// <summary>The corners as seen from afar: what lies in one cell of a grid becomes one corner, and triangles that are smaller are gone.</summary>
    private Corners(Corners fine, float cell)
    {
        Radius = fine.Radius;
        var middles = new Dictionary<(int, int, int), (Vector3 Sum, int Count)>();
        foreach (var position in fine.Positions)
        {
            var (sum, count) = middles.GetValueOrDefault(CellOf(position));
            middles[CellOf(position)] = (sum + position, count + 1);
        }
        var known = new Dictionary<((int, int, int), (int, int, int), Colour), int>();
        var indices = new List<int>();
        var triangles = new HashSet<((int, int, int), (int, int, int), (int, int, int))>();
        for (int i = 0; i < fine.Indices.Length; i += 3)
        {
            var (a, b, c) = (fine.Indices[i], fine.Indices[i + 1], fine.Indices[i + 2]);
            var (p, q, r) = (CellOf(fine.Positions[a]), CellOf(fine.Positions[b]), CellOf(fine.Positions[c]));
            if (p == q || q == r || r == p || triangles.Contains((q, r, p)) || triangles.Contains((r, p, q)) || !triangles.Add((p, q, r))) continue;
            indices.AddRange([Add(a, p), Add(b, q), Add(c, r)]);
        }
        Indices = [.. indices];

        int Add(int corner, (int, int, int) at)
        {
            var normal = fine.Normals[corner];
            var key = (at, ((int)MathF.Round(normal.X), (int)MathF.Round(normal.Y), (int)MathF.Round(normal.Z)), fine.Colours[corner]);
            if (known.TryGetValue(key, out int index)) return index;
            Positions.Add(middles[at].Sum / middles[at].Count);
            Normals.Add(normal);
            Colours.Add(fine.Colours[corner]);
            return known[key] = Positions.Count - 1;
        }

        (int, int, int) CellOf(Vector3 at) => ((int)MathF.Round(at.X / cell), (int)MathF.Round(at.Y / cell), (int)MathF.Round(at.Z / cell));
    }

    public List<Vector3> Positions { get; } = [];
    public List<Vector3> Normals { get; } = [];
    public List<Colour> Colours { get; } = [];
    public int[] Indices { get; }

    /// <summary>The triangles that shine by themselves: their middles and how large they are.</summary>
    public List<(Vector3 At, float Area)> Lights { get; } = [];

    /// <summary>From the shape's origin to its farthest corner.</summary>
    public float Radius { get; }

    /// <summary>Everything lies between these two.</summary>
    public (Vector3 Low, Vector3 High) Box { get; } = (new(float.MaxValue), new(float.MinValue));

    public static Corners Of(Shape shape) => Known.GetValue(shape, static shape => new(() => new Corners(shape.Mesh))).Value;

    /// <summary>Without what is smaller than a <paramref name="cell"/>.</summary>
    public Corners From(float cell) => new(this, cell);
}
