namespace Tests;

internal static class Memory
{
    private const int Rounds = 5;

    /// <summary>
    /// The bytes that an action takes. Tests that run beside it have memory collected, and each time the runtime counts a few thousand bytes
    /// too many: so the least of several rounds is the true number.
    /// </summary>
    public static long Taken(Action action) => Enumerable.Range(0, Rounds).Min(_ =>
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
