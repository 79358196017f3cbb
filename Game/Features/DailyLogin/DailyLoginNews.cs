namespace Game;

/// <summary>The player has taken the gift of a day, so many times over.</summary>
public readonly record struct DailyGiftTaken(int Day, int Times);
