namespace Game;

/// <summary>The wallet has more of something. The channel says where it comes from.</summary>
public sealed record ResourceGained(ResourcesType Type, Currency Amount, string Channel);

/// <summary>The wallet has less of something. The channel says what it was for.</summary>
public sealed record ResourceSpent(ResourcesType Type, Currency Amount, string Channel);
