namespace Net;

/// <summary>A player as the server remembers him.</summary>
public sealed record Account(string Id, string Name, int Icon, DateTime Created, DateTime LastLogin);
