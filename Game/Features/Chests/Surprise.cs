namespace Game;

/// <summary>What has been found and is now to be admired. It is the player's already.</summary>
/// <param name="Chest">Where it was, if in a chest.</param>
/// <param name="Directors">How many cards of each, none if he has come in person, and whether he has never been seen before.</param>
public sealed record Surprise(ChestKind? Chest, List<(int Id, int Cards, bool IsNew)> Directors, List<ResData> Resources);
