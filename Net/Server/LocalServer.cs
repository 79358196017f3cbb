using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;

namespace Net;

/// <summary>
/// The server that the program starts for itself, on this machine alone: it knows the player, has a calendar of fairs, and rivals for them.
/// </summary>
public class LocalServer : IDisposable
{
    private const int MostLines = 16; // a game has one

    private static readonly TimeSpan LongestHandshake = TimeSpan.FromSeconds(5), Breath = TimeSpan.FromSeconds(1);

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

    /// <summary>How far its clock is ahead, to see what comes later.</summary>
    public TimeSpan Ahead { set => clock.Ahead = value; }

    /// <summary>All who are on a line.</summary>
    protected IEnumerable<WebSocket> Sockets => Find(static line => line.Socket);

    private IEnumerable<WebSocketChannel> Channels => Find(static line => line.Channel);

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

    /// <summary>Breaks all lines without a word.</summary>
    public void Cut()
    {
        foreach (var client in Find(static line => line.Client)) client.Dispose();
    }

    public void Dispose()
    {
        Stop();
        GC.SuppressFinalize(this);
    }

    /// <summary>The player is far enough for fairs, and the first one is announced. Saying so again changes nothing.</summary>
    public void OpenFairs()
    {
        if (calendar.Open() is { } first) Push(first);
    }

    public void Push(EventData fair)
    {
        foreach (var channel in Channels) channel.Write(new EventSceneDataPush { Data = fair });
    }

    /// <summary>Tells it of a player whom the game knows. What it remembers of him may be lost, or older than a save that comes from another machine.</summary>
    public void Introduce(string id, string name, int icon) =>
        book.Keep((book.Find(id) ?? new(id, name, icon, clock.Now, clock.Now)) with { Name = name, Icon = icon });

    /// <summary>Answers somebody who has asked for something.</summary>
    /// <param name="decide">What there is to say to it.</param>
    /// <param name="say">Tells him.</param>
    protected virtual void Answer(Message request, Func<Message[]> decide, Action<Message> say)
    {
        foreach (var answer in decide())
        {
            answer.UniId = request.UniId;
            say(answer);
        }
    }

    /// <summary>Waits for the next who calls.</summary>
    protected virtual Task<TcpClient> Accept(TcpListener listener) => listener.AcceptTcpClientAsync();

    private async Task Listen(TcpListener listener)
    {
        while (true)
        {
            try
            {
                _ = Serve(await Accept(listener).ConfigureAwait(false));
            }
            catch (SocketException)
            {
                await Task.Delay(Breath).ConfigureAwait(false); // the machine has no room for anybody just now
            }
            catch (InvalidOperationException)
            {
                return; // it has been stopped
            }
        }
    }

    private async Task Serve(TcpClient client)
    {
        var line = Admit(client);
        try
        {
            using var limit = new CancellationTokenSource(LongestHandshake);
            line.Socket = await Handshake.Accept(client.GetStream(), limit.Token).ConfigureAwait(false);
        }
        catch (Exception fault) when (fault is IOException or OperationCanceledException or InvalidOperationException)
        {
            log.Debug($"Somebody has left before he said what he wanted: {fault.Message}");
        }
        if (line.Socket is null) client.Dispose();
        else await Talk(line, line.Channel = new WebSocketChannel(line.Socket, log)).ConfigureAwait(false);
        lock (lines) lines.Remove(line);
    }

    /// <summary>When all lines are taken, the oldest makes way, and before all others one on which nobody has logged in.</summary>
    private Line Admit(TcpClient client)
    {
        var line = new Line(client, new Clerk(book, calendar, clock));
        lock (lines)
        {
            if (lines.Count == MostLines && lines.MinBy(static line => line.Clerk.HasPlayer) is { } oldest)
            {
                lines.Remove(oldest);
                oldest.Client.Dispose();
            }
            lines.Add(line);
        }
        return line;
    }

    private async Task Talk(Line line, WebSocketChannel channel)
    {
        await channel.StartAsync(request => Answer(request, () => line.Clerk.Answer(request), channel.Write)).ConfigureAwait(false);
        channel.Close();
    }

    private T[] Find<T>(Func<Line, T?> part) where T : class
    {
        lock (lines) return [.. lines.Select(part).OfType<T>()];
    }

    private sealed record Line(TcpClient Client, Clerk Clerk)
    {
        public WebSocket? Socket { get; set; }
        public WebSocketChannel? Channel { get; set; }
    }
}
