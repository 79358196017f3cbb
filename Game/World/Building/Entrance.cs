namespace Game;

/// <summary>The points of a building where the groups of a tour arrive, relative to it. Each kind of visitor has its own.</summary>
public sealed class Entrance : Component
{
    /// <summary>Nuns with their families, and civilians.</summary>
    public Vector3? Point { get; init; }

    /// <summary>Guests and their nuns.</summary>
    public Vector3? Point1 { get; init; }

    /// <summary>Patients.</summary>
    public Vector3? Point2 { get; init; }

    /// <summary>Families that a full building has turned away.</summary>
    public Vector3? PointMax { get; init; }
}
