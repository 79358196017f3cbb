using MessagePack;

namespace Server.Proto;

/// <summary>Goes to the server every few seconds and comes back with the time there. All times are universal, in ticks.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class HearBeat : Message
{
    public long ClientTimeTick { get; set; }

    /// <summary>0 on the way to the server.</summary>
    public long ServerTimeTick { get; set; }
}

/// <summary>The server's answer to what it cannot do.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class ErrorCodeResponse : Message
{
    public long ErrCode { get; set; }
    public string? Desc { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class PromptResponse : Message
{
    public int Type { get; set; }
    public string? Content { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class NetConnectMessage : Message;

[MessagePackObject(keyAsPropertyName: true)]
public sealed class NetDisConnectMessage : Message;
