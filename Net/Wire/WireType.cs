using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

namespace Net;

/// <summary>A class that can travel: its number, and how its members are written and read.</summary>
internal abstract class WireType(Type type)
{
    private const uint Seed = 27;

    public Type Class => type;
    public int Id { get; } = (int)MurmurHash3.Hash(type.FullName!, Seed);

    /// <summary>Writes and reads members that are declared as this class.</summary>
    public abstract IMessagePackFormatter Envelope { get; }

    public abstract void Write(ref MessagePackWriter writer, object value, MessagePackSerializerOptions options);
    public abstract object? Read(ref MessagePackReader reader, MessagePackSerializerOptions options);
}

internal sealed class WireType<T>() : WireType(typeof(T)) where T : class
{
    public override IMessagePackFormatter Envelope { get; } = new PolymorphicFormatter<T>();

    // Not from our own resolver, which would put each envelope into another one. And only when it is needed: the first one takes its time.
    private static IMessagePackFormatter<T> Members => field ??= StandardResolver.Instance.GetFormatterWithVerify<T>();

    public override void Write(ref MessagePackWriter writer, object value, MessagePackSerializerOptions options) =>
        Members.Serialize(ref writer, (T)value, options);

    public override object? Read(ref MessagePackReader reader, MessagePackSerializerOptions options) => Members.Deserialize(ref reader, options);
}
