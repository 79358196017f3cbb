using MessagePack;
using MessagePack.Formatters;

namespace Net;

/// <summary>
/// How a moment travels: what a clock on the wall shows goes as it is, with nothing to say where the wall stands; any other moment brings its kind along.
/// </summary>
internal sealed class LocalTimeFormatter : IMessagePackFormatter<DateTime>
{
    public void Serialize(ref MessagePackWriter writer, DateTime value, MessagePackSerializerOptions options)
    {
        if (value.Kind != DateTimeKind.Local)
        {
            writer.WriteArrayHeader(2);
            writer.Write((byte)value.Kind);
        }
        writer.Write(DateTime.SpecifyKind(value, DateTimeKind.Utc)); // or a summer day would travel an hour off
    }

    public DateTime Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        var kind = DateTimeKind.Local;
        if (reader.NextMessagePackType == MessagePackType.Array)
        {
            if (reader.ReadArrayHeader() != 2) throw new MessagePackSerializationException("Invalid polymorphic array count");
            kind = (DateTimeKind)reader.ReadByte();
            if (!Enum.IsDefined(kind)) throw new MessagePackSerializationException($"{(int)kind} is no kind of a moment.");
        }
        return DateTime.SpecifyKind(reader.ReadDateTime(), kind);
    }
}
