using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Work that any thread hands to the game. It is done in order at the beginning of the next frame.
/// What is awaited inside a frame and is no game time, a reply from a server for example, goes on here too.
/// </summary>
public sealed class Work : SynchronizationContext
{
    private readonly ConcurrentQueue<Action> waiting = new();

    public void Post(Action action) => waiting.Enqueue(action);

    public override void Post(SendOrPostCallback callback, object? state) => waiting.Enqueue(() => callback(state));

    internal void Run(Stage stage)
    {
        for (int count = waiting.Count; count > 0 && waiting.TryDequeue(out var action); count--) stage.Guard(action);
    }
}
