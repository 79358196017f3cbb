namespace Game;

/// <summary>The wheel has been turned for so many chips, and what it brought is the player's.</summary>
public sealed record WheelTurned(int Chips);
