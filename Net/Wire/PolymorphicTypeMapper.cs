using MessagePack;

namespace Net;

/// <summary>Every class that can travel, and its number. Whatever arrives, nothing else is ever built from it.</summary>
public static class PolymorphicTypeMapper
{
    private static readonly WireType[] all =
    [
        new WireType<Message>(),
        new WireType<NetConnectMessage>(), new WireType<NetDisConnectMessage>(), new WireType<HearBeat>(), new WireType<ErrorCodeResponse>(),
        new WireType<PromptResponse>(),
        new WireType<LoginRequest>(), new WireType<LoginResponse>(), new WireType<UserInfo>(),
        new WireType<LoginBindingRequest>(), new WireType<LoginBindingResponse>(),
        new WireType<ChangeUserInfoRequest>(), new WireType<ChangeUserInfoResponse>(),
        new WireType<EventSceneRequest>(), new WireType<EventSceneResponse>(), new WireType<EventSceneDataPush>(), new WireType<EventData>(),
        new WireType<UploadScore>(), new WireType<UploadScoreResponse>(),
        new WireType<RankingRequest>(), new WireType<RankingResponse>(), new WireType<RankingData>(),
        new WireType<GameSaveRequest>(), new WireType<GameSaveResponse>(), new WireType<GameLoadRequest>(), new WireType<GameLoadResponse>(),
        new WireType<SaveData>(),
    ];

    private static readonly Dictionary<Type, WireType> byClass = all.ToDictionary(type => type.Class);
    private static readonly Dictionary<int, WireType> byId = all.ToDictionary(type => type.Id);
    private static readonly Dictionary<string, WireType> byName = all.ToDictionary(type => type.Class.Name);

    public static IReadOnlyDictionary<Type, int> TypeToId { get; } = all.ToDictionary(type => type.Class, type => type.Id);

    internal static WireType? Find(Type type) => byClass.GetValueOrDefault(type);

    internal static WireType Get(Type type) =>
        Find(type) ?? throw new MessagePackSerializationException($"Type '{type.FullName}' is not registered in {nameof(PolymorphicTypeMapper)}");

    internal static WireType Get(int id) => byId.GetValueOrDefault(id) ?? throw Unknown(id);
    internal static WireType Get(string name) => byName.GetValueOrDefault(name) ?? throw Unknown(name);

    private static MessagePackSerializationException Unknown(object id) => new($"Cannot find Type Id: {id} registered in {nameof(PolymorphicTypeMapper)}");
}
