using System.Buffers;
using System.Net.WebSockets;
using System.Threading.Channels;

namespace Net;

/// <summary>
/// An open line on which messages come and go; client and server have one each. All of it happens in the background.
/// </summary>
public sealed class WebSocketChannel(WebSocket socket, Log log)
{
    private const int LeastRoom = 2048, MostWaiting = 100;

    // How long the other side may take to answer a goodbye.
    private static readonly TimeSpan LongestGoodbye = TimeSpan.FromSeconds(2);

    private readonly Channel<Message> outbox = Channel.CreateBounded<Message>(new BoundedChannelOptions(MostWaiting) { SingleReader = true });
    private Task sending = Task.CompletedTask;
    private Task<DisconnectType> receiving = Task.FromResult(DisconnectType.ServerClose);
    private volatile bool isClosed;

    /// <summary>Whether this side has closed the line.</summary>
    public bool IsClose() => isClosed;

    /// <summary>Opens the traffic and comes back when the line has ended. <paramref name="onMessage"/> is told of one message after another.</summary>
    public Task<DisconnectType> StartAsync(Action<Message> onMessage)
    {
        sending = Task.Run(Send);
        return receiving = Task.Run(() => Receive(onMessage));
    }

    /// <summary>Sends a message after those before it. On a line that has ended, or on which nothing gets through any more, it is dropped.</summary>
    public void Write(Message msg) => outbox.Writer.TryWrite(msg);

    /// <summary>Sends what is still waiting, says goodbye and gives the line up. The caller waits for none of it.</summary>
    public void Close()
    {
        if (isClosed) return;
        isClosed = true;
        outbox.Writer.TryComplete();
        Task.Run(Leave);
    }

    private async Task Leave()
    {
        try
        {
            await SayGoodbye().WaitAsync(LongestGoodbye).ConfigureAwait(false);
        }
        catch (Exception fault) when (fault is TimeoutException || IsBreak(fault))
        {
            log.Debug($"There was nobody to say goodbye to: {fault.Message}");
        }
        socket.Dispose();
    }

    private async Task SayGoodbye()
    {
        await sending.ConfigureAwait(false);
        if (socket.State is WebSocketState.Open or WebSocketState.CloseReceived)
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, "socketclose", CancellationToken.None).ConfigureAwait(false);
        await receiving.ConfigureAwait(false);
    }

    private async Task Send()
    {
        try
        {
            await foreach (var message in outbox.Reader.ReadAllAsync().ConfigureAwait(false))
                if (Pack(message) is { } frame)
                    await socket.SendAsync(frame, WebSocketMessageType.Binary, endOfMessage: true, CancellationToken.None).ConfigureAwait(false);
        }
        catch (Exception fault) when (IsBreak(fault))
        {
            log.Debug($"Nothing more can be sent: {fault.Message}"); // why, the receiving side finds out
            outbox.Writer.TryComplete();
        }
    }

    // No token: one that is cancelled would tear the line down before anybody has said goodbye. Closing the socket ends the wait as well.
    private async Task<DisconnectType> Receive(Action<Message> onMessage)
    {
        var frame = new ArrayBufferWriter<byte>(LeastRoom);
        try
        {
            while (true)
            {
                await outbox.Writer.WaitToWriteAsync().ConfigureAwait(false); // or answers that nobody fetches would pile up
                var part = await socket.ReceiveAsync(frame.GetMemory(LeastRoom), CancellationToken.None).ConfigureAwait(false);
                if (part.MessageType == WebSocketMessageType.Close) return ReadGoodbye();
                frame.Advance(part.Count);
                if (frame.WrittenCount > Frame.Largest) throw new WebSocketException("A message has no end.");
                if (!part.EndOfMessage) continue;
                Hand(frame.WrittenMemory, onMessage);
                frame.ResetWrittenCount();
            }
        }
        catch (Exception fault) when (IsBreak(fault))
        {
            if (!isClosed) log.Warn($"The line has broken: {fault.Message}");
            return DisconnectType.Exception;
        }
        finally
        {
            outbox.Writer.TryComplete();
        }
    }

    private DisconnectType ReadGoodbye()
    {
        if (socket.CloseStatus == WebSocketCloseStatus.NormalClosure) return DisconnectType.ServerClose;
        log.Warn($"The other side has left: {socket.CloseStatus} {socket.CloseStatusDescription}");
        return DisconnectType.Exception;
    }

    // A message that cannot be read, or that somebody stumbles over, costs only itself. So does one that cannot be written.
    private void Hand(ReadOnlyMemory<byte> frame, Action<Message> onMessage)
    {
        try
        {
            onMessage(Frame.Deserialize(frame) ?? throw new InvalidDataException("There is no message in the frame."));
        }
        catch (Exception fault)
        {
            log.Warn($"A message is dropped: {fault.GetBaseException().Message}");
        }
    }

    private byte[]? Pack(Message message)
    {
        try
        {
            return Frame.Serialize(message);
        }
        catch (Exception fault)
        {
            log.Warn($"A message is not sent: {fault}");
            return null;
        }
    }

    // A line that the socket itself finds dead reports a cancellation, though nobody has cancelled anything.
    private static bool IsBreak(Exception fault) => fault is WebSocketException or OperationCanceledException or IOException or ObjectDisposedException;
}
