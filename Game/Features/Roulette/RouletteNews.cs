namespace Game;

/// <summary>The wheel has been turned for so many chips, and what it brought is the player's.</summary>
public sealed record WheelTurned(int Chips);

/// <summary>The wheel has begun to turn, for so many times by now, and will come to rest at that pane.</summary>
public sealed record WheelStarted(int Pane, int Times);

/// <summary>A finished task has filled the pass.</summary>
public sealed record PassTaskRewarded(PassTask Task);
