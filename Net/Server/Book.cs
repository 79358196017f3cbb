using System.Text.Json;

namespace Net;

/// <summary>What the server remembers: who has an account, and when the first fair began. It is written down at once, whole or not at all.</summary>
/// <param name="file">Without one nothing outlives the server.</param>
internal sealed class Book(string? file, Log log)
{
    private readonly Lock writing = new();

    private const int MostAccounts = 50;

    // Read when it is first needed, since that is in the background.
    private Pages Known => field ??= Read();

    public DateTime? FirstFair
    {
        get { lock (writing) return Known.FirstFair; }
        set => Write(() => Known.FirstFair = value);
    }

    /// <summary>Whether the book takes nobody new.</summary>
    public bool IsFull
    {
        get { lock (writing) return Known.Accounts.Count >= MostAccounts; }
    }

    public Account? Find(string id)
    {
        lock (writing) return Known.Accounts.GetValueOrDefault(id);
    }

    public Account Keep(Account account)
    {
        Write(() => Known.Accounts[account.Id] = account);
        return account;
    }

    private void Write(Action change)
    {
        lock (writing)
        {
            change();
            if (file is null) return;
            try
            {
                File.WriteAllText(file + ".new", JsonSerializer.Serialize(Known));
                File.Move(file + ".new", file, overwrite: true);
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                log.Error($"The server cannot write down what it knows: {fault.Message}");
            }
        }
    }

    private Pages Read()
    {
        try
        {
            if (File.Exists(file)) return JsonSerializer.Deserialize<Pages>(File.ReadAllText(file)) ?? new();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            log.Error($"The server has forgotten what it knew: {fault.Message}");
        }
        return new();
    }

    private sealed class Pages
    {
        public DateTime? FirstFair { get; set; }
        public Dictionary<string, Account> Accounts { get; init; } = [];
    }
}
