namespace Game;

// What happens to the house while it is played. Saved levels are shown again without a word.

/// <summary>A unit has gained a level; with the first one it opens.</summary>
/// <param name="Price">What such a level costs, however it has been paid for.</param>
/// <param name="IncomeBefore">What the house earned a minute without it.</param>
public sealed record UnitRaised(int Unit, int Level, Currency Price = default, Currency IncomeBefore = default);

/// <summary>A unit has taken its next shape.</summary>
public sealed record UnitEvolved(int Unit);

/// <summary>A building is there.</summary>
public sealed record BuildingOpened(int Building);

/// <summary>A building has been enlarged for that price.</summary>
public sealed record BuildingEnlarged(int Building, int Level, Currency Price);

/// <summary>Building works take less time than they would have.</summary>
public sealed record WorksShortened(int Building);

/// <summary>A director has gained a level; with the first one he is hired.</summary>
public sealed record DirectorRaised(int Director, int Level);

/// <summary>The player has reached a star level.</summary>
public sealed record StarLevelReached(int Level);

/// <summary>The player has taken what his star levels bring, up to this one, so many times over.</summary>
public sealed record StarLevelRewarded(int Level, int Multiple);

/// <summary>The player has been paid for the time he was away, so many times over.</summary>
public sealed record AbsencePaid(int Multiple);

/// <summary>The player has raised a director himself. What he lacked for it he has bought with diamonds.</summary>
public sealed record DirectorTrained(int Director, int Level, Currency BoughtCards, Currency BoughtCoins);

/// <summary>What a purchase lacked could be had for diamonds, and the player has taken it or not.</summary>
/// <param name="Purchase">Of what kind it was, in reports.</param>
public sealed record ExchangeAnswered(string Purchase, bool IsTaken);
