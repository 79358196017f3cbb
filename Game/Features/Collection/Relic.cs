namespace Game;

/// <summary>A small thing that somebody has lost. It fits into a cube of one unit and stands on its foot.</summary>
public sealed record Relic(string Key, Shape Shape)
{
    public Relic(string key, Action<MeshBuilder> build) : this(key, new Shape(build)) { }

    /// <summary>Drawn from the thing itself.</summary>
    public Picture Icon => field ??= new Likeness(Shape) { Yaw = 28, Pitch = 24 };
}
