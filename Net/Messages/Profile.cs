using MessagePack;

namespace Server.Proto;

/// <summary>Asks for another name. It also carries the picture that the player shows himself with.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class ChangeUserInfoRequest : Message
{
    public string? NewName { get; set; }
    public int NewIcon { get; set; }
}

/// <summary>Name and picture as they are from now on.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class ChangeUserInfoResponse : Message
{
    /// <summary>0 if the name is granted.</summary>
    public int Code { get; set; }

    public string? UserName { get; set; }
    public int UserIcon { get; set; }
}
