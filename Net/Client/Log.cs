using System.Collections.Concurrent;

namespace Net;

/// <summary>
/// What client and server have to say to developers. Nobody who writes waits: a thread of its own hands the entries, one after another, to its listeners,
/// even while all others are busy.
/// </summary>
public sealed class Log
{
    private static readonly TimeSpan LongestShutdown = TimeSpan.FromSeconds(1);

    private readonly BlockingCollection<(string Level, string Text)> entries = [];
    private readonly Thread writing;

    public Log()
    {
        writing = new Thread(HandOut) { IsBackground = true, Name = "Log" };
        writing.Start();
    }

    // Called on any thread.
    public Action<string>? eventDebug { get; init; }
    public Action<string>? eventInfo { get; init; }
    public Action<string>? eventWarn { get; init; }
    public Action<string>? eventError { get; init; }

    public void Debug(string msg) => Enqueue("DEBUG", msg);
    public void Info(string msg) => Enqueue("INFO", msg);
    public void Warn(string msg) => Enqueue("WARN", msg);
    public void Error(string msg) => Enqueue("ERROR", msg);

    public void Enqueue(string level, string msg)
    {
        try
        {
            entries.Add((level, msg));
        }
        catch (InvalidOperationException)
        {
            // It has been shut down.
        }
    }

    /// <summary>Hands out what is left, for a second at most. What is written from now on is dropped.</summary>
    public void Shutdown()
    {
        entries.CompleteAdding();
        writing.Join(LongestShutdown);
    }

    private void HandOut()
    {
        foreach (var (level, text) in entries.GetConsumingEnumerable())
        {
            try
            {
                Find(level)?.Invoke(text);
            }
            catch (Exception fault)
            {
                Complain(fault); // and this entry is lost, not the next one
            }
        }
    }

    private static void Complain(Exception fault)
    {
        try
        {
            Console.Error.WriteLine($"The log could not be written: {fault}");
        }
        catch (IOException)
        {
            // A full disk may hold the errors, too: then there is nobody left to tell.
        }
    }

    private Action<string>? Find(string level) => level switch
    {
        "DEBUG" => eventDebug,
        "INFO" => eventInfo,
        "WARN" => eventWarn,
        "ERROR" => eventError,
        _ => null,
    };
}
