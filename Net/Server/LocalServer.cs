using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;

namespace Net;

/// <summary>
/// The server that the program starts for itself, on this machine alone: it knows the player, has a calendar of fairs, and rivals for them.
/// A developer can also have it do everything that a distant one does on a bad day; that is in <c>LocalServer.Moods.cs</c>.
/// </summary>
public sealed partial class LocalServer : IDisposable
{
    private const int MostLines = 16; // a game has one

    private static readonly TimeSpan LongestHandshake = TimeSpan.FromSeconds(5);

    private readonly Book book;
    private readonly FairCalendar calendar;
    private readonly ServerClock clock = new();
    private readonly List<Line> lines = [];
    private readonly Log log;
    private TcpListener? listener;
    private int port; // any free one, and after a break the same again

    /// <param name="file">What it remembers. Without one it forgets everything when it ends.</param>
    public LocalServer(Log log, string? file = null, FairPace? pace = null)
    {
        this.log = log;
        book = new Book(file, log);
        calendar = new FairCalendar(book, clock, pace ?? FairPace.Weekly);
    }

    /// <summary>Lets games in, and returns where they find it.</summary>
    public Uri Start()
    {
        listener = new TcpListener(IPAddress.Loopback, port);
        listener.Start();
        port = ((IPEndPoint)listener.LocalEndpoint).Port;
        _ = Listen(listener);
        return new Uri($"ws://127.0.0.1:{port}/ws");
    }

    /// <summary>Cuts all lines and lets nobody in.</summary>
    public void Stop()
    {
        listener?.Stop();
        Cut();
    }

    public void Dispose() => Stop();

    /// <summary>The player is far enough for fairs. The first one is announced; who says it again changes nothing.</summary>
    public void OpenFairs()
    {
        if (calendar.Open() is { } first) Push(first);
    }

    public void Push(EventData fair) => Each(line => line.Channel.Write(new EventSceneDataPush { Data = fair }));

    private async Task Listen(TcpListener listener)
    {
        while (true)
        {
            try
            {
                _ = Serve(await listener.AcceptTcpClientAsync().ConfigureAwait(false));
            }
            catch (Exception fault) when (fault is SocketException or ObjectDisposedException or InvalidOperationException)
            {
                return; // it has been stopped
            }
        }
    }

    private async Task Serve(TcpClient client)
    {
        try
        {
            using var limit = new CancellationTokenSource(LongestHandshake);
            if (await Handshake.Accept(client.GetStream(), limit.Token).ConfigureAwait(false) is { } socket) await Serve(socket).ConfigureAwait(false);
            else client.Dispose();
        }
        catch (Exception fault) when (fault is IOException or OperationCanceledException)
        {
            log.Debug($"Somebody has left before he said what he wanted: {fault.Message}");
            client.Dispose();
        }
    }

    private async Task Serve(WebSocket socket)
    {
        var clerk = new Clerk(book, calendar, clock);
        var line = new Line(socket, new WebSocketChannel(socket, log));
        lock (lines)
        {
            if (lines.Count >= MostLines)
            {
                socket.Dispose();
                return;
            }
            lines.Add(line);
        }
        await line.Channel.StartAsync(request => Hear(line.Channel, clerk, request)).ConfigureAwait(false);
        lock (lines) lines.Remove(line);
        line.Channel.Close();
    }

    private void Each(Action<Line> act)
    {
        Line[] all;
        lock (lines) all = [.. lines];
        foreach (var line in all) act(line);
    }

    private sealed record Line(WebSocket Socket, WebSocketChannel Channel);
}
