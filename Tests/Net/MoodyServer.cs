using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Net.WebSockets;
using Net;

namespace Tests;

/// <summary>The game's own server, and whatever a distant one does on a bad day.</summary>
internal sealed class MoodyServer(string? file) : LocalServer(new(), file)
{
    /// <summary>Everything that games have said.</summary>
    public ConcurrentQueue<Message> Heard { get; } = new();

    /// <summary>What the server waits for before it answers.</summary>
    public Func<Task>? Delay { get; set; }

    /// <summary>Whether the machine has no room for the next who calls.</summary>
    public bool IsCrowded { get; set; }

    /// <summary>How often the server says everything.</summary>
    public int Times { get; set; } = 1;

    /// <summary>Whether the server reads everything and never answers.</summary>
    public bool IsSilent { get; set; }

    /// <summary>Whether the server does not even read, while its lines stay up: as if the cable were cut.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Says goodbye. After a normal one games stay away, after any other they call again.</summary>
    public void Close(WebSocketCloseStatus status)
    {
        foreach (var socket in Sockets) socket.CloseOutputAsync(status, null, default);
    }

    /// <summary>Sends whatever it is given, damaged or not.</summary>
    public void Send(byte[] frame)
    {
        foreach (var socket in Sockets) socket.SendAsync(frame, WebSocketMessageType.Binary, endOfMessage: true, default);
    }

    protected override async Task<TcpClient> Accept(TcpListener listener)
    {
        var caller = await base.Accept(listener).ConfigureAwait(false);
        if (!IsCrowded) return caller;
        IsCrowded = false;
        caller.Dispose();
        throw new SocketException((int)SocketError.TooManyOpenSockets);
    }

    protected override void Answer(Message request, Func<Message[]> decide, Action<Message> say)
    {
        SpinWait.SpinUntil(() => !IsFrozen);
        var (isSilent, times, delay) = (IsSilent, Times, Delay?.Invoke() ?? Task.CompletedTask); // before a test learns of it and changes the mood
        Heard.Enqueue(request);
        if (!isSilent) _ = AnswerLate();

        async Task AnswerLate()
        {
            var answers = decide();
            await delay;
            for (int time = 0; time < times; time++) base.Answer(request, () => answers, say);
        }
    }
}
