using System.Numerics;

namespace Engine;

/// <summary>
/// A box that notices colliders with certain tags, on every fixed step. Switching either box off does not count as leaving,
/// and switching one on inside the other counts as entering.
/// </summary>
public sealed class Trigger(Vector3 size, Vector3 foot = default) : Collider(size, foot)
{
    private readonly List<Collider> touched = [];

    public required string[] Notices { get; init; }
    public Action<Collider>? Entered { get; set; }
    public Action<Collider>? Left { get; set; }

    /// <summary>Told on every step from the one after the entering.</summary>
    public Action<Collider>? Touches { get; set; }

    /// <summary>Whether it overlapped any of them on the last step.</summary>
    public bool IsTouching => touched.Count > 0;

    protected override void OnDisable()
    {
        base.OnDisable();
        touched.Clear();
    }

    internal void Step()
    {
        for (int i = touched.Count - 1; i >= 0; i--)
        {
            if (i >= touched.Count) continue; // somebody told has switched this off
            var other = touched[i];
            if (other.Node.IsLive && Overlaps(other))
            {
                Touches?.Invoke(other);
                continue;
            }
            touched.RemoveAt(i);
            if (other.Node.IsLive) Left?.Invoke(other);
        }
        foreach (var tag in Notices)
        {
            var others = Stage.Space.Tagged(tag);
            for (int i = 0; i < others.Count && Node.IsLive; i++)
            {
                var other = others[i];
                if (!IsNear(other) || other == this || other.Node == Node || touched.Contains(other) || !Overlaps(other)) continue;
                touched.Add(other);
                Entered?.Invoke(other);
            }
        }
    }
}
