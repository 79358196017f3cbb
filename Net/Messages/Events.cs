using MessagePack;

namespace Server.Proto;

/// <summary>Asks which events are on and which come next.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class EventSceneRequest : Message;

[MessagePackObject(keyAsPropertyName: true)]
public sealed class EventSceneResponse : Message
{
    public int Code { get; set; }
    public EventData[]? Data { get; set; }
    public string? Description { get; set; }
}

/// <summary>An event that the server tells of unasked.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class EventSceneDataPush : Message
{
    /// <summary>-1 or 0 if there is an event in it.</summary>
    public int DataStatus { get; set; }

    public EventData? Data { get; set; }
}

/// <summary>One event. The start is universal time in ticks; all that lasts is counted in minutes.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class EventData
{
    /// <summary>One that has been used is never used again: for the game its event is over.</summary>
    public int ID { get; set; }

    /// <summary>Under this number scores are sent and ranked.</summary>
    public long EventCode { get; set; }

    /// <summary>The world it takes place in.</summary>
    public int ArgID { get; set; }

    public long StartTime { get; set; }
    public long Duration { get; set; }

    /// <summary>How long before the start it is announced.</summary>
    public long ComingSoon { get; set; }

    /// <summary>How long after the end rewards can be had.</summary>
    public long RewardEnd { get; set; }

    /// <summary>How long after the start a player can still enter for the first time.</summary>
    public long LimitEnter { get; set; }

    public string? Arg01 { get; set; }
    public string? Arg02 { get; set; }
    public string? Description { get; set; }
}
