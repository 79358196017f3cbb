using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

// The wallet is saved whole whenever something in it changes.
public sealed partial class DataCenter
{
    private static readonly Saved<string>
        wallet = new(G.DATA_CENTER, ""), lastGood = new(G.DATA_CENTER + "_good", ""), damaged = new(G.DATA_CENTER + "_damaged", "");

    private Func<string>? write;

    public void Save() => Stage.Saves.SetLater(wallet.Name, write ??= () => JsonSerializer.Serialize(new TransformDictionary(items), DataManager.Options));

    /// <summary>What is in the wallet now can be read again, should it ever be damaged.</summary>
    private void KeepGood() => lastGood.Value = wallet.Value;

    /// <summary>A wallet that cannot be read is kept under another key, and the game goes on with the last one that could.</summary>
    private void LoadItems()
    {
        var saved = wallet.Value;
        if (saved.Length + lastGood.Value.Length == 0) return; // a new player
        if (Read(saved) is { } known)
        {
            items = known;
            KeepGood();
            return;
        }
        damaged.Value = saved;
        if (lastGood.Value is { Length: > 0 } good) items = Read(good) ?? items;
        Save();
    }

    /// <summary>The wallet as a save holds it; nothing when it cannot be read, which is reported.</summary>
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
    [JsonRequired] public string[] keys = [];
    [JsonRequired] public Currency[] values = [];

    public TransformDictionary() { }

    public TransformDictionary(Dictionary<string, Currency> items) => (keys, values) = ([.. items.Keys], [.. items.Values]);

    public Dictionary<string, Currency> ToDictionary()
    {
        if (keys is null || values is null || keys.Length != values.Length || keys.Contains(null) || keys.Distinct().Count() < keys.Length)
            throw new InvalidDataException("The saved wallet does not say which amount is whose.");
        return keys.Zip(values).ToDictionary();
    }
}
