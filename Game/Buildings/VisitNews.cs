namespace Game;

// What visitors do, as news for features that count or follow them.

/// <summary>The player has rung for a family.</summary>
public readonly record struct FamilyCalled;

/// <summary>A family has been written in.</summary>
public readonly record struct FamilySignedIn;

public readonly record struct PrayerBegun;

/// <summary>Candles burn for a prayer. Those of the time away have no place.</summary>
public readonly record struct CandlesLit(int Count, Vector3? Place = null);

/// <summary>A family has arrived at the canteen.</summary>
public readonly record struct FamilyCameToEat;

public readonly record struct MealCooked;
public readonly record struct MealEaten(Character Guest);

/// <summary>The player has taken what was in the tip box.</summary>
public readonly record struct TipBoxEmptied;
