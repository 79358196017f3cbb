namespace Game;

/// <summary>Which group the player is in. The last digit of a value tells it: 1 is A, 2 is B, 3 is C.</summary>
public sealed class AbTest : SingleInstance<AbTest>
{
    private const string Prefix = "abtest_";

    private static readonly Saved<int> isDealt = new("abtest_data", 0);

    public AbTest()
    {
        Node.Survives = true;
        Load();
    }

    internal Dictionary<string, int> Values { get; } = Experiment.Defaults();

    public static bool IsATest(string abKey) => AbData.GetABValue(abKey) % 10 == 1;
    public static bool IsBTest(string abKey) => AbData.GetABValue(abKey) % 10 == 2;
    public static bool IsCTest(string abKey) => AbData.GetABValue(abKey) % 10 == 3;
    public static bool IsDefaultOrATest(string abKey) => AbData.GetABValue(abKey) == 0 || IsATest(abKey);

    /// <summary>The groups of this player have been saved.</summary>
    public static bool IsAbTest() => isDealt.Value == 1;

    public void ForceSetABValue(string key, int value)
    {
        if (!Values.ContainsKey(key))
        {
            Stage.Log.Error($"No group is called {key}.");
            return;
        }
        Values[key] = value;
        PlayerPrefsDictionary.SetInt(Prefix + key, value);
    }

    /// <summary>Deals the groups of a new player, for good.</summary>
    internal void Deal(Dictionary<string, int> values)
    {
        isDealt.Value = 1;
        foreach (var (key, value) in values) ForceSetABValue(key, value);
    }

    private void Load()
    {
        foreach (var (key, value) in Values.ToArray()) Values[key] = PlayerPrefsDictionary.GetInt(Prefix + key, value);
    }
}
