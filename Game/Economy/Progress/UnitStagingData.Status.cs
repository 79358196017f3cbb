namespace Game;

/// <summary>What a unit's button does.</summary>
public enum UIButtonStatusType
{
    NoShow = 0,
    Lock = 1,
    Evolve = 2,
    Max = 3,
    Limit = 4,
    Normal = 5,
}

/// <summary>Why a unit cannot be bought now.</summary>
public enum UIStatusType
{
    None = 0,
    NoEnough = 1,
    DirectorLimit = 2,
    BuildingLimit = 3,
}

// Its states follow from levels and from the wallet, and are worked out when somebody asks.
public sealed partial class UnitStagingData
{
    public UIButtonStatusType uIButtonStatusType =>
        !CanShow ? UIButtonStatusType.NoShow
        : curlevel >= LastLevel ? UIButtonStatusType.Max
        : NowLimitData is not null ? UIButtonStatusType.Limit
        : !IsUnlock ? UIButtonStatusType.Lock
        : IsEvolve ? UIButtonStatusType.Evolve
        : UIButtonStatusType.Normal;

    public UIStatusType uIStatusType => uIButtonStatusType switch
    {
        UIButtonStatusType.Limit => NowLimitData!.UpgradeLimit == UpgradeLimitNeed.DirectorLevel ? UIStatusType.DirectorLimit : UIStatusType.BuildingLimit,
        _ => GetNowCost() is { } price && !Wallet.Holds(price) ? UIStatusType.NoEnough : UIStatusType.None,
    };

    public bool IsUnlock => curlevel > 0;

    /// <summary>What waits for another level opens with that level.</summary>
    public bool IsDue => !IsUnlock && Table.UnlockUnitId != -1 && CanShow && UpgradeManager.Instance.GetLevel(Table.UnlockUnitId) >= Table.UnlockUnitValue;

    private bool CanShow => !IsSwitchedOff && Table.UnitShowNeedPre switch
    {
        UnitUIShowNeed.None => true,
        UnitUIShowNeed.BuildLevel or UnitUIShowNeed.UnitLevel => UpgradeManager.Instance.GetLevel(Table.UnitShowNeedId) >= Table.UnitShowNeedValue,
        UnitUIShowNeed.StarNumber => StarLevelManager.Instance.curStarLevel >= Table.UnitShowNeedValue,
        UnitUIShowNeed.UnitType => UpgradeManager.Instance.UnitDic.Values.Any(unit => unit.UnitTypeId == Table.UnitShowNeedId
            && unit.curlevel >= Table.UnitShowNeedValue),
        _ => false,
    };

    private bool IsSwitchedOff => (IsGold && AbData.GetABValue(AbData.gold_decoration) == 0) || (IsCoinGold && !AbTest.IsBTest(AbData.Coin_decoration));
}
