namespace Game;

/// <summary>Somebody plays for the first time.</summary>
public sealed record PlayerArrived;

/// <summary>The player plays on one more day, counted from his first.</summary>
public sealed record DayPlayed(int Day);
