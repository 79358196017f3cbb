using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace Net;

/// <summary>Turns a request for a page into a line for messages, as every web socket begins.</summary>
internal static class Handshake
{
    private const int LargestHead = 8192;
    private const string Salt = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11"; // the same for all web sockets there are

    /// <summary>Null for a request that wants something else. Web pages are sent away: this server is for the game on the same machine.</summary>
    public static async Task<WebSocket?> Accept(NetworkStream stream, CancellationToken token)
    {
        var headers = Read(await ReadHead(stream, token).ConfigureAwait(false));
        if (!headers.TryGetValue("Sec-WebSocket-Key", out var key) || headers.ContainsKey("Origin"))
        {
            await Write("HTTP/1.1 403 Forbidden\r\nContent-Length: 0\r\nConnection: close\r\n\r\n").ConfigureAwait(false);
            return null;
        }
        var accepted = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + Salt)));
        await Write("HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\n" +
            $"Sec-WebSocket-Accept: {accepted}\r\n\r\n").ConfigureAwait(false);
        return WebSocket.CreateFromStream(stream, isServer: true, subProtocol: null, keepAliveInterval: TimeSpan.Zero);

        ValueTask Write(string answer) => stream.WriteAsync(Encoding.ASCII.GetBytes(answer), token);
    }

    private static async Task<string> ReadHead(NetworkStream stream, CancellationToken token)
    {
        var buffer = new byte[LargestHead];
        for (int count = 0; count < buffer.Length;)
        {
            int read = await stream.ReadAsync(buffer.AsMemory(count), token).ConfigureAwait(false);
            if (read == 0) break;
            count += read;
            if (buffer.AsSpan(0, count).EndsWith("\r\n\r\n"u8)) return Encoding.ASCII.GetString(buffer, 0, count);
        }
        return "";
    }

    private static Dictionary<string, string> Read(string head)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var line in head.Split("\r\n"))
            if (line.Split(':', 2) is [var name, var value]) headers[name] = value.Trim();
        return headers;
    }
}
