namespace Game;

// What visitors do, as news for features that count or follow them.

/// <summary>The player has rung for a family.</summary>
public sealed record FamilyCalled;

/// <summary>A family has been written in.</summary>
public sealed record FamilySignedIn;

public sealed record PrayerBegun;

/// <summary>Candles burn for a prayer. Those of the time away have no place.</summary>
public sealed record CandlesLit(int Count, Vector3? Place = null);

/// <summary>A family has arrived at the canteen.</summary>
public sealed record FamilyCameToEat;

public sealed record MealCooked;
public sealed record MealEaten(Character Guest);

/// <summary>The player has taken what was in the tip box.</summary>
public sealed record TipBoxEmptied;
