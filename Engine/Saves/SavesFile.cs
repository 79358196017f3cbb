using Microsoft.Data.Sqlite;

namespace Engine;

/// <summary>Another program has the saved keys open, and two would overwrite each other's.</summary>
public sealed class SavesInUseException(string path) : IOException($"Another copy of the program is using {path}.");

/// <summary>The file behind the saved keys, and a good copy of it beside it. One program at a time has them.</summary>
internal sealed class SavesFile : IDisposable
{
    private const int Busy = 5, Corrupt = 11, NotADatabase = 26;
    private static readonly TimeSpan CopyEvery = TimeSpan.FromMinutes(1);

    private readonly string path, copy;
    private SqliteConnection? database;
    private DateTime copied;

    public SavesFile(string path)
    {
        (this.path, copy) = (path, path + ".copy");
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            if (!TryOpen())
            {
                Trouble = SavesTrouble.Damaged;
                SetAside(path);
                if (File.Exists(copy)) File.Copy(copy, path);
                if (!TryOpen())
                {
                    SetAside(path);
                    TryOpen();
                }
            }
        }
        catch (Exception fault) when (fault is IOException and not SavesInUseException or UnauthorizedAccessException or SqliteException)
        {
            Trouble = SavesTrouble.Unwritable;
        }
    }

    public SavesTrouble Trouble { get; private set; }

    public Dictionary<string, object> Read()
    {
        var values = new Dictionary<string, object>();
        using var source = database is null ? OpenToRead() : null;
        if ((database ?? source) is not { } known) return values;
        using var command = known.CreateCommand();
        command.CommandText = "SELECT name, value FROM saved";
        using var rows = command.ExecuteReader();
        while (rows.Read()) values[rows.GetString(0)] = Narrow(rows.GetValue(1));
        return values;
    }

    /// <summary>All of it or nothing; false when it was nothing.</summary>
    public bool Store(Dictionary<string, object?> batch)
    {
        try
        {
            if (database is null && !TryOpen()) throw new SqliteException("The file is damaged.", Corrupt);
            using (var transaction = database!.BeginTransaction())
            {
                foreach (var (name, value) in batch) Store(name, value);
                transaction.Commit();
            }
            if (Trouble == SavesTrouble.Unwritable) Trouble = SavesTrouble.None;
            if (DateTime.UtcNow - copied > CopyEvery) Copy();
            return true;
        }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException)
        {
            if (IsDamage(fault)) BeginAnew();
            else Trouble = SavesTrouble.Unwritable;
            return false;
        }
    }

    public void Dispose()
    {
        database?.Dispose();
        database = null;
    }

    private void Store(string name, object? value)
    {
        using var command = database!.CreateCommand();
        command.CommandText = value is null ? "DELETE FROM saved WHERE name = $name" : "INSERT OR REPLACE INTO saved VALUES ($name, $value)";
        command.Parameters.AddWithValue("$name", name);
        if (value is not null) command.Parameters.AddWithValue("$value", value);
        command.ExecuteNonQuery();
    }

    /// <summary>False when what is there is no sound file.</summary>
    private bool TryOpen()
    {
        // Without pooling, since a connection put away would keep the file from others.
        var opened = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            opened.Open();
            Run(opened, "PRAGMA locking_mode = EXCLUSIVE; BEGIN EXCLUSIVE; CREATE TABLE IF NOT EXISTS saved (name TEXT PRIMARY KEY, value) WITHOUT ROWID; COMMIT");
            if (!Equals(Run(opened, "PRAGMA quick_check"), "ok")) throw new SqliteException("The file is damaged.", Corrupt);
            database = opened;
            return true;
        }
        catch (SqliteException fault)
        {
            opened.Dispose();
            if (fault.SqliteErrorCode == Busy) throw new SavesInUseException(path);
            if (IsDamage(fault)) return false;
            throw;
        }
    }

    private SqliteConnection? OpenToRead()
    {
        foreach (var file in (string[])[path, copy])
        {
            var opened = new SqliteConnection(new SqliteConnectionStringBuilder
            {
                DataSource = file,
                Pooling = false,
                Mode = SqliteOpenMode.ReadOnly,
            }.ToString());
            try
            {
                opened.Open();
                Run(opened, "SELECT count(*) FROM saved");
                return opened;
            }
            catch (SqliteException)
            {
                opened.Dispose();
            }
        }
        return null;
    }

    // It is whole at every moment, also when the program is killed while this is at work.
    private void Copy()
    {
        var fresh = copy + ".new";
        File.Delete(fresh);
        using (var command = database!.CreateCommand())
        {
            command.CommandText = "VACUUM INTO $file";
            command.Parameters.AddWithValue("$file", fresh);
            command.ExecuteNonQuery();
        }
        File.Move(fresh, copy, overwrite: true);
        copied = DateTime.UtcNow;
    }

    // The game has everything in memory and writes it again.
    private void BeginAnew()
    {
        Trouble = SavesTrouble.Damaged;
        Dispose();
        SetAside(path);
    }

    private static void SetAside(string damaged)
    {
        if (File.Exists(damaged)) File.Move(damaged, $"{damaged}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}");
        File.Delete(damaged + "-journal"); // it belongs to the damaged one
    }

    private static bool IsDamage(Exception fault) => fault is SqliteException { SqliteErrorCode: Corrupt or NotADatabase };

    private static object? Run(SqliteConnection database, string command)
    {
        using var run = database.CreateCommand();
        run.CommandText = command;
        return run.ExecuteScalar();
    }

    // The file knows only the widest of each kind.
    private static object Narrow(object value) => value switch
    {
        long number when number == (int)number => (int)number,
        double number when number == (float)number => (float)number,
        _ => value,
    };
}
