namespace Game;

// A limit at a level holds the unit at exactly that level until somebody else has come far enough.
public sealed partial class UnitStagingData
{
    /// <summary>The limit that holds the unit now.</summary>
    public UnitUpgrdeLimitData? NowLimitData
    {
        get
        {
            foreach (var limit in Limits)
                if (limit.level == curlevel && !IsLimitMet(limit)) return limit;
            return null;
        }
    }

    /// <summary>The level it can reach before its building has to grow.</summary>
    public int Maxlevel => LimitsAhead.FirstOrDefault(limit => limit.UpgradeLimit == UpgradeLimitNeed.BuildLevel)?.level ?? LastLevel;

    /// <summary>The part of all levels that can be reached by now.</summary>
    public float Progress => Maxlevel == 0 ? 1 : Math.Clamp((float)curlevel / Maxlevel, 0, 1);

    private UnitUpgradeLimit? unitULimit { get; }

    private UnitUpgrdeLimitData[] Limits => unitULimit?.LimitDatas ?? [];
    private IEnumerable<UnitUpgrdeLimitData> LimitsAhead => Limits.Where(limit => limit.level >= curlevel && !IsLimitMet(limit));

    /// <summary>What has to come first, in words.</summary>
    public Phrase GetLimit() => NowLimitData switch
    {
        null => "",
        { UpgradeLimit: UpgradeLimitNeed.StarNumber } limit => Texts.NeedsStarLevel(limit.UpgradeLimitValue),
        { UpgradeLimit: UpgradeLimitNeed.BuildLevel } limit =>
            Texts.NeedsLevel(UpgradeManager.Instance.BuildingDic[limit.UpgradeLimitId].Name, limit.UpgradeLimitValue),
        { UpgradeLimit: UpgradeLimitNeed.DirectorLevel } limit =>
            Texts.NeedsLevel(Texts.Of(DirectorManager.Instance.GetDirectorName(limit.UpgradeLimitId)), limit.UpgradeLimitValue),
        var limit => Texts.NeedsLevel(UpgradeManager.Instance.UnitDic[limit.UpgradeLimitId].Name, limit.UpgradeLimitValue),
    };

    /// <summary>The highest level that several steps at once may reach before a limit.</summary>
    public int UpToNextLimit(int level)
    {
        if (unitULimit is null) return level;
        int most = Math.Min(level, Maxlevel);
        return LimitsAhead.FirstOrDefault() is { } held ? Math.Min(held.level, most) : most;
    }

    private static bool IsLimitMet(UnitUpgrdeLimitData data) => data.UpgradeLimit switch
    {
        UpgradeLimitNeed.DirectorLevel => DirectorManager.Instance.GetDiretorLevel(data.UpgradeLimitId) >= data.UpgradeLimitValue,
        UpgradeLimitNeed.UnitLevel => UpgradeManager.Instance.GetUnitLevel(data.UpgradeLimitId) >= data.UpgradeLimitValue,
        UpgradeLimitNeed.BuildLevel => UpgradeManager.Instance.GetBuildLevel(data.UpgradeLimitId) >= data.UpgradeLimitValue,
        UpgradeLimitNeed.StarNumber => StarLevelManager.Instance.curStarLevel >= data.UpgradeLimitValue,
        UpgradeLimitNeed.EvolveNumber => UpgradeManager.Instance.GetUnitEvolveLevel(data.UpgradeLimitId) >= data.UpgradeLimitValue,
        _ => false,
    };
}
