using MessagePack;

namespace Server.Proto;

/// <summary>Says who the player is. It is the first message on every line.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class LoginRequest : Message
{
    public string? DeviceId { get; set; }
    public string? PlatformType { get; set; }
    public string? PlatformToken { get; set; }

    /// <summary>What the server called the player last time, and no text at all for somebody new.</summary>
    public string? GuestId { get; set; }

    public string? CustomId { get; set; }
    public long ClientVersion { get; set; }
    public string? PackageName { get; set; }
    public string? PackageVersion { get; set; }
    public bool IsNewLogin { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class LoginResponse : Message
{
    /// <summary>0 if the player is let in.</summary>
    public int Code { get; set; }

    public UserInfo? UserInfo { get; set; }
}

/// <summary>The player as the server knows him.</summary>
[MessagePackObject(keyAsPropertyName: true)]
public sealed class UserInfo
{
    public string? GuestId { get; set; }
    public int CustomIcon { get; set; }

    /// <summary>The guest's name.</summary>
    public string? CustomId { get; set; }

    public long CreateTime { get; set; }
    public long LastLoginTime { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class LoginBindingRequest : Message
{
    public string? PlayerId { get; set; }
    public string? BindingPlatform { get; set; }
    public string? BindinValue { get; set; }
    public bool IsForceNew { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class LoginBindingResponse : Message
{
    public int Code { get; set; }
    public string? GateToken { get; set; }
    public UserInfo? UserInfo { get; set; }
}
