using MessagePack;

namespace Server.Proto;

/// <summary>What the player has reached in an event, as plain digits. The ranking is the answer to it.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class UploadScore : Message
{
    public long EventSceneCode { get; set; }
    public string? Score { get; set; }
    public string? ClientSign { get; set; }
    public long Timestamp { get; set; }
    public string? Nonce { get; set; }
    public string? DeviceId { get; set; }
    public string? ClientVersion { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class UploadScoreResponse : Message
{
    public int Code { get; set; }
    public string? Description { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class RankingRequest : Message
{
    public long EventSceneCode { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class RankingResponse : Message
{
    public int Code { get; set; }
    public long EventSceneCode { get; set; }

    /// <summary>The player's own row, which is also among the others.</summary>
    public RankingData? UserRank { get; set; }

    public RankingData[]? GroupRanks { get; set; }
    public string? Description { get; set; }
}

/// <summary>One row of a ranking.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class RankingData : Message
{
    public string? GuestId { get; set; }
    public int Group { get; set; }
    public int IconId { get; set; }
    public int Rank { get; set; }
    public string? Name { get; set; }
    public string? Score { get; set; }
}
