using System.Numerics;

namespace Engine;

/// <summary>Something a ray has met.</summary>
public readonly record struct Hit(Collider Collider, float Distance, Vector3 Point)
{
    public Node Node => Collider.Node;
}

/// <summary>All boxes of a stage that can be met, and the rays that look for them.</summary>
public sealed class Space(Camera camera)
{
    private const float Reach = 500;

    private readonly List<Collider> colliders = [];
    private readonly List<Trigger> triggers = [];
    private readonly Dictionary<string, List<Collider>> tagged = [];

    /// <summary>What is under a point of the screen, nearest first; <paramref name="counts"/> chooses by tag, by layer or by anything else.</summary>
    public IReadOnlyList<Hit> All(Vector2 screenPoint, Func<Node, bool>? counts = null)
    {
        var (origin, direction) = camera.Ray(screenPoint);
        var hits = new List<Hit>();
        foreach (var collider in colliders)
        {
            if (counts?.Invoke(collider.Node) == false || collider.Meet(origin, direction) is not { } distance || distance > Reach) continue;
            hits.Add(new Hit(collider, distance, origin + distance * direction));
        }
        hits.Sort((a, b) => a.Distance.CompareTo(b.Distance));
        return hits;
    }

    public Hit? Nearest(Vector2 screenPoint, Func<Node, bool>? counts = null) => All(screenPoint, counts) is [var first, ..] ? first : null;

    internal void Add(Collider collider)
    {
        collider.Locate();
        colliders.Add(collider);
        Tagged(collider.Node.Tag).Add(collider);
        if (collider is Trigger trigger) triggers.Add(trigger);
    }

    internal void Remove(Collider collider)
    {
        colliders.Remove(collider);
        Tagged(collider.Node.Tag).Remove(collider);
        if (collider is Trigger trigger) triggers.Remove(trigger);
    }

    internal List<Collider> Tagged(string tag)
    {
        if (!tagged.TryGetValue(tag, out var list)) tagged[tag] = list = [];
        return list;
    }

    internal void Step(Stage stage)
    {
        if (triggers.Count == 0) return;
        foreach (var collider in colliders) collider.Locate();
        for (int i = 0; i < triggers.Count; i++) stage.Guard(triggers[i], static trigger => trigger.Step()); // the list may change meanwhile
    }
}
