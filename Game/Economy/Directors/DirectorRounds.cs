namespace Game;

/// <summary>The free ground of one building, and which of its directors stands where. Furniture that is bought later takes its place from them.</summary>
public sealed class DirectorRounds(Vector3 middle, Func<bool> isOpen)
{
    private const float Farthest = 3.2f, DoorDistance = 6.5f, QueueDistance = 0.8f;
    private const int Steps = 2;

    private static readonly Vector3 Apart = new(1.8f, 0, 1.3f); // the smallest house has room for that

    private readonly Dictionary<DirectorAI, Vector3> taken = [];

    public bool IsOpen => isOpen();

    private IEnumerable<Vector3> Free => from x in Enumerable.Range(-Steps, 2 * Steps + 1)
                                         from z in Enumerable.Range(-Steps, 2 * Steps + 1)
                                         let spot = middle + Apart * new Vector3(x, 0, z)
                                         where !taken.ContainsValue(spot) && Stage.Current.NavMesh.Nearest(spot, 0) is not null
                                         select spot;

    /// <summary>A place in the line before the building.</summary>
    public Vector3 Queue(DirectorAI director)
    {
        taken[director] = middle + new Vector3(QueueDistance * taken.Count, 0, -DoorDistance);
        return taken[director];
    }

    /// <summary>Anywhere in the building.</summary>
    public Vector3? FindStart(DirectorAI director) => Take(director, Free);

    /// <summary>A place nearby to which nothing is in the way. Whoever stands where something has been put up or has broken gets out of it first.</summary>
    public Vector3? FindNext(DirectorAI director)
    {
        var from = director.Position;
        if (Stage.Current.NavMesh.Nearest(from, 0) is null) return Take(director, Free.OrderBy(spot => Vector3.Distance(spot, from)).Take(1));
        return Take(director, Free.Where(spot => Vector3.Distance(spot, from) <= Farthest && IsClear(spot)));

        bool IsClear(Vector3 spot) => Stage.Current.NavMesh.Path(from, spot) is [var end] && end == spot;
    }

    private Vector3? Take(DirectorAI director, IEnumerable<Vector3> spots)
    {
        Vector3[] found = [.. spots];
        if (found.Length == 0) return null;
        return taken[director] = found[Stage.Current.Random.Next(found.Length)];
    }
}
