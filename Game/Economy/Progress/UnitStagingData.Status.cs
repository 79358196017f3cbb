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

// Which of its states a unit is in: hidden, locked, to be evolved, held by a limit, at its last level, or simply for sale.
public sealed partial class UnitStagingData
{
    public UIButtonStatusType uIButtonStatusType { get; private set; }
    public UIStatusType uIStatusType { get; private set; }

    /// <summary>Once in view it stays in view.</summary>
    public bool CanShow { get; private set; }

    private bool IsSwitchedOff => (IsGold && AbData.GetABValue(AbData.gold_decoration) == 0) || (IsCoinGold && !AbTest.IsBTest(AbData.Coin_decoration));

    /// <summary>Every step works on the state that the step before has left.</summary>
    public void ReviewStatus()
    {
        if (IsSwitchedOff)
        {
            uIButtonStatusType = UIButtonStatusType.NoShow;
            return;
        }
        if (uIButtonStatusType == UIButtonStatusType.Limit) ReviewLimit();
        if (uIButtonStatusType == UIButtonStatusType.Evolve) ReviewEvolution();
        if (uIButtonStatusType == UIButtonStatusType.NoShow) ReviewVisibility();
        if (uIButtonStatusType == UIButtonStatusType.Lock) UnlockIfFree();
        if (uIButtonStatusType is UIButtonStatusType.Lock or UIButtonStatusType.Max or UIButtonStatusType.Normal) UpToNextLimit();
        if (uIButtonStatusType == UIButtonStatusType.Normal) ReviewEvolution();
    }

    /// <summary>Whether what the button does now can be paid.</summary>
    public bool ReviewPrice()
    {
        if (GetNowCost() is not { } price) return false;
        bool isEnough = Wallet.Holds(price);
        uIStatusType = isEnough ? UIStatusType.None : UIStatusType.NoEnough;
        return isEnough;
    }

    private void ReviewVisibility()
    {
        if (CanShow) return;
        CanShow = Table.UnitShowNeedPre switch
        {
            UnitUIShowNeed.None => true,
            UnitUIShowNeed.BuildLevel or UnitUIShowNeed.UnitLevel => SavedLevels.Get(Table.UnitShowNeedId) >= Table.UnitShowNeedValue,
            UnitUIShowNeed.StarNumber => Wallet.Holds(ResourcesType.Star, Table.UnitShowNeedValue),
            UnitUIShowNeed.UnitType => BuildUnitId.GetUnitList(Table.UnitShowNeedId).Exists(id => SavedLevels.Get(id) >= Table.UnitShowNeedValue),
            _ => false,
        };
        if (CanShow) uIButtonStatusType = UIButtonStatusType.Lock;
        else if (Table.IsInitUnlock || (IsGold && curlevel > 0)) UnlockNoChangeUIStatus();
    }

    // What waits for another level opens with that level and in no other way.
    private void UnlockIfFree()
    {
        bool isOpen = Table.IsInitUnlock || (Table.UnlockUnitId == -1
            ? curlevel > 0
            : UpgradeManager.Instance.GetLevel(Table.UnlockUnitId) >= Table.UnlockUnitValue);
        if (isOpen) Unlock();
    }
}
