using System.Buffers.Binary;
using MessagePack;

namespace Net;

/// <summary>A message as it travels: how long the rest is, the number of its class, and the message. Both numbers begin with their lowest byte.</summary>
public static class Frame
{
    /// <summary>Thirty bytes can claim to hold gigabytes, so there is an end to what is believed.</summary>
    public const int Largest = 4 << 20;

    /// <summary>How messages are written: compressed from 64 bytes on.</summary>
    public static readonly MessagePackSerializerOptions Options = MessagePackSerializerOptions.Standard
        .WithResolver(new PolymorphicResolver())
        .WithCompression(MessagePackCompression.Lz4Block)
        .WithSecurity(MessagePackSecurity.UntrustedData.WithMaximumDecompressedSize(Largest));

    private const int Head = 8;

    /// <exception cref="MessagePackSerializationException">The message cannot be written.</exception>
    public static byte[] Serialize(Message message)
    {
        var body = MessagePackSerializer.Serialize(message, Options);
        var frame = new byte[Head + body.Length];
        BinaryPrimitives.WriteInt32LittleEndian(frame, body.Length + 4);
        BinaryPrimitives.WriteInt32LittleEndian(frame.AsSpan(4), message.MsgId);
        body.CopyTo(frame, Head);
        return frame;
    }

    /// <summary>Reads a message. The number in the head is not looked at, since the message has its own, nor is what follows it.</summary>
    /// <returns>Null if the frame says that there is none.</returns>
    /// <exception cref="MessagePackSerializationException">The frame is damaged.</exception>
    public static Message? Deserialize(ReadOnlyMemory<byte> frame)
    {
        long body = frame.Length < Head ? -1 : BinaryPrimitives.ReadInt32LittleEndian(frame.Span) - 4L;
        if (body < 0 || body > frame.Length - Head) throw new MessagePackSerializationException($"{frame.Length} bytes are no whole frame.");
        return MessagePackSerializer.Deserialize<Message?>(frame.Slice(Head, (int)body), Options);
    }
}
