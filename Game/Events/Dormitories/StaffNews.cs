namespace Game;

/// <summary>One more nun lives at the event, where there are so many now.</summary>
public sealed record NunJoined(int Nuns);
