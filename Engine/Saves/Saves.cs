namespace Engine;

/// <summary>What keeps the saved keys from being safe.</summary>
public enum SavesTrouble
{
    None,

    /// <summary>The file was damaged when the program started, and lies beside the new one; the game goes on from the last good copy.</summary>
    Damaged,

    /// <summary>There was a file when the program started, and nothing could be read of it or its copy: the game begins anew.</summary>
    Lost,

    /// <summary>Another has come into the place of the file while the program ran, and lies beside it now.</summary>
    Replaced,

    /// <summary>Nothing can be written: what happens now is lost when the program ends.</summary>
    Unwritable,
}

/// <summary>
/// Saved keys: integers, floats and texts. Reads and writes hit memory. What has changed is written at the end of a frame and in one transaction: so what
/// belongs together reaches the disk together when it is changed in one frame. What the player does is there a second later; what goes on by itself
/// is written along with it, or else every half minute.
/// </summary>
public sealed class Saves : IDisposable
{
    private const float Interval = 1, LongInterval = 30;

    private readonly Dictionary<string, object> values = [];
    private readonly HashSet<string> changed = [];
    private readonly SavesFile? file;
    private Task<bool> writing = Task.FromResult(true);
    private float sinceWritten;
    private bool isUrgent;

    /// <summary>Without a file nothing outlives the process: that is what tests want.</summary>
    /// <exception cref="SavesInUseException">Another program has the file.</exception>
    public Saves(string? path = null)
    {
        if (path is null) return;
        Folder = Path.GetDirectoryName(Path.GetFullPath(path));
        file = new SavesFile(path);
        values = file.Read();
        writing = Task.FromResult(file.Trouble != SavesTrouble.Unwritable);
    }

    /// <summary>Where they lie.</summary>
    public string? Folder { get; }

    public SavesTrouble Trouble => file?.Trouble ?? SavesTrouble.None;

    /// <summary>Why nothing could be written, if that ever was so.</summary>
    public Exception? Fault => file?.Fault;

    /// <summary>The place for a program's saved keys on this machine.</summary>
    public static string PathFor(string program) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            program, "saves.db");

    /// <summary>The value, or <paramref name="missing"/> where there is none or one that cannot be read as that kind.</summary>
    public T Get<T>(string name, T missing) where T : notnull
    {
        if (Find(name) is not { } value) return missing;
        if (value is T known) return known;
        if (typeof(T) == typeof(bool) && value is int number) return (T)(object)(number != 0);
        try
        {
            return (T)Convert.ChangeType(value, typeof(T));
        }
        catch (Exception fault) when (fault is FormatException or InvalidCastException or OverflowException)
        {
            return missing;
        }
    }

    public void Set<T>(string name, T value) where T : notnull
    {
        if (value is float.NaN or not (int or float or bool or string)) throw new ArgumentException($"{name} cannot be saved: it is no number and no text.");
        if (value is bool isOn) Set(name, isOn ? 1 : 0);
        else if (!values.TryGetValue(name, out var old) || old is not T known || !EqualityComparer<T>.Default.Equals(known, value))
        {
            values[name] = value;
            changed.Add(name);
        }
    }

    /// <summary>Saves a text that changes often and takes work to write: it is asked for only when somebody reads it or it goes to the disk.</summary>
    public void SetLater(string name, Func<string> write)
    {
        values[name] = write;
        changed.Add(name);
    }

    /// <summary>All there are.</summary>
    public IEnumerable<string> Names => values.Keys;

    public bool Has(string name) => values.ContainsKey(name);

    public void Delete(string name)
    {
        if (values.Remove(name)) changed.Add(name);
    }

    /// <summary>Deletes every key that begins so.</summary>
    public void Forget(string start)
    {
        ArgumentException.ThrowIfNullOrEmpty(start); // all keys begin with nothing
        foreach (string name in values.Keys.Where(name => name.StartsWith(start, StringComparison.Ordinal)).ToArray()) Delete(name);
    }

    public void DeleteAll()
    {
        changed.UnionWith(values.Keys);
        values.Clear();
    }

    /// <summary>Has everything written when this frame ends.</summary>
    public void Flush() => (sinceWritten, isUrgent) = (Interval, true);

    /// <summary>Writes everything now and comes back when it is on the disk. It belongs between two frames, where nothing is half done.</summary>
    public void Write()
    {
        writing.Wait();
        Begin();
        writing.Wait();
    }

    public void Dispose()
    {
        Write();
        file?.Dispose();
    }

    /// <param name="seconds">Since the last call.</param>
    /// <param name="hasActed">The player has done something meanwhile.</param>
    internal void Tick(float seconds, bool hasActed)
    {
        sinceWritten += seconds;
        isUrgent |= hasActed;
        if (sinceWritten >= (isUrgent ? Interval : LongInterval) && writing.IsCompleted) Begin();
    }

    private object? Find(string name)
    {
        var value = values.GetValueOrDefault(name);
        return value is Func<string> write ? values[name] = write() : value;
    }

    private void Begin()
    {
        (sinceWritten, isUrgent) = (0, false);
        if (file is null) return;
        if (changed.Count == 0 && writing.Result) return;
        try
        {
            var changes = changed.ToDictionary(name => name, Find);
            changed.Clear();
            writing = Task.Run(() => file.Store(changes));
        }
        catch (Exception fault) // of what writes a text
        {
            writing = Task.FromResult(file.Fail(fault));
        }
    }
}
