using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Net;

/// <summary>Objects travel in envelopes, moments as <see cref="LocalTimeFormatter"/> says, and everything else in the usual forms.</summary>
internal sealed class PolymorphicResolver : IFormatterResolver
{
    private static readonly LocalTimeFormatter moments = new();

    public IMessagePackFormatter<T>? GetFormatter<T>() =>
        (PolymorphicTypeMapper.Find(typeof(T))?.Envelope ?? moments) as IMessagePackFormatter<T> ?? StandardResolver.Instance.GetFormatter<T>();
}
