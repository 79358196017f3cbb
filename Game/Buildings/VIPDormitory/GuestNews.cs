namespace Game;

// What noble guests do, as news for tasks and collections.

/// <summary>A pair has been written in.</summary>
public sealed record GuestsReceived(Character Leader);

/// <summary>A pair has seen everything and goes home with a gift.</summary>
public sealed record GuestsServed(Character Leader);
