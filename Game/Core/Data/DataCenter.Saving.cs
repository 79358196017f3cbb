using System.Text.Json;

namespace Game;

// The wallet is saved whole whenever something in it changes.
public sealed partial class DataCenter
{
    private const string LastGood = G.DATA_CENTER + "_good", Damaged = G.DATA_CENTER + "_damaged";

    public void Save() => PlayerPrefsDictionary.SetString(G.DATA_CENTER, JsonSerializer.Serialize(new TransformDictionary(items), DataManager.Options));

    /// <summary>What cannot be read is kept aside for whoever can mend it, and the game goes on with the last wallet that could.</summary>
    private void LoadItems()
    {
        var saved = PlayerPrefsDictionary.GetString(G.DATA_CENTER, "");
        if (saved.Length == 0) return;
        if (Read(saved) is { } wallet)
        {
            items = wallet;
            PlayerPrefsDictionary.SetString(LastGood, saved);
            return;
        }
        PlayerPrefsDictionary.SetString(Damaged, saved);
        if (PlayerPrefsDictionary.GetString(LastGood, "") is { Length: > 0 } good) items = Read(good) ?? items;
        Save();
    }

    /// <summary>Nothing when it cannot be read, which is reported.</summary>
    private static Dictionary<string, Currency>? Read(string saved)
    {
        try
        {
            return JsonSerializer.Deserialize<TransformDictionary>(saved, DataManager.Options)?.ToDictionary()
                ?? throw new InvalidDataException("The saved wallet is empty.");
        }
        catch (Exception fault) when (fault is JsonException or InvalidDataException)
        {
            Stage.Current.Report(fault);
            return null;
        }
    }
}

/// <summary>The wallet as it is saved: names, and at the same places what there is of each.</summary>
public sealed class TransformDictionary
{
    public string[] keys = [];
    public Currency[] values = [];

    public TransformDictionary() { }

    public TransformDictionary(Dictionary<string, Currency> items) => (keys, values) = ([.. items.Keys], [.. items.Values]);

    public Dictionary<string, Currency> ToDictionary()
    {
        if (keys is null || values is null || keys.Length != values.Length || keys.Distinct().Count() < keys.Length)
            throw new InvalidDataException("The saved wallet does not say which amount is whose.");
        return keys.Zip(values).ToDictionary(item => item.First, item => new Currency(item.Second));
    }
}
