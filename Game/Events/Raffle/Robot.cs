namespace Game;

/// <summary>Somebody who takes part in a race by himself.</summary>
/// <param name="AvatarId">Which of the <see cref="HeadIcons"/> is his.</param>
public sealed record Robot(string Name, int AvatarId);
