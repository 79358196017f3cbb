namespace Game;

/// <summary>The player has taken the gift of a day, so many times over.</summary>
public sealed record DailyGiftTaken(int Day, int Times);
