namespace Game;

/// <summary>A thing on a merge board. Two of a kind become the next one of their chain.</summary>
/// <param name="Key">By which the languages know its name.</param>
public sealed record MergeItem(string Key, Action<MeshBuilder> Build)
{
    public Shape Shape => field ??= new(Build);
    public Picture Icon => field ??= new Likeness(Shape) { Yaw = Yaw, Pitch = Above };

    /// <summary>Degrees by which it turns aside in its picture.</summary>
    public float Yaw { get; init; } = 20;

    /// <summary>Degrees by which one looks down on it.</summary>
    public float Above { get; init; } = 16;
}
