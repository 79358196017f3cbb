namespace Game;

/// <summary>How far the player has come with one unit: its level and evolutions, what they bring now and what the next step costs and brings.</summary>
public sealed partial class UnitStagingData
{
    private readonly UnitTypeData texts;

    public UnitStagingData(UnitData data, int incomeDirector)
    {
        Table = data;
        IncomeDirector = incomeDirector;
        var table = UpgradeManager.Instance.sceneUpgradeData;
        texts = table.unitTypeDataDic[data.UnitTypeId];
        upgradeChargeData = table.UpgradeChargeDataDic[data.UnitUpgradeDataId];
        unitELimit = data.UnitEvolveLimitId == 0 ? null : table.unitEvolveLimitDic[data.UnitEvolveLimitId];
        unitULimit = data.UnitUpgradeLimitId <= 0 ? null : table.unitUpgradeLimitDic[data.UnitUpgradeLimitId];
        chargeType = upgradeChargeData.GetChargeType();
        curlevel = SavedLevels.Start(UnitId, first: data.IsInitUnlock ? 1 : 0, LastLevel);
        curEvolveLevel = SavedLevels.StartEvolutions(UnitId, Evolutions.Length);
    }

    /// <summary>The unit's row in the table.</summary>
    public UnitData Table { get; }

    public int UnitId => Table.UnitId;
    public int UnitTypeId => Table.UnitTypeId;
    public UpgradeChargeData upgradeChargeData { get; }

    /// <summary>What its level controls.</summary>
    public UpgradeChargeType chargeType { get; }

    /// <summary>Adds to the income of everything.</summary>
    public bool IsGold => chargeType == UpgradeChargeType.IncomeDecoration;

    public bool IsCoinGold => chargeType == UpgradeChargeType.CoinDecoration;

    /// <summary>Whose directors raise the income shown for it: 1 the civilians', 2 the VIPs'.</summary>
    public int IncomeDirector { get; }

    public int curlevel { get; private set; }
    public int curEvolveLevel { get; private set; }

    public ResourcesData UnlockCost => Table.UnlockResouce;

    /// <summary>The price of the next level stands in the row of the level one has.</summary>
    public ResourcesData UpgradeCost => Row(curlevel).UpgradeCost;

    /// <summary>How much the level brings, unless it is money.</summary>
    public float CurEffect => Row(curlevel).ValueFloat;

    public float NextEffect => Row(NextLevel).ValueFloat;

    /// <summary>How much money the level brings.</summary>
    public Currency CurIncomeEffect => IsIncome ? GetEffect(curlevel) * GetCurEvolveMultiple(0) : new();

    public Currency NextIncomeEffect => IsIncome ? GetEffect(NextLevel) * GetCurEvolveMultiple(IsEvolve ? 1 : 0) : new();

    private bool IsIncome => chargeType == UpgradeChargeType.Income;
    private int NextLevel => IsEvolve ? curlevel : curlevel + 1;
    private int LastLevel => upgradeChargeData.GetMaxLevel();

    /// <summary>The price of what its button does now, if it does anything.</summary>
    public ResourcesData? GetNowCost() => uIButtonStatusType switch
    {
        UIButtonStatusType.Lock => UnlockCost,
        UIButtonStatusType.Evolve => EvolveCost,
        UIButtonStatusType.Normal => UpgradeCost,
        _ => null,
    };

    /// <summary>How many levels some money buys, with the one that exceeds it; at least one.</summary>
    public int GetLevelTotalCostLessThanInput(Currency inputCost)
    {
        int count = 0;
        for (var total = new Currency(0); total <= inputCost && curlevel + count < LastLevel; count++)
            total += Row(curlevel + count).UpgradeCost.GetResourcesCurrency();
        return Math.Max(count, 1);
    }

    /// <summary>What the table says it brings at a level, without its evolutions.</summary>
    public Currency GetEffect(int level) => Row(level).Amount;

    /// <summary>One level up; the caller has paid for it.</summary>
    public void Upgrade()
    {
        var incomeBefore = GameManager.Instance.GetIncome();
        var price = (curlevel == 0 ? UnlockCost : UpgradeCost).GetResourcesCurrency();
        int starExp = curlevel == 0 && price == new Currency() ? 0 : Row(curlevel).AddStarExp;
        SetLevel(curlevel + 1);
        Wallet.Add(ResourcesType.StarEXP, new Currency(starExp), "UpgradeUnit");
        Stage.Current.News.Tell(new UnitRaised(UnitId, curlevel, price, incomeBefore));
    }

    /// <summary>Sets a level without paying, with the evolutions that belong to it.</summary>
    public void UpgradeToLevel(int level)
    {
        curEvolveLevel = GetNowEvolveIndex(level);
        SavedLevels.SetEvolutions(UnitId, curEvolveLevel);
        SetLevel(level);
    }

    private void SetLevel(int level)
    {
        curlevel = level;
        SavedLevels.Set(UnitId, level);
        if (BuildManager.Instance.init) // until then the world is still being set up, and all levels are applied together
        {
            UpgradeGreenFxMgr.Instance.ShowFx(UnitId);
            BuildManager.Instance.UnitUpGrade(UnitId, level);
        }
        UpgradeManager.Instance.UpgardAfterDo();
    }

    private ChargeData Row(int level) => upgradeChargeData.ChargeDataDic[Math.Clamp(level, 0, LastLevel)];
}
