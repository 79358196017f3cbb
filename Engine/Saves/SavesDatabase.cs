using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>
/// One database of saved keys, with a checksum that shows when a single bit of them has changed.
/// While it is open, no other program can use it.
/// </summary>
internal sealed class SavesDatabase : IDisposable
{
    private const int Busy = 5, HasMovedQuestion = 20;
    private const uint Seed = 2166136261, Prime = 16777619;

    private readonly SqliteConnection connection;
    private readonly string path;
    private DateTime written;

    /// <exception cref="SavesInUseException">Another program has it.</exception>
    public SavesDatabase(string path, bool mayBeNew = false) : this(path, mayBeNew ? SqliteOpenMode.ReadWriteCreate : SqliteOpenMode.ReadWrite)
    {
        try
        {
            Run("BEGIN EXCLUSIVE");
            Run("PRAGMA locking_mode = EXCLUSIVE"); // Said earlier, two that start at once would both keep half a lock, and neither would get it.
            Run("ROLLBACK");
            written = File.GetLastWriteTimeUtc(path);
        }
        catch (SqliteException fault)
        {
            connection.Dispose();
            if (fault.SqliteErrorCode == Busy) throw new SavesInUseException(path);
            throw;
        }
    }

    private SavesDatabase(string path, SqliteOpenMode mode)
    {
        this.path = path;
        // Without pooling, since a connection put away would keep the file from others.
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            connection.Open();
        }
        catch (SqliteException)
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Whether somebody else has written into it, or put another file or none in its place.</summary>
    public bool IsTouched => File.GetLastWriteTimeUtc(path) != written || HasMoved;

    // A copy can have the very same date.
    private bool HasMoved => sqlite3_file_control(connection.Handle!, 0, HasMovedQuestion, out int hasMoved) == 0 && hasMoved != 0;

    /// <summary>What can still be read of a file, whether or not it may be written.</summary>
    public static SavedValues Salvage(string path)
    {
        try
        {
            using var database = new SavesDatabase(path, SqliteOpenMode.ReadOnly);
            return database.Read();
        }
        catch (SqliteException)
        {
            return new([], IsSound: false);
        }
    }

    /// <summary>
    /// Puts a new file in the place of whatever is there, as soon as it is whole on the disk. The old one is kept under another name if it is given one.
    /// </summary>
    public static void Replace(string path, Dictionary<string, object> values, string? oldName = null)
    {
        var fresh = path + ".new";
        File.Delete(fresh);
        try
        {
            using (var database = new SavesDatabase(fresh, SqliteOpenMode.ReadWriteCreate))
            {
                database.Run("CREATE TABLE saved (name TEXT PRIMARY KEY, value) WITHOUT ROWID");
                database.Store(values!, values);
            }
            if (oldName is not null && File.Exists(path)) File.Move(path, oldName);
            foreach (string log in (string[])["-journal", "-wal"]) File.Delete(path + log); // they belong to the old one
            File.Move(fresh, path, overwrite: true);
        }
        finally
        {
            File.Delete(fresh);
        }
    }

    /// <summary>The order of the keys makes no difference. Without any keys it is still not 0, which stands for a file without a checksum.</summary>
    public static int Checksum(Dictionary<string, object> values)
    {
        uint sum = Seed;
        foreach (var (name, value) in values) sum += Mix(value, Mix(name, Seed));
        return (int)sum;
    }

    /// <summary>Everything in it. What cannot be read is missing, and then it is not sound.</summary>
    public SavedValues Read()
    {
        var values = new Dictionary<string, object>();
        try
        {
            if (!TryRead("SELECT name, value FROM saved ORDER BY name", values))
            {
                // A damaged page ends the reading: what lies behind it is found from the other end.
                TryRead("SELECT name, value FROM saved ORDER BY name DESC", values);
                return new(values, IsSound: false);
            }
            long checksum = (long)Run("PRAGMA user_version")!;
            bool isOld = checksum == 0 && values.Count > 0; // written before there were checksums
            return new(values, (isOld || checksum == Checksum(values)) && Equals(Run("PRAGMA quick_check"), "ok"));
        }
        catch (SqliteException)
        {
            return new(values, IsSound: false);
        }
    }

    /// <summary>Writes what has changed, so that it holds <paramref name="all"/>: everything or nothing.</summary>
    public void Store(Dictionary<string, object?> changes, Dictionary<string, object> all)
    {
        using var transaction = connection.BeginTransaction();
        using (SqliteCommand set = connection.CreateCommand(), delete = connection.CreateCommand())
        {
            set.CommandText = "INSERT INTO saved (name, value) VALUES ($name, $value) ON CONFLICT (name) DO UPDATE SET value = excluded.value";
            delete.CommandText = "DELETE FROM saved WHERE name = $name";
            foreach (var (name, value) in changes)
            {
                var command = value is null ? delete : set;
                command.Parameters.Clear();
                command.Parameters.AddWithValue("$name", name);
                if (value is not null) command.Parameters.AddWithValue("$value", value);
                command.ExecuteNonQuery();
            }
        }
        Run($"PRAGMA user_version = {Checksum(all)}");
        transaction.Commit();
        written = File.GetLastWriteTimeUtc(path);
    }

    public void Dispose() => connection.Dispose();

    private bool TryRead(string query, Dictionary<string, object> values)
    {
        try
        {
            using var command = connection.CreateCommand();
            command.CommandText = query;
            using var rows = command.ExecuteReader();
            while (rows.Read())
                if (rows.GetValue(1) is string or long or double) values[rows.GetString(0)] = Narrow(rows.GetValue(1));
            return true;
        }
        catch (SqliteException)
        {
            return false;
        }
    }

    private static uint Mix(object value, uint hash)
    {
        if (value is string text)
        {
            foreach (var letter in text.EnumerateRunes()) hash = (hash ^ (uint)letter.Value) * Prime;
            return hash;
        }
        double number = Convert.ToDouble(value);
        foreach (uint half in MemoryMarshal.Cast<double, uint>(new ReadOnlySpan<double>(in number))) hash = (hash ^ half) * Prime;
        return hash;
    }

    // The file knows only the widest of each kind.
    private static object Narrow(object value) => value switch
    {
        long number when number == (int)number => (int)number,
        double number when number == (float)number => (float)number,
        _ => value,
    };

    private object? Run(string command)
    {
        using var run = connection.CreateCommand();
        run.CommandText = command;
        return run.ExecuteScalar();
    }

    [DllImport("e_sqlite3")] private static extern int sqlite3_file_control(SafeHandle connection, nint name, int question, out int answer);
}

/// <summary>What a file holds, and whether it is all of it and as it was written.</summary>
internal sealed record SavedValues(Dictionary<string, object> Values, bool IsSound);
