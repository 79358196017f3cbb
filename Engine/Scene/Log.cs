using System.Collections.Concurrent;

namespace Engine;

/// <summary>What developers are told. Any thread may write, and none waits for it.</summary>
public sealed class Log
{
    private const int Kept = 1000, Longest = 4000; // letters, so that a fault still tells where it was

    private readonly ConcurrentQueue<string> lines = new(), unwritten = new();
    private readonly ConcurrentDictionary<string, bool> told = new();
    private int isWriting;

    /// <summary>The last lines, oldest first.</summary>
    public IReadOnlyCollection<string> Lines => lines;

    public void Info(string line) => Add(Cut(line));

    /// <summary>Something is not as it should be, and the game goes on. Each is told once, however often it happens.</summary>
    public void Warn(string line) => AddOnce("Warning: " + line);

    /// <summary>Something has failed. Each is told once, however often it happens.</summary>
    public void Error(string line) => AddOnce("Error: " + line);

    private void AddOnce(string line)
    {
        line = Cut(line);
        if (!told.TryAdd(line, true)) return;
        if (told.Count > Kept) told.Clear(); // whoever finds ever new words does not fill the memory
        Add(line);
    }

    private static string Cut(string line) => line.Length > Longest ? line[..Longest] : line;

    private void Add(string line)
    {
        lines.Enqueue(line);
        if (lines.Count > Kept) lines.TryDequeue(out _);
        unwritten.Enqueue(line);
        if (Interlocked.Exchange(ref isWriting, 1) == 0) ThreadPool.UnsafeQueueUserWorkItem(static log => log.Write(), this, preferLocal: false);
    }

    private void Write()
    {
        do
        {
            while (unwritten.TryDequeue(out var line)) Print(line);
            Interlocked.Exchange(ref isWriting, 0);
        }
        while (!unwritten.IsEmpty && Interlocked.Exchange(ref isWriting, 1) == 0);
    }

    private static void Print(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // The terminal has been closed, or the disk behind it is full. The game goes on.
        }
    }
}
