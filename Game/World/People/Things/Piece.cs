namespace Game;

/// <summary>
/// Something that people hold or wear, drawn from where it is held. In a hand that is stretched out, up is +Z and away from the body -Y.
/// </summary>
public sealed record Piece(BodyType On, Shape Shape)
{
    public Piece(BodyType on, Action<MeshBuilder> build) : this(on, new Shape(build)) { }

    /// <summary>Mere light casts no shadow.</summary>
    public bool IsLight { get; init; }
}
