using System.Net.WebSockets;

namespace Net;

// What a distant server does on a bad day.
public sealed partial class LocalServer
{
    /// <summary>Is told of everything that games say.</summary>
    public Action<Message>? Heard { get; init; }

    /// <summary>It answers so late.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>It says everything so often.</summary>
    public int Times { get; set; } = 1;

    /// <summary>It reads everything and never answers.</summary>
    public bool IsSilent { get; set; }

    /// <summary>It does not even read, while its lines stay up: as if the cable were cut.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>How far its clock is ahead, to see what comes later.</summary>
    public TimeSpan Ahead { get => clock.Ahead; set => clock.Ahead = value; }

    /// <summary>All lines break without a word.</summary>
    public void Cut() => Each(line => line.Socket.Abort());

    /// <summary>Says goodbye. After a normal one games stay away, after any other they call again.</summary>
    public void Close(WebSocketCloseStatus status) => Each(line => line.Socket.CloseOutputAsync(status, null, CancellationToken.None));

    /// <summary>Sends whatever it is given, damaged or not.</summary>
    public void Send(byte[] frame) => Each(line => line.Socket.SendAsync(frame, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None));

    private void Hear(WebSocketChannel line, Clerk clerk, Message request)
    {
        SpinWait.SpinUntil(() => !IsFrozen);
        Heard?.Invoke(request);
        if (!IsSilent) _ = Answer(line, clerk.Answer(request), request.UniId);
    }

    private async Task Answer(WebSocketChannel line, Message[] answers, int request)
    {
        if (Delay > TimeSpan.Zero) await Task.Delay(Delay).ConfigureAwait(false);
        foreach (var answer in Enumerable.Repeat(answers, Times).SelectMany(static all => all))
        {
            answer.UniId = request;
            line.Write(answer);
        }
    }
}
