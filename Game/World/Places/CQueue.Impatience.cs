namespace Game;

// Who waits long shows it.
public sealed partial class CQueue
{
    private readonly Dictionary<Node, float> cQueueTimeDic = [];

    /// <summary>People here grow impatient. Vehicles do not.</summary>
    public bool NeedEmoji { get; set; }

    private void Complain() { }
}
