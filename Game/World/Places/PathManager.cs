namespace Game;

/// <summary>Routes of a kind, by their ids.</summary>
public sealed class PathManager : Component
{
    private readonly LinePath[] rubbishPaths;

    public PathManager(params LinePath[] paths)
    {
        rubbishPaths = paths;
        Node.Add(paths.Select(path => path.Node));
    }

    public IEnumerable<int> GetPathId() => rubbishPaths.Select(path => path.id);
    public int GetPathCount() => rubbishPaths.Length;
    public bool HavePath(int id) => rubbishPaths.Any(path => path.id == id);

    /// <summary>The way of route <paramref name="id"/>. One that is missing is reported and leads nowhere.</summary>
    public Vector3[] GetPath(int id) => Find(id)?.GetPath() ?? [];

    public Vector3[] GetReversePath(int id) => Find(id)?.GetReversePath() ?? [];
    public Node? GetFirstPos(int id) => Find(id)?.GetFirstPoint();

    public float GetAllLenght(int id) => Find(id)?.GetAllLenght() ?? 0;

    /// <summary>Where somebody at the first or last point of the route looks.</summary>
    public Vector3 GetDirection(int id, bool first) => Find(id) is { } path ? first ? path.GetFirstDirection() : path.GetLastDirection() : Vector3.UnitZ;

    private LinePath? Find(int id)
    {
        var found = Array.Find(rubbishPaths, path => path.id == id);
        if (found is null) Stage.Report(new InvalidOperationException($"{Node.Parent?.Name} has no route {id}."));
        return found;
    }
}
