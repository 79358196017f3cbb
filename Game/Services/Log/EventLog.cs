using System.Collections.Concurrent;

namespace Game;

/// <summary>
/// A file of events, one a line. It is written in the background; when it is full it makes way for a new one, and the oldest is forgotten.
/// One that cannot be written keeps nobody from playing.
/// </summary>
public sealed class EventLog(string path)
{
    private const int Kept = 3;

    private readonly ConcurrentQueue<Report> waiting = new();
    private Task writing = Task.CompletedTask;

    /// <summary>How many bytes a file holds.</summary>
    public long Full { get; init; } = 1_000_000;

    public void Add(Report report) => waiting.Enqueue(report);

    /// <summary>Has everything written that has happened so far, unless that is being done already.</summary>
    public Task Write() => writing.IsCompleted && !waiting.IsEmpty ? writing = Task.Run(WriteWaiting) : writing;

    /// <summary>Comes back when everything is written.</summary>
    public void Close()
    {
        writing.Wait();
        Write().Wait();
    }

    private void WriteWaiting()
    {
        var lines = new List<string>();
        while (waiting.TryDequeue(out var report)) lines.Add(report.ToString());
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (new FileInfo(path) is { Exists: true } file && file.Length >= Full) MakeRoom();
            File.AppendAllLines(path, lines);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // Nobody misses these lines.
        }
    }

    private void MakeRoom()
    {
        for (int age = Kept - 1; age > 0; age--)
        {
            var younger = age == 1 ? path : $"{path}.{age - 1}";
            if (File.Exists(younger)) File.Move(younger, $"{path}.{age}", overwrite: true);
        }
    }
}
