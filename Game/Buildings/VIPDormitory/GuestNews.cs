namespace Game;

// What noble guests do, as news for tasks and collections.

/// <summary>A pair has been written in.</summary>
public readonly record struct GuestsReceived(Character Leader);

/// <summary>A pair has seen everything and goes home with a gift.</summary>
public readonly record struct GuestsServed(Character Leader);
