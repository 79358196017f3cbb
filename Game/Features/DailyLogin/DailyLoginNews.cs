namespace Game;

/// <summary>The player has taken the gift of a day, so many times over.</summary>
public sealed record DailyGiftTaken(int Day, int Times);

/// <summary>The player has taken one of the three gifts of a day.</summary>
public sealed record DayGiftTaken(int Day, DailyRewardType Kind);
