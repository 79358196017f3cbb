namespace Game;

/// <summary>How far a field is.</summary>
public enum FarmlandSeatState
{
    /// <summary>Empty soil.</summary>
    Idle = 0,

    /// <summary>Sown, and waiting for water.</summary>
    Seeding = 1,

    /// <summary>The wheat grows.</summary>
    SeedingAndWatering = 2,

    /// <summary>Ripe.</summary>
    Mature = 3,
}
