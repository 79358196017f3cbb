using MessagePack;

namespace Server.Proto;

// Saves that a server keeps. They are part of the language that both sides speak; the game sends none of them.

[MessagePackObject(keyAsPropertyName: true)]
public sealed class GameSaveRequest : Message
{
    public long RoleId { get; set; }
    public string? ServerCode { get; set; }
    public string? GameVersion { get; set; }
    public SaveData[]? SaveItems { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class GameSaveResponse : Message
{
    public int Code { get; set; }
    public string? Dec { get; set; }
    public string[]? SuccessKeys { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class GameLoadRequest : Message
{
    public long RoleId { get; set; }
    public string? ServerCode { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class GameLoadResponse : Message
{
    public int Code { get; set; }
    public string? Dec { get; set; }
    public SaveData[]? SaveMap { get; set; }
}

[MessagePackObject(keyAsPropertyName: true)]
public sealed class SaveData
{
    public string? Key { get; set; }
    public string? Type { get; set; }
    public string? Value { get; set; }
}
