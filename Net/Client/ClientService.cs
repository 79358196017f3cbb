namespace Net;

/// <summary>
/// Keeps a line to the server: opens it, opens another when it breaks, and knows which answer belongs to which request.
/// It belongs to the thread of the game and tells its news in the frames there; only sockets and the heartbeat live in the background.
/// </summary>
/// <param name="server">Where the server is, as soon as that is known.</param>
/// <param name="game">Does work in the frames of the game, in the order in which it comes. A fault in it ends only itself.</param>
public sealed partial class ClientService(Task<Uri> server, SynchronizationContext game, Limits limits, Log log)
{
    private readonly CancellationTokenSource stopping = new();
    private WebSocketChannel? netChannel;
    private bool isRunning, isConnecting;

    public Action<Message>? OnReciveMsg { get; set; }
    public Action? OnConnected { get; set; }

    /// <summary>The line has ended, or a whole run of attempts has brought none.</summary>
    public Action? OnDisconnected { get; set; }

    public bool IsConnected => netChannel is not null;

    public void Start()
    {
        isRunning = true;
        Reconnect();
    }

    /// <summary>Ends everything without a word to the game.</summary>
    public void Stop()
    {
        isRunning = false;
        stopping.Cancel();
        StopHeartbeat();
        netChannel?.Close();
        netChannel = null;
    }

    private void Tell(Action action) => game.Post(static action => ((Action)action!)(), action);

    private void Arrive(Message message)
    {
        long arrival = limits.Clock.GetTimestamp();
        Tell(() =>
        {
            // While the game was loading, the time in it has grown old.
            if (message is HearBeat { ServerTimeTick: > 0 } beat) beat.ServerTimeTick += limits.Clock.GetElapsedTime(arrival).Ticks;
            if (isRunning) Receive(message);
        });
    }

    private void Receive(Message message)
    {
        if (message.UniId > lastId) message.UniId = 0; // nobody has asked with such a number
        if (waiting.TryRemove(message.UniId, out var answer)) answer.SetResult();
        if (message is ErrorCodeResponse { Desc.Length: > 0 } error) log.Info($"The server says: {error.Desc}");
        if (message is LoginResponse { Code: 0 }) StartHeartbeat(); // its first beat leaves before anything that the game now asks for
        OnReciveMsg?.Invoke(message);
    }
}
