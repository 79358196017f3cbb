using System.Net.WebSockets;

namespace Net;

// From the first attempt to the end of a line, and on to the next.
public sealed partial class ClientService
{
    /// <summary>Opens a line if there is none. It tries several times, with longer and longer pauses.</summary>
    public void Reconnect() => Tell(() => _ = ConnectWithRetryAsync()); // in a frame, where it also goes on after each wait

    private async Task ConnectWithRetryAsync()
    {
        var pause = TimeSpan.Zero;
        while (isRunning && !isConnecting && !IsConnected)
        {
            isConnecting = true;
            await Rest(pause);
            var socket = await Dial();
            isConnecting = false;
            if (!isRunning)
            {
                socket?.Dispose();
                return;
            }
            long begun = limits.Clock.GetTimestamp();
            var end = socket is null ? DisconnectType.ServerClose : await Hold(socket);
            if (!isRunning) return;
            StopHeartbeat();
            Tell(() => OnDisconnected?.Invoke());
            if (end == DisconnectType.ServerClose) return;
            if (limits.Clock.GetElapsedTime(begun) > limits.Steady) pause = TimeSpan.Zero;
            if (pause < limits.Steady / 2) pause += limits.Retry; // the next line may be no better
        }
    }

    private async Task<WebSocket?> Dial()
    {
        var pause = limits.Retry;
        for (int attempt = 1; isRunning; attempt++, pause *= 2)
        {
            if (await Task.Run(Connect) is { } socket) return socket;
            log.Debug($"Attempt {attempt} of {limits.Attempts} has brought no line");
            if (attempt == limits.Attempts) break;
            await Rest(pause);
        }
        return null;
    }

    private async Task<WebSocket?> Connect()
    {
        using var late = new CancellationTokenSource(limits.Connect, limits.Clock);
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(late.Token, stopping.Token);
        var socket = new ClientWebSocket();
        (socket.Options.KeepAliveInterval, socket.Options.KeepAliveTimeout) = (limits.Ping, limits.Pong);
        try
        {
            var address = await server.WaitAsync(limit.Token).ConfigureAwait(false);
            if (address.IsLoopback) socket.Options.Proxy = null; // the one that the machine is set to would lead away from it
            await socket.ConnectAsync(address, limit.Token).ConfigureAwait(false);
            log.Info($"Connected to {address}");
            return socket;
        }
        catch (Exception fault) // whatever it is, the game can do without a server
        {
            log.Debug($"No connection: {fault.Message}");
            socket.Dispose();
            return null;
        }
    }

    private async Task<DisconnectType> Hold(WebSocket socket)
    {
        var channel = netChannel = new WebSocketChannel(socket, log);
        var ending = channel.StartAsync(Arrive);
        Tell(() => OnConnected?.Invoke());
        var end = await ending;
        channel.Close();
        netChannel = null;
        return end;
    }

    private Task Rest(TimeSpan pause) => Task.Delay(pause, limits.Clock, stopping.Token).ContinueWith(static _ => { }, TaskScheduler.Default);
}
