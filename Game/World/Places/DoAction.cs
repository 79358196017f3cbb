namespace Game;

/// <summary>A spot where somebody does something: stands at a point, plays an animation, and comes and goes by a route.</summary>
public sealed class DoAction : Component
{
    public DoAction(string playName, Node playPoint, LinePath? linePath = null)
    {
        (this.playName, this.playPoint, this.linePath) = (playName, playPoint, linePath);
        Node.Add(playPoint);
        if (linePath is not null) Node.Add(linePath);
    }

    public string playName { get; }
    public Node playPoint { get; }
    public LinePath? linePath { get; }

    /// <summary>A room offers only what its level allows.</summary>
    public int actionLevel { get; init; } = 1;

    /// <summary>The unit that has to be bought first; 0 for none.</summary>
    public int activeUnitId { get; init; }

    public Vector3 GetFirstPos(Vector3 defaultPos) => linePath?.GetFirstPoint().Position ?? defaultPos;
    public Vector3 GetLastPos(Vector3 defaultPos) => linePath?.GetEndPoint().Position ?? defaultPos;
}
