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

    /// <summary>Families that another building has turned away.</summary>
    public Vector3? PointMax { get; init; }

    /// <summary>All there are, in the world.</summary>
    public IEnumerable<Vector3> Points => ((Vector3?[])[Point, Point1, Point2, PointMax]).OfType<Vector3>().Select(ToWorld);

    /// <summary>Where somebody arrives.</summary>
    public Vector3 For(Character character) => ToWorld((character.GoGiftMax ? PointMax : null) ?? PointOf(character.Type) ?? Vector3.Zero);

    internal Vector3? PointOf(CharacterType type) => type switch
    {
        CharacterType.patient => Point2,
        CharacterType.VIP or CharacterType.VIPNun => Point1,
        _ => Point,
    };

    private Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, Node.World);
}
