namespace Net;

public enum ServerType
{
    /// <summary>No server at all.</summary>
    None,
    Dev,
    Debug,
    Release,
    Vorne,
}

/// <summary>Where a server is, and which of the games on it is meant.</summary>
public sealed record Settings(ServerType ServerType, string websocketUrl, int ServerId)
{
    /// <summary>What the client calls its own version when it logs in.</summary>
    public const long ClientVerion = 1001002;

    private const string PublicHost = "game.example", DeveloperHost = "127.0.0.1";

    public static Settings LoadConfig(ServerType server) => server switch
    {
        ServerType.Debug => new(server, $"wss://{PublicHost}/debug/ws/", 1001),
        ServerType.Release => new(server, $"wss://{PublicHost}/release/ws/", 1001),
        ServerType.Vorne => new(server, $"wss://{PublicHost}/vorne/ws/", 1002),
        _ => new(ServerType.Dev, $"ws://{DeveloperHost}:443/ws", 1001),
    };
}
