using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Net;

/// <summary>Objects travel in envelopes, everything else in the usual forms.</summary>
internal sealed class PolymorphicResolver : IFormatterResolver
{
    public IMessagePackFormatter<T>? GetFormatter<T>() =>
        (IMessagePackFormatter<T>?)PolymorphicTypeMapper.Find(typeof(T))?.Envelope ?? StandardResolver.Instance.GetFormatter<T>();
}
