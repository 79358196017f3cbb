using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Another program has the saved keys open, and two would overwrite each other's.</summary>
public sealed class SavesInUseException(string path) : IOException($"Another copy of the program is using {path}.");

/// <summary>The file behind the saved keys, and a good copy of it beside it. One program at a time has them.</summary>
internal sealed class SavesFile : IDisposable
{
    private static readonly TimeSpan CopyEvery = TimeSpan.FromMinutes(1);

    private readonly string path, copy;
    private readonly Dictionary<string, object> values;
    private SavesDatabase? database;
    private Stopwatch? sinceCopied;
    private bool isCopyOld, isUnwritable;
    private int known; // the checksum of what this program has read or written last
    private string? aside; // what the file is called from now on that another will replace; nothing if it is not worth keeping
    private SavesTrouble found;

    public SavesFile(string path)
    {
        (this.path, copy) = (path, path + ".copy");
        var sound = Open();
        values = sound ?? Recover();
        known = SavesDatabase.Checksum(values);
        if (sound is null) TryRenew(isStart: true);
    }

    public SavesTrouble Trouble => isUnwritable ? SavesTrouble.Unwritable : found;

    public Exception? Fault { get; private set; }

    /// <summary>Everything that is saved.</summary>
    public Dictionary<string, object> Read() => new(values);

    /// <summary>All of it or nothing. When it was nothing it has to be called again, with or without further changes.</summary>
    public bool Store(Dictionary<string, object?> changes)
    {
        foreach (var (name, value) in changes)
        {
            if (value is null) values.Remove(name);
            else values[name] = value;
        }
        isCopyOld = true;
        if (!TryStore(changes) && !TryRenew()) return false;
        isUnwritable = false;
        known = SavesDatabase.Checksum(values);
        if (sinceCopied is null || sinceCopied.Elapsed > CopyEvery) Copy();
        return true;
    }

    /// <summary>Notes that nothing can be written for now, and answers false, since that is never a success.</summary>
    public bool Fail(Exception fault)
    {
        (Fault, isUnwritable) = (fault, true);
        return false;
    }

    public void Dispose()
    {
        if (isCopyOld) Copy();
        Close();
    }

    /// <summary>Nothing when there is no sound file that can be written.</summary>
    private Dictionary<string, object>? Open()
    {
        try
        {
            database = new SavesDatabase(path);
        }
        catch (SqliteException)
        {
            return null;
        }
        if (database.Read() is { IsSound: true } found) return found.Values;
        Close();
        return null;
    }

    /// <summary>The best that is left. Only somebody with neither a file nor a copy of one is new here.</summary>
    private Dictionary<string, object> Recover()
    {
        SavedValues file = SavesDatabase.Salvage(path), spare = SavesDatabase.Salvage(copy);
        if (file.IsSound) return file.Values; // it only cannot be written
        if (File.Exists(copy) || new FileInfo(path) is { Exists: true, Length: > 0 }) aside = "damaged";
        var left = spare.IsSound ? spare.Values : file.Values;
        foreach (var (name, value) in spare.Values) left.TryAdd(name, value); // what one has lost the other may still have
        if (File.Exists(path) || File.Exists(copy)) found = left.Count > 0 ? SavesTrouble.Damaged : SavesTrouble.Lost;
        return left;
    }

    private bool TryStore(Dictionary<string, object?> changes)
    {
        try
        {
            if (database is { IsTouched: true }) Close(); // everything would go into a file that nobody finds again, or among what is not ours
            database?.Store(changes, values);
            return database is not null;
        }
        catch (Exception)
        {
            Close();
            return false;
        }
    }

    /// <summary>Writes everything into a new file. Until that is whole, whatever is there stays as it is.</summary>
    private bool TryRenew(bool isStart = false)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            using var turn = TakeTurn();
            bool isOther = IsOtherThere();
            Close();
            SavesDatabase.Replace(path, values, (isOther ? "other" : aside) is { } kind ? $"{path}.{kind}-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}" : null);
            if (isOther) found = SavesTrouble.Replaced;
            aside = null;
            database = new SavesDatabase(path);
            return true;
        }
        catch (Exception fault) when (!isStart || fault is not SavesInUseException)
        {
            return Fail(fault);
        }
    }

    // Two programs that start at once would both put a file there. The lock between them holds nothing, so a damaged one is made anew.
    private SavesDatabase TakeTurn()
    {
        var turn = path + ".lock";
        try
        {
            return new SavesDatabase(turn, mayBeNew: true);
        }
        catch (SqliteException)
        {
            File.Delete(turn);
            return new SavesDatabase(turn, mayBeNew: true);
        }
    }

    // A file that cannot be opened may hold a game all the same: nobody may write to it, or it is still being copied.
    private bool IsOtherThere() => Open() is { } there
        ? SavesDatabase.Checksum(there) != known
        : aside is null && new FileInfo(path) is { Exists: true, Length: > 0 } && SavesDatabase.Checksum(SavesDatabase.Salvage(path).Values) != known;

    // Without it the game is saved all the same, so it is tried again later.
    private void Copy()
    {
        try
        {
            SavesDatabase.Replace(copy, values);
            (sinceCopied, isCopyOld) = (Stopwatch.StartNew(), false);
        }
        catch (Exception)
        {
        }
    }

    private void Close()
    {
        database?.Dispose();
        database = null;
    }
}
