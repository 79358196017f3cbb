using System.Collections.Concurrent;
using System.Net.WebSockets;
using Net;

namespace Tests;

/// <summary>The game's own server, and whatever a distant one does on a bad day.</summary>
internal sealed class MoodyServer(string? file) : LocalServer(new(), file)
{
    /// <summary>Everything that games have said.</summary>
    public ConcurrentQueue<Message> Heard { get; } = new();

    /// <summary>How late the server answers.</summary>
    public TimeSpan Delay { get; set; }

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

    protected override void Answer(Message request, Func<Message[]> decide, Action<Message> say)
    {
        SpinWait.SpinUntil(() => !IsFrozen);
        Heard.Enqueue(request);
        if (!IsSilent) _ = AnswerLate();

        async Task AnswerLate()
        {
            var answers = decide();
            if (Delay > TimeSpan.Zero) await Task.Delay(Delay);
            for (int time = 0; time < Times; time++) base.Answer(request, () => answers, say);
        }
    }
}
