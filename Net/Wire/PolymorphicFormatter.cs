using MessagePack;
using MessagePack.Formatters;

namespace Net;

/// <summary>Puts an object into its envelope: the number of its class, then its members.</summary>
internal sealed class PolymorphicFormatter<T> : IMessagePackFormatter<T?> where T : class
{
    public void Serialize(ref MessagePackWriter writer, T? value, MessagePackSerializerOptions options)
    {
        if (value is null)
        {
            writer.WriteNil();
            return;
        }
        var type = PolymorphicTypeMapper.Get(value.GetType());
        writer.WriteArrayHeader(2);
        writer.WriteInt32(type.Id); // always five bytes; Write(int) would take the shortest form
        type.Write(ref writer, value, options);
    }

    public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;
        var type = reader.NextMessagePackType == MessagePackType.Array ? ReadType(ref reader) : PolymorphicTypeMapper.Get(typeof(T));
        if (!type.Class.IsAssignableTo(typeof(T))) throw new MessagePackSerializationException($"{type.Class.Name} is no {typeof(T).Name}.");
        options.Security.DepthStep(ref reader);
        var value = (T?)type.Read(ref reader, options);
        reader.Depth--;
        return value;
    }

    private static WireType ReadType(ref MessagePackReader reader)
    {
        if (reader.ReadArrayHeader() != 2) throw new MessagePackSerializationException("Invalid polymorphic array count");
        return reader.NextMessagePackType == MessagePackType.String
            ? PolymorphicTypeMapper.Get(reader.ReadString()!)
            : PolymorphicTypeMapper.Get(reader.ReadInt32());
    }
}
