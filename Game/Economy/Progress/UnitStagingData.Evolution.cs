namespace Game;

// At certain levels a unit has to evolve before it can go on. Each evolution multiplies what it earns and may change its looks.
public sealed partial class UnitStagingData
{
    /// <summary>An evolution is due at this very level.</summary>
    public bool IsEvolve => NextEvolution is { } next && next.level == curlevel;

    /// <summary>The price of the evolution that is due.</summary>
    public ResourcesData EvolveCost => NextEvolution!.EvolveCost;

    /// <summary>The model it shows.</summary>
    public int EvolveModeIndex => LastEvolution?.ChangemodelIndex ?? 0;

    /// <summary>The last evolution brought a model of its own.</summary>
    public bool IsChangeMode => LastEvolution?.IsChangeMode ?? true;

    private UnitEvolveLimit? unitELimit { get; }
    private UnitEvolveData[] Evolutions => unitELimit?.unitEvolveDatas ?? [];
    private UnitEvolveData? NextEvolution => Evolutions.ElementAtOrDefault(Due());
    private UnitEvolveData? LastEvolution => Evolutions.ElementAtOrDefault(Due() - 1);

    /// <summary>Evolves; the caller has paid for it.</summary>
    public void Evolve()
    {
        SavedLevels.SetEvolutions(UnitId, ++curEvolveLevel);
        UpgradeManager.Instance.UpgardAfterDo();
        Stage.Current.News.Tell(new UnitEvolved(UnitId));
    }

    /// <summary>How many times the income of the table it earns with its evolutions and <paramref name="further"/> more.</summary>
    public float GetCurEvolveMultiple(int further)
    {
        float multiple = 1;
        if (chargeType != UpgradeChargeType.Income) return multiple;
        foreach (var evolution in Evolutions.AsSpan(0, Math.Clamp(curEvolveLevel + further, 0, Evolutions.Length))) multiple *= Multiple(evolution);
        return multiple;
    }

    /// <summary>What the next evolution multiplies the income by.</summary>
    public float GetNextEvolveData() => Multiple(Evolutions[Math.Clamp(curEvolveLevel, 0, Evolutions.Length - 1)]);

    /// <summary>The highest level that several steps at once may reach before an evolution.</summary>
    public int UpToNextEvolution(int level)
    {
        if (unitELimit is null) return level;
        int most = Math.Min(level, Maxlevel);
        return NextEvolution is { } next ? Math.Min(next.level, most) : most;
    }

    private static float Multiple(UnitEvolveData evolution)
    {
        float multiple = 1;
        foreach (var reward in evolution.EvolveReward)
            if (reward.GetResourcesType() == ResourcesType.EvolveMultiple) multiple *= reward.ResourcesValue;
        return multiple;
    }

    /// <summary>The first evolution that is still ahead, or the number of all when none is.</summary>
    private int Due()
    {
        int due = 0;
        while (due < Evolutions.Length && (Evolutions[due].level < curlevel || (Evolutions[due].level == curlevel && curEvolveLevel > due))) due++;
        return due;
    }

    // A level between two evolutions counts the next one as done too.
    private int GetNowEvolveIndex(int level)
    {
        int next = Array.FindIndex(Evolutions, evolution => evolution.level >= level);
        return next < 0 ? Evolutions.Length : next + 1;
    }
}
