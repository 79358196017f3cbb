namespace Game;

/// <summary>What the makers would like to know about how the game is played. Nobody collects it: the last events are kept for developers.</summary>
public sealed partial class Analytics : SingleInstance<Analytics>
{
    private const int Kept = 200;

    private readonly Queue<string> events = [];

    public Analytics() => Node.Survives = true;

    /// <summary>The last events, oldest first.</summary>
    public IReadOnlyCollection<string> Events => events;

    public void Send(string happened)
    {
        events.Enqueue(happened);
        if (events.Count > Kept) events.Dequeue();
    }
}
