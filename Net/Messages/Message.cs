using MessagePack;
using Net;

/// <summary>
/// What client and server tell each other. Its class is known to both by a number made from the full name, and its members by theirs:
/// so neither may be renamed or moved, and this one belongs to no namespace.
/// </summary>
[MessagePackObject(keyAsPropertyName: true)]
public class Message
{
    /// <summary>The number of a request; its answer has the same.</summary>
    public int UniId { get; set; }

    [IgnoreMember]
    public int MsgId => PolymorphicTypeMapper.TypeToId[GetType()];
}
