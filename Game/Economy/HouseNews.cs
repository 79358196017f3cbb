namespace Game;

// What happens to the house while it is played. Saved levels are shown again without a word.

/// <summary>A unit has gained a level.</summary>
public readonly record struct UnitRaised(int Unit, int Level);

/// <summary>A unit can be had from now on.</summary>
public readonly record struct UnitUnlocked(int Unit);

/// <summary>A unit has taken its next shape.</summary>
public readonly record struct UnitEvolved(int Unit);

/// <summary>A building is there.</summary>
public readonly record struct BuildingOpened(int Building);

/// <summary>A building has been enlarged for that price.</summary>
public readonly record struct BuildingEnlarged(int Building, int Level, Currency Price);

/// <summary>Building works take less time than they would have.</summary>
public readonly record struct WorksShortened(int Building);

/// <summary>A director has gained a level; with the first one he is hired.</summary>
public readonly record struct DirectorRaised(int Director, int Level);

/// <summary>The player has reached a star level.</summary>
public readonly record struct StarLevelReached(int Level);
