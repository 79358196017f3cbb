namespace Game;

/// <summary>Asks once which groups a new player is in. The first world opens only when that is settled, so it settles it in any case.</summary>
public sealed class SDKGAAnalytics : SingleInstance<SDKGAAnalytics>
{
    private const int Patience = 8;

    private static readonly Saved<int> setABFinish = new("setAbFinish", 0);

    public SDKGAAnalytics() => Node.Survives = true;

    /// <summary>The groups are final for this run.</summary>
    public static bool isLoadAbFinish => Instance.IsSettled;

    public RemoteConfiguration Remote { get; init; } = RemoteConfiguration.Read();

    private bool IsSettled { get; set; }

    protected override void OnCreate() => Run(GAUpdateAB());

    private async Routine GAUpdateAB()
    {
        IsSettled = setABFinish.Value == 1;
        for (int attempt = 0; !Remote.HasArrived(Stage.Clock.Real.Now); attempt++)
        {
            if (attempt == Patience)
            {
                Stage.Log.Error("The remote configuration has not arrived.");
                AbtestConfig();
                return;
            }
            await RealSeconds(attempt == 0 ? 0.1f : 0.5f);
        }
        if (!IsSettled)
        {
            KeepAssignment();
            AbtestConfig();
        }
        Override();
    }

    /// <summary>Keeps what a new player is dealt: one text names the experiments, the other has a value for each.</summary>
    private void KeepAssignment()
    {
        var values = Remote.Get("all_ab_test");
        if (values.Length == 0)
        {
            if (Experiment.All.FirstOrDefault(experiment => Remote.Get(experiment.Remote).Length > 0) is { } single)
                PlayerPrefsDictionary.SetString(single.Remote, Remote.Get(single.Remote));
            return;
        }
        var (names, dealt) = (Remote.Get("all_ab_test_v"), values.Split(';'));
        if (names.Length == 0) return;
        foreach (var (i, name) in names.Split(',').Index())
        {
            if (Experiment.IsRemote(name)) PlayerPrefsDictionary.SetString(name, i < dealt.Length && dealt[i].Length > 0 ? dealt[i] : "0");
            else Stage.Log.Warn($"The remote configuration deals {name}, which is no group.");
        }
    }

    private void AbtestConfig()
    {
        if (!AbTest.IsAbTest())
        {
            var values = Experiment.Defaults();
            foreach (var (remote, local, missing) in Experiment.All)
            {
                if (int.TryParse(PlayerPrefsDictionary.GetString(remote, ""), out int value)) values[local] = value;
                else PlayerPrefsDictionary.SetString(remote, $"{missing}");
            }
            AbTest.Instance.Deal(values);
        }
        setABFinish.Value = 1;
        IsSettled = true;
    }

    /// <summary>Takes over the values that whole groups have been given later on.</summary>
    private void Override()
    {
        foreach (var (remote, local, _) in Experiment.All)
        {
            _ = int.TryParse(PlayerPrefsDictionary.GetString(remote, $"{AbData.GetABValue(local)}"), out int group);
            if (int.TryParse(Remote.Get($"{remote}_{group % 10}"), out int value)) AbTest.Instance.ForceSetABValue(local, value);
        }
    }
}
