namespace Game;

/// <summary>One more nun lives at the event, where there are so many now.</summary>
public readonly record struct NunJoined(int Nuns);
