namespace Game;

/// <summary>The player has taken a gift of the pass.</summary>
public sealed record PassGiftTaken(PassGift Gift);
