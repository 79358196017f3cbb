namespace Game;

// A limit at a level holds the unit at exactly that level until somebody else has come far enough.
public sealed partial class UnitStagingData
{
    /// <summary>The limit that holds the unit now.</summary>
    public UnitUpgrdeLimitData? NowLimitData { get; private set; }

    /// <summary>The level it can reach before its building has to grow.</summary>
    public int Maxlevel { get; private set; }

    /// <summary>Its part of the levels that it can reach by now.</summary>
    public float Progress => Maxlevel == 0 ? 1 : Math.Clamp((float)curlevel / Maxlevel, 0, 1);

    private UnitUpgradeLimit? unitULimit { get; }

    private IEnumerable<UnitUpgrdeLimitData> LimitsAhead => unitULimit?.LimitDatas.Where(limit => limit.level >= curlevel) ?? [];

    /// <summary>What has to come first, and the level it needs.</summary>
    public (string Name, int Level) GetLimit()
    {
        if (NowLimitData is not { } limit) return ("", 0);
        var manager = UpgradeManager.Instance;
        string name = limit.UpgradeLimit switch
        {
            UpgradeLimitNeed.BuildLevel => manager.BuildingDic[limit.UpgradeLimitId].LanguageId,
            UpgradeLimitNeed.UnitLevel => manager.UnitDic[limit.UpgradeLimitId].Name_LanguageId,
            _ => $"{limit.UpgradeLimitId}",
        };
        return (name, limit.UpgradeLimitValue);
    }

    /// <summary>The highest level that several steps at once may reach before a limit.</summary>
    public int UpToNextLimit(int level)
    {
        if (unitULimit is null) return level;
        int most = Math.Min(level, Maxlevel);
        return LimitsAhead.FirstOrDefault(limit => !IsLimitMet(limit)) is { } held ? Math.Min(held.level, most) : most;
    }

    private static bool IsLimitMet(UnitUpgrdeLimitData Data) => Data.UpgradeLimit switch
    {
        UpgradeLimitNeed.DirectorLevel => DirectorManager.Instance.GetDiretorLevel(Data.UpgradeLimitId) >= Data.UpgradeLimitValue,
        UpgradeLimitNeed.UnitLevel => SavedLevels.Get(Data.UpgradeLimitId) >= Data.UpgradeLimitValue,
        UpgradeLimitNeed.BuildLevel => SavedLevels.Get(Data.UpgradeLimitId, missing: 1) >= Data.UpgradeLimitValue,
        UpgradeLimitNeed.StarNumber => Wallet.Holds(ResourcesType.Star, Data.UpgradeLimitValue),
        UpgradeLimitNeed.EvolveNumber => SavedLevels.GetEvolutions(Data.UpgradeLimitId) >= Data.UpgradeLimitValue,
        _ => false,
    };

    private void UpToNextLimit()
    {
        if (curlevel >= LastLevel)
        {
            uIButtonStatusType = UIButtonStatusType.Max;
            return;
        }
        if (LimitsAhead.FirstOrDefault(limit => !IsLimitMet(limit)) is not { } held || held.level != curlevel) return;
        NowLimitData = held;
        uIButtonStatusType = UIButtonStatusType.Limit;
        uIStatusType = held.UpgradeLimit == UpgradeLimitNeed.DirectorLevel ? UIStatusType.DirectorLimit : UIStatusType.BuildingLimit;
    }

    private void ReviewLimit()
    {
        if (NowLimitData is not { } limit || !IsLimitMet(limit)) return;
        uIButtonStatusType = curlevel > 0 ? UIButtonStatusType.Normal : UIButtonStatusType.Lock;
    }

    private void GetUpgradeMaxLevel()
    {
        Maxlevel = LastLevel;
        if (LimitsAhead.FirstOrDefault(limit => limit.UpgradeLimit == UpgradeLimitNeed.BuildLevel && !IsLimitMet(limit)) is { } next)
            Maxlevel = next.level;
    }
}
