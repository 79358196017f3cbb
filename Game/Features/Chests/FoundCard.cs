namespace Game;

/// <summary>A card that comes out of something, face down at first. What is said when it turns round makes it a great one.</summary>
public sealed record FoundCard(FlipCard Widget, Rarity Rarity, Func<Phrase>? Cheer = null)
{
    /// <summary>Said below it once it has come forward: what it does for the player from now on, or where it belongs.</summary>
    public Func<Phrase>? Merit { get; init; }
}
