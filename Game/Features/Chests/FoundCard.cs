namespace Game;

/// <summary>A card that comes out of something, face down at first. What is said when it turns round makes it a great one.</summary>
public sealed record FoundCard(FlipCard Widget, Rarity Rarity, Func<Phrase>? Cheer = null)
{
    /// <summary>What it does for the player from now on.</summary>
    public Func<Phrase>? Merit { get; init; }
}
