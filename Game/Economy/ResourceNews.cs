namespace Game;

/// <summary>The wallet has more of something. The channel says where it comes from.</summary>
public readonly record struct ResourceGained(ResourcesType Type, Currency Amount, string Channel);

/// <summary>The wallet has less of something. The channel says what it was for.</summary>
public readonly record struct ResourceSpent(ResourcesType Type, Currency Amount, string Channel);
