namespace Game;

/// <summary>Something that has been paid for in the store.</summary>
/// <param name="Number">Never the same again, whatever becomes of saves and books.</param>
/// <param name="OfEvent">It was bought in the world of an event, where money is another.</param>
/// <param name="Time">On the clock of the game.</param>
public sealed record Order(Guid Number, string Product, bool OfEvent, DateTime Time)
{
    /// <summary>The player has got it, and that has been saved.</summary>
    public bool IsClosed { get; init; }
}
